const SKIN = ['#fbdcc4', '#f3c6a5', '#e0a57e', '#c07f55', '#925b3a', '#6b4029'];
const HAIR = {
  black: '#2a2320',
  brown: '#5b3a26',
  chestnut: '#8c5230',
  blond: '#e3b765',
  red: '#c45f2c',
  grey: '#b8b6b3',
};
const CLOTHES = {
  teal: '#04b581',
  blue: '#0290c9',
  coral: '#f2785c',
  sun: '#f8b84e',
  plum: '#8a7ebb',
  forest: '#23594a',
  sky: '#8ccbe6',
  rose: '#e79ab0',
};
const GROUND = ['#dff3e6', '#e3f1f8', '#fdeedd', '#efe8f7', '#fbe7ea', '#eef4d9'];

/** Each haircut in two parts: behind the head and in front of it. */
const CUTS = {
  short: [
    '',
    '<path d="M50 78c-4-44 24-56 52-54 30 2 52 18 48 56-4-16-14-26-26-30-22 10-50 8-62 2-6 6-10 14-12 26z"/>',
  ],
  long: [
    '<path d="M44 84c-6-44 22-64 56-64s62 20 56 64l8 74H36z"/>',
    '<path d="M52 82c0-36 16-50 48-52 32 2 48 16 48 52-14-8-30-18-44-34-12 18-34 28-52 34z"/>',
  ],
  bob: [
    '<path d="M42 80c-4-42 24-60 58-60s62 18 58 60v42c-10 8-22 8-30 4H72c-8 4-20 4-30-4z"/>',
    '<path d="M52 80c-2-34 18-48 48-48s50 14 48 48c-20-4-36-14-48-28-10 14-28 24-48 28z"/>',
  ],
  curly: [
    '<g><circle cx="56" cy="66" r="24"/><circle cx="144" cy="66" r="24"/><circle cx="74" cy="42" r="24"/><circle cx="126" cy="42" r="24"/><circle cx="100" cy="34" r="24"/><circle cx="50" cy="90" r="16"/><circle cx="150" cy="90" r="16"/></g>',
    '<g><circle cx="74" cy="54" r="13"/><circle cx="100" cy="49" r="14"/><circle cx="126" cy="54" r="13"/></g>',
  ],
  bun: [
    '<circle cx="100" cy="22" r="20"/>',
    '<path d="M50 80c-4-40 20-52 50-52s54 12 50 52c-6-18-20-30-50-30S56 62 50 80z"/>',
  ],
  waves: [
    '<path d="M46 86c-8-46 20-66 54-66s62 20 54 66c10 20 4 34-6 42H52c-10-8-16-22-6-42z"/>',
    '<path d="M50 84c-2-36 16-52 42-54 34-2 60 16 58 54-12-6-20-20-24-32-18 14-52 12-76 32z"/>',
  ],
  bald: ['', ''],
  scarf: [
    '<path d="M40 96c-8-52 24-78 60-78s68 26 60 78l10 66H30z"/>',
    '<path fill-rule="evenodd" d="M40 92c0-50 24-72 60-72s60 22 60 72c0 36-24 62-60 62s-60-26-60-62zm18 2c0 30 18 48 42 48s42-18 42-48c0-28-18-42-42-42S58 66 58 94z"/>',
  ],
} as const;

type Extra = 'glasses' | 'beard' | 'plain';
/** Such as "4 curly black teal glasses": skin, hair, its colour, clothes and one extra. */
export type Look =
  `${0 | 1 | 2 | 3 | 4 | 5} ${keyof typeof CUTS} ${keyof typeof HAIR} ${keyof typeof CLOTHES} ${Extra}`;

const EXTRAS: Record<Extra, (hair: string) => string> = {
  plain: () => '',
  glasses: () =>
    '<g fill="#ffffff55" stroke="#2b3a42" stroke-width="4"><circle cx="80" cy="94" r="15"/><circle cx="120" cy="94" r="15"/><path d="M95 92h10" fill="none"/></g>',
  beard: (hair) =>
    `<path d="M57 96c2 42 20 56 43 56s41-14 43-56c-8 16-16 18-24 16-10-6-28-6-38 0-8 2-16 0-24-16z" fill="${hair}"/>`,
};

const SHOULDERS = 'M18 206c4-40 30-54 60-56h44c30 2 56 16 60 56z';

export function coloursOf(look: Look) {
  const [tone, , colour, clothes] = look.split(' ');
  return {
    skin: SKIN[Number(tone)]!,
    hair: HAIR[colour as keyof typeof HAIR],
    top: CLOTHES[clothes as keyof typeof CLOTHES],
  };
}

/** A head on shoulders, or on another body that is given instead of them. */
export function bust(look: Look, shoulders = SHOULDERS): string {
  const [, cut, , , extra] = look.split(' ');
  const { skin, top, ...colours } = coloursOf(look);
  const hair = cut === 'scarf' ? top : colours.hair;
  const [behind, before] = CUTS[cut as keyof typeof CUTS];
  return `<g fill="${hair}">${behind}</g>
<path d="${shoulders}" fill="${top}"/>
<path d="M80 130h40v22c-8 14-32 14-40 0z" fill="${skin}"/><path d="M80 138c10 10 30 10 40 0v8c-8 12-32 12-40 0z" fill="#0000001a"/>
<circle cx="52" cy="98" r="11" fill="${skin}"/><circle cx="148" cy="98" r="11" fill="${skin}"/>
<path d="M54 86c0-34 18-50 46-50s46 16 46 50c0 38-20 60-46 60S54 124 54 86z" fill="${skin}"/>
${EXTRAS[extra as Extra](hair)}
<g fill="#2b2320"><circle cx="80" cy="94" r="5"/><circle cx="120" cy="94" r="5"/></g>
<path d="M86 118c8 10 20 10 28 0" fill="none" stroke="#2b2320" stroke-width="4.5" stroke-linecap="round"/>
<g fill="#f2785c" opacity=".28"><circle cx="68" cy="110" r="8"/><circle cx="132" cy="110" r="8"/></g>
<g fill="${hair}">${before}</g>`;
}

/** A friendly face. The same look always gives the same picture. */
export const portrait = (look: Look, index: number): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
<path d="M0 0h200v200H0z" fill="${GROUND[index % GROUND.length]}"/>
${bust(look)}
</svg>`;
