/*
 * Edits the iOS app delegate and Android's main activity, which both name the component `main` at
 * first. A second run with the same name changes nothing, as `replaced` then finds its text in
 * place.
 */
import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { replaced } from './replaced';

/** Makes the native projects start the root component that `index.ts` registers under this name. */
export const withRootName: ConfigPlugin<string> = (config, name) => {
  const ios = withAppDelegate(config, (project) => {
    const file = project.modResults;
    file.contents = replaced(file.contents, 'withModuleName: "main"', `withModuleName: "${name}"`);
    return project;
  });
  // Builds on `ios`, so the config carries both edits.
  return withMainActivity(ios, (project) => {
    const file = project.modResults;
    file.contents = replaced(
      file.contents,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    );
    return project;
  });
};
