// What can be owned comes from somewhere and is good for something, and the ways to it lead to who gives it.
import { expect, test } from 'vitest';
import { Item_Type } from '#protocol/records/item';
import { ItemId } from '#protocol/samples/items';
import { sampleBag } from '#protocol/samples/user';
import { JumpKind } from '#types/jumps';
import { readLimits } from '../../content/build/limits';
import { readTables } from '../../content/build/tables';
import { POTS } from '../../content/rules/mine';
import * as bag from './features/bag';
import { playWith } from './testing';

type Row = Readonly<Record<string, string | number>>;
const tables: Readonly<Record<string, readonly Row[]>> = readTables();
const items = new Map(tables.Item?.map((row) => [Number(row.Id), row]));

/** Ids of items in a cell or a setting, which are lists of any depth. */
function goodsIn(value: unknown): number[] {
  if (typeof value === 'string') return value.startsWith('[') ? goodsIn(JSON.parse(value)) : [];
  if (typeof value === 'number') return items.has(value) ? [value] : [];
  return Array.isArray(value) ? value.flatMap(goodsIn) : [];
}

const numbersIn = (cell: string | number = ''): number[] => (cell === '' ? [] : JSON.parse(`${cell}`));

// ---- who gives, and who takes --------------------------------------------------------------------------------------

/** What the server gives for deeds that no table lists: goods, by who gives them. */
const DEEDS: Readonly<Record<string, readonly number[]>> = {
  taxes: [400001, 410001],
  houses: [400001, 410001],
  fields: [400001, 430001, 440001, 450001, 460001, 470001, 480001],
  arena: [400006],
  hunting: [400007],
  friends: [400010],
  help: [490001],
  gifts: [230001],
  war: [220002, 220003],
  mine: POTS.flat().map(([stone]) => stone),
  firstBag: [210101],
};
/** They only stand for something that isn't kept in the bag. */
const SIGNS = [110302, 230001];
/** Nobody gives the horn any more: chats take none. */
const GONE = [300050];
const APART = [...SIGNS, ...GONE];

/** Columns that list what something takes, and those that only show goods or mean other things by such numbers. */
const TAKES = /Cost|Food$/;
const SHOWS =
  /^(Id|NextId|BuyId|MergeId|UseGain|Fragment|UIAward|ShowAward|Awards|UI_Icon|Des|ItemId|AddPart|JumpUI|NeedData|Items|SkillArr|TJSkills|SkillId|Del)$/;
/** Settings that give, and those that only show or are lists of kinds; all others take. */
const GIVES =
  /\.(\w*Award|\w*Reward|SubscribeItem|OfficialAccountsItem|ArmTimeGetItems|Supply\w*Items|Food)$/;
const VIEWS =
  /\.(View\w+|GameRewardView|ExchangeItems|BoxID|\w*ItemId|BagItemId|SkillSplit|ResItemData|HornId)$/;

const givers = new Map<number, Set<string>>();
const takers = new Map<number, Set<string>>();
function note(to: Map<number, Set<string>>, found: readonly number[], who: string): void {
  for (const item of found) to.set(item, (to.get(item) ?? new Set()).add(who));
}

/** What becomes of other things. */
const makings: { from: readonly number[]; to: readonly number[]; by: string }[] = [
  ...(tables.MergeItem ?? []).map((row) => ({
    from: goodsIn(row.Cost),
    to: goodsIn(row.Item),
    by: 'recipe',
  })),
  ...(tables.dropItem ?? [])
    .filter(({ Id }) => items.has(Number(Id)))
    .map(({ Id, Reward }) => ({ from: [Number(Id)], to: goodsIn(Reward), by: `box ${Id}` })),
  ...(tables.EquipMake ?? []).map(({ Id, Split }) => ({
    from: [Number(Id)],
    to: goodsIn(Split),
    by: 'workshop',
  })),
  ...[...items]
    .filter(([, { Type }]) => Type === Item_Type.EquipMould)
    .map(([id, { UseGain }]) => ({ from: [id], to: [Number(UseGain)], by: 'workshop' })),
  ...(tables.Treasure ?? []).map((row) => ({
    from: [220001],
    to: [row.StartAward, row.TSAward].flatMap(goodsIn),
    by: 'treasures',
  })),
  // Some simply lie there.
  { from: [], to: goodsIn(tables.Treasure?.map((row) => Number(row.WaAwardItemId))), by: 'treasures' },
];
/** Drops of the expedition's stages; all others are spoils of the world. */
const ofStages = new Set(
  (tables.Expedition ?? []).flatMap(({ GItem, GRare, GToken }) => [GItem, GRare, GToken]),
);
const spoilsOf = (table: string, { Id }: Row): string =>
  table === 'dropItem' ? (ofStages.has(Id) ? 'Expedition' : 'spoils') : table;
