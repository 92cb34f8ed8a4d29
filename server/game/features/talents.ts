// Talents: learning them with the points of the role's level, further trees, and the skills among them.
import type { ItemPair } from '#protocol/common';
import { PlayerCollegeSelType, type PlayerCollegeTree } from '#protocol/records/player';
import { talentTables } from '../../../content/rules/talents';
import { vipLevels } from '../../../content/rules/vip';
import settings from '../../../content/settings/limits/talents.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import { startBuff } from '../buffs';
import type { Done } from '../deeds';
import type { Player } from '../players';
import { pairsOf, pay } from '../purse';

const { PlayerCollege, Identity, Attribute } = talentTables;
const COSTS = settings.PlayerCollege;

const LEARN_ALL = 1;

/**
 * A new object each time, since learning and renaming change a tree in place.
 */
const empty = (): PlayerCollegeTree => ({ Name: '', UsePoint: 0, List: {} });
/**
 * A missing Arr is created and stored at once, so a tree pushed to the result stays with the
 * player.
 */
const treesOf = ({ user }: Player): PlayerCollegeTree[] => (user.PlayerCollege.Arr ??= []);
const rowOf = (id: number) => PlayerCollege.find(({ Id }) => Id === id);
const levelIn = (tree: PlayerCollegeTree, id: number): number => tree.List?.[id]?.Lv ?? 0;
/**
 * Pairs without a positive item id are dropped; a cost made up of such pairs alone becomes an
 * empty list.
 */
const costOf = (cell: readonly (readonly number[])[] | undefined): ItemPair[] =>
  pairsOf(cell).filter(([item]) => item > 0);

export function begin({ user }: Player): void {
  user.PlayerCollege = { Arr: [empty()], SelArr: [0, 0] };
  user.PlayerBuff = { List: {} };
}

/** What the tree gives that is chosen for marches, or for the defence of the city. */
function gainsFor({ user }: Player, purpose: PlayerCollegeSelType): Attributes {
  // SelArr has the purpose as its index and a place in Arr as its value. Without a choice the
  // first tree counts; a place without a tree gives nothing.
  const { Arr = [], SelArr = [] } = user.PlayerCollege;
  const gives: Attributes = {};
  for (const { CId, Lv } of Object.values(Arr[SelArr[purpose] ?? 0]?.List ?? {})) {
    // The way goes from the talent's row by AttrId to the attributes, which are added with the
    // level as factor. A talent whose row or attributes are missing is passed over.
    const attributes = Attribute.find(({ Id }) => Id === rowOf(CId)?.AttrId);
    if (attributes) addTo(gives, attributes, Lv);
  }
  return gives;
}

/** The tree that is chosen for marches counts everywhere but in the defence of the city. */
export const countTalents = (player: Player, push?: Push): void =>
  giveBonus(player, 'talents', gainsFor(player, PlayerCollegeSelType._0), push);

/** What the city's defenders have beside that, or lack. */
export function talentsAtHome(player: Player): Attributes {
  const more = gainsFor(player, PlayerCollegeSelType._1);
  // The marching tree already counts everywhere, so it is taken off again here. If the home tree
  // gives 5 of something and the marching tree 3, 2 remain; the other way round it is -2, and with
  // one tree chosen for both it is 0.
  addTo(more, gainsFor(player, PlayerCollegeSelType._0), -1);
  return more;
}

/**
 * The requests after which the bonus is counted anew. Opening a tree isn't among them, for a new
 * tree is empty, nor is renaming one.
 */
const CHANGES = ['C2S_PlayerCollegeLearn', 'C2S_PlayerCollegeReset', 'C2S_PlayerCollegeSel'];

export function follow(player: Player, { name }: Done, push: Push): void {
  if (CHANGES.includes(name)) countTalents(player, push);
}

/** One of the talents before it must be complete. */
function isOpen(tree: PlayerCollegeTree, id: number): boolean {
  // A talent without predecessors is open. Otherwise one of them at its full level is enough; one
  // without a row of its own counts as full at level 1.
  const before = rowOf(id)?.OpenLimit ?? [];
  return before.length === 0 || before.some((other) => levelIn(tree, other) >= (rowOf(other)?.Level ?? 1));
}

