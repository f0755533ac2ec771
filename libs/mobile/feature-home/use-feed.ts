/*
 * Combines the company's articles with a tutorial built from the user's theme and account date.
 * The query keeps the raw answer, and `select` turns it into the feed, so a change of language,
 * customer or minute needs no new request.
 */
import { useNavigation } from '@react-navigation/native';
import {
  articlesQuery,
  customerIdState,
  localeState,
  useMyCompany,
  userCreationTimeState,
  useTheme,
} from '@sylva/data-access';
import { listenToForeground } from '@sylva/platform';
import { isRecent, MINUTE } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { feedOf, tutorialFor } from './feed';

/**
 * Rounded down, since `useSyncExternalStore` needs equal snapshots between changes: 08:00:42 and
 * 08:00:59 both give 08:00:00, whereas the bare clock would differ at each call and cause endless
 * renders.
 */
const thisMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/** The user's feed of articles and videos. Fetched again when the user comes back to the screen. */
export function useFeed() {
  const navigation = useNavigation();
  const { t } = useTranslation('home');
  const language = useAtomValue(localeState);
  const customerId = useAtomValue(customerIdState);
  const since = useAtomValue(userCreationTimeState);
  const { id: theme } = useTheme();
  const { data: company } = useMyCompany();
  const now = useSyncExternalStore(listenToForeground, thisMinute);

  const tutorial = tutorialFor(
    { since, theme },
    { title: t('home-screen.tutorial-title'), description: t('home-screen.tutorial-description') },
  );
  const query = useQuery({
    ...articlesQuery(company?.id),
    select: (answer) => feedOf(answer, tutorial, { language, customerId, now }),
  });

  const { dataUpdatedAt, refetch } = query;
  // An effect event reads the latest `dataUpdatedAt` without a new subscription after each fetch.
  // With `cancelRefetch: false` a request already under way is kept.
  const refresh = useEffectEvent(() => {
    if (!isRecent(dataUpdatedAt, MINUTE)) void refetch({ cancelRefetch: false });
  });
  // `addListener` returns its unsubscribe function, which the effect passes on as its cleanup.
  useEffect(() => navigation.addListener('focus', () => refresh()), [navigation]);
  return query;
}
