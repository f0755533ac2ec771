/*
 * Turns a ranking into a titled section with one card per place, and marks the cards that belong
 * to the user.
 */
import { groupsState, userIdState } from '@sylva/data-access';
import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import type { Ranked } from './ranked';
import { RankingCard } from './ranking-card';
import { Section } from './section';

interface Props extends Pick<ComponentProps<typeof Section>, 'query'> {
  ranked: Ranked[];
  isTeam?: boolean;
}

/** The users or teams that did best in a challenge. */
export function Ranking({ ranked, isTeam = false, query }: Props) {
  const { t } = useTranslation('challenge');
  // Holds the user's id and those of the user's groups, so that one check serves both rankings.
  const own = [useAtomValue(userIdState), ...useAtomValue(groupsState)];
  // Hides the title too if nobody is ranked, but not during loading, when the section shows its
  // indicator. It has to stay below the hooks.
  if (!ranked.length && !query?.isLoading) return null;
  const title = isTeam ? 'active-teams-subtitle' : 'active-users-subtitle';
  return (
    <Section title={t(`challenge-screen.history-overview.${title}`)} query={query}>
      {ranked.map((one) => (
        <RankingCard key={one.id} {...one} isSelf={own.includes(one.id)} isTeam={isTeam} />
      ))}
    </Section>
  );
}
