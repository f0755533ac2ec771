/*
 * Collects sizes, styles and hooks that depend on the device and its screen. Measurements come in
 * two kinds: constants read once while the module loads, and hooks that render again when the
 * screen changes. `breakPoints` is the source for the responsive part: `layout` keeps its widths,
 * `useScreenSizeBreakpoint` picks a name by them, and `useNumberOfColumns` turns that name into
 * columns.
 */
import { useEffect, useState } from 'react';
import {
  Dimensions,
  Image,
  type ImageRequireSource,
  type ImageURISource,
  Platform,
  type ScaledSize,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { atoms } from './atoms';
import { palette } from './palette';
import { sColor } from './s-color';

/** Tokens that nothing reads yet. */

export const defaultHeight = 16;
export const IPHONE_X_HEIGHT = 812;
export const IPHONE_11_WIDTH = 390;
export const HALF_BOTTOM_SHEET = 352;
export const ROW_HEIGHT = 56;

/**
 * Fixed at load: turning the device or resizing the window does not change these, nor the
 * constants and styles derived from them. Use the hooks below for live values.
 */
export const { height: deviceHeight, width: deviceWidth } = Dimensions.get('window');
export const IS_IOS = Platform.OS === 'ios';
export const IS_WEB = Platform.OS === 'web';
/**
 * A width of exactly 390 is not narrow; 389 is.
 */
export const IS_NARROW_DEVICE = deviceWidth < IPHONE_11_WIDTH;
export const HAS_NOTCH = IS_IOS && deviceHeight >= IPHONE_X_HEIGHT;

/**
 * Keep these from narrow to wide, since the breakpoint hook takes the last one that fits. The 0 of
 * `xs` makes sure that one always does.
 */
export const breakPoints = {
  xs: { screenWidth: 0, columns: 4 },
  sm: { screenWidth: 411, columns: 4 },
  md: { screenWidth: 568, columns: 6 },
  lg: { screenWidth: 768, columns: 8 },
  xl: { screenWidth: 1024, columns: 10 },
  xxl: { screenWidth: 1280, columns: 12 },
};
type Breakpoint = keyof typeof breakPoints;

/**
 * Gives `{ xs: 0, sm: 411, … }` in the same order. The cast restores the key names, which
 * `Object.fromEntries` loses.
 */
export const layout = Object.fromEntries(
  Object.entries(breakPoints).map(([name, { screenWidth }]) => [name, screenWidth]),
) as Record<Breakpoint, number>;

/**
 * The members are numbers counted from 0, so adding one in the middle renumbers those after it.
 */
export enum SySize {
  xsm,
  sm,
  iconRow,
  icon,
  emoji,
  emojiBig,
  logo,
  rowHeight,
  treeWrapper,
  iconWrapper,
  imageWrapper,
  sideCard,
  avatar,
  image,
}

/**
 * Pairs of height and width styles, looked up by `SySize`. `logo` is the one that is not square.
 */
export const sSizes = {
  [SySize.xsm]: [atoms.h2, atoms.w2],
  [SySize.sm]: [atoms.h3, atoms.w3],
  [SySize.iconRow]: [atoms.h4, atoms.w4],
  [SySize.icon]: [atoms.h6, atoms.w6],
  [SySize.emoji]: [atoms.h7, atoms.w7],
  [SySize.emojiBig]: [atoms.h8, atoms.w8],
  [SySize.logo]: [atoms.h8, atoms.w10],
  [SySize.rowHeight]: [atoms.h14, atoms.w14],
  [SySize.treeWrapper]: [atoms.h18, atoms.w18],
  [SySize.iconWrapper]: [atoms.h9, atoms.w9],
  [SySize.imageWrapper]: [atoms.h28, atoms.w28],
  [SySize.sideCard]: [atoms.h25, atoms.w25],
  [SySize.avatar]: [atoms.h35, atoms.w35],
  [SySize.image]: [atoms.h40, atoms.w40],
};

export const sDisplay = StyleSheet.create({ onTop: { zIndex: 100 }, underneath: { zIndex: -100 } });

/**
 * Takes a share of the window as it was at load: 0.5 of a height of 800 gives 400. Each call
 * builds a new style sheet.
 */
export const sDevice = (fraction: number) =>
  StyleSheet.create({
    height: { height: deviceHeight * fraction },
    width: { width: deviceWidth * fraction },
  });

export const cardContainer = [atoms.m6, atoms.mt7, atoms.itemsCenter, atoms.p4];

/**
 * The shadow properties are for iOS; Android draws its shadow from `elevation`.
 */
export const sShadow = StyleSheet.create({
  default: IS_IOS
    ? {
        shadowColor: palette.shadow,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 0.25,
        shadowRadius: 4,
      }
    : { elevation: 4 },
});

export const sPad = { regular: atoms.mx2 };
export const sDivider = sColor(palette.primaryMercuryGrey, 0.8).borderBottom;
export const lineBorder = [atoms.borderLightGray, atoms.borderHairline, atoms.radius2];
export const marginBottom = StyleSheet.create({ half: { marginBottom: 2 } });
export const resizeMode = StyleSheet.create({ contain: { resizeMode: 'contain' } });

export const LETTER_SPACING = 0.3;
export const defLetterSpacing = StyleSheet.create({
  letterSpacing: { letterSpacing: LETTER_SPACING },
}).letterSpacing;

export const loremIpsum = 'Lorem ipsum home text placeholder. Dolor, sit amet, consectetur adipisicing elit.';
export const loremIpsumFonts = 'The quick brown fox jumps over the lazy dog';

/** As wide as its place, in the picture's own proportions. */
export function responsiveImageStyle(picture: ImageRequireSource | ImageURISource) {
  // Browsers get the description itself.
  const { width = 1, height = 1 } = typeof picture === 'number' ? Image.resolveAssetSource(picture) : picture;
  // A picture of 300 by 150 gives 2, so its height is half its width. A description with neither
  // size gives 1, a square.
  return [{ width: '100%', height: undefined, aspectRatio: width / height }] as const;
}

/** In a browser only a first touch tells. */
export function useIsTouchDevice(): boolean {
  // Starts as true outside the browser, so the effect returns there before it reaches `window`.
  const [isTouched, setTouched] = useState(!IS_WEB);
  useEffect(() => {
    if (isTouched) return;
    const touch = () => setTouched(true);
    // `once` drops the listener after the first touch; the cleanup covers a component that
    // unmounts untouched.
    window.addEventListener('touchstart', touch, { once: true });
    return () => window.removeEventListener('touchstart', touch);
  }, [isTouched]);
  return isTouched;
}

const SIDES = ['width', 'height', 'scale', 'fontScale'] as const;

/** The whole screen, also behind the system's bars. */
export function useScreenDimensions(): ScaledSize {
  const [screen, setScreen] = useState(() => Dimensions.get('screen'));
  useEffect(() => {
    // Keeping the held object when all four values are equal lets React skip a render, even though
    // `now` is a new object.
    const read = (now: ScaledSize) =>
      setScreen((held) => (SIDES.every((side) => held[side] === now[side]) ? held : now));
    const subscription = Dimensions.addEventListener('change', (change) => read(change.screen));
    // Catches a change between the first render and the subscription, which would otherwise go
    // unnoticed until the next one.
    read(Dimensions.get('screen'));
    return () => subscription.remove();
  }, []);
  return screen;
}

export default function useScreenSizeBreakpoint(): Breakpoint {
  const { width } = useWindowDimensions();
  // A width of 800 reaches `xs`, `sm`, `md` and `lg`, so the last, `lg`, is the answer.
  const reached = Object.keys(layout).filter((name) => layout[name as Breakpoint] <= width);
  return reached.at(-1) as Breakpoint;
}

/**
 * Follows the window as it changes: a width of 800 is `lg` and gives 8.
 */
export const useNumberOfColumns = () => breakPoints[useScreenSizeBreakpoint()].columns;

export { default as loremPic } from './loremPic.png';
