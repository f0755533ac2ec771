import type { Texts } from './catalogue';
import type { legacy } from './earlier/en/legacy';

type Additions<English> = {
  [Key in keyof English]?: English[Key] extends string ? string | null : Additions<English[Key]>;
};

/**
 * What a language adds to its texts of earlier screens to have those of the oldest screens, too. `null` stands for a
 * text that the language lacks.
 */
export type Legacy = Additions<typeof legacy>;

interface Some {
  [key: string]: string | null | undefined | Some;
}

/** The texts of `own`, or else of `earlier`, in the order of the English ones. */
function inOrder(english: Some, own: Some, earlier: Some = {}): Texts {
  const texts: Texts = {};
  for (const [key, original] of Object.entries(english)) {
    const text = key in own ? own[key] : earlier[key];
    if (typeof text === 'string') texts[key] = text;
    else if (text) texts[key] = inOrder(original as Some, text, earlier[key] as Some);
  }
  return texts;
}

/** A language's texts of the oldest screens: its `own`, completed with those that it has from `earlier` screens. */
export function legacyTexts(english: Legacy, own: Legacy, earlier: Some): Texts {
  const profile = inOrder(english.profile!, own.profile!, earlier.profile as Some);
  if (!own.journey) return { profile };
  // The footprint calculator offers the choices of the footprint settings.
  const choices = Object.entries(profile['footprint-settings']!).map(([key, text]) => [
    key.replace('-', '_'),
    text,
  ]);
  const known = { 'simple-calculator': Object.fromEntries(choices), ...(earlier.journey as Some) };
  return { ...(own as Texts), profile, journey: inOrder(english.journey!, own.journey, known) };
}
