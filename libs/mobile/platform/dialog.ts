/**
 * Opens an empty dialog of the browser over the page. The keyboard focus stays inside and returns when the dialog
 * closes. `fill` adds the content and gets a function that closes the dialog with an answer. Escape and a press beside
 * the dialog close it without one.
 */
export function openDialog<Answer>(
  style: string,
  fill: (dialog: HTMLDialogElement, close: (answer: Answer) => void) => void,
): Promise<Answer | undefined> {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = style;
  document.body.append(dialog);

  return new Promise<Answer | undefined>((resolve) => {
    const close = (answer?: Answer) => {
      resolve(answer);
      dialog.close();
    };
    dialog.onclick = ({ target }) => void (target === dialog && close());
    dialog.onclose = () => close();
    fill(dialog, close);
    dialog.showModal();
  }).finally(() => dialog.remove());
}
