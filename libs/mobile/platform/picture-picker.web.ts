import { fromOutside } from './outside-answers';

const SIDE = 552;
const QUALITY = 0.8;

/** The largest square in the middle of a picture, as a JPEG file in memory. */
async function squareOf(file: Blob): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const side = Math.min(picture.width, picture.height);
  const canvas = new OffscreenCanvas(SIDE, SIDE);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot cut pictures');
  // Transparent parts would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, SIDE, SIDE);
  context.imageSmoothingQuality = 'high';
  context.drawImage(
    picture,
    (picture.width - side) / 2,
    (picture.height - side) / 2,
    side,
    side,
    0,
    0,
    SIDE,
    SIDE,
  );
  picture.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
}

const chooseFile = () =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    const end = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.onchange = end;
    input.oncancel = end;
    // Some browsers forget an input that is not part of the page.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });

export async function pickPicture(): Promise<string | undefined> {
  const file = await fromOutside(chooseFile());
  if (!file) return undefined;
  return URL.createObjectURL(await squareOf(file));
}
