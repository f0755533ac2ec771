import type { Cloud, ContentEntry } from '../cloud';
import { html } from './page';

/** Something to read, watch or hear, as the content service knows it. */
interface Reading {
  title: string;
  description: string;
  type: string;
  readingTime: number;
  url: string;
  image: { data: ContentEntry };
  /** The paragraphs of its page. */
  text?: string[];
}

/** The article, or the lesson of a challenge, that has its page at this path. */
export function readingAt({ state, url }: Cloud, path: string): Reading | undefined {
  const { articles = [], challenges = [] } = state.content;
  const all = [
    ...articles.map(({ attributes }) => attributes),
    ...challenges.flatMap(({ attributes }) => attributes.deepDive ?? []),
  ] as Reading[];
  return all.find((reading) => reading.url === url + path);
}

export const READING_STYLE = `
  img, video { display: block; width: 100%; margin-bottom: 28px; border-radius: 20px; }
  .type { color: var(--soft); font-size: 15px; }
  .type::first-letter { text-transform: capitalize; }
  .lead { margin-bottom: 24px; color: var(--soft); font-size: 21px; }
`;

export const readingPage = ({ title, description, type, readingTime, image, text = [] }: Reading) => html`
  <img src="${String(image.data.attributes.url)}" alt="" />
  <p class="type">${type} · ${readingTime} min</p>
  <h1>${title}</h1>
  <p class="lead">${description}</p>
  ${text.map((paragraph) => html`<p>${paragraph}</p>`)}
`;
