/*
 * Shows the heading, figures and actions of one project in a bottom sheet. The project comes from
 * the route and goes to every part, and also to `useMapFocus`, which moves the map there while
 * this route is the uppermost one.
 */
import type { RouteProp } from '@react-navigation/native';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Heading, ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';
import { KPIs } from '../kpis';
import { useMapFocus } from '../map/use-map-focus';
import { ProjectActions } from '../projects/project-actions';
import { useCoachMark } from './use-coach-mark';
import { useForestText } from '../use-forest-text';

interface Props {
  route: RouteProp<Routes, ScreenName.myVirtualForest>;
}

/** What the user has in the project that the map shows. */
export function MyForestLocationDetails({ route }: Props) {
  const { project } = route.params;
  const text = useForestText();
  // Without a planting as second argument, the focus names no tree, so one that was highlighted
  // before is let go.
  useMapFocus(project);
  // The hint about pressing trees hides again when this screen loses focus.
  useCoachMark();
  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={[readingWidth, own.sheet]}>
      <Heading type="h2" variant="alt" style={own.heading}>
        {text(`forest-location.heading-${project.toLowerCase()}`)}
      </Heading>
      <KPIs project={project} />
      <ProjectActions project={project} from="location" />
    </ScrollView>
  );
}

const own = StyleSheet.create({
  // All of it fits into the sheet, also on a small phone.
  sheet: { justifyContent: 'space-between', gap: 8, paddingTop: 0, paddingBottom: 16 },
  heading: { paddingTop: 0, paddingBottom: 0, textAlign: 'center' },
});
