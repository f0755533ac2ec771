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
  /** The figures on each project's page: name, amount for each tree or square metre, unit and picture. */
  figures: [uid: string, calculation: number, unit: string, image: string][];
  /** Whether the map shows pieces of land instead of trees. */
  isLand?: boolean;
  projects: Project[];
  /** If this is empty, the app shows its own questions and answers. */
  faqs: { en: Question; de: Question }[];
}
