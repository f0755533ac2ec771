/*
 * Lists the user's settings and writes changes straight through the data access hooks, without a
 * save button. Switches change their setting directly, while time, language and units open a
 * bottom sheet. The three sheets stay rendered and get their visibility from one shared state,
 * which the rows set and a dismissal clears.
 */
import {
  DEFAULT_NOTIFICATION_TIME,
  reviewNotificationTimeState,
  useLanguage,
  useNotificationsPermission,
  useSetting,
} from '@sylva/data-access';
import { ScrollView, SettingsItem, TimeSelection } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useAtom } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LanguageSelection } from './language-selection';
import { UnitSelection } from './unit-selection';

export function SettingsScreen() {
  const { t } = useTranslation();
  const [isReminded, { mutate: remind }] = useNotificationsPermission();
  const [time, setTime] = useAtom(reviewNotificationTimeState);
  const [isSubscribed, subscribe] = useSetting('emailSubscription');
  const [isMetric, setMetric] = useSetting('usesMetricSystem');
  const [language, setLanguage] = useLanguage();
  // Names the open sheet, or undefined for none. One state instead of three flags means that two
  // sheets can never be open together.
  const [sheet, setSheet] = useState<'time' | 'language' | 'units'>();

  // Until a time is chosen, the default appears in the row and in the sheet, but it is not stored
  // by being shown.
  const shownTime = time ?? DEFAULT_NOTIFICATION_TIME;
  // `lng` looks the name up in that language itself: for 'de' the key ends in `language_de` and is
  // read from the German texts. The result must equal a title from `languages()`, because
  // `LanguageSelection` finds the chosen row by comparing the two.
  const languageName = t(`profile.settings.language_${language}`, { lng: language });
  const close = () => setSheet(undefined);

  return (
    <ScrollView edges={['left', 'right']} contentContainerStyle={readingWidth}>
      <SettingsItem
        title={t('profile.settings.nudges')}
        description={t('profile.settings.nudges-description')}
        switchValue={isReminded}
        onToggle={(isWanted) => remind(isWanted)}
      />
      {isReminded && (
        <SettingsItem
          title={t('profile.settings.nudge-time')}
          linkText={shownTime}
          onPress={() => setSheet('time')}
        />
      )}
      <SettingsItem
        title={t('profile.settings.subscribe')}
        description={t('profile.settings.subscribe-description')}
        switchValue={isSubscribed}
        onToggle={(isWanted) => subscribe(isWanted)}
      />
      <SettingsItem
        title={t('profile.settings.language')}
        linkText={languageName}
        onPress={() => setSheet('language')}
      />
      <SettingsItem
        title={t('profile.settings.units')}
        linkText={t(isMetric ? 'profile.settings.units_metric' : 'profile.settings.units_us')}
        onPress={() => setSheet('units')}
      />

      <TimeSelection
        open={sheet === 'time'}
        reviewTime={shownTime}
        setReviewTime={setTime}
        onDismiss={close}
      />
      <LanguageSelection
        open={sheet === 'language'}
        value={languageName}
        setLanguage={setLanguage}
        onDismiss={close}
      />
      <UnitSelection
        open={sheet === 'units'}
        isMetric={isMetric}
        setMetric={(isWanted) => setMetric(isWanted)}
        onDismiss={close}
      />
    </ScrollView>
  );
}
