// Lets the player choose a picture on a page. Whatever its format, it's passed on as PNG.

/** How it went; apps and mini-games use the same numbers. */
export const enum PictureChoice {
  None = 0,
  FileTooLarge = 1,
  Unreadable = 2,
  TooManyPixels = 3,
  TextTooLong = 4,
  NotDrawn = 5,
  Chosen = 6,
  WrongType = 7,
}

/** The hidden file field of the page. */
const FIELD = 'chooseImg';
const TYPES = ['image/png', 'image/jpeg'];
const MEGABYTE = 1024 * 1024;
const WIDEST = 2047;

export function choosePicture(
  done: (picture: string) => void,
  onRefusal: (why: PictureChoice) => void = () => {},
): void {
  const field = document.getElementById(FIELD) as HTMLInputElement | null;
  if (!field) return;
  field.onchange = async () => {
    const file = field.files?.[0];
    // So that the same file can be chosen again.
    field.value = '';
    const picture = await pictureFrom(file);
    if (typeof picture === 'string') done(picture);
    else onRefusal(picture);
  };
  field.click();
}

async function pictureFrom(file: File | undefined): Promise<string | PictureChoice> {
  if (!file) return PictureChoice.None;
  if (!TYPES.includes(file.type)) return PictureChoice.WrongType;
  if (file.size >= MEGABYTE) return PictureChoice.FileTooLarge;
  const bitmap = await createImageBitmap(file).catch(() => null);
  if (!bitmap) return PictureChoice.Unreadable;
  const { width, height } = bitmap;
  const text = width > WIDEST || height > WIDEST ? null : toPng(bitmap);
  bitmap.close();
  if (text === null) return PictureChoice.TooManyPixels;
  if (text.length >= MEGABYTE) return PictureChoice.TextTooLong;
  return text || PictureChoice.NotDrawn;
}

function toPng(bitmap: ImageBitmap): string {
  const canvas = document.createElement('canvas');
  canvas.width = bitmap.width;
  canvas.height = bitmap.height;
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0);
  return canvas.toDataURL('image/png').replace(/^data:[^,]*,/, '');
}
