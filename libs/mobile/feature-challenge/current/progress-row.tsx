import { KPICard, pictures, SyTrans } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

interface Props {
  seedlings?: number;
  /** The text below the number of seedlings. */
  i18nKey: 'seedlings-earned' | 'average-seedlings-earned';
  /** Takes the rest of the row. */
  children: ReactNode;
}

/** A card about a streak or a team's position, with the seedlings earned beside it. */
export function ProgressRow({ seedlings = 0, i18nKey, children }: Props) {
  const { t } = useTranslation('challenge');
  return (
    <View style={own.row}>
      {children}
      <KPICard
        icon={pictures.seedling}
        title={seedlings}
        subtitle={<SyTrans t={t} i18nKey={i18nKey} count={seedlings} />}
      />
    </View>
  );
}

const own = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
