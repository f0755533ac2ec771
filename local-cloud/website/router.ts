/*
 * Serves the fixed articles, the readings from the cloud's content and the fonts that the shared
 * style loads. Articles get their routes when the router is built; readings are looked up at each
 * request. Both are put into the same frame with the logo.
 */
import express, { Router } from 'express';
import type { Cloud } from '../cloud';
import { ARTICLES } from './articles';
import { html, LEAF, type Markup, page } from './page';
import { READING_STYLE, readingAt, readingPage } from './reading';

const STYLE = `
  main { max-width: 640px; margin: 0 auto; padding: 48px 24px; }
  .logo { display: flex; align-items: center; gap: 10px; margin-bottom: 40px; color: #23594a; font: 700 22px Nunito, sans-serif; text-decoration: none; }
  .logo svg { width: 36px; }
  h1 { margin-bottom: 20px; color: #2b3a42; font-size: 30px; }
  p { margin-bottom: 16px; font-size: 18px; }
`;

/**
 * Browsers commonly refuse to start a film with sound by themselves, hence `muted`. Without
 * `playsinline`, iPhones would play it full screen.
 */
const FILM = html`<video
  src="/art/growing.mp4"
  poster="/art/tutorial.png"
  controls
  autoplay
  muted
  playsinline
></video>`;

const framed = (title: string, content: Markup) =>
  page(
    `${title} · sylva`,
    STYLE + READING_STYLE,
    html`
      <main>
        <a class="logo" href="/website">${LEAF} sylva</a>
        ${content}
      </main>
    `,
  );

/** The few pages of the company's website that the app opens. */
export function website(cloud: Cloud): Router {
  const router = Router();
  router.use('/website/fonts', express.static('node_modules/@expo-google-fonts/nunito', { maxAge: '1d' }));
  // The path `/` gives `/website/`, which Express also matches without the last slash, as the
  // logo's link needs.
  for (const [path, { title, isFilm, paragraphs }] of Object.entries(ARTICLES))
    router.get(`/website${path}`, (_request, response) => {
      const content = html`
        ${isFilm ? FILM : ''}
        <h1>${title}</h1>
        ${paragraphs.map((text) => html`<p>${text}</p>`)}
      `;
      response.type('html').send(framed(title, content));
    });
  // Registered after the articles, so an article wins over a reading at the same path. Unknown
  // paths go on to the next handler.
  router.get('/website/*path', (request, response, next) => {
    const reading = readingAt(cloud, request.path);
    if (reading) response.type('html').send(framed(reading.title, readingPage(reading)));
    else next();
  });
  return router;
}
