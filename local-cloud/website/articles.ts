/**
 * Holds the text of the website's fixed pages, keyed by path, from which the website's router
 * makes one route per entry. A title becomes the page's heading and, followed by the app's name,
 * the title in the browser. Titles and paragraphs are escaped on the way, so markup written in
 * them would show as plain text. The pages for sources are generated: they count from 1, so index
 * 0 gives `/sources/1` and index 9 gives `/sources/10`. They are spread in last, so they would
 * replace an entry above with the same path.
 */
interface Article {
  /**
   * Needed even with a film, which has no caption of its own: the heading follows below it.
   */
  title: string;
  /** Plays a film above its text. */
  isFilm?: boolean;
  /**
   * Each becomes a `<p>` of its own, in this order. An empty list leaves the heading alone, below
   * the film if there is one.
   */
  paragraphs: string[];
}

/** How many sources the app's questions and answers name. */
const SOURCES = 10;

/** By path below `/website`. */
export const ARTICLES: Record<string, Article> = {
  '/': {
    title: 'Small habits, real trees',
    paragraphs: [
      'sylva is an app in which the people of a company take on climate habits together. A short review each day earns seedlings, and seedlings become real trees.',
      'This is the website of the development version. It stands in for the public one.',
    ],
  },
  '/sylvatermsandconditions': {
    title: 'Terms and conditions',
    paragraphs: [
      'This is the development version of sylva. It runs on your own machine, for trying and building the app.',
      'Seedlings and trees in it are play money: nothing is planted, nothing can be bought and no payment is taken.',
      'Whoever publishes sylva puts their own terms at the address in the setting TERMS_URL.',
    ],
  },
  '/sylvaprivacypolicy': {
    title: 'Privacy policy',
    paragraphs: [
      'Everything that you enter in this development version stays on this machine: your name, your pictures, your daily reviews and the mails that sylva writes.',
      'To delete all of it and begin anew, start sylva with "npm run start:fresh".',
      'Whoever publishes sylva puts their own policy at the address in the setting PRIVACY_URL.',
    ],
  },
  '/planting-partner': {
    title: 'The people who plant',
    paragraphs: [
      'A planting partner grows the seedlings, plants them with people who live nearby, and looks after the young forest until it can do without help.',
      'The development version has no real partner, so this page stands in for its website. The setting PLANTING_PARTNER_URL names the real one.',
    ],
  },
  '/tutorial': {
    title: 'This is sylva',
    isFilm: true,
    paragraphs: [
      'Answer one short question a day. That earns seedlings, and seedlings become a forest of your own.',
      'The development version has no real tutorial, so this film stands in for it. The setting TUTORIAL_VIDEO_URL names the real one.',
    ],
  },
  '/tutorial-quenda': {
    title: 'Welcome to your habitat',
    isFilm: true,
    paragraphs: [
      'Answer one short question a day. That earns seedlings, and seedlings bring heath, reeds and their birds back.',
      'The development version has no real tutorial, so this film stands in for it. The setting TUTORIAL_VIDEO_URL_QUENDA names the real one.',
    ],
  },
  ...Object.fromEntries(
    Array.from({ length: SOURCES }, (_, index) => [
      `/sources/${index + 1}`,
      {
        title: `Source ${index + 1}`,
        paragraphs: [
          'The questions and answers in the app name their sources. The development version quotes no real publication, so this page stands in for one.',
          'The setting FAQ_FOOTNOTE_URLS lists the real ones.',
        ],
      },
    ]),
  ),
};
