import { Platform } from 'react-native';

/** Browsers write with the system's letters until ours are there, and where ours have none. */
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
