/*
 * Shows a shortened invitation link with a button on top of the field's right end that copies the
 * whole link. The team is loaded first, because its lock decides whether a link is requested at
 * all. A locked team gets a notice instead of the link, and a link that is not known yet leaves
 * the field empty; in both cases the button is disabled.
 */
import { groupQuery, inviteLinkQuery, tellFailure, UNTIL_KNOWN, useTellMissing } from '@sylva/data-access';
import { Heading, TextButton } from '@sylva/ui-kit';
import { themeColors } from '@sylva/ui-kit/tokens';
import { useQuery } from '@tanstack/react-query';
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { InviteField } from './invite-field';

const { primary, disabledTextButton } = themeColors.default.button;

interface Props {
  groupId: string;
  style?: StyleProp<ViewStyle>;
}

/** The least space beside the link, for the button that copies it. */
const LEAST_ROOM = 88;

/** The beginning of a link, long enough to tell it from others. */
const shorten = (link: string) => `${link.replace(/^https?:\/\//, '').slice(0, 36)}...`;

export function DirectLinkInvite({ groupId, style }: Props) {
  const { t } = useTranslation('onboarding');
  // Nothing sets this back, so the label says that the link is copied for as long as the component
  // stays mounted.
  const [isCopied, setCopied] = useState(false);
  // The button lies over the field, so its measured width decides the field's right padding. A
  // label of 50 keeps the minimum of 88, and one of 90 gives 114. Of the 24 added, 16 are the
  // button's distance from the edge and 8 the gap to the text.
  const [labelWidth, setLabelWidth] = useState(0);
  const teamQuery = useQuery({ ...groupQuery(groupId), ...UNTIL_KNOWN });
  const { data: team } = teamQuery;
  const isLocked = !!team?.isLocked;
  // `isLocked` is also false while the team is unknown, so `enabled` asks for the team as well.
  // Otherwise the link would be requested before the lock is known.
  const linkQuery = useQuery({
    ...inviteLinkQuery(groupId),
    ...UNTIL_KNOWN,
    enabled: !!team && !isLocked,
  });
  const { data: link } = linkQuery;
  useTellMissing(teamQuery, linkQuery);
  // Checks the lock again, as a disabled query still returns a link that is already in the cache.
  const canCopy = !isLocked && !!link;

  // The label changes only after the clipboard has accepted the text. A rejection skips that step
  // and reaches the `catch` at the button.
  const copy = async (text: string) => {
    await setStringAsync(text);
    setCopied(true);
  };

  return (
    <View style={style}>
      <Heading type="h4" style={own.heading}>
        {t('invite-members-screen.heading-link')}
      </Heading>
      <View style={own.row}>
        <InviteField
          aria-label={t('invite-members-screen.heading-link')}
          editable={false}
          value={isLocked ? t('invite-members-screen.disabled-if-locked') : link ? shorten(link) : ''}
          style={{ paddingRight: Math.max(LEAST_ROOM, labelWidth + 24) }}
        />
        <TextButton
          title={t(isCopied ? 'invite-members-screen.cta-copied' : 'invite-members-screen.cta-copy')}
          color={canCopy ? primary : disabledTextButton}
          disabled={!canCopy}
          onPress={() => link && void copy(link).catch(tellFailure)}
          onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
          style={own.copy}
        />
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  heading: { marginBottom: 12, textAlign: 'left' },
  row: { justifyContent: 'center' },
  copy: { position: 'absolute', right: 16 },
});
