// Pictures of items. The column `Icon` of the item table names them.
import { SKILLS } from '../heroes/skills';
import { coin } from './CommonRes/signs';
import { icon, iconPicture } from './icon';
import type { Picture, Pictures } from './Picture';
import { bed, DARK, definitions, gradient, type Material, RAMPS, raised } from './paint';

/**
 * Turns a table of names into square pictures of items, all drawn when the module loads. Each
 * entry pairs an icon with a material: item_wood becomes a bronze log, 90 pixels wide inside 96.
 * Pages are built differently, as a torn sheet with a smaller sign on it, and there is one for
 * every icon that the skills name. The finished record also holds a few wider pictures for
 * windows. An icon name that the collection lacks throws during loading, so a typing error in the
 * table stops the whole module.
 */
const SIZE = 96;

/** Picture name: icon and what it is made of. */
const ITEMS: Record<string, [icon: string, material: Material]> = {
  item_cash: ['emerald', 'jade'],
  item_food: ['wheat', 'gold'],
  item_wood: ['log', 'bronze'],
  item_iron: ['metal-bar', 'blue'],
  item_foodBox: ['grain-bundle', 'gold'],
  item_woodBox: ['wood-pile', 'bronze'],
  item_ironBox: ['minerals', 'blue'],
  item_goldBox: ['gold-stack', 'gold'],
  item_redPacket: ['envelope', 'vermilion'],
  item_honour: ['laurel-crown', 'gold'],
  item_contribution: ['tied-scroll', 'vermilion'],
  item_friendship: ['lotus', 'purple'],
  item_troupe: ['asian-lantern', 'orange'],
  item_firework: ['firework-rocket', 'vermilion'],
  item_mark: ['crown-coin', 'vermilion'],
  item_passPoints: ['scroll-quill', 'gold'],
  item_seal: ['wax-seal', 'red'],
  item_medal: ['medal', 'gold'],
  item_bronzeHoard: ['open-treasure-chest', 'bronze'],
  item_silverHoard: ['open-treasure-chest', 'white'],
  item_goldHoard: ['open-treasure-chest', 'gold'],
  item_chest: ['locked-chest', 'bronze'],
  item_richChest: ['open-treasure-chest', 'gold'],
  item_speed: ['hourglass', 'gold'],
  item_speedArmy: ['hourglass', 'red'],
  item_march: ['cavalry', 'green'],
  item_recall: ['ringing-bell', 'gold'],
  item_heroCall: ['scroll-unfurled', 'parchment'],
  item_heroCallHigh: ['scroll-unfurled', 'gold'],
  item_skillCall: ['secret-book', 'purple'],
  item_wine: ['sake-bottle', 'blue'],
  item_manual: ['open-book', 'green'],
  item_fragment: ['jigsaw-piece', 'blue'],
  item_token: ['crown-coin', 'bronze'],
  item_rename: ['quill-ink', 'white'],
  item_horn: ['hunting-horn', 'gold'],
  item_stamina: ['teapot-leaves', 'green'],
  item_cover: ['rosa-shield', 'blue'],
  item_vip: ['crown', 'purple'],
  item_exp: ['book-cover', 'orange'],
  item_moveCity: ['pagoda', 'red'],
  item_stone: ['minerals', 'purple'],
  item_jadeStone: ['crystal-growth', 'jade'],
  item_fireStone: ['fire-gem', 'red'],
  item_bait: ['meat', 'red'],
  item_beastFood: ['fruit-bowl', 'gold'],
  item_map: ['treasure-map', 'parchment'],
  item_anchor: ['anchor', 'blue'],
  item_spyglass: ['spyglass', 'bronze'],
  item_key: ['skeleton-key', 'gold'],
  item_ticket: ['ticket', 'red'],
  item_sword: ['broadsword', 'white'],
  item_helmet: ['samurai-helmet', 'orange'],
  item_armour: ['scale-mail', 'blue'],
  item_mould: ['anvil-impact', 'stone'],
  item_infantry: ['spears', 'red'],
  item_cavalry: ['horse-head', 'orange'],
  item_archer: ['bow-arrow', 'green'],
};

