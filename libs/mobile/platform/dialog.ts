/**
 * Opens an empty dialog of the browser over the page. It keeps the focus and gives it back at its end. `fill` gets a
 * function that closes it with an answer; Escape and a press beside the dialog close it with none.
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
