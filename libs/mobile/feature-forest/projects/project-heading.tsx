/*
 * Draws a project's title above its video or, if it has none, its picture. Title and picture come
 * from the project's entry in the content service, with local substitutes. The video is looked up
 * by project id, so it doesn't depend on that entry.
 */
import { useProjectProvider } from '@sylva/data-access';
import { PROJECT_VIDEOS, VIDEO_POSTER_URL, VIDEO_STREAM_URL } from '@sylva/platform';
import { type ProjectId, ZuzeProject } from '@sylva/types';
import { color, Heading, VideoPlayer } from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pictures } from '../assets';
import { useForestText } from '../use-forest-text';

interface Props extends Pick<ComponentProps<typeof VideoPlayer>, 'shouldPause' | 'onPauseOrPlay'> {
  project: ProjectId;
}

/** The title of a project, with its video or picture. */
export function ProjectHeading({ project, ...playing }: Props) {
  const text = useForestText();
  // The entry's short description comes first, then the translated heading, and the plain name if
  // both are empty.
  const { short_description: title, name } = useProjectProvider(project).data?.attributes ?? {};
  const video = PROJECT_VIDEOS[project];
  return (
    <View>
      <Heading type="h2" variant="alt">
        {title || text(`projects.heading-${project.toLowerCase()}`) || name}
      </Heading>
      {video ? (
        <VideoPlayer
          source={`${VIDEO_STREAM_URL}/${video}.m3u8`}
          poster={`${VIDEO_POSTER_URL}/${video}/thumbnail.png?fit_mode=smartcrop&time=3`}
          style={own.frame}
          {...playing}
        />
      ) : (
        <ProjectPicture project={project} />
      )}
    </View>
  );
}

/** Keeps its place while the picture is loading. */
function ProjectPicture({ project }: Pick<Props, 'project'>) {
  const { data: entry, isLoading } = useProjectProvider(project);
  const uri = entry?.attributes.image?.data?.attributes.url;
  // Waits for loading to end, so that the substitute doesn't flash up before the entry's own
  // picture.
  const substitute = project === ZuzeProject.nicaragua && !isLoading ? pictures.NICARAGUA : undefined;
  const picture = uri ? { uri } : substitute;
  // Gives up the frame once it is certain that no picture will come. During loading the frame is
  // drawn empty.
  if (!picture && !isLoading) return null;
  return (
    <View style={own.frame}>
      <Image source={picture} style={own.picture} />
    </View>
  );
}

/**
 * The fixed ratio gives the frame its height before anything has loaded, so the content below
 * doesn't move.
 */
const own = StyleSheet.create({
  frame: {
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: color.screenBackground,
  },
  picture: { width: '100%', height: '100%' },
});
