/*
 * Registers the bundled font files with `expo-font` under the names in `fontsMap`, so that a style
 * naming a font by its token finds the file. The hook starts the load, and its caller waits for
 * `true` before it draws.
 */
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Nunito_300Light } from '@expo-google-fonts/nunito/300Light';
import { Nunito_500Medium } from '@expo-google-fonts/nunito/500Medium';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { SourceSans3_400Regular } from '@expo-google-fonts/source-sans-3/400Regular';
import { SourceSans3_600SemiBold } from '@expo-google-fonts/source-sans-3/600SemiBold';
import { fontsMap } from '@sylva/ui-kit/tokens';
import { useFonts } from 'expo-font';

/**
 * Each weight is a file with a key of its own, so a text gets bold letters by naming another font.
 */
const FILES = {
  [fontsMap.title]: Montserrat_400Regular,
  [fontsMap.titleBold]: Montserrat_700Bold,
  [fontsMap.body]: Nunito_300Light,
  [fontsMap.bodyMedium]: Nunito_500Medium,
  [fontsMap.bodyBold]: Nunito_700Bold,
  [fontsMap.link]: SourceSans3_400Regular,
  [fontsMap.linkBold]: SourceSans3_600SemiBold,
};

/** Loads the fonts, and says when the app can be drawn: also without them, if they fail. */
export function useKitFonts(): boolean {
  const [areLoaded, error] = useFonts(FILES);
  return areLoaded || !!error;
}
