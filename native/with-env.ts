import { type ConfigPlugin, withAppBuildGradle, withDangerousMod } from 'expo/config-plugins';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const endingIn = (code: string, line: string, earlier: RegExp) =>
  `${code.replace(earlier, '').trimEnd()}\n${line}\n`;

/**
 * Each build of an app reads `ENV`, which must be the same as when the native projects were made. Xcode does not see
 * the terminal's variables, so its project sets `ENV` itself. Android's build stops if `ENV` is another one.
 */
export const withEnv: ConfigPlugin<string> = (config, env) => {
  const ios = withDangerousMod(config, [
    'ios',
    (project) => {
      const file = join(project.modRequest.platformProjectRoot, '.xcode.env');
      writeFileSync(file, endingIn(readFileSync(file, 'utf8'), `export ENV=${env}`, /^export ENV=.*/m));
      return project;
    },
  ]);
  return withAppBuildGradle(ios, (project) => {
    const file = project.modResults;
    const check = `if ((System.getenv('ENV') ?: 'dev') != '${env}') throw new GradleException('This project needs ENV=${env}')`;
    file.contents = endingIn(file.contents, check, /^if \(\(System\.getenv\('ENV'\).*/m);
    return project;
  });
};
