import { Platform } from 'react-native';

/** Browsers use the system's font until ours has loaded, and for letters that ours lacks. */
const family = (name: string) => (Platform.OS === 'web' ? `${name}, System` : name);

/** The font families that the app carries, by what they are for. */
export const fontsMap = {
  title: family('Montserrat-Regular'),
  titleBold: family('Montserrat-Bold'),
  body: family('Nunito-Light'),
  bodyMedium: family('Nunito-Medium'),
  bodyBold: family('Nunito-Bold'),
  link: family('SourceSans-Regular'),
  linkBold: family('SourceSans-SemiBold'),
};