export const answers: Answers = {
  C2S_PlayerCollegeLearn(player, { CId, Idx, Type }) {
    const tree = treesOf(player)[Idx];
    const row = rowOf(CId);
    const points = Identity.find(({ Id }) => Id === player.user.IdentityLv)?.PlayerCollegePoint ?? 0;
    const level = tree ? levelIn(tree, CId) : 0;
    // Bounded by the points and by the talent's highest level. With 10 points, 8 of them used, and
    // level 1 of 5, it's min(2, 4) = 2. UsePoint belongs to the tree, so each tree can spend the
    // full number of points.
    const left = Math.min(points - (tree?.UsePoint ?? 0), (row?.Level ?? 0) - level);
    if (!tree || !row || left <= 0 || !isOpen(tree, CId))
      return { Ret: 0, Idx, UsePoint: tree?.UsePoint ?? 0, Obj: { CId, Lv: level } };
    const learned = Type === LEARN_ALL ? left : 1;
    const Obj = { CId, Lv: level + learned };
    tree.UsePoint += learned;
    tree.List = { ...tree.List, [CId]: Obj };
    return { Ret: 1, Idx, UsePoint: tree.UsePoint, Obj };
  },

  /** VIP levels grant trees; further ones are sold. */
  C2S_PlayerCollegeActivate(player, _, push) {
    const trees = treesOf(player);
    // Granted trees are free while he has fewer than his VIP level allows. After that the number
    // he has picks the price: with two trees it is ActivateCost[2], and where the list ends
    // there's no further tree.
    const isGranted = trees.length < (vipLevels[player.user.Vip]?.PlayerCollegeNum ?? 1);
    const price = COSTS.ActivateCost[trees.length];
    if (!isGranted && (!price || !pay(player, costOf([price]), push))) return { Ret: 0, Tree: empty() };
    const Tree = empty();
    trees.push(Tree);
    return { Ret: 1, Tree };
  },

  C2S_PlayerCollegeReset(player, { Idx }, push) {
    const trees = treesOf(player);
    // The points are looked at before the payment, so resetting an untouched or unknown tree costs
    // nothing.
    if (!trees[Idx]?.UsePoint || !pay(player, costOf(COSTS.ResetCost), push))
      return { Ret: 0, Idx, Tree: trees[Idx] ?? empty() };
    // The new tree takes the old one's place and name, so a choice in SelArr still points to it.
    // With UsePoint at 0 all the points can be spent again.
    const Tree = { ...empty(), Name: trees[Idx].Name };
    trees[Idx] = Tree;
    return { Ret: 1, Idx, Tree };
  },

  C2S_PlayerCollegeSel(player, { Type, Idx }, push) {
    const { user } = player;
    const isFree = user.Vip >= COSTS.SelVip;
    // Tested before the payment; SelArr thus gets no index without a tree behind it.
    const isKnown = Type >= 0 && Type < PlayerCollegeSelType.Max && treesOf(player)[Idx] !== undefined;
    if (!isKnown || !pay(player, isFree ? [] : costOf(COSTS.SelCost), push)) return { Ret: 0, Type, Idx };
    // Starts from [0, 0] to fill what a missing or short SelArr lacks: Type 1 with Idx 2 over [0,
    // 0] gives [0, 2].
    user.PlayerCollege.SelArr = Object.assign([0, 0], user.PlayerCollege.SelArr, { [Type]: Idx });
    return { Ret: 1, Type, Idx };
  },

  C2S_PlayerCollegeReName(player, { Idx, Name }) {
    const tree = treesOf(player)[Idx];
    if (!tree || !Name.trim()) return { Ret: 0, Idx, Name };
    tree.Name = Name.trim();
    return { Ret: 1, Idx, Name: tree.Name };
  },

  C2S_PlayerCollegeUse(player, { CId }, push) {
    // Any of his trees will do, chosen or not.
    const isLearned = player.user.PlayerCollege.Arr?.some((tree) => levelIn(tree, CId) > 0) ?? false;
    return { Ret: isLearned && startBuff(player, rowOf(CId)?.PlayerBuff ?? 0, push) ? 1 : 0, CId };
  },
};
