// Draws the frame movies of units, and the skeletal animations with their pictures.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beastIcon, beastSigns } from '../art/beasts';
import type { Picture, Pictures } from '../art/Picture';
import type { Made } from '../build/step';
import { writeAtlas } from '../pack/atlas';
import { armies, skins } from './armies';
import type { Action, Unit } from './armies/Unit';
import { beasts } from './beasts';
import { divineBeasts } from './divine';
import { effects } from './effects';
import { render } from './figures/render';
import { type Skeleton, skeletons } from './skeletons';

/** Degrees that a figure is turned, by the number of its direction: from looking at us (1) to looking away (5). */
const DRAWN = { 1: 0, 2: 45, 3: 90, 4: 135, 5: 180 } as const;
/** The other side, by the direction that is mirrored. */
const MIRRORED = { 6: 4, 7: 3, 8: 2 } as const;

/**
 * The keys come from DRAWN, so a direction added there is drawn for armies and skins without
 * further change, and MIRRORED can only name directions that exist here.
 */
type Frames = Record<keyof typeof DRAWN, Picture[]>;

/** The game looks for all frames of a movie in one sheet. */
async function writeSheet(path: string, pictures: Pictures, density?: number): Promise<void> {
  const pages = await writeAtlas(path, pictures, density);
  // Callers hand out urls that end in 0 only, so frames on a second page would never be found.
  // Throwing stops the build instead.
  if (pages.length > 1) throw new Error(`Too many or too big pictures for one sheet: ${path}`);
}

/**
 * The picture names become the subkeys, joined by commas, so a name must not contain a comma
 * itself.
 */
async function writeMovie(root: string, name: string, pictures: Pictures): Promise<Made> {
  await writeSheet(join(root, 'movies', name), pictures);
  const subkeys = Object.keys(pictures).join();
  return { name: `${name}_json`, type: 'sheet', url: `movies/${name}0.json`, subkeys };
}

/**
 * Computes the poses once and renders them for five turns, so an action of 8 frames gives 40
 * pictures. The turn is spread last and so replaces one that the view may have.
 */
async function drawFrames({ view }: Unit, { frames, pose }: Action): Promise<Frames> {
  // Time runs from 0 up to but not including 1: with 4 frames it is 0, 0.25, 0.5 and 0.75. A movie
  // that repeats therefore doesn't show its first pose twice in a row.
  const poses = Array.from({ length: frames }, (_, i) => pose(i / frames));
  const drawn = Object.entries(DRAWN).map(async ([direction, turn]) => {
    const pictures = await Promise.all(poses.map((solids) => render(solids, { ...view, turn })));
    return [direction, pictures] as const;
  });
  // Object.fromEntries knows its keys only as strings, hence the cast. It holds because the
  // entries were made from DRAWN itself.
  return Object.fromEntries(await Promise.all(drawn)) as Frames;
}

/**
 * Numbers start at 1 and are padded with zeros: the prefix "Skin_7_stand_6" gives
 * "Skin_7_stand_601" for the first frame. The direction and the frame run together, so the padding
 * must stay. padStart doesn't cut, so frame 100 would have three digits.
 */
const named = (prefix: string, frames: readonly Picture[], digits = 2): Pictures =>
  Object.fromEntries(frames.map((frame, i) => [prefix + String(i + 1).padStart(digits, '0'), frame]));

/**
 * Draws the frames of an action and then lets `make` decide how they are split into sheets: one
 * for all directions in buildMarches, one for each direction in buildSkins.
 */
async function eachAction(
  units: Record<number, Unit>,
  make: (id: string, action: string, frames: Frames) => Promise<Made[]>,
): Promise<Made[]> {
  const made = Object.entries(units).flatMap(([id, unit]) =>
    Object.entries(unit.actions).map(async ([name, action]) =>
      make(id, name, await drawFrames(unit, action)),
    ),
  );
  // Actions are drawn at the same time, but Promise.all keeps the order of units and actions, so
  // the list doesn't depend on which finishes first.
  return (await Promise.all(made)).flat();
}

export const buildArmies = async (root: string): Promise<Made[]> => [
  ...(await stills(root)),
  ...(await buildMarches(root)),
];

/** Standing still, for lists and for phones that show no movies on the map. */
async function drawIcons(): Promise<Pictures> {
  const icons = Object.entries(armies).map(async ([id, { view, actions }]) => {
    // A unit without a stand action gives no solids, but still gets an entry under its id.
    const { w, h, svg } = await render(actions.stand?.pose(0) ?? [], { ...view, turn: DRAWN[2] });
    // Copies size and drawing but leaves out `whole`, the frame that a picture is placed in, so
    // that an icon counts as a picture of its own.
    return [`Army_${id}_icon_png`, { w, h, svg }] as const;
  });
  return Object.fromEntries(await Promise.all(icons));
}

/** How much larger new troops are presented. */
const LARGE = 2.5;

