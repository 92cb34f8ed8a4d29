import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { audio } from './audio';
import { Sound } from './Sound';

/** A tenth of a second, as a sound file. */
function soundFile(): ArrayBuffer {
  const rate = 8000;
  const length = rate / 10;
  const file = new DataView(new ArrayBuffer(44 + length));
  const write = (at: number, text: string): void =>
    [...text].forEach((char, i) => {
      file.setUint8(at + i, char.charCodeAt(0));
    });
  write(0, 'RIFF');
  file.setUint32(4, 36 + length, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, rate, true);
  file.setUint32(28, rate, true);
  file.setUint16(32, 1, true);
  file.setUint16(34, 8, true);
  write(36, 'data');
  file.setUint32(40, length, true);
  return file.buffer;
}

test('sounds begin with the first tap, play their number of times, and end only by themselves', async () => {
  const sound = await Sound.decode(soundFile());
  const ends = { music: vi.fn(), stopped: vi.fn() };
  const music = sound.play(0, 0);
  music.onEnd(ends.music);
  expect(audio().state).toBe('suspended');
  expect(music.volume).toBe(1);
  music.volume = 0.25;
  expect(music.volume).toBe(0.25);

  // An effect of two seconds that belonged to something long past.
  const belated = vi.fn();
  sound.play(0, 20).onEnd(belated);
  await new Promise((resolve) => setTimeout(resolve, 550));

  await userEvent.click(document.body);
  await expect.poll(() => audio().state).toBe('running');
  const start = performance.now();
  const ended: [times: number, ms: number][] = [];
  for (const times of [3, 1])
    sound.play(0, times).onEnd(() => ended.push([times, performance.now() - start]));
  const stopped = sound.play();
  stopped.onEnd(ends.stopped);
  stopped.stop();
  await expect.poll(() => ended.map(([times]) => times)).toEqual([1, 3]);
  expect(ended[1]?.[1]).toBeGreaterThan(280);
  expect(belated).toHaveBeenCalled();
  expect(music.position).toBeLessThan(0.1);
  expect(ends.music).not.toHaveBeenCalled();
  expect(ends.stopped).not.toHaveBeenCalled();
  music.stop();
  music.stop();
});
