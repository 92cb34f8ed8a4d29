// The workshop: casting moulds, making pieces and stones, wearing and improving them, and the smiths' research.
import { summed } from '#data/items/summed';
import type { ItemPair } from '#protocol/common';
import { type EquipCollegeObj, type EquipData, Item_Type } from '#protocol/records/item';
import { equipmentTables } from '../../../content/progress/equipment';
import settings from '../../../content/settings/limits/equipment.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { drawn } from '../chance';
import type { Done } from '../deeds';
import { countEquipment, kindOf, makePiece, powerOf, slotsOf } from '../equipment';
import { now, type Player } from '../players';
import { addItem, earn, owned, pairsOf, pay, removeItems, unpackPieces } from '../purse';
import { recover, spend } from '../regaining';

const { EquipMould, EquipMake, EquipStone, EquipEnhance, EquipStar, EquipSkillLv, EquipCollege } =
  equipmentTables;
const LIMITS = settings.Equip;
/**
 * Odds are given in ten-thousandths: 2500 succeeds in a quarter of the draws.
 */
const WHOLE = 10_000;
const LEARN_ALL = 1;
const MOST_STONES = 3;
/** Progress that one payment brings to a slot. */
const STEP = 25;

/**
 * Starts with full energy and nothing learned. `EquipMod` itself must exist already, as only its
 * `College` is set here.
 */
export function begin(player: Player): void {
  const { user } = player;
  user.EquipEnergy = { Value: LIMITS.Energy, Max: LIMITS.Energy, Time: now() };
  user.EquipMod.College = { Attr: talentsOf({}), UsePoint: 0, List: {} };
}

/** Also whenever he comes back: rulers of long ago have what tables say today. */
export function newDay(player: Player, push: Push): void {
  const tree = treeOf(player);
  // Worked out again from what was learned, because `Attr` is stored with the player and would
  // otherwise keep the values of older tables.
  tree.Attr = talentsOf(tree.List ?? {});
  player.user.EquipEnergy.Max = LIMITS.Energy;
  unpackPieces(player, push);
}

/** Energy comes back while he plays. */
export function follow(player: Player, _: Done, push: Push): void {
  recover(player, 'EquipEnergy', push);
}

// The smiths' research --------------------------------------------------------------------------------------

const QUALITIES = 4;
/** Places of a colour's block: more talent, less energy, more of one army's moulds; after the last come the stones. */
const BLOCK = 3;
/**
 * 4 * 3 + 1 = 13, the line after the twelve of the four blocks.
 */
const STONES = QUALITIES * BLOCK + 1;

