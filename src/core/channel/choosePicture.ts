// Lets the player choose a picture on a page. Whatever its format, it's passed on as PNG.

/** The hidden file field of the page. */
const FIELD = 'chooseImg';

export function choosePicture(done: (picture: string) => void): void {
  const field = document.getElementById(FIELD) as HTMLInputElement | null;
  if (!field) return;
  field.onchange = async () => {
    const file = field.files?.[0];
    // So that the same file can be chosen again.
    field.value = '';
    const picture = file && (await toPng(file).catch(() => null));
    if (picture) done(picture);
  };
  field.click();
}

async function toPng(file: File): Promise<string> {
  const bitmap = await createImageBitmap(file);
  const canvas = document.createElement('canvas');
  canvas.width = bitmap.width;
  canvas.height = bitmap.height;
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0);
  bitmap.close();
  return canvas.toDataURL('image/png').replace(/^data:[^,]*,/, '');
}
