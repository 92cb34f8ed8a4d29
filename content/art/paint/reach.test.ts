import sharp from 'sharp';
import { expect, it } from 'vitest';
import { iconShape } from '../icon';
import { type Box, reachOf } from './reach';

const SIDE = 240;

/** Where pixels are drawn. */
async function drawn(shapes: string): Promise<Box> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${shapes}</svg>`;
  const { info } = await sharp(Buffer.from(svg))
    .trim({ background: '#0000', threshold: 0 })
    .toBuffer({ resolveWithObject: true });
  const [left, top] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
  return { left, top, right: left + info.width, bottom: top + info.height };
}

it.each([
  [
    'a star with sharp corners',
    '<path d="M120 40l12 60 50 20-50 20-12 60-12-60-50-20 50-20z" stroke="#000" stroke-width="8"/>',
  ],
  ['smooth curves', '<path d="M60 120c0-50 40-50 60 0s60 50 60 0Q150 60 120 90T60 120"/>'],
  [
    'arcs whose flags stand together',
    '<path d="M80 120a40 40 0 0180 0 40 40 0 01-80 0M120 60A20 20 0 10121 60z"/>',
  ],
  ['a line in a group', '<g fill="none" stroke="#000" stroke-width="10"><path d="M60 120H180V130"/></g>'],
  [
    'an icon, turned over',
    `<g transform="translate(60 50) scale(0.25) rotate(30 256 256) translate(512 0) scale(-1 1)">${iconShape('anvil')}</g>`,
  ],
  [
    'several',
    '<circle cx="90" cy="90" r="20"/><ellipse cx="150" cy="150" rx="30" ry="9"/><rect x="100" y="60" width="70" height="9"/>',
  ],
])('knows how far shapes reach: %s', async (_, shapes) => {
  const [reach, pixels] = [reachOf(shapes) as Box, await drawn(shapes)];
  // Within a pixel none is missed, and what is too much stays small.
  const tooMuch = [
    pixels.left - reach.left,
    pixels.top - reach.top,
    reach.right - pixels.right,
    reach.bottom - pixels.bottom,
  ];
  for (const side of tooMuch) {
    expect(side).toBeGreaterThan(-1);
    expect(side).toBeLessThan(45);
  }
});

it('leaves alone what has no outline', () => {
  expect(reachOf('<image width="9" height="9"/>')).toBeUndefined();
  expect(reachOf('<g filter="url(#a)"><circle r="9"/></g>')).toBeUndefined();
});
