// The forge: casting moulds, and making pieces of equipment and stones.
import type { ItemPair } from '#protocol/common';
import { Item_Type } from '#protocol/records/item';
import { equipmentTables } from '../../../../content/progress/equipment';
import settings from '../../../../content/settings/limits/equipment.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { drawn } from '../../chance';
import type { Done } from '../../deeds';
import { kindOf, makePiece } from '../../equipment';
import { now, type Player } from '../../players';
import { addItem, earn, owned, pairsOf, pay, unpackPieces } from '../../purse';
import { recover, spend } from '../../regaining';
import { isLearned, teach, treeOf } from './smiths';

/**
 * Turns energy and materials into moulds, moulds into pieces, and raw stones into better rewards.
 * What a player may do, the energy a cast takes and some of the weights come from the smiths'
 * research in treeOf(player).Attr, and casting and making feed talent back through teach. Each
 * request settles its checks before it pays, and hands out goods after that.
 */
const { EquipMould, EquipMake, EquipStone } = equipmentTables;
const LIMITS = settings.Equip;
const MOST_STONES = 3;

export function begin({ user }: Player): void {
  user.EquipEnergy = { Value: LIMITS.Energy, Max: LIMITS.Energy, Time: now() };
}

/** Also whenever he comes back: rulers of long ago have what tables say today. */
export function newDay(player: Player, push: Push): void {
  // Only the ceiling is renewed; the energy he has stays as it is.
  player.user.EquipEnergy.Max = LIMITS.Energy;
  unpackPieces(player, push);
}

/** Energy comes back while he plays. */
export function follow(player: Player, _: Done, push: Push): void {
  recover(player, 'EquipEnergy', push);
}

/** One of the entries, by their weights. */
function draw(entries: readonly (readonly number[])[]): ItemPair | undefined {
  // An entry is item, amount and weight. A missing weight counts as 0, and the weight is left out
  // of the result.
  const found = drawn(entries, ([, , weight = 0]) => weight);
  return found && [found[0] ?? 0, found[1] ?? 0];
}

/** Each stone once for each socket. */
const total = (ids: readonly number[]): ItemPair[] =>
  [...new Set(ids)].map((id) => [id, ids.filter((other) => other === id).length]);

function mayMake(player: Player, mould: number, stones: readonly number[]): boolean {
  const { type, quality, makes } = kindOf(mould);
  const row = EquipMake.find(({ Id }) => Id === makes);
  // A recipe without a CollegeId falls back to 0, which isLearned accepts as needing no research.
  if (type !== Item_Type.EquipMould || !row || !isLearned(player, row.CollegeId ?? 0)) return false;
  // Making a piece without stones needs no unlocking; StoneLock 1 means that stones are open.
  const isUnlocked = stones.length === 0 || treeOf(player).Attr?.StoneLock === 1;
  // Each stone must be at least of the mould's quality: a mould of 3 takes stones of 3 or 4, but
  // not of 2.
  const fit = stones.every((stone) => {
    const found = kindOf(stone);
    return found.type === Item_Type.EquipStone && found.quality >= quality;
  });
  return isUnlocked && fit && stones.length <= MOST_STONES;
}

export const answers: Answers = {
  C2S_EquipMould(player, { CId }, push) {
    const row = EquipMould.find(({ Id }) => Id === CId);
    // Teaching 0 talent adds nothing and simply reads the current totals for the answer.
    const refused = { Ret: 0, ...teach(player, 0), Items: [] };
    const { Attr } = treeOf(player);
    // An unknown mould looks up -1 and finds nothing, so it is refused together with a tree that
    // has no energy table.
    const energy = Attr?.MouldEnergy?.[row?.Type ?? -1];
    if (!row || energy === undefined || !isLearned(player, row.CollegeId ?? 0)) return refused;
    const cost = pairsOf(row.Cost).slice(0, 1);
    // Ownership is checked before energy is spent; otherwise a player short of materials would
    // lose energy for nothing.
    if (cost.some(([item, amount]) => owned(player, item) < amount)) return refused;
    if (!spend(player, 'EquipEnergy', energy, push) || !pay(player, cost, push)) return refused;
    const odds = Attr?.ArmMouldOdds?.[row.Type] ?? [];
    // Research adds weight to moulds of the favoured army and leaves other drops alone. With a
    // bonus of 4, such a mould goes from 100 to 104.
    const drops = row.DropItem.map(([item = 0, amount = 0, weight = 0]) => {
      const { type, army } = kindOf(item);
      return [item, amount, weight + (type === Item_Type.EquipMould ? (odds[army] ?? 0) : 0)];
    });
    const made = draw(drops);
    const Items = made ? [made] : [];
    earn(player, Items, push);
    return { Ret: 1, ...teach(player, Attr?.Mould?.[row.Type] ?? 0), Items };
  },

  C2S_EquipMake(player, { CId, CIds }, push) {
    const { makes, quality } = kindOf(CId);
    const row = EquipMake.find(({ Id }) => Id === makes);
    const refused = { Ret: 0, ...teach(player, 0), Id: '', TalentAdd: 0 };
    if (!row || !mayMake(player, CId, CIds)) return refused;
    // Mould, materials and stones go into one payment. Stones 7, 7 and 9 are counted as two of 7
    // and one of 9.
    if (!pay(player, [[CId, 1], ...pairsOf(row.Cost), ...total(CIds)], push)) return refused;
    const Id = addItem(player, makePiece(makes, CIds), push);
    // The talent list starts at quality 2: quality 3 reads entry 1, and anything lower than 2
    // reads entry 0.
    const TalentAdd = treeOf(player).Attr?.Artifact?.[Math.max(0, quality - 2)] ?? 0;
    return { Ret: 1, ...teach(player, TalentAdd), Id, TalentAdd };
  },

  C2S_EquipStone(player, { Type, Nums }, push) {
    const ratio = LIMITS.StoneRatio[Type];
    // Counts come from the request, so there must be one for each stone id, whole and from 0 to
    // the limit; a negative count would lower the points.
    const isFine =
      Nums.length === LIMITS.StoneId.length &&
      Nums.every((count) => Number.isInteger(count) && count >= 0 && count <= LIMITS.StoneUseMax);
    const points = Nums.reduce((sum, count, i) => sum + count * (ratio?.[i] ?? 0), 0);
    // Takes the last row within reach, so rows of a type must stand in rising order. Counts 2 and
    // 1 at ratios 10 and 30 make 50 points, which reach a row of 50 but not one of 60.
    const tier = EquipStone.findLast((row) => row.Type === Type && row.TotalRatio <= points);
    const made = tier && draw(tier.Reward);
    const cost = Nums.map((count, i): ItemPair => [LIMITS.StoneId[i] ?? 0, count]);
    const isUnlocked = treeOf(player).Attr?.StoneLock === 1;
    // Stones with a count of 0 are left out of the payment.
    const used = cost.filter(([, count]) => count > 0);
    if (!isFine || !isUnlocked || !made || !pay(player, used, push)) return { Ret: 0, Items: [] };
    earn(player, [made], push);
    return { Ret: 1, Items: [made] };
  },
};
