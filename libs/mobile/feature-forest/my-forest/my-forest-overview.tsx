/*
 * Lists the projects of the current provider, each with the user's holdings, the CO2 they stand
 * for and a button that opens the project's location sheet. Holdings are turned into grams first,
 * then into a figure with a unit, and both end up in a translated sentence. Whether the provider
 * restores habitats decides how the grams are worked out.
 */
import type { NavigationProp } from '@react-navigation/native';
import { CO2_PER_TREE_YEARLY } from '@sylva/footprint';
import { useWriting } from '@sylva/i18n';
import { type Routes, ScreenName } from '@sylva/navigation';
import type { ProjectId } from '@sylva/types';
import { Button, SyTrans, Text } from '@sylva/ui-kit';
import { convertOffset } from '@sylva/util';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { carbonCapturedBy } from '../carbon-captured';
import { projectName } from '../project-name';
import { holdingsState, useProvider } from '../use-provider';

interface Props {
  navigation: NavigationProp<Routes>;
  style?: StyleProp<ViewStyle>;
}

/** What the user has in each project, and a way to see it on the map. */
export function MyForestOverview({ navigation, style }: Props) {
  const { t } = useTranslation('forest');
  const { writeFigure } = useWriting();
  const { contents, projects, isRestoring } = useProvider();
  const holdings = useAtomValue(holdingsState);

  // May find nothing, so those who use the result have to cope with `undefined`.
  const contentOf = (project: ProjectId) => contents.find(({ uid }) => uid === project);
  // A tree counts with a fixed yearly amount, so twice the trees give twice the grams. For
  // habitats the amount also depends on the project's content.
  const gramsIn = (project: ProjectId) =>
    isRestoring
      ? carbonCapturedBy(holdings[project], contentOf(project))
      : CO2_PER_TREE_YEARLY * holdings[project];

  // The visible label is the same in each row, so the `aria-label` adds the project's name to tell
  // the buttons apart. With `pop`, navigation goes back to a location screen that is already in
  // the stack, instead of putting another one on top.
  return (
    <View style={[own.rows, style]}>
      {projects.map((project) => {
        // The unit becomes part of the translation key. Each unit that can come out here therefore
        // needs its own text for each project.
        const { value, unit } = convertOffset(gramsIn(project), true);
        return (
          <View key={project} style={own.row}>
            <Text type="tabText" style={own.text}>
              <SyTrans
                t={t}
                i18nKey={`my-forest.kpis.trees-in-${project.toLowerCase()}-${unit}`}
                count={holdings[project]}
                values={{ treesPlanted: holdings[project], CO2Removed: writeFigure(value) }}
                components={{ bold: <Text type="tabTextSelected" /> }}
              />
            </Text>
            <Button
              aria-label={`${t('my-forest.action-visit')}: ${projectName(project, contentOf(project))}`}
              type="secondary"
              onPress={() => navigation.navigate(ScreenName.myVirtualForest, { project }, { pop: true })}
              style={own.button}
              textWrapperStyle={own.label}
            >
              {t('my-forest.action-visit')}
            </Button>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The text may shrink and wrap, which leaves the button its full width.
 */
const own = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1 },
  button: { margin: 0 },
  // On a small phone the figures beside it need the room.
  label: { paddingHorizontal: 16 },
});
