/** Markup that may be sent as it is. */
export class Markup {
  /**
   * Takes the text unescaped. As the field is private, TypeScript accepts no lookalike object in
   * place of a `Markup`.
   */
  constructor(private readonly text: string) {}
  /**
   * `String()` and `join` call this, which is how pieces become text.
   */
  toString() {
    return this.text;
  }
}

/**
 * What `html` accepts between its parts. Lists may hold only `Markup`, because their members are
 * not escaped.
 */
type Piece = Markup | Markup[] | string | number | undefined;

const markup = (piece: Piece): string => {
  // Joins without the commas that `String` would put between the members.
  if (Array.isArray(piece)) return piece.join('');
  // Has to come before the escaping, or nested markup would show its tags as text.
  if (piece instanceof Markup) return String(piece);
  // `undefined` becomes nothing, while 0 stays `0`. `a < b` becomes `a &#60; b`. Quotes are
  // replaced too, so a text can stand inside a quoted attribute.
  return String(piece ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
};

/** Builds markup and escapes every text that is put into it. */
export const html = (parts: TemplateStringsArray, ...pieces: Piece[]) =>
  new Markup(String.raw({ raw: parts }, ...pieces.map(markup)));

/** Our own styles and scripts, which must not be escaped. */
export const trusted = (text: string) => new Markup(text);

/**
 * Used inline as the logo and, encoded in a data address, as the page's icon. The icon is a
 * document of its own, so it needs `xmlns`.
 */
export const LEAF = html`<svg
  xmlns="http://www.w3.org/2000/svg"
  viewBox="0 0 72 72"
  fill="none"
  aria-hidden="true"
>
  <path d="M36 66V30" stroke="#8a5a3b" stroke-width="5" stroke-linecap="round" />
  <path d="M36 40C14 40 8 25 8 10c18 0 28 10 28 30Z" fill="#6ebe47" />
  <path d="M36 48c0-17 9-26 28-26 0 17-9 26-28 26Z" fill="#04b581" />
</svg>`;

/**
 * Comes before a page's own style, so that equally specific rules there win.
 */
const STYLE = `
  @font-face { font-family: Nunito; src: url(/website/fonts/400Regular/Nunito_400Regular.ttf); }
  @font-face { font-family: Nunito; font-weight: 700; src: url(/website/fonts/700Bold/Nunito_700Bold.ttf); }
  :root { --text: #43525b; --soft: #5f6f78; --green: #00805b; --line: #e4e9e4; --paper: #f6f8f3; }
  * { box-sizing: border-box; margin: 0; }
  body { min-height: 100vh; background: var(--paper); color: var(--text); font: 17px/1.55 Nunito, sans-serif; }
  h1, h2 { line-height: 1.25; }
  a { color: var(--green); }
  .button { display: block; width: 100%; padding: 14px 24px; border: 0; border-radius: 28px; background: var(--green);
    color: #fff; font: 700 17px/1.4 Nunito, sans-serif; text-align: center; text-decoration: none; cursor: pointer; }
  .button:hover { filter: brightness(1.08); }
  .button.quiet { background: none; color: var(--green); }
  :focus-visible { outline: 3px solid #66cceb; outline-offset: 2px; }
`;

/** A whole page in the look that all pages of the local cloud share. */
export const page = (title: string, style: string, body: Markup): string =>
  String(
    html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          <link rel="icon" href="data:image/svg+xml,${encodeURIComponent(String(LEAF))}" />
          <style>
            ${trusted(STYLE + style)}
          </style>
        </head>
        <body>
          ${body}
        </body>
      </html>`,
  );