async function stills(root: string): Promise<Made[]> {
  const icons = await drawIcons();
  // Reuses the drawn icons instead of rendering again: Army_7_icon_png becomes newArmy_7_png. Size
  // and drawing must grow by the same factor, so 40 by 60 becomes 100 by 150 with its content
  // scaled by 2.5.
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
    // The prefix ends in the direction, so frame 3 of direction 2 ends in "_203". That keeps names
    // apart when the five directions are merged into one sheet.
    const pictures = Object.entries(frames).map(([direction, drawn]) => named(`${name}_${direction}`, drawn));
    return [await writeMovie(root, name, Object.assign({}, ...pictures))];
  });

/** They always look at us. The first frame also stands for them in lists. */
export const buildBeasts = (root: string): Promise<Made[]> =>
  Promise.all(
    Object.entries(beasts).map(async ([id, { view, actions }]) => {
      // Without a stand action there are 0 frames, so no poses, no pictures and no icon follow.
      const { frames = 0, pose } = actions.stand ?? {};
      const poses = Array.from({ length: frames }, (_, i) => pose?.(i / frames) ?? []);
      const drawn = await Promise.all(poses.map((solids) => render(solids, { ...view, turn: DRAWN[1] })));
      const [first] = drawn;
      const name = `Monster_${id}`;
      // Three digits here, such as Monster_12_001. The icon repeats the first frame without its
      // `whole`, and is left out when there is no frame.
      return writeMovie(root, name, {
        ...named(`${name}_`, drawn, 3),
        ...(first && { [`${name}_icon`]: { w: first.w, h: first.h, svg: first.svg } }),
      });
    }),
  );

export async function buildDivineBeasts(root: string): Promise<Made[]> {
  const icons = Object.entries(divineBeasts).map(async ([id, { icon }]) => {
    const face = await render(icon.pose(0), icon.view);
    return [`godBeastIcon_${id}_png`, beastIcon(Number(id), face)] as const;
  });
  // `kind` is the place in the beast's list of movies and becomes part of the name, so reordering
  // that list in moviesOf would show an egg where a beast is expected.
  const movies = Object.entries(divineBeasts).flatMap(([id, { movies }]) =>
    movies.map(async ({ view, frames, pose }, kind) => {
      const times = Array.from({ length: frames }, (_, i) => i / frames);
      const drawn = await Promise.all(times.map((time) => render(pose(time), view)));
      const name = `GodBeast_${id}_${kind}`;
      return writeMovie(root, name, named(name, drawn));
    }),
  );
  // Movies were already started above, but the sheet of icons and signs comes first in the result.
  // A sign would replace an icon of the same name.
  const pictures = { ...Object.fromEntries(await Promise.all(icons)), ...beastSigns };
  return [await writeMovie(root, 'GodBeast', pictures), ...(await Promise.all(movies))];
}

/** What flies and what flashes in battles: by resource name, numbered from 101. */
export const buildEffects = async (root: string): Promise<Made[]> =>
  Promise.all(
    Object.entries(effects).map(([name, frames]) => writeMovie(root, name, named(`${name}_1`, frames))),
  );

export const buildSkins = (root: string): Promise<Made[]> =>
  eachAction(skins, (id, action, frames) => {
    // Only 6, 7 and 8 are mirrored, from 4, 3 and 2. Directions 1 and 5 look straight at us and
    // straight away, so they have no other side.
    const others = Object.entries(MIRRORED).map(([to, from]) => [to, frames[from].map(mirrored)] as const);
    return Promise.all(
      [...Object.entries(frames), ...others].map(([direction, drawn]) => {
        const name = `Skin_${id}_${action}_${direction}`;
        return writeMovie(root, name, named(name, drawn));
      }),
    );
  });

function mirrored({ w, h, svg, whole }: Picture): Picture {
  // Transforms apply from right to left: the flip puts the drawing at -w to 0, and the shift
  // brings it back to 0 to w. With w 40, a point at 10 goes to -10 and then to 30.
  const turned = `<g transform="translate(${w} 0) scale(-1 1)">${svg}</g>`;
  // The margin at the right becomes the one at the left: in a whole of 100, a picture 40 wide at
  // 10 moves to 50. Without this the figure would jump sideways when it turns.
  return { w, h, svg: turned, whole: whole && { ...whole, x: whole.w - whole.x - w } };
}

export async function buildSkeletons(root: string): Promise<Made[]> {
  const made = Object.entries(skeletons).map(async ([name, make]) =>
    writeSkeleton(join(root, 'movies', name), name, await make()),
  );
  return (await Promise.all(made)).flat();
}

/**
 * Pictures go to the sheet and the remaining fields into the JSON file. The skeleton is
 * `name.json` and the sheet's data `name0.json`, so the 0 keeps them from overwriting each other.
 */
async function writeSkeleton(
  path: string,
  name: string,
  { pictures, density, ...file }: Skeleton,
): Promise<Made[]> {
  await writeSheet(path, pictures, density);
  writeFileSync(`${path}.json`, JSON.stringify(file));
  return [
    { name: `${name}_ske_json`, type: 'json', url: `movies/${name}.json` },
    { name: `${name}_tex_json`, type: 'json', url: `movies/${name}0.json` },
    { name: `${name}_tex_png`, type: 'image', url: `movies/${name}0.webp` },
  ];
}