const IN_MAKINGS = ['MergeItem', 'EquipMake', 'Treasure'];

for (const [table, rows] of Object.entries(tables))
  for (const row of rows) {
    if (IN_MAKINGS.includes(table) || (table === 'dropItem' && items.has(Number(row.Id)))) continue;
    const who = table === 'NewShop' ? `shop ${row.Type}` : spoilsOf(table, row);
    for (const [column, cell] of Object.entries(row))
      if (!SHOWS.test(column)) note(TAKES.test(column) ? takers : givers, goodsIn(cell), who);
  }
for (const table of ['EquipMake', 'Treasure'])
  for (const { Cost = '', TSCost = '' } of tables[table] ?? [])
    note(takers, [...goodsIn(Cost), ...goodsIn(TSCost)], table);
for (const { ItemId } of tables.GangRed ?? []) note(takers, [Number(ItemId)], 'redPackets');

(function readSettings(value: unknown, path: string): void {
  if (value && typeof value === 'object' && !Array.isArray(value))
    for (const [key, inner] of Object.entries(value)) readSettings(inner, `${path}.${key}`);
  else if (GIVES.test(path)) note(givers, goodsIn(value), path);
  else if (!VIEWS.test(path)) note(takers, goodsIn(value), path);
})(readLimits(), '');
for (const [who, goods] of Object.entries(DEEDS)) note(givers, goods, who);

/** All that can be had without having had it before. */
function reachable(): Set<number> {
  const had = new Set(givers.keys());
  for (let size = 0; size < had.size; ) {
    size = had.size;
    for (const { from, to } of makings)
      if (from.every((item) => had.has(item))) for (const item of to) had.add(item);
  }
  return had;
}

test('every item comes from somewhere, and not only from itself', () => {
  const had = reachable();
  expect([...items.keys()].filter((item) => !had.has(item) && !APART.includes(item))).toEqual([]);
});

// ---- what they are good for ----------------------------------------------------------------------------------------

/** Kinds that are worn, called, learned, placed or read: the features that do it have their own tests. */
const OF_USE = [
  ...[Item_Type.Token, Item_Type.ArmPart, Item_Type.Hero, Item_Type.HeroMate, Item_Type.Arm, Item_Type.Build],
  ...[Item_Type.Skill, Item_Type.SkillMate, Item_Type.MoveCity, Item_Type.TreasureM, Item_Type.Equip],
  ...[
    Item_Type.EquipStone,
    Item_Type.FixedReel,
    Item_Type.FindUser,
    Item_Type.MarchSpeed,
    Item_Type.MarchBack,
  ],
];

function isUsed(item: number): boolean {
  const game = playWith([{ answers: bag.answers }], { Bags: sampleBag({ [item]: 1 }) });
  const [Id = ''] = Object.keys(game.user.Bags);
  return game.ask('C2S_BagUseItem', { Id, Num: 1, Choice: 0 })?.Ret === 1;
}

test('every item is good for something, if only for what can be made of it', () => {
  const useful = new Set(
    [...items].flatMap(([id, { Type, Price = 0 }]) => {
      const isOpened = Type === Item_Type.Box || Type === Item_Type.Function;
      const isUseful = isOpened
        ? isUsed(id)
        : OF_USE.includes(Number(Type)) || Number(Price) > 0 || takers.has(id);
      return isUseful ? [id] : [];
    }),
  );
  for (let size = 0; size < useful.size; ) {
    size = useful.size;
    for (const { from, to } of makings)
      if (to.some((item) => useful.has(item))) for (const item of from) useful.add(item);
  }
  expect([...items.keys()].filter((item) => !useful.has(item) && !APART.includes(item))).toEqual([]);
});

// ---- the ways to them ----------------------------------------------------------------------------------------------

