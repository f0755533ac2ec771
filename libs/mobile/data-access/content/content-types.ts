import type { Project, ProjectProvider } from '@sylva/types';

/** An entry of the content service. */
export interface Entry<Attributes> {
  id: number;
  attributes: Attributes;
}

export interface Entries<Attributes> {
  data: Entry<Attributes>[];
}

export interface Media {
  data?: Entry<{ url?: string }>;
}

/** An entry's texts in other languages. `localize` puts them in place of the English ones. */
export interface Localized<Texts> {
  localizations?: Entries<Partial<Texts> & { locale: string }>;
}

/** What reading or watching something earns the people of each company. */
export type SeedlingRewards = {
  seedlings?: number;
  customer?: { data?: Entry<{ customerId: string }> };
}[];

interface ArticleTexts {
  title?: string;
  description?: string;
}

export interface Article extends ArticleTexts, Localized<ArticleTexts> {
  /** Such as "video". */
  type?: string;
  url?: string;
  /** Minutes. */
  readingTime?: number;
  /** From when on it is shown, in milliseconds. */
  liveDate?: number | string;
  /** Drafts have none. */
  publishedAt?: string;
  image?: Media;
  seedlingReward?: SeedlingRewards;
}

export interface ChallengeAction {
  id: number;
  short?: string;
  explanation?: string;
  description?: string;
  /** Grams of CO2. */
  impact?: number;
}

export interface DeepDiveItem extends ArticleTexts {
  id: number;
  type?: string;
  url?: string;
  readingTime?: number;
  image?: Media;
  seedlingReward?: SeedlingRewards;
}

interface ChallengeTexts {
  name?: string;
  description?: string;
  /** The slides of the introduction. One without a text shows only the challenge's name. */
  intro?: { description?: string }[];
  /** The first, the daily and the closing question. */
  review?: { intro?: string; daily?: string; outro?: string };
  actions?: ChallengeAction[];
  actionsPrompt?: string;
  deepDive?: DeepDiveItem[];
}

export interface Challenge extends ChallengeTexts, Localized<ChallengeTexts> {
  uid: string;
  image?: Media;
  imageAlt?: Media;
}

/** A key figure of a project, worked out from what was planted there. */
export interface ProjectFigure {
  uid: string;
  calculation?: number;
  unit?: string;
  image?: Media;
}

type ProjectTexts = Pick<Project, 'name' | 'about' | 'why' | 'short_description'>;

export interface ProjectContent extends Project, Localized<ProjectTexts> {
  image?: Media;
  kpis?: ProjectFigure[];
  overview_icon?: Media;
  detail_icon?: Media;
  buy_option?: boolean;
}

interface QuestionTexts {
  title?: string;
  content?: string;
}

export interface Question extends QuestionTexts, Localized<QuestionTexts> {
  sources?: { url?: string }[];
}

export interface ProviderContent extends Localized<{ description: string }> {
  uid: ProjectProvider;
  description?: string;
  lat?: number;
  lng?: number;
  /** Whether seedlings are for sale. */
  buy_option?: boolean;
  kpis?: ProjectFigure[];
  bottom_tab_icon?: Media;
  projects?: Entries<ProjectContent>;
  faqs?: Entries<Question>;
}
