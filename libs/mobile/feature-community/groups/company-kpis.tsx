/*
 * Draws one group's figures as a row of equally wide cards, each with an icon, the written number
 * and a caption that gets the same number as its count.
 */
import { useWriting } from '@sylva/i18n';
import type { Group } from '@sylva/types';
import { KPICard, pictures, SyTrans } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

/** The three figures of a company or a site; 0 while it is not known. */
export function CompanyKPIs({ group }: { group: Group | undefined }) {
  const { t } = useTranslation('community');
  const { writeTotal } = useWriting();
  // The translation key is also the React key, so it must be unique. A figure that is undefined,
  // such as those of an unknown group, becomes 0 in the destructuring below; null would not.
  const figures = [
    ['company.kpis.active-members', pictures.fire, group?.members.length],
    ['company.kpis.seedlings-earned', pictures.seedling, group?.seedlingsEarned],
    ['company.kpis.climate-actions', pictures.biceps, group?.reviews?.totalReviews],
  ] as const;
  return (
    <View style={own.row}>
      {figures.map(([key, icon, figure = 0]) => (
        <KPICard
          key={key}
          icon={icon}
          title={writeTotal(figure)}
          subtitle={<SyTrans t={t} i18nKey={key} count={figure} />}
          style={own.card}
        />
      ))}
    </View>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, justifyContent: 'flex-start' },
});
