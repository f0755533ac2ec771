/** The font families that the app carries, by what they are for. */
export const fontsMap = {
  title: 'Montserrat-Regular',
  titleBold: 'Montserrat-Bold',
  body: 'Nunito-Light',
  bodyMedium: 'Nunito-Medium',
  bodyBold: 'Nunito-Bold',
  link: 'SourceSans-Regular',
  linkBold: 'SourceSans-SemiBold',
};
