/*
 * Lays out the frame that pages about a past challenge share. The caller provides the title, the
 * dates and the results, and the habit leads to the picture and the lessons. Each of these may
 * arrive after the page has opened, so the parts cope with undefined values on their own.
 */
import { useChallenge } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { DrawnLater, Heading, ScrollView, SyFullscreenModal, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from '../assets';
import { ChallengePicture } from '../challenge-picture';
import { DeepDiveCards } from '../current/deep-dive-cards';
import { Section } from './section';
import type { Span } from './span';

interface Props {
  title: string | undefined;
  /** Identifies the challenge. Undefined while its record is loading. */
  habit: string | undefined;
  /**
   * Without it, the line for the dates stays empty but keeps its height.
   */
  span: Span | undefined;
  /** The results. */
  children: ReactNode;
}

/** A page about a past challenge: picture, dates, the results in `children`, then articles and videos. */
export function PastChallengePage({ title, habit, span, children }: Props) {
  // Keys without a prefix are looked up in `app`, because it comes first. Texts from the other
  // namespace need `challenge:` before the key.
  const { t } = useTranslation(['app', 'challenge']);
  const { writeDays } = useWriting();
  const { data: challenge, isLoading, isSuccess } = useChallenge(habit);
  // True only once the content has loaded and turned out to have no lessons. While it is loading,
  // or if it fails, this is false and the section is shown as long as the habit is known.
  const hasNoLessons = isSuccess && !challenge?.deepDive?.length;
  // The `Text` for the dates is drawn even without a span. If the condition were around it instead
  // of inside, its `minHeight` could not reserve the space.
  return (
    <SyFullscreenModal contentContainerStyle={own.whole}>
      <ScrollView edges={[]} contentContainerStyle={own.content}>
        <Heading type="h1">{title}</Heading>
        <ChallengePicture
          picture={challenge?.image}
          substitute={pictures.challengeOverviewDefault}
          isLoading={isLoading}
          style={own.picture}
        />
        <Text type="heading4" style={own.dates}>
          {span &&
            t('challenge:challenge-screen.history-overview.challenge-duration', {
              date: writeDays('short-day', span.start, span.end),
            })}
        </Text>
        <DrawnLater>
          <View style={own.story}>
            {children}
            {habit && !hasNoLessons && (
              <Section title={t('challenge.tab-label-deep-dive')}>
                <DeepDiveCards challengeId={habit} />
              </Section>
            )}
          </View>
        </DrawnLater>
      </ScrollView>
    </SyFullscreenModal>
  );
}

/**
 * Width and height of the picture. Half of it, 80, is the corner radius, which makes the picture a
 * circle.
 */
const PICTURE = 160;

const own = StyleSheet.create({
  whole: { flex: 1 },
  content: { ...readingWidth, paddingTop: 8, paddingHorizontal: 8 },
  picture: { width: PICTURE, height: PICTURE, alignSelf: 'center', borderRadius: PICTURE / 2 },
  // As high as it will be, so that nothing moves when the dates arrive.
  dates: { minHeight: 20, marginVertical: 16 },
  story: { gap: 16 },
});
