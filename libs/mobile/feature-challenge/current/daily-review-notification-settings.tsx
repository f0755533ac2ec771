/*
 * Lets the user turn the review reminder on or off and choose its time. The switch follows the
 * notification permission hook, and the time lives in a shared atom. The time button appears only
 * while notifications are on. It opens the time picker, which writes the chosen time straight to
 * the atom.
 */
import {
  DEFAULT_NOTIFICATION_TIME,
  reviewNotificationTimeState,
  useNotificationsPermission,
} from '@sylva/data-access';
import { Card, color, HeadingWithTooltip, Switch, Tappable, Text, TimeSelection } from '@sylva/ui-kit';
import { useAtom } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

/** Whether the app reminds the user of the review, and when. */
export function DailyReviewNotificationSettings() {
  const { t } = useTranslation(['challenge', 'app']);
  // The switch shows this value and holds no state of its own. Its new position comes from the
  // hook after mutate, not from the tap itself.
  const [isOn, { mutate }] = useNotificationsPermission();
  const [time, setTime] = useAtom(reviewNotificationTimeState);
  const [isChoosing, setChoosing] = useState(false);
  // The atom may hold no time yet. The button and the picker both use this fallback, so they agree
  // on the time before the user has chosen one.
  const shownTime = time ?? DEFAULT_NOTIFICATION_TIME;
  const label = t('challenge-screen.notification-setting.toggle-text');
  return (
    <View>
      <HeadingWithTooltip
        title={t('challenge-screen.notification-setting.notification-title')}
        variant="alt"
        toolTipContent={t('challenge-screen.notification-setting.notification-tooltip')}
        width={240}
        height={184}
      />
      <View style={own.row}>
        <Card style={own.card}>
          <Switch aria-label={label} value={isOn} onValueChange={(isWanted) => mutate(isWanted)} />
          <Text type="tabText" style={own.label}>
            {label}
          </Text>
        </Card>
        {isOn && (
          <Tappable
            aria-label={`${t('app:settings.reminder-time')}: ${shownTime}`}
            onPress={() => setChoosing(true)}
            style={own.time}
          >
            <Text type="tabTextSelected">{shownTime}</Text>
          </Tappable>
        )}
      </View>
      <TimeSelection
        open={isChoosing}
        reviewTime={shownTime}
        setReviewTime={setTime}
        onDismiss={() => setChoosing(false)}
      />
    </View>
  );
}

/**
 * Card and label may both shrink, so a long translation wraps instead of pushing the time button
 * out of the row.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  label: { flexShrink: 1 },
  time: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: color.card,
  },
});
