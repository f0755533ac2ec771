import { useChallenge } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';

/** The name of a challenge. If the content service no longer has an old challenge, the app's own texts may. */
export function useChallengeName(habit: string | undefined): string | undefined {
  const { t, i18n } = useTranslation();
  const { data, isLoading } = useChallenge(habit);
  if (data?.name || isLoading) return data?.name;
  const key = `onboarding.company-challenge-overlay.habit-name_${habit}`;
  return i18n.exists(key) ? t(key, '') : undefined;
}
