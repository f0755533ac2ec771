/** Milliseconds after the last keystroke. */
const PAUSE = 3000;

/** Saves a text some time after its last change, or at once by `saveNow`. Empty texts are not saved. */
export function saveLater(save: (text: string) => void) {
  let waiting = '';
  let timer: ReturnType<typeof setTimeout>;

  const forget = () => {
    clearTimeout(timer);
    waiting = '';
  };
  const saveNow = () => {
    const text = waiting;
    forget();
    if (text.trim()) save(text);
  };
  const change = (text: string) => {
    forget();
    waiting = text;
    timer = setTimeout(saveNow, PAUSE);
  };
  return { change, saveNow, forget };
}
