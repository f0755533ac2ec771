/*
 * Collects the kit's story files when bundling, keyed by their relative paths.
 */
import type { StoryFile } from './story';

const context = require.context('..', true, /\.stories\.tsx$/);

export const storyFiles: Record<string, StoryFile> = Object.fromEntries(
  context.keys().map((path) => [path, context(path)]),
);
