/*
 * Lists the projects of the user's provider in a sheet, each with a video. The ids come from
 * `useProvider`, but the heading, the text and the list appear only once the provider's entry has
 * data. The screen alone holds which video plays: the items report presses, and get back whether
 * to pause.
 */
import { useNavigation } from '@react-navigation/native';
import { useProjectProvider } from '@sylva/data-access';
import type { ProjectId } from '@sylva/types';
import { DrawnLater, Heading, ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AwaitedProvider } from '../awaited-provider';
import { useProvider } from '../use-provider';
import { ListedProject } from './listed-project';
import { ProviderText } from './provider-text';

/** All projects that the user can plant in. */
export function ProjectsScreen() {
  const { t } = useTranslation('forest');
  const navigation = useNavigation();
  const provider = useProjectProvider('project-provider');
  const { projects } = useProvider();
  // Undefined means that no video plays, since each project then differs from it and is told to
  // pause. Pressing the playing one leads back to that.
  const [playing, setPlaying] = useState<ProjectId>();
  // A covered screen can stay mounted, so its video would play on unless leaving resets the state.
  // `addListener` returns the function that unsubscribes, which the effect hands on as its
  // clean-up.
  useEffect(() => navigation.addListener('blur', () => setPlaying(undefined)), [navigation]);

  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={readingWidth}>
      <AwaitedProvider />
      {provider.data && (
        <>
          <Heading type="h2" variant="alt">
            {t('projects.heading')}
          </Heading>
          <ProviderText />
          <DrawnLater>
            <View style={own.projects}>
              {projects.map((project) => (
                <ListedProject
                  key={project}
                  project={project}
                  // One video at a time.
                  shouldPause={project !== playing}
                  onPauseOrPlay={() => setPlaying(project === playing ? undefined : project)}
                />
              ))}
            </View>
          </DrawnLater>
        </>
      )}
    </ScrollView>
  );
}

const own = StyleSheet.create({ projects: { gap: 32, marginTop: 12 } });
