/*
 * Shows four numbers about the user as cards in two rows. They come from shared atoms, two queries
 * and a hook, and `Figure` formats them for display. The provider decides whether the third card
 * shows restored habitats or planted trees.
 */
import {
  availableSeedlingsState,
  habitatsRestoredState,
  pastChallengesNewQuery,
  pastChallengesQuery,
  streakState,
  useOwnTrees,
  useProviderId,
  userIdState,
} from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { restoresHabitat } from '@sylva/types';
import { KPICard, pictures } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

/** The challenges that the user took part in: their records are of two kinds. */
function usePastChallenges(): number {
  const uid = useAtomValue(userIdState);
  // A list without data counts as empty, so the sum can rise as answers arrive: 3 old records give
  // 3 at first, and 5 once 2 new ones are there.
  const { data: oldest = [] } = useQuery(pastChallengesQuery(uid));
  const { data: latest = [] } = useQuery(pastChallengesNewQuery(uid));
  return oldest.length + latest.length;
}

/** What the user has achieved, two by two. */
export function Figures() {
  const { t } = useTranslation('profile');
  const isRestoring = restoresHabitat(useProviderId());
  const streak = useAtomValue(streakState);
  const challenges = usePastChallenges();
  // Trees and habitats are both read although one card shows just one of them, because hooks must
  // not be called conditionally.
  const trees = useOwnTrees();
  const habitat = useAtomValue(habitatsRestoredState);
  const seedlings = useAtomValue(availableSeedlingsState);
  return (
    <View style={own.figures}>
      <View style={own.row}>
        <Figure icon={pictures.trophy} value={streak} label={t('kpis.streak', { count: streak })} />
        <Figure
          icon={pictures.checkmark}
          value={challenges}
          label={t('kpis.challenges', { count: challenges })}
        />
      </View>
      <View style={own.row}>
        {isRestoring ? (
          <Figure icon={pictures.mountain} value={habitat} label={t('kpis.habitats-restored')} />
        ) : (
          <Figure icon={pictures.tree} value={trees} label={t('kpis.trees-planted', { count: trees })} />
        )}
        <Figure icon={pictures.seedling} value={seedlings} label={t('kpis.seedlings-earned')} />
      </View>
    </View>
  );
}

interface Props {
  icon: ImageSourcePropType;
  value: number;
  label: string;
}

/**
 * Callers pass the raw number and a finished label, since the translation needs the number as
 * `count` to choose between singular and plural.
 */
function Figure({ icon, value, label }: Props) {
  const { writeTotal } = useWriting();
  return <KPICard icon={icon} title={writeTotal(value)} subtitle={label} style={own.figure} />;
}

/**
 * With `flex: 1` the two cards of a row share its width equally.
 */
const own = StyleSheet.create({
  figures: { gap: 8, marginVertical: 24 },
  row: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1 },
});
