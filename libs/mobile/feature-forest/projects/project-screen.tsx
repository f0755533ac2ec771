/*
 * Shows one project as a scrolling sheet: heading, warning, planting button and up to three
 * sections. Opening it also passes the project to the map through `useMapFocus`. The texts come
 * from the project's entry, and a section whose content is empty vanishes together with its title,
 * so the page grows as the entry loads.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useProjectProvider } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { isHabitat } from '@sylva/types';
import { Button, Heading, ScrollView, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useMapFocus } from '../map/use-map-focus';
import { disabledProjects } from '../planting/disabled-projects';
import { useSpendSeedlings } from '../planting/use-spend-seedlings';
import { DisabledWarning } from './disabled-warning';
import { ProjectFigures } from './project-figures';
import { ProjectHeading } from './project-heading';
import { useForestText } from '../use-forest-text';

interface Props {
  route: RouteProp<Routes, ScreenName.project>;
}

/** All about one project. */
export function ProjectScreen({ route }: Props) {
  const { id } = route.params;
  const { t } = useTranslation('forest');
  const text = useForestText();
  useMapFocus(id);
  // Passes `true` to the player when covered and `undefined` otherwise, never `false`, which
  // leaves playing to the video's own buttons.
  const isInFront = useIsFocused();
  // Checks the balance on press, so the button stays enabled with too few seedlings and then opens
  // the screen that says so. Disabled projects alone switch it off.
  const spendSeedlings = useSpendSeedlings();
  // All three are undefined until the entry is loaded. The section about the project then falls
  // back to a translated text, while the other two stay away. An empty list of figures counts as
  // no content too.
  const { about, why, kpis } = useProjectProvider(id).data?.attributes ?? {};
  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={[readingWidth, own.page]}>
      {/* The video has its own buttons. It pauses when another sheet or screen covers this one. */}
      <ProjectHeading project={id} shouldPause={isInFront ? undefined : true} />
      <DisabledWarning project={id} />
      <Button
        size="medium"
        state={disabledProjects.includes(id) ? 'disabled' : 'enabled'}
        onPress={() => spendSeedlings(id)}
        style={own.button}
      >
        {isHabitat(id) ? t('project-details.action-restore') : t('forest-location.action-plant')}
      </Button>
      <Section title={t('project-details.heading')}>
        {about || text(`project-details.content-about-${id.toLowerCase()}`)}
      </Section>
      <Section title={t('project-details.heading-progress')}>
        {!!kpis?.length && <ProjectFigures project={id} figures={kpis} />}
      </Section>
      <Section title={t('project-details.heading-why-this-project')}>{why}</Section>
    </ScrollView>
  );
}

/** Draws nothing if it has no content. */
const Section = ({ title, children }: { title: string; children: ReactNode }) =>
  children ? (
    <View style={own.section}>
      <Heading type="h2" variant="alt">
        {title}
      </Heading>
      {typeof children === 'string' ? (
        <Text type="p" style={own.text}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  ) : null;

/**
 * The page already sets a gap of 16 between its children. The sections add 12 to that, while the
 * button gives up its own margin.
 */
const own = StyleSheet.create({
  page: { gap: 16, paddingTop: 0 },
  button: { margin: 0 },
  section: { marginTop: 12 },
  text: { paddingBottom: 0 },
});
