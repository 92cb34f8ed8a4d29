// Draws the armies of the maps, and their pictures in lists.
import type { Picture, Pictures } from '../../art/Picture';
import type { Made } from '../../build/step';
import { render } from '../figures/render';
import { named, writeMovie } from '../movie';
import { armies } from '.';
import { DRAWN, eachAction } from './actions';

export const build = async (root: string): Promise<Made[]> => [
  ...(await stills(root)),
  ...(await buildMarches(root)),
];

/** Standing still, for lists and for phones that show no movies on the map. */
async function drawIcons(): Promise<Pictures> {
  const icons = Object.entries(armies).map(async ([id, { view, actions }]) => {
    const { w, h, svg } = await render(actions.stand?.pose(0) ?? [], { ...view, turn: DRAWN[2] });
    return [`Army_${id}_icon_png`, { w, h, svg }] as const;
  });
  return Object.fromEntries(await Promise.all(icons));
}

/** How much larger new troops are presented. */
const LARGE = 2.5;

async function stills(root: string): Promise<Made[]> {
  const icons = await drawIcons();
  const large = Object.entries(icons).map(([name, { w, h, svg }]): [string, Picture] => [
    name.replace(/^Army_(.*)_icon_png$/, 'newArmy_$1_png'),
    { w: w * LARGE, h: h * LARGE, svg: `<g transform="scale(${LARGE})">${svg}</g>` },
  ]);
  return [
    await writeMovie(root, 'ArmyIcon', icons),
    await writeMovie(root, 'NewArmy', Object.fromEntries(large)),
  ];
}

const buildMarches = (root: string): Promise<Made[]> =>
  eachAction(armies, async (id, action, frames) => {
    const name = `Army_${id}_${action}`;
    const pictures = Object.entries(frames).map(([direction, drawn]) => named(`${name}_${direction}`, drawn));
    return [await writeMovie(root, name, Object.assign({}, ...pictures))];
  });