/** What has been learned, as the client gets it. */
function talentsOf(learned: Readonly<Record<number, EquipCollegeObj>>) {
  const level = (block: number, line: number): number => learned[block * BLOCK + line + 1]?.Lv ?? 0;
  const each = <Value>(value: (block: number) => Value): Value[] =>
    Array.from({ length: QUALITIES }, (_, block) => value(block));
  // Each list has one entry per colour. A level lowers the energy by a twentieth of its base: 100
  // at level 3 gives 100 * 17 / 20 = 85. The odds favour a single army, `block % 3`, so the fourth
  // colour favours army 0 again; level 4 there gives [8, 0, 0]. `StoneLock` is 1 once the stones
  // are learned, so 1 means open.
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
 * Stores the tree it creates, so that changes to the result stay with the player. `Attr` is
 * missing from such a tree until it is worked out, hence the checks for it below.
 */
const treeOf = ({ user }: Player) => (user.EquipMod.College ??= { UsePoint: 0 });
const learnedBy = (player: Player) => treeOf(player).List ?? {};
const isLearned = (player: Player, id: number): boolean => {
  const row = EquipCollege.find(({ Id }) => Id === id);
  // 0 means that nothing is required. An unknown id is never learned. Otherwise a higher level in
  // the same line counts as well.
  return id === 0 || (row !== undefined && (learnedBy(player)[row.UIType]?.Lv ?? 0) >= row.Level);
};

/** Work teaches; so much talent makes a point. */
function teach({ user }: Player, talent: number) {
  const { EquipMod: equipment } = user;
  equipment.TalentVal += talent;
  // Points are derived from all the talent ever gained, not counted down when used: with a ratio
  // of 100, a talent of 250 makes 2 points. What was spent is kept apart in `UsePoint`. A talent
  // of 0 just reads both numbers, as refusals do.
  equipment.TalentPoint = Math.floor(equipment.TalentVal / LIMITS.SkillPointRatio);
  return { TalentVal: equipment.TalentVal, TalentPoint: equipment.TalentPoint };
}

/**
 * `id` names the row of the level already reached, not the one wanted, so a repeated or outdated
 * request is refused.
 */
function learn(player: Player, id: number, isAll: boolean): EquipCollegeObj | undefined {
  const tree = treeOf(player);
  const row = EquipCollege.find(({ Id }) => Id === id);
  const reached = learnedBy(player)[row?.UIType ?? 0]?.Lv ?? 0;
  if (row?.Level !== reached) return undefined;
  const isOpen = row.OpenLimit.length === 0 || row.OpenLimit.some((before) => isLearned(player, before));
  const highest = Math.max(
    ...EquipCollege.filter(({ UIType }) => UIType === row.UIType).map((one) => one.Level),
  );
  // With 10 points, 7 of them used, and a line that ends at 5 and stands at 3, min(3, 2) = 2 steps
  // are free. Learning all takes both and ends at level 5; otherwise one step is taken.
  const free = Math.min(player.user.EquipMod.TalentPoint - tree.UsePoint, highest - reached);
  if (!isOpen || free <= 0) return undefined;
  const steps = isAll ? free : 1;
  // Relies on the rows of a line having consecutive ids, since the steps are added to the id as
  // well as to the level.
  const Obj = { UIType: row.UIType, CId: row.Id + steps, Lv: reached + steps };
  tree.UsePoint += steps;
  tree.List = { ...tree.List, [row.UIType]: Obj };
  // Has to follow each change of the list, because the handlers read talents from `Attr` and not
  // from `List`.
  tree.Attr = talentsOf(tree.List);
  return Obj;
}

// Making ----------------------------------------------------------------------------------------------------

/** One of the entries, by their weights. */
function draw(entries: readonly (readonly number[])[]): ItemPair | undefined {
  const found = drawn(entries, ([, , weight = 0]) => weight);
  return found && [found[0] ?? 0, found[1] ?? 0];
}

/**
 * Hands out the stored record itself, so what handlers set on it changes the piece in the bag.
 */
const pieceOf = ({ user }: Player, id: string): EquipData | undefined => user.Bags[id]?.EData;

const isWorn = (player: Player, id: string): boolean =>
  slotsOf(player).some((slots) => slots.some((slot) => slot.Id === id));

function tell({ user }: Player, id: string, push: Push): void {
  const item = user.Bags[id];
  if (item) push('S2C_ItemUp', { Type: 0, Items: { [id]: item } });
}

/** Slots whose pieces are worth more or less than before are told of. */
function countWorn(player: Player, push: Push): void {
  // The powers are noted as plain numbers before the recount, since the recount changes what the
  // slots hold and nothing would be left to compare.
  const before = slotsOf(player).map((slots) => slots.map(({ Power }) => Power));
  countEquipment(player, push);
  for (const [Arm, slots] of slotsOf(player).entries())
    for (const [Slot, { Id, Power }] of slots.entries())
      if (Power !== before[Arm]?.[Slot]) push('S2C_EquipWear', { Ret: 1, Id, Arm, Slot, Power });
}

const countAgain = (player: Player, id: string, push: Push): void => {
  const piece = pieceOf(player, id);
  // Set before `tell`, which sends the whole item, so that the client gets the new power with it.
  if (piece) piece.Power = powerOf(piece);
  tell(player, id, push);
  countWorn(player, push);
};

/** Each stone once for each socket. */
const total = (ids: readonly number[]): ItemPair[] =>
  [...new Set(ids)].map((id) => [id, ids.filter((other) => other === id).length]);

/**
 * A piece without stones needs no research into stones. With them, up to three may go in, repeated
 * ones included, and none may be of lower quality than the mould. Whether the player owns any of
 * it is left to `pay`.
 */
function mayMake(player: Player, mould: number, stones: readonly number[]): boolean {
  const { type, quality, makes } = kindOf(mould);
  const row = EquipMake.find(({ Id }) => Id === makes);
  if (type !== Item_Type.EquipMould || !row || !isLearned(player, row.CollegeId ?? 0)) return false;
  const isUnlocked = stones.length === 0 || treeOf(player).Attr?.StoneLock === 1;
  const fit = stones.every((stone) => {
    const found = kindOf(stone);
    return found.type === Item_Type.EquipStone && found.quality >= quality;
  });
  return isUnlocked && fit && stones.length <= MOST_STONES;
}

// Improving -------------------------------------------------------------------------------------------------

/** The first steps cost as the second: that's what players see. */
const rowBefore = (level: number): number => Math.max(1, level);

const slotOf = (player: Player, army: number, slot: number) => slotsOf(player)[army]?.[slot];

/**
 * Returns what the pieces yield and removes nothing; undefined if any of them may not be split.
 */
function split(player: Player, ids: readonly string[]): ItemPair[] | undefined {
  const pieces = ids.flatMap((id) => (player.user.Bags[id] ? [player.user.Bags[id]] : []));
  // The checks work together. [a, a] finds 2 pieces for 1 distinct id and is refused, or it would
  // pay twice. [a, a, x] with x unknown finds 2 for 2, but then x fails as no piece. Locked and
  // worn pieces are refused too.
  const may =
    ids.length > 0 &&
    pieces.length === new Set(ids).size &&
    ids.every((id) => pieceOf(player, id)?.Lock !== 1 && pieceOf(player, id) && !isWorn(player, id));
  if (!may) return undefined;
  // A piece yields the extra for its skill only if that skill has been revealed.
  return summed(
    pieces.flatMap(({ ProData: [id], EData }) => [
      ...(EquipMake.find(({ Id }) => Id === id)?.Split ?? []),
      ...(EData?.SJd === 1 && EData.SId > 0 ? LIMITS.SkillSplit : []),
    ]),
  );
}

export const answers: Answers = {
  C2S_EquipMould(player, { CId }, push) {
    const row = EquipMould.find(({ Id }) => Id === CId);
    const refused = { Ret: 0, ...teach(player, 0), Items: [] };
    const { Attr } = treeOf(player);
    // An unknown mould looks up -1 and finds no energy, so it is refused below.
    const energy = Attr?.MouldEnergy?.[row?.Type ?? -1];
    if (!row || energy === undefined || !isLearned(player, row.CollegeId ?? 0)) return refused;
    const cost = pairsOf(row.Cost).slice(0, 1);
    // Energy is spent before the cost is paid. Without this check a player short of the goods
    // would lose the energy for nothing.
    if (cost.some(([item, amount]) => owned(player, item) < amount)) return refused;
    if (!spend(player, 'EquipEnergy', energy, push) || !pay(player, cost, push)) return refused;
    const odds = Attr?.ArmMouldOdds?.[row.Type] ?? [];
    // Research adds to the weights of moulds alone, by army: a weight of 10 with odds of 4 becomes
    // 14. The rows of the table stay as they are, since new ones are built.
    const drops = row.DropItem.map(([item = 0, amount = 0, weight = 0]) => {
      const { type, army } = kindOf(item);
      return [item, amount, weight + (type === Item_Type.EquipMould ? (odds[army] ?? 0) : 0)];
    });
    const made = draw(drops);
    const Items = made ? [made] : [];
    earn(player, Items, push);
    // Casting teaches even when the draw yields nothing.
    return { Ret: 1, ...teach(player, Attr?.Mould?.[row.Type] ?? 0), Items };
  },

  C2S_EquipMake(player, { CId, CIds }, push) {
    const { makes, quality } = kindOf(CId);
    const row = EquipMake.find(({ Id }) => Id === makes);
    const refused = { Ret: 0, ...teach(player, 0), Id: '', TalentAdd: 0 };
    if (!row || !mayMake(player, CId, CIds)) return refused;
    // Mould, goods and stones are paid in one go. `total` merges equal stones, so two of one kind
    // are asked for as a pair of 2 rather than twice as 1.
    if (!pay(player, [[CId, 1], ...pairsOf(row.Cost), ...total(CIds)], push)) return refused;
    const Id = addItem(player, makePiece(makes, CIds), push);
    // The list starts at quality 2: quality 5 reads index 3, and anything below 2 reads index 0.
    const TalentAdd = treeOf(player).Attr?.Artifact?.[Math.max(0, quality - 2)] ?? 0;
    return { Ret: 1, ...teach(player, TalentAdd), Id, TalentAdd };
  },

  C2S_EquipStone(player, { Type, Nums }, push) {
    const ratio = LIMITS.StoneRatio[Type];
    const isFine =
      Nums.length === LIMITS.StoneId.length &&
      Nums.every((count) => Number.isInteger(count) && count >= 0 && count <= LIMITS.StoneUseMax);
    // Counts [2, 1] with ratios [10, 25] make 45 points.
    const points = Nums.reduce((sum, count, i) => sum + count * (ratio?.[i] ?? 0), 0);
    // Takes the last row that is reached, so the rows of a type must stand in rising order of
    // `TotalRatio`: with 20, 40 and 60, the 45 points reach 40.
    const tier = EquipStone.findLast((row) => row.Type === Type && row.TotalRatio <= points);
    // Drawn before payment, so that a tier that yields nothing is refused and costs nothing. Up to
    // the payment nothing of the player's has changed.
    const made = tier && draw(tier.Reward);
    const cost = Nums.map((count, i): ItemPair => [LIMITS.StoneId[i] ?? 0, count]);
    const isUnlocked = treeOf(player).Attr?.StoneLock === 1;
    const used = cost.filter(([, count]) => count > 0);
    if (!isFine || !isUnlocked || !made || !pay(player, used, push)) return { Ret: 0, Items: [] };
    earn(player, [made], push);
    return { Ret: 1, Items: [made] };
  },

  C2S_EquipWear(player, { Id, Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    const { army, slot: place } = kindOf(player.user.Bags[Id]?.ProData[0] ?? 0);
    // A piece goes into the slot of its own army and place. Items that aren't pieces have no
    // `EData` and don't fit.
    const fits = Id === '' || (pieceOf(player, Id) !== undefined && army === Arm && place === Slot);
    if (!slot || !fits) return { Ret: 0, Id, Arm, Slot, Power: 0 };
    // The slot keeps the id while the piece stays in the bag. That is why splitting and using up
    // pieces have to ask `isWorn`.
    slot.Id = Id;
    countEquipment(player, push);
    return { Ret: 1, Id, Arm, Slot, Power: slot.Power };
  },

  C2S_EquipSlotEnhance(player, { Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    const refused = { Ret: 0, Arm, Slot, Enhance: 0, EnhanceExp: 0 };
    // Levels 0 and 1 both pay the price of row 2, level 5 that of row 6. No next row means the
    // slot is at its highest, and nothing is taken.
    const next = EquipEnhance.find(({ Id }) => slot && Id === rowBefore(slot.Enhance) + 1);
    if (!slot || !next || !pay(player, pairsOf(next.Cost), push)) return refused;
    slot.EnhanceExp += STEP;
    if (slot.EnhanceExp >= LIMITS.SlotEnhance) {
      // What exceeds the goal is kept for the next level: with a goal of 100, 90 and a payment of
      // 25 leave 15.
      slot.EnhanceExp -= LIMITS.SlotEnhance;
      slot.Enhance++;
      countWorn(player, push);
    }
    return { Ret: 1, Arm, Slot, Enhance: slot.Enhance, EnhanceExp: slot.EnhanceExp };
  },

  C2S_EquipSlotStar(player, { Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    // The odds come from the row of the present star, the cost from the row after it.
    const row = EquipStar.find(({ Id }) => slot && Id === rowBefore(slot.Star));
    const next = EquipStar.find(({ Id }) => row && Id === row.Id + 1);
    if (!slot || !row || !next || !pay(player, pairsOf(next.Cost), push))
      return { Ret: 0, Arm, Slot, Star: 0 };
    // The cost is gone whether it works or not. A failure leaves the star as it was and answers
    // `Ret` 0.
    const works = Math.random() * WHOLE < row.Odds;
    if (works) slot.Star++;
    countWorn(player, push);
    return { Ret: works ? 1 : 0, Arm, Slot, Star: slot.Star };
  },

  C2S_EquipSkillLook(player, { Id }, push) {
    const piece = pieceOf(player, Id);
    // There must be a skill that is still hidden; one already revealed isn't charged again.
    if (!piece || piece.SId === 0 || piece.SJd === 1) return { Ret: 0, Id };
    if (!pay(player, pairsOf(LIMITS.SkillLookCost).slice(0, 1), push)) return { Ret: 0, Id };
    piece.SJd = 1;
    countAgain(player, Id, push);
    return { Ret: 1, Id };
  },

  /** A piece with the same skill may raise it; one with another hands its own over. */
  C2S_EquipSkillLv(player, { Id, TId }, push) {
    const [piece, other] = [pieceOf(player, Id), pieceOf(player, TId)];
    // The second piece is used up, so it may be neither locked nor worn, and it can't be the first
    // one itself.
    const isFree = Id !== TId && other?.Lock !== 1 && !isWorn(player, TId);
    if (!piece?.SId || !other?.SId || !isFree) return { Ret: 0, Id };
    const isSame = piece.SId === other.SId;
    // The limit matters for raising alone; another skill is taken over with its level, whatever
    // level the old one had.
    if (isSame && piece.SLv >= LIMITS.SkillLvMax) return { Ret: 0, Id };
    if (!pay(player, pairsOf(LIMITS.SkillLvCost).slice(0, 1), push)) return { Ret: 0, Id };
    const row = EquipSkillLv.find(({ SkillId, Level }) => SkillId === other.SId && Level === other.SLv);
    // Taking over another skill works without a draw. Raising draws by the row for the level of
    // the piece that is used up; without such a row the odds are 0.
    const works = !isSame || Math.random() * WHOLE < (row?.Odds ?? 0);
    if (!isSame) Object.assign(piece, { SId: other.SId, SLv: other.SLv });
    else if (works) piece.SLv++;
    // The second piece is lost even if raising fails.
    removeItems(player, [TId], push);
    countAgain(player, Id, push);
    return { Ret: works ? 1 : 0, Id };
  },

  C2S_EquipLock(player, { Id, Lock }, push) {
    const piece = pieceOf(player, Id);
    if (!piece) return { Ret: 0, Id };
    piece.Lock = Lock ? 1 : 0;
    tell(player, Id, push);
    return { Ret: 1, Id };
  },

  C2S_EquipSplit(player, { Ids }, push) {
    // Worked out before the removal, since it reads the pieces from the bag.
    const Items = split(player, Ids);
    if (!Items) return { Ret: 0, Items: [] };
    removeItems(player, Ids, push);
    earn(player, Items, push);
    return { Ret: 1, Items };
  },

  C2S_EquipCollegeLearn(player, { CId, Type }, push) {
    const Obj = learn(player, CId, Type === LEARN_ALL);
    const { Attr, UsePoint } = treeOf(player);
    if (!Obj || !Attr) return { Ret: 0, Obj: { UIType: 0, CId, Lv: 0 }, UsePoint };
    push('S2C_EquipCollegeAttr', { Attr });
    return { Ret: 1, Obj, UsePoint };
  },

  C2S_EquipCollegeReset(player, _, push) {
    const tree = treeOf(player);
    // Nothing to reset costs nothing. Like other costs here, only the first pair of the setting is
    // charged.
    if (tree.UsePoint === 0 || !pay(player, pairsOf(LIMITS.ResetCost).slice(0, 1), push))
      return { Ret: 0, Tree: tree };
    // The points earned stay in `EquipMod`, so with `UsePoint` at 0 all of them can be spent
    // again.
    Object.assign(tree, { UsePoint: 0, List: {}, Attr: talentsOf({}) });
    return { Ret: 1, Tree: tree };
  },
};

/** A full armoury: pieces of all kinds, most of them with skills, and all that making more needs. */
export function enrich(player: Player): void {
  const { user } = player;
  // A push that does nothing, so that filling the bags sends no messages.
  const quiet = Object.assign(() => {}, { after: () => {}, all: () => {} }) as Push;
  const learned = EquipCollege.filter(({ UIType, Level }) => Level === 1 && UIType !== 5);
  const List = Object.fromEntries(learned.map(({ UIType, Id }) => [UIType, { UIType, CId: Id, Lv: 1 }]));
  user.EquipMod.College = { List, UsePoint: learned.length, Attr: talentsOf(List) };
  Object.assign(user.EquipMod, { TalentVal: 9_876_543, TalentPoint: 98_765 });
  const stones = equipmentTables.Item.filter(({ Type }) => Type === Item_Type.EquipStone);
  const moulds = equipmentTables.Item.filter(({ Type }) => Type === Item_Type.EquipMould);
  earn(
    player,
    [...stones, ...moulds].map(({ Id }, i): ItemPair => [Id, i % 7 === 0 ? 7_654_321 : 1 + i]),
    quiet,
  );
  const made = EquipMake.map(({ Id }, i) => {
    const id = addItem(
      player,
      makePiece(
        Id,
        stones.slice(i % 5, (i % 5) + 3).map((stone) => stone.Id),
      ),
      quiet,
    );
    // Skills run from 1 to 4 and levels from 1 to 9, by position; one piece in three keeps its
    // skill hidden.
    Object.assign(pieceOf(player, id) ?? {}, { SId: 1 + (i % 4), SLv: 1 + (i % 9), SJd: i % 3 > 0 ? 1 : 0 });
    return { id, ...kindOf(Id) };
  });
  for (const { id, army, slot, quality } of made) {
    const place = slotOf(player, army, slot);
    // Fills the first two places of an army with pieces of a quality above 3. Where several fit
    // one place, the last one made stays.
    if (place && quality > 3 && slot < 2)
      Object.assign(place, { Id: id, Enhance: 12 + slot, Star: 7 + army });
  }
  // Once at the end, when all slots are filled, and without a push.
  countEquipment(player);
}
