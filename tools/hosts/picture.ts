// The picture that players of a stand-in host have on their phone.
import { ask } from './dialog';

const SIZE = 256;

/** As base64 text, or empty when the player chooses none. */
export async function choosePicture(): Promise<string> {
  if ((await ask('Choose a picture', 'Sunrise', 'None')) === 'None') return '';
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = SIZE;
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  const sky = context.createRadialGradient(SIZE / 2, SIZE, 20, SIZE / 2, SIZE, SIZE);
  for (const [at, colour] of ['#fff1b8', '#ff9d5c', '#5b3a8c'].entries()) sky.addColorStop(at / 2, colour);
  context.fillStyle = sky;
  context.fillRect(0, 0, SIZE, SIZE);
  return canvas.toDataURL('image/png').replace(/^data:[^,]*,/, '');
}
