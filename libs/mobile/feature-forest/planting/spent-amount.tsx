/*
 * Draws the seedlings to spend as a figure with a picture and, if one tree or square metre costs
 * more than one, what they become. At a cost of 1 both figures would be equal, so the second is
 * left out.
 */
import type { ProjectId } from '@sylva/types';
import { isHabitat } from '@sylva/types';
import { pictures, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';

interface Props {
  project: ProjectId;
  /** Seedlings. */
  amount: number;
  /**
   * `amount` has to be a multiple of it, as `spendingOf` ensures: 20 at a cost of 10 shows "= 2".
   */
  cost: number;
}

/** How many seedlings become how many trees or square metres. */
export function SpentAmount({ project, amount, cost }: Props) {
  const { t } = useTranslation();
  const isRestoring = isHabitat(project);
  return (
    <View style={own.row}>
      <Text type="h1" style={own.figure}>
        {amount}
      </Text>
      <Image source={pictures.seedling} alt={t('controls.seedlings')} style={own.picture} />
      {cost > 1 && (
        <>
          <Text type="h1" style={own.figure}>
            {`= ${amount / cost}${isRestoring ? ' m²' : ''}`}
          </Text>
          <Image source={isRestoring ? pictures.mountain : pictures.tree} style={own.picture} />
        </>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  figure: { paddingBottom: 0 },
  picture: { width: 32, height: 32 },
});
