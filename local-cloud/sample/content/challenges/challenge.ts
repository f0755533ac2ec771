import type { Habit } from '@sylva/types';

interface Texts {
  name: string;
  description: string;
  /** One for each slide of the introduction; what stands between <u> and </u> is underlined. */
  intro: [string, string, string, string];
  /** The first, the daily and the closing question. */
  review: { intro: string; daily: string; outro: string };
  actionsPrompt: string;
}

/** A word for the tile, an advice that also serves as tip of the day, and the reason behind it. */
interface ActionTexts {
  short: string;
  description: string;
  explanation?: string;
}

export interface Lesson {
  type: 'article' | 'video' | 'podcast' | 'report' | 'nudge' | 'update';
  minutes: number;
  /** The name of a picture. */
  image: string;
  seedlings: number;
  en: { title: string; description: string };
  de?: { title: string; description: string };
  /** The paragraphs of the page that it opens. */
  text: string[];
}

export interface Challenge {
  uid: Habit | 'quick-start';
  en: Texts;
  de: Texts;
  /** `impact` is the CO2 that an action saves, in grams. */
  actions: { impact: number; en: ActionTexts; de: ActionTexts }[];
  lessons: Lesson[];
}
