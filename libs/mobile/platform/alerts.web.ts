/*
 * Asks a `Question` in the browser and resolves with the label of the pressed button. `ask` only
 * builds the content, while `openDialog` shows it, and resolves with `undefined` on Escape or a
 * press beside it.
 */
import type { Question } from './alerts';
import { openDialog } from './dialog';

/**
 * The padding stays 0 because `openDialog` takes a press on the dialog element itself for one
 * beside it. The huge shadow dims the page.
 */
const DIALOG = `
  width: min(320px, calc(100vw - 48px)); padding: 0; border: 0; border-radius: 20px; overflow: hidden;
  background: #fff; color: #1d2b2f; font: 16px/1.4 system-ui, sans-serif; text-align: center;
  box-shadow: 0 0 0 100vmax #1d2b2f73;
`;
const TEXTS = 'display: grid; gap: 6px; padding: 24px 20px;';
/**
 * Two buttons of 40% share a row; a third would make 120%, so it wraps and fills its own.
 */
const BUTTON = `
  flex: 1 1 40%; min-height: 48px; padding: 8px 12px; border: 0; border-top: 1px solid #e4e9e4; background: none;
  color: #00805b; font: inherit; font-weight: 600; outline-offset: -4px; cursor: pointer;
`;

function element(tag: string, style: string, ...content: (string | Node)[]) {
  const node = document.createElement(tag);
  node.style.cssText = style;
  // Strings become text nodes, so markup in a title or label shows as plain text.
  node.append(...content);
  return node;
}

/** Draws a dialog: the browser's own have fixed labels, and `Alert` of React Native does nothing in a browser. */
export const ask = ({ title, message = '', buttons }: Question): Promise<string | undefined> =>
  openDialog(DIALOG, (dialog, close) => {
    dialog.setAttribute('role', 'alertdialog');
    dialog.ariaLabel = title;
    dialog.append(
      element('div', TEXTS, element('strong', '', title), element('span', '', message)),
      element(
        'div',
        'display: flex; flex-wrap: wrap;',
        ...buttons.map((label) => {
          const button = element('button', BUTTON, label);
          button.onclick = () => close(label);
          return button;
        }),
      ),
    );
  });
