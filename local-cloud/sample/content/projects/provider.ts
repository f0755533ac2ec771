import type { ProjectProvider } from '@sylva/types';

interface Texts {
  name: string;
  /** The heading of its page. */
  short_description: string;
  about: string;
  why: string;
}

export interface Project {
  uid: string;
  at: [latitude: number, longitude: number];
  en: Texts;
  de: Texts;
}

interface Question {
  title: string;
  content: string;
}

export interface Provider {
  uid: ProjectProvider;
  at: [latitude: number, longitude: number];
  /** Seedlings for a tree or a square metre. */
  cost: number;
  en: string;
  de: string;
  /** What each project shows: the figure's name, what it is worked out with, its unit and picture. */
  figures: [uid: string, calculation: number, unit: string, image: string][];
  /** Whether the map shows pieces of land instead of trees. */
  isLand?: boolean;
  projects: Project[];
  /** The app has questions and answers of its own for whoever gives none. */
  faqs: { en: Question; de: Question }[];
}
