/*
 * Lists the links of the profile tab in one card. Some entries navigate within the app, others
 * hand an address to `openPage`. Logging out and deleting the account merely navigate to their
 * confirmations, so nothing ends by a single press here.
 */
import type { NavigationProp } from '@react-navigation/native';
import { tellFailure, userIdState } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { openPage, PRIVACY_URL, TERMS_URL } from '@sylva/platform';
import { Card, MenuItem, pictures } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { helpMail } from './help-mail';

/**
 * Takes web addresses as well as the mailto link of `helpMail`. Press handlers do not wait for the
 * promise, so a failure has to be caught here to reach the user.
 */
const open = (address: string) => void openPage(address).catch(tellFailure);

/** The links of the profile tab. */
export function Menu({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation('profile');
  // Without a user id the help mail still opens, with nothing after the word "uid".
  const uid = useAtomValue(userIdState) ?? '';
  return (
    <Card style={own.card}>
      <Entry
        icon={pictures.gear}
        title={t('settings')}
        onPress={() => navigation.navigate(ScreenName.settings)}
      />
      <Entry
        icon={pictures.questionMark}
        title={t('faq')}
        onPress={() => navigation.navigate(ScreenName.faqsProfile)}
      />
      <Entry icon={pictures.help} title={t('help')} onPress={() => open(helpMail(uid))} />
      <Entry icon={pictures.receipt} title={t('privacy-policy')} onPress={() => open(PRIVACY_URL)} />
      <Entry
        icon={pictures.receipt}
        title={t('privacy-terms-and-conditions')}
        onPress={() => open(TERMS_URL)}
      />
      <Entry
        icon={pictures.door}
        title={t('logout')}
        onPress={() => navigation.navigate(ScreenName.logoutConfirmation)}
      />
      <Entry
        icon={pictures.cross}
        title={t('delete-account')}
        onPress={() => navigation.navigate(ScreenName.deleteAccount)}
        hasDivider={false}
      />
    </Card>
  );
}

/**
 * `hasDivider` stands before the spread so that an entry can override it, as the last one does
 * with false.
 */
const Entry = (props: ComponentProps<typeof MenuItem>) => <MenuItem hasDivider {...props} />;

const own = StyleSheet.create({ card: { flexGrow: 0, paddingVertical: 4 } });
