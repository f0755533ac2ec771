import { getLocales } from 'expo-localization';

/** The language that the device speaks, if it says so. */
export const deviceTag = () => getLocales()[0]?.languageTag;
