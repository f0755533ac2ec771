import type { Group, Theme } from '@sylva/types';
import { type ThemeColors, themeColors } from '@sylva/ui-kit/tokens';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { createContext, type ReactNode, useContext } from 'react';
import { customerIdState } from '../profile/profile';
import { mainGroupQuery } from './groups';

export interface CustomerTheme extends Theme {
  colors: ThemeColors;
}

type Colors = { [name: string]: string | Colors };

/** The colours of `general`, replaced by those in `own` where there are any. */
const merge = (general: Colors, own: Colors): Colors =>
  Object.fromEntries(
    Object.entries({ ...general, ...own }).map(([name, color]) => {
      const base = general[name];
      return [name, typeof base === 'object' && typeof color === 'object' ? merge(base, color) : color];
    }),
  );

const colorsOf = (id: string | undefined): ThemeColors =>
  id && id !== 'default' && Object.hasOwn(themeColors, id)
    ? (merge(themeColors.default, themeColors[id as keyof typeof themeColors]) as unknown as ThemeColors)
    : themeColors.default;

export const themeOf = ({ theme }: Pick<Group, 'theme'>): CustomerTheme => ({
  ...theme,
  colors: colorsOf(theme?.id),
});

const DEFAULT = themeOf({});

export const ThemeContext = createContext(DEFAULT);

/** Draws its children in the theme of the user's company. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const { data } = useQuery({ ...mainGroupQuery(useAtomValue(customerIdState)), select: themeOf });
  return <ThemeContext value={data ?? DEFAULT}>{children}</ThemeContext>;
}

/** The company's theme and its colours; the default ones until the company is known. */
export const useTheme = () => useContext(ThemeContext);
