/*
 * Draws the logo as vector paths in palette colours: two filled shapes that share a curved edge,
 * and the lettering as one open path that is stroked, not filled.
 */
import { colorPalette } from '@sylva/ui-kit/tokens';
import Svg, { Path, type SvgProps } from 'react-native-svg';

const { primary, typography } = colorPalette;

/** "sylva", written with a round pen. */
const WORD =
  'M246 69C240 60 230 56 220 56 205 56 196 64 196 74 196 86 208 89 221 92 236 95 248 99 248 112 248 123 237 131 221 131 208 131 198 126 192 117M283 56L312 128M341 56L308 142Q302 158 285 158M377 16V131M413 56L442 131 471 56M578 94A37.5 37.5 0 1 1 503 94A37.5 37.5 0 1 1 578 94M578 56V131';

/**
 * `props` come last, so a caller can override the label or set a size. The view box keeps the
 * proportions at any size.
 */
export const OnboardingLogo = (props: SvgProps) => (
  <Svg viewBox="0 0 588.1 180" role="img" aria-label="sylva" {...props}>
    <Path d="M22 164C-14 86 40 22 142 16 91 50 45 98 22 164z" fill={primary.greenApple} />
    <Path d="M22 164C111 170 158 110 142 16 91 50 45 98 22 164z" fill={primary.mountain} />
    <Path
      d={WORD}
      fill="none"
      stroke={typography.dark}
      strokeWidth={19}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
