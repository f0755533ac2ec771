/*
 * Holds the styles and heading levels that `Text` and `Heading` look up by the name of a type or
 * variant. Types set font and size, and nearly all a colour; variants set a single property, so
 * they can be laid over any type and leave the rest as it was. Bold on a `caption`, for example,
 * changes the font but keeps size 12. Both kinds share one object, so a variant must not take the
 * name of a type.
 */
import { color, fontsMap } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';

const { title, titleBold, body, bodyMedium, bodyBold, linkBold } = fontsMap;

/**
 * Shared by `h4`, `card` and `heading4`, so a change here shows in all three.
 */
const smallTitle = { fontFamily: titleBold, fontSize: 16, color: color.text, textAlign: 'center' } as const;

/** The heading level that screen readers announce for each type. */
export const headingLevels: Partial<Record<string, number>> = {
  h1: 1,
  h2: 2,
  h3: 3,
  h4: 4,
  heading2: 2,
  heading4: 4,
  card: 4,
};

/** How `Text` and `Heading` draw their types and variants, in the same colours for every company. */
export const typographyStyles = StyleSheet.create({
  h1: { fontFamily: titleBold, fontSize: 28, color: color.text, textAlign: 'center', paddingBottom: 16 },
  h2: { fontFamily: bodyMedium, fontSize: 18, color: color.text, paddingTop: 4, paddingBottom: 16 },
  h3: { fontFamily: title, fontSize: 16, color: color.text, textAlign: 'center' },
  h4: smallTitle,
  card: smallTitle,
  p: { fontFamily: body, fontSize: 16, color: color.text, paddingBottom: 20 },
  heading2: { fontFamily: bodyMedium, fontSize: 18, color: color.heading2 },
  heading4: smallTitle,
  caption: { fontFamily: body, fontSize: 12, color: color.text },
  link: { fontFamily: linkBold, fontSize: 12, color: color.text_active, textDecorationLine: 'underline' },
  textButton: { fontFamily: bodyBold, fontSize: 14, color: color.text },
  error: { fontFamily: bodyBold, fontSize: 10, color: color.error },
  buttonSmall: { fontFamily: bodyBold, fontSize: 12 },
  tabText: { fontFamily: body, fontSize: 14, color: color.text },
  tabTextSelected: { fontFamily: bodyBold, fontSize: 14, color: color.text },

  alt: { color: color.text_alt },
  light: { color: color.text_light },
  grey: { color: color.text_grey },
  bold: { fontFamily: titleBold },
  underline: { textDecorationLine: 'underline' },
});
