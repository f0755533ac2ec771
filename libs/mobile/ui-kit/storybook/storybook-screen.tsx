import { lazy, Suspense } from 'react';
import { ActivityIndicator } from 'react-native';

/** Loads the stories only when somebody opens the screen. */
const StoryBrowser = lazy(() => import('./story-browser'));

/** Shows all that the kit has, for developers. */
export const StorybookScreen = () => (
  <Suspense fallback={<ActivityIndicator style={{ flex: 1 }} />}>
    <StoryBrowser />
  </Suspense>
);
