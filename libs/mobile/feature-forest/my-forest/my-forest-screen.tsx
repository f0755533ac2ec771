/*
 * Sums up the user's forest or restored habitat in a bottom sheet: a greeting, a short
 * introduction where one is due, the figures, the projects and the shop. `isRestoring` chooses the
 * wording, while the stored counts decide which introduction fits. Everything below
 * `AwaitedProvider` waits for the provider's data.
 */
import type { NavigationProp } from '@react-navigation/native';
import {
  availableSeedlingsState,
  displayNameState,
  habitatsRestoredState,
  useOwnTrees,
  useProjectProvider,
} from '@sylva/data-access';
import type { Routes } from '@sylva/navigation';
import { Heading, ScrollView, SyTrans, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AwaitedProvider } from '../awaited-provider';
import { KPIs } from '../kpis';
import { BuySeedlingsSection } from '../shop/buy-seedlings-section';
import { useProvider } from '../use-provider';
import { MyForestOverview } from './my-forest-overview';

/**
 * Changes the first letter only, so "anna lee" becomes "Anna lee". An empty name stays empty.
 */
const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** All that the user has planted or restored, and where to get more seedlings. */
export function MyForestScreen({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation('forest');
  const { isRestoring } = useProvider();
  const provider = useProjectProvider('project-provider');
  const name = useAtomValue(displayNameState);
  const seedlings = useAtomValue(availableSeedlingsState);
  const trees = useOwnTrees();
  const habitat = useAtomValue(habitatsRestoredState);

  const summary = isRestoring ? 'my-restoration' : 'my-forest';
  // With nothing restored yet, a habitat provider still gets an introduction, only a different
  // one.
  const aboutHabitat = habitat ? 'my-restoration.content' : 'my-restoration.content-nothing-restored';
  // Trees or unspent seedlings are each enough to drop this introduction: `undefined` leaves out
  // the whole paragraph.
  const aboutTrees = trees || seedlings ? undefined : 'my-forest.content-no-trees';
  const introduction = isRestoring ? aboutHabitat : aboutTrees;

  // The name is optional, so the heading has a version without it. The shop is left out only if
  // `buy_option` is exactly `false`; a provider that does not set it still gets the shop.
  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={readingWidth}>
      <AwaitedProvider />
      {provider.data && (
        <>
          <Heading type="h2" variant="alt">
            {name
              ? t(`${summary}.heading`, { username: capitalized(name) })
              : t(`${summary}.heading-fallback`)}
          </Heading>
          {introduction && (
            <Text type="p">
              <SyTrans t={t} i18nKey={introduction} />
            </Text>
          )}
          <KPIs />
          <MyForestOverview navigation={navigation} style={own.section} />
          {provider.data.attributes.buy_option !== false && <BuySeedlingsSection style={own.section} />}
        </>
      )}
    </ScrollView>
  );
}

const own = StyleSheet.create({ section: { marginTop: 24 } });
