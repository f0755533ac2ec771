import { openPage } from '@sylva/platform';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { articleQuery } from '../content/content';
import { articleId, articleItem } from '../content/content-item';
import type { Article } from '../content/content-types';
import { localeState } from '../device/locale';
import { rewardedContentQuery } from '../forest/seedlings';
import { customerIdState } from '../profile/profile';
import { tellFailure } from '../server/tell-failure';
import { userIdState } from '../server/user';
import { startReading } from './reading';
import { useClaim } from './use-reading';

/** How opening an article has ended. */
export type ArticleResult = 'success' | 'too-soon' | 'already-rewarded' | 'no-reward';

/** The article's page did not open. Browsers may refuse to open one without a press. */
const REFUSED = 'refused';

const TRANSLATED: (keyof Article)[] = ['title', 'description', 'url', 'type', 'readingTime'];

interface Opening {
  /** False when the article opens by itself, without a press. */
  isPressed: boolean;
}

/** Loads an article and opens it, once. Calls `onEnd` when the user is back, or at once if there is nothing to earn. */
export function useArticle(id: string, onEnd: (result: ArticleResult | undefined) => void) {
  const language = useAtomValue(localeState);
  const customerId = useAtomValue(customerIdState);
  const contentId = articleId(id);
  const { data, isLoadingError } = useQuery({
    ...articleQuery(id),
    select: (entry) => articleItem(entry, { language, customerId }, TRANSLATED),
  });
  const past = useQuery({
    ...rewardedContentQuery(contentId, useAtomValue(userIdState)),
    enabled: Boolean(data?.reward),
  });
  const isPaid = Boolean(past.data);
  const isKnown = !data?.reward || isPaid || past.isFetchedAfterMount;
  const article = data && isKnown ? { ...data, reward: isPaid ? undefined : data.reward } : undefined;

  const claim = useClaim();
  const isOpened = useRef(false);
  const opening = useMutation({
    mutationFn: async ({ isPressed }: Opening) => {
      if (!article || !customerId) throw new Error('no-customer');
      const { url, reward: amount = 0 } = article;
      const earning = { contentId, customerId, amount, company: '' };
      let isEarned = false;
      try {
        if (amount) isEarned = await startReading(article, earning, true).isEarned;
        else if (url) await openPage(url);
      } catch {
        isOpened.current = false;
        if (isPressed) tellFailure();
        return REFUSED;
      }
      if (!amount) return isPaid ? 'already-rewarded' : 'no-reward';
      return isEarned ? claim.mutateAsync(earning) : 'too-soon';
    },
  });

  return {
    /** Undefined until it is known whether the user already has its reward. If so, it comes without one. */
    article,
    isLoadingError,
    open: (how: Opening) => {
      if (isOpened.current) return;
      isOpened.current = true;
      // React Query does not call this `onSettled` if the modal is gone by then, or shows another article.
      opening.mutate(how, { onSettled: (result) => result !== REFUSED && onEnd(result) });
    },
    isOpen: opening.isPending,
    isRefused: opening.data === REFUSED,
  };
}
