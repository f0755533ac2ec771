/*
 * Defines the text types: which font, colour and base style belong to each name. `textStyles` is
 * the source, and the `TextType` value and type are both derived from its keys, so a new entry
 * there extends both. The context at the end hands such a type down to nested components.
 */
import { createContext } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { atoms } from './atoms';
import { fontsMap } from './fonts';
import { palette } from './palette';

export const fontSizes = StyleSheet.create({
  sm: { fontSize: 10 },
  md: { fontSize: 14 },
  lg: { fontSize: 28 },
});

/**
 * `bold` sets a weight, whereas the types below get bold letters by switching to another font
 * family.
 */
export const sText = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});

interface TextKind {
  /**
   * Each weight is a family of its own, as with `body` and `bodyBold`.
   */
  fontFamily: string;
  /**
   * Left out by types that bring no colour of their own; `h2Green` and `buttonLarge` set it.
   */
  color?: string;
  /**
   * In a list later styles win, so the `lineHeight` of 19.5 in `h4Title` overrides one from
   * `atoms.font4`.
   */
  defaultStyle: TextStyle | TextStyle[];
  /** `SyText` does not apply these. Callers add them to `style`. */
  variants?: Record<string, TextStyle>;
}

const { title, titleBold, body, bodyMedium, bodyBold, linkBold } = fontsMap;

/** How `SyText` draws each of its types. */
export const textStyles = {
  h1Display: { fontFamily: titleBold, defaultStyle: atoms.font8 },
  h5Onboarding: { fontFamily: titleBold, defaultStyle: fontSizes.lg },
  h2Green: {
    fontFamily: bodyMedium,
    color: palette.primaryMountain,
    defaultStyle: [atoms.font5, atoms.textPrimaryMountain, atoms.mb4, atoms.mt6],
  },
  h3Title: { fontFamily: title, defaultStyle: atoms.font4 },
  h4Title: { fontFamily: titleBold, defaultStyle: [atoms.font4, { lineHeight: 19.5 }] },
  body: {
    fontFamily: body,
    defaultStyle: atoms.font4,
    variants: { bold: { fontFamily: bodyBold }, link: sText.underline },
  },
  bodyBold: { fontFamily: bodyBold, defaultStyle: atoms.font4 },
  tab: { fontFamily: body, defaultStyle: { fontSize: 15 }, variants: { bold: { fontFamily: bodyBold } } },
  iconLabel: { fontFamily: body, defaultStyle: fontSizes.sm },
  iconLabelFocused: { fontFamily: bodyMedium, defaultStyle: fontSizes.sm },
  tabBold: { fontFamily: bodyBold, defaultStyle: fontSizes.md },
  inputField: { fontFamily: titleBold, defaultStyle: [atoms.font3, { letterSpacing: 0.04 }] },
  inputFieldActive: { fontFamily: titleBold, defaultStyle: [fontSizes.sm, { letterSpacing: 0.03 }] },
  buttonLarge: { fontFamily: bodyBold, color: palette.white, defaultStyle: atoms.font4 },
  buttonSmall: { fontFamily: bodyBold, defaultStyle: atoms.font3 },
  link: { fontFamily: linkBold, defaultStyle: [atoms.font3, sText.underline] },
  label: { fontFamily: body, defaultStyle: atoms.font3 },
} satisfies Record<string, TextKind>;

/**
 * Maps each key to itself, as in `{ body: 'body' }`. The cast keeps the exact names, where
 * `Object.fromEntries` would leave plain strings.
 */
const namesOf = <Table extends object>(table: Table) =>
  Object.fromEntries(Object.keys(table).map((name) => [name, name])) as { [Name in keyof Table]: Name };

/** The types of `SyText`; those of `Text` are others. */
export const TextType = namesOf(textStyles);
/**
 * Shares its name with the constant, so one import serves as both value and type.
 */
export type TextType = keyof typeof TextType;

export const TextAlign = { left: 'left', center: 'center', right: 'right' } as const;
/**
 * The union of the keys, which equals the values because each key maps to itself.
 */
export type TextAlign = keyof typeof TextAlign;

/** The type of the `SyText` around a component. */
export const TextTypeContext = createContext<TextType | undefined>(undefined);