/** Who gives something where a way leads, by its row. */
const AT: Readonly<Record<number, readonly string[]>> = {
  40003: ['taxes'],
  40004: ['mine', 'recipe'],
  40008: ['arena', 'shop 6'],
  40011: ['EquipMould', 'EquipStone', 'workshop'],
  40012: ['CircusTroupe', 'CircusTroupeRank', 'shop 12'],
  40013: ['Expedition', 'shop 5'],
  40020: ['spoils'],
  40021: ['fields'],
  40022: ['fields'],
  40023: ['fields'],
  40024: ['fields'],
  40026: ['spoils'],
  40027: ['spoils', 'WorldMapDarkFortress'],
  40030: ['shop 2', 'box 120004'],
  40031: ['shop 3'],
  40032: ['RechargeShop'],
  40041: ['help'],
  40042: ['gifts'],
  40045: ['hunting', 'UnionHuntingRankAward'],
  40046: ['GangScienceSkill'],
  40047: ['treasures', 'box 120041', 'box 120042', 'box 120043'],
  40048: ['GDShop'],
  40050: ['HeroGet'],
  40052: ['HeroSkillGet'],
  40060: ['Task', 'TaskDay', 'TaskBox', 'TaskPlot'],
  40062: ['friends'],
  40064: ['FamousCity'],
  40065: ['DragonComingScoreAward'],
  40067: ['Task'],
  40068: ['shop 9', 'shop 10', 'shop 11'],
  40069: ['Forbes'],
  40084: ['houses'],
};
const ways = new Map(tables.NewJump?.map((row) => [Number(row.Id), row]));

/** Resources that can't be traded come from the same places. */
const UNBOUND: Readonly<Record<number, number>> = {
  410001: 400001,
  440001: 430001,
  460001: 450001,
  480001: 470001,
};

function leads(way: number, item: number): boolean {
  const free = UNBOUND[item];
  if (free) return leads(way, free);
  const { HandleType, NeedData = '' } = ways.get(way) ?? {};
  const [target = 0] = numbersIn(NeedData);
  if (HandleType === JumpKind.BuyInShop)
    return (tables.NewShop ?? []).some(({ Type, Item }) => Type === target && goodsIn(Item)[0] === item);
  const from = makings.filter(({ to }) => to.includes(item)).map(({ by }) => by);
  if (HandleType === JumpKind.UseItem) return from.includes(`box ${target}`);
  const isGiven = (AT[way] ?? []).some((who) => givers.get(item)?.has(who) || from.includes(who));
  const recipe = makings.find(
    ({ to, from: [of], by }) => by === 'recipe' && to.includes(item) && of !== ItemId.Jade,
  );
  return isGiven || (recipe?.from.every((one) => leads(way, one)) ?? false);
}

test('what is gone is given by nobody', () => {
  expect(GONE.filter((item) => reachable().has(item))).toEqual([]);
});

test('every way to an item leads to who gives it', () => {
  const lost = [...items].flatMap(([item, { JumpUI = '' }]) =>
    numbersIn(JumpUI).flatMap((way) => (leads(way, item) ? [] : [`${item}: ${way}`])),
  );
  expect(lost).toEqual([]);
});

test('what the lists of the day show is given there', () => {
  const promised = (tables.TodayFunList ?? []).flatMap(({ Id, JumpID, Awards = '' }) =>
    numbersIn(Awards).map((item) => ({ Id, item, way: Number(JumpID) })),
  );
  expect(promised.length).toBeGreaterThan(0);
  expect(promised.filter(({ item, way }) => !leads(way, item))).toEqual([]);
});

/** Who pays at the events of the calendar, by their rows. */
const EVENTS: Readonly<Record<string, RegExp>> = { 2: /^(\.)?FamousCity/, 3: /^RuinsProbe/ };

test('what the calendar shows is given at the event', () => {
  const lost = (tables.Calendar ?? []).flatMap(({ Id, ShowAward = '' }) =>
    numbersIn(ShowAward)
      .filter((item) => ![...(givers.get(item) ?? [])].some((who) => EVENTS[Id ?? '']?.test(who)))
      .map((item) => `${Id}: ${item}`),
  );
  expect(lost).toEqual([]);
});

/** What heroes learn from, and smiths work with. */
const MATERIALS = [
  Item_Type.HeroMate,
  Item_Type.Skill,
  Item_Type.SkillMate,
  Item_Type.EquipMould,
  Item_Type.EquipStone,
];

/** Events have them on their own pages, where they are asked for; one mould lies in the first bag only. */
const WITHOUT_WAYS = [110093, 110106, 110301, 210101];

test('what others ask for shows a way', () => {
  const isMaterial = (type: unknown): boolean => MATERIALS.includes(Number(type));
  const asked = [...items].filter(
    ([id, { Type }]) => (takers.has(id) || isMaterial(Type)) && !WITHOUT_WAYS.includes(id),
  );
  expect(asked.filter(([, { JumpUI = '[]' }]) => JumpUI === '[]').map(([id]) => id)).toEqual([]);
});
