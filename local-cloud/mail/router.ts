/*
 * Serves the mail page from `cloud.state.mails`, rendering the whole list anew for each request.
 * The script in the page fetches the same address every second and merges the result by element
 * id. So the ids must stay the same between requests, and the entries must remain direct children
 * of `main`.
 */
import { Router } from 'express';
import type { Cloud, Mail } from '../cloud';
import { html, page, trusted } from '../website/page';
import { GROWING_LETTER, STAMP, VALLEY } from './drawings';

/**
 * The `arrive` animation runs when an element enters the page. As the script leaves known mails in
 * place, only new ones move.
 */
const STYLE = `
  body { background: linear-gradient(#dff1f4, #f3f8ee 320px, #f6f8f3 640px) no-repeat, #f6f8f3; }
  header { position: relative; height: 228px; padding: 36px 24px; text-align: center; overflow: hidden; }
  header svg { position: absolute; inset: auto 0 0; width: 100%; height: 120px; }
  header .hills { mask: linear-gradient(#000 60%, #0000); }
  header .trees { height: 200px; }
  h1 { font-size: 32px; color: #23594a; }
  header p { max-width: 30ch; margin: 4px auto; color: #3d6558; }
  main { position: relative; display: grid; gap: 20px; max-width: 600px; margin: -44px auto 0; padding: 0 16px 48px; }
  article, .empty { padding: 24px; border-radius: 24px; background: #fff; box-shadow: 0 1px 2px #23594a1a, 0 12px 32px #23594a14;
    animation: arrive 500ms cubic-bezier(.2, .9, .3, 1); }
  article .stamp { float: right; width: 60px; margin: -4px -4px 8px 12px; transform: rotate(4deg); }
  article small { display: block; color: var(--soft); font-size: 15px; overflow-wrap: anywhere; }
  h2 { margin: 6px 0 12px; font-size: 21px; color: #2b3a42; }
  article p { margin-bottom: 12px; white-space: pre-line; overflow-wrap: break-word; }
  article .button { margin-top: 20px; }
  .empty { text-align: center; }
  .empty svg { width: 200px; }
  .empty p { margin: 0 auto 20px; max-width: 34ch; }
  @keyframes arrive { from { opacity: 0; transform: translateY(-24px) scale(.98); } }
  @media (prefers-reduced-motion: reduce) { * { animation: none !important; } }
`;

/** Adds new mails while the page is open, without touching those that it already shows. */
const KEEP_UP = `
  const shown = document.querySelector('main');
  setInterval(async () => {
    const answer = await fetch(location.href).catch(() => undefined);
    if (!answer?.ok) return;
    const next = new DOMParser().parseFromString(await answer.text(), 'text/html');
    for (const old of [...shown.children]) if (!next.getElementById(old.id)) old.remove();
    for (const letter of [...next.querySelector('main').children].reverse())
      if (!document.getElementById(letter.id)) shown.prepend(letter);
  }, 1000);
`;

/**
 * No time zone is set, so times appear in that of the server process. With `h23`, midnight is 00
 * and not 24.
 */
const clock = new Intl.DateTimeFormat('en', {
  day: 'numeric',
  month: 'short',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
});

/**
 * The article's id is what the script compares to decide whether a mail is already shown. Blank
 * lines split the text into paragraphs, while single line breaks survive through `white-space:
 * pre-line`: "a\n\nb\nc" becomes two paragraphs, the second with two lines.
 */
const letter = ({ id, to, subject, text, link, sent }: Mail) => html`
  <article id="${id}" aria-labelledby="subject-${id}">
    <div class="stamp">${STAMP}</div>
    <small>To ${to}</small>
    <small><time datetime="${sent}">${clock.format(new Date(sent))}</time></small>
    <h2 id="subject-${id}">${subject}</h2>
    ${text.split('\n\n').map((paragraph) => html`<p>${paragraph}</p>`)}
    <a class="button" href="${link}">Open in sylva</a>
  </article>
`;

/**
 * The id matters here too: once the first mail exists, the fetched page lacks this section and the
 * script removes it.
 */
const nothingYet = (appUrl: string) => html`
  <section id="nothing-yet" class="empty">
    ${GROWING_LETTER}
    <h2>No mail yet</h2>
    <p>Open sylva and type your address. Your sign-in link lands here a moment later.</p>
    <a class="button" href="${appUrl}">Open sylva</a>
  </section>
`;

/** Where people read the mails that the local cloud "sent". */
export function mail(cloud: Cloud): Router {
  const router = Router();
  router.get('/mail', (_request, response) => {
    // Mails are stored oldest first. `toReversed` makes a copy; `reverse` would turn the stored
    // list around at every request.
    const mails = cloud.state.mails.toReversed();
    const body = html`
      <header>
        ${VALLEY}
        <h1>Mail</h1>
        <p>Everything sylva sends on this machine arrives here.</p>
      </header>
      <main aria-live="polite">${mails.length ? mails.map(letter) : nothingYet(cloud.appUrl)}</main>
      <script>
        ${trusted(KEEP_UP)};
      </script>
    `;
    response.type('html').send(page('Mail from sylva', STYLE, body));
  });
  return router;
}