/** Torn out of a book or a map. */
function page(sign: string, material: Material): Picture {
  // The paper is parchment for every page; the material passed in colours only the sign.
  const [light, middle, dark, deep] = RAMPS.parchment;
  // The deepest shade stays out of the gradient and serves for the written lines.
  const fill = gradient([light, middle, dark]);
  // Drawn for a square of 96 and not scaled, so its points have to change if SIZE does. The upper
  // edge rises slightly to the right, and the zigzag from 84,82 back to 19,88 is the torn edge.
  const sheet = `<path d="M13 9L78 5L84 82L73 79L64 87L52 81L42 90L31 83L19 88Z" fill="${fill[1]}"/>`;
  // Two lines of writing that climb by 3 pixels, much like the upper edge of the sheet. They stay
  // above the sign, which begins at 29.
  const lines = [18, 26].map((y) => `<path d="M22 ${y}L71 ${y - 3}" stroke="${deep}" stroke-width="2"/>`);
  // The same sheet is used twice: first as a dark bed that shows as an outline, then raised on top
  // of it. Lines and sign follow, or the sheet would hide them. The sign spans 21 to 75 across and
  // 29 to 83 down, inside the paper.
  return {
    w: SIZE,
    h: SIZE,
    svg: [
      definitions(fill),
      bed(sheet, 2, DARK),
      raised(sheet, { edge: 1, height: 2.4, shine: 0.3 }),
      ...lines,
      icon(sign, material, { x: 21, y: 29, size: 54 }),
    ].join(''),
  };
}

/** A page of a skill's book bears the book's sign. */
const bookPage = (item: string): Picture => page(...(ITEMS[item] ?? (['open-book', 'green'] as const)));

/** Some of every resource, for the window about them. */
const HOARD: Picture = {
  w: 260,
  h: 130,
  svg: [
    icon('wheat', 'gold', { x: 4, y: 4, size: 92 }),
    icon('wood-pile', 'bronze', { x: 62, y: 34, size: 92 }),
    icon('metal-bar', 'blue', { x: 168, y: 6, size: 80 }),
    icon('gold-stack', 'gold', { x: 138, y: 40, size: 88 }),
  ].join(''),
};

/** What waits for who reserves the game. */
const WELCOME: Picture = {
  w: 560,
  h: 190,
  svg: [
    icon('pagoda', 'red', { x: 30, y: 10, size: 160 }),
    icon('pagoda', 'red', { x: 370, y: 10, size: 160 }),
    icon('open-treasure-chest', 'gold', { x: 195, y: 20, size: 170 }),
  ].join(''),
};

/**
 * Later keys replace equal earlier ones, so an entry of ITEMS would win over one written above it.
 * Skills that share an icon end up with one page, since they give the same key. A skill whose icon
 * is item_manual yields item_manual_page with the green open book, and an icon missing from ITEMS
 * falls back to that same book.
 */
export const items: Pictures = {
  yuYueBg_png: WELCOME,
  // By size of the team; 0 is its leader.
  yuYueTeam_0_png: iconPicture('crown', 'gold', SIZE),
  yuYueTeam_2_png: iconPicture('spears', 'bronze', SIZE),
  yuYueTeam_3_png: iconPicture('cavalry', 'blue', SIZE),
  yuYueTeam_5_png: iconPicture('pagoda', 'red', SIZE),
  CommResBanner_png: HOARD,
  item_gold: { w: SIZE, h: SIZE, svg: coin(SIZE) },
  ...Object.fromEntries(
    Object.entries(ITEMS).map(([name, [sign, material]]) => [name, iconPicture(sign, material, SIZE)]),
  ),
  item_map_hills: page('mountains', 'stone'),
  item_map_forest: page('pine-tree', 'green'),
  item_map_river: page('river', 'blue'),
  ...Object.fromEntries(Object.values(SKILLS).map(({ icon: item }) => [`${item}_page`, bookPage(item)])),
};
