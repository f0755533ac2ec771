import { fontsMap } from '@sylva/ui-kit/tokens';

/** Each file holds all weights of a font for one script. Browsers load those whose letters a page shows. */
const FACES = [
  [fontsMap.title, 'montserrat', 400],
  [fontsMap.titleBold, 'montserrat', 700],
  [fontsMap.body, 'nunito', 300],
  [fontsMap.bodyMedium, 'nunito', 500],
  [fontsMap.bodyBold, 'nunito', 700],
  [fontsMap.link, 'source-sans-3', 400],
  [fontsMap.linkBold, 'source-sans-3', 600],
] as const;

const SCRIPTS = {
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113',
  cyrillic: 'U+0301,U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116',
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
};

/** Japanese texts use the system's font. Browsers find its bold letters only by these names. */
const BOLD_JAPANESE = [
  'HiraginoSans-W6',
  'YuGothic-Bold',
  'Meiryo-Bold',
  'NotoSansCJKjp-Bold',
  'NotoSansJP-Bold',
]
  .map((name) => `local(${name})`)
  .join();
const JAPANESE = 'U+3000-30FF,U+4E00-9FFF,U+FF00-FFEF';

const style = document.createElement('style');
style.textContent = FACES.flatMap(([families, font, weight]) => {
  const face = (source: string, range: string) =>
    `@font-face{font-family:${families.split(',')[0]};font-weight:${weight};font-display:swap;` +
    `src:${source};unicode-range:${range}}`;
  return [
    ...Object.entries(SCRIPTS).map(([script, range]) => face(`url(/fonts/${font}-${script}.woff2)`, range)),
    ...(weight > 500 ? [face(BOLD_JAPANESE, JAPANESE)] : []),
  ];
}).join('');
document.head.append(style);

/** Text shows at once. */
export const useKitFonts = () => true;
