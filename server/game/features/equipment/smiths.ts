// The smiths' research: work at the forge teaches, and what they know makes the next work easier.
import type { EquipCollegeObj } from '#protocol/records/item';
import { equipmentTables } from '../../../../content/progress/equipment';
import settings from '../../../../content/settings/limits/equipment.json' with { type: 'json' };
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { pairsOf, pay } from '../../purse';

/**
 * Keeps the research tree: talent from the forge becomes points, points buy levels, and levels are
 * turned into the Attr numbers that the forge reads. List holds what was learned and Attr is
 * derived from it, so whoever changes List must rebuild Attr with talentsOf. Points are never
 * taken away when used; UsePoint counts them instead.
 */
const { EquipCollege } = equipmentTables;
const LIMITS = settings.Equip;
const LEARN_ALL = 1;
const QUALITIES = 4;
/** Places of a colour's block: more talent, less energy, more of one army's moulds; after the last come the stones. */
const BLOCK = 3;
/**
 * With four blocks of three places, the stones stand at 13.
 */
const STONES = QUALITIES * BLOCK + 1;

/** What has been learned, as the client gets it. */
function talentsOf(learned: Readonly<Record<number, EquipCollegeObj>>) {
  const level = (block: number, line: number): number => learned[block * BLOCK + line + 1]?.Lv ?? 0;
  const each = <Value>(value: (block: number) => Value): Value[] =>
    Array.from({ length: QUALITIES }, (_, block) => value(block));
  // Each energy level takes off a twentieth: a base of 40 at level 3 costs 40 * 17 / 20 = 34. The
  // odds of a block favour the army block % 3, so block 3 favours army 0 again.
  return {
    Mould: each((block) => (LIMITS.Mould[block] ?? 0) + 2 * level(block, 0)),
    MouldEnergy: each((block) =>
      Math.round(((LIMITS.MouldEnergy[block] ?? 0) * (20 - level(block, 1))) / 20),
    ),
    Artifact: each((block) => (LIMITS.Artifact[block] ?? 0) + 4 * level(block, 0)),
    ArmMouldOdds: each((block) => [0, 1, 2].map((army) => (army === block % 3 ? 2 * level(block, 2) : 0))),
    StoneLock: learned[STONES] ? (1 as const) : (0 as const),
  };
}

/**
 * Creates the tree if there is none and returns the stored object itself, so changes to it are
 * kept.
 */
export const treeOf = ({ user }: Player) => (user.EquipMod.College ??= { UsePoint: 0 });
const learnedBy = (player: Player) => treeOf(player).List ?? {};
export const isLearned = (player: Player, id: number): boolean => {
  const row = EquipCollege.find(({ Id }) => Id === id);
  // Id 0 stands for no requirement, and an unknown id is never learned. A higher level in the same
  // place also covers the lower ones.
  return id === 0 || (row !== undefined && (learnedBy(player)[row.UIType]?.Lv ?? 0) >= row.Level);
};

/** Work teaches; so much talent makes a point. */
export function teach({ user }: Player, talent: number) {
  const { EquipMod: equipment } = user;
  equipment.TalentVal += talent;
  // Points follow from the whole value, so remainders aren't lost: at a ratio of 100, 250 gives 2
  // points, and 50 more gives the third.
  equipment.TalentPoint = Math.floor(equipment.TalentVal / LIMITS.SkillPointRatio);
  return { TalentVal: equipment.TalentVal, TalentPoint: equipment.TalentPoint };
}

function learn(player: Player, id: number, isAll: boolean): EquipCollegeObj | undefined {
  const tree = treeOf(player);
  const row = EquipCollege.find(({ Id }) => Id === id);
  const reached = learnedBy(player)[row?.UIType ?? 0]?.Lv ?? 0;
  // The request must name the row of the level reached so far, so repeating an old request can't
  // buy a step twice. Unknown ids fail here too.
  if (row?.Level !== reached) return undefined;
  // One learned predecessor is enough to open a row.
  const isOpen = row.OpenLimit.length === 0 || row.OpenLimit.some((before) => isLearned(player, before));
  const highest = Math.max(
    ...EquipCollege.filter(({ UIType }) => UIType === row.UIType).map((one) => one.Level),
  );
  // Limited by unspent points and by the levels left: 5 points with 2 used and 2 levels to go
  // allow 2 steps.
  const free = Math.min(player.user.EquipMod.TalentPoint - tree.UsePoint, highest - reached);
  if (!isOpen || free <= 0) return undefined;
  const steps = isAll ? free : 1;
  // Each step moves the id on by one, so the ids of a place must follow its levels without gaps.
  const Obj = { UIType: row.UIType, CId: row.Id + steps, Lv: reached + steps };
  tree.UsePoint += steps;
  tree.List = { ...tree.List, [row.UIType]: Obj };
  tree.Attr = talentsOf(tree.List);
  return Obj;
}

export function begin({ user }: Player): void {
  user.EquipMod.College = { Attr: talentsOf({}), UsePoint: 0, List: {} };
}

/** Rulers of long ago gain what tables say today. */
export function newDay(player: Player): void {
  const tree = treeOf(player);
  tree.Attr = talentsOf(tree.List ?? {});
}

export const answers: Answers = {
  C2S_EquipCollegeLearn(player, { CId, Type }, push) {
    const Obj = learn(player, CId, Type === LEARN_ALL);
    // Read after learning, so that the answer has the new count of used points.
    const { Attr, UsePoint } = treeOf(player);
    if (!Obj || !Attr) return { Ret: 0, Obj: { UIType: 0, CId, Lv: 0 }, UsePoint };
    push('S2C_EquipCollegeAttr', { Attr });
    return { Ret: 1, Obj, UsePoint };
  },

  C2S_EquipCollegeReset(player, _, push) {
    const tree = treeOf(player);
    // A tree without used points is refused before the cost is taken.
    if (tree.UsePoint === 0 || !pay(player, pairsOf(LIMITS.ResetCost).slice(0, 1), push))
      return { Ret: 0, Tree: tree };
    const Attr = talentsOf({});
    // Talent stays untouched, so with UsePoint at 0 all earned points can be spent again.
    Object.assign(tree, { UsePoint: 0, List: {}, Attr });
    push('S2C_EquipCollegeAttr', { Attr });
    return { Ret: 1, Tree: tree };
  },
};

export function enrich({ user }: Player): void {
  const learned = EquipCollege.filter(({ UIType, Level }) => Level === 1 && UIType !== 5);
  const List = Object.fromEntries(learned.map(({ UIType, Id }) => [UIType, { UIType, CId: Id, Lv: 1 }]));
  // One used point for each first level learned, as learn would have counted them.
  user.EquipMod.College = { List, UsePoint: learned.length, Attr: talentsOf(List) };
  Object.assign(user.EquipMod, { TalentVal: 9_876_543, TalentPoint: 98_765 });
}
