import { type ConfigPlugin, withAppBuildGradle, withInfoPlist } from 'expo/config-plugins';
import { resolve } from 'node:path';
import { readStoreSettings } from '../libs/mobile/platform/settings/schema';
import { replaced } from './replaced';

/** Signs with the upload key. The build reads the passwords from `file`, so the project does not contain them. */
const uploadKey = (file: string) => `
        release {
            def keyFile = file('${file.replace(/[\\']/g, '\\$&')}')
            def key = new Properties()
            keyFile.withInputStream { key.load(it) }
            storeFile keyFile.toPath().resolveSibling(key.storeFile).toFile()
            storePassword key.storePassword
            keyAlias key.keyAlias
            keyPassword key.keyPassword
        }`;

/** Stops if a setting for the stores is missing, and makes Android's build sign releases with the upload key. */
export const withStoreSettings: ConfigPlugin = (config) => {
  const ios = withInfoPlist(config, (project) => {
    readStoreSettings(process.env);
    return project;
  });
  return withAppBuildGradle(ios, (project) => {
    const { ANDROID_KEY_FILE } = readStoreSettings(process.env);
    const key = uploadKey(resolve(project.modRequest.projectRoot, ANDROID_KEY_FILE));
    const file = project.modResults;
    const debug = '\n        debug {\n            storeFile';
    file.contents = replaced(file.contents, `signingConfigs {${debug}`, `signingConfigs {${key}${debug}`);
    const release = 'signed-apk-android.\n            signingConfig signingConfigs';
    file.contents = replaced(file.contents, `${release}.debug`, `${release}.release`);
    return project;
  });
};
