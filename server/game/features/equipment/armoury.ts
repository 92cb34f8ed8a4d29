// The armoury: pieces that are worn, what improves them and their places, and taking them apart.
import { summed } from '#data/items/summed';
import type { ItemPair } from '#protocol/common';
import { type EquipData, Item_Type } from '#protocol/records/item';
import { equipmentTables } from '../../../../content/progress/equipment';
import settings from '../../../../content/settings/limits/equipment.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { countEquipment, kindOf, makePiece, powerOf, slotsOf } from '../../equipment';
import type { Player } from '../../players';
import { addItem, earn, pairsOf, pay, removeItems } from '../../purse';

/**
 * Handles the requests that wear, strengthen, lock and take apart a player's pieces. Pieces live
 * in user.Bags, while enhancement and stars belong to the slots, so they stay when another piece
 * is put in. Requests check first and pay last, then change the slot or piece and recount powers,
 * since powers follow from both. Changes reach the client through push, and the outcome comes back
 * in Ret.
 */
const { EquipMake, EquipEnhance, EquipStar, EquipSkillLv } = equipmentTables;
const LIMITS = settings.Equip;
/**
 * Odds are parts of ten thousand: 2,500 wins when Math.random() is below 0.25, and 10,000 wins
 * every time, as the roll stays below 1.
 */
const WHOLE = 10_000;
/** Progress that one payment brings to a slot. */
const STEP = 25;

/**
 * Gives undefined for an unknown id and also for a bag item without equipment data, so callers
 * need one check for both.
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
  // The old powers are copied before the recount, because the loop below reads the same slots
  // again and needs something to compare them with.
  const before = slotsOf(player).map((slots) => slots.map(({ Power }) => Power));
  countEquipment(player, push);
  for (const [Arm, slots] of slotsOf(player).entries())
    for (const [Slot, { Id, Power }] of slots.entries())
      if (Power !== before[Arm]?.[Slot]) push('S2C_EquipWear', { Ret: 1, Id, Arm, Slot, Power });
}

/**
 * The piece's own power is set before the bag entry is sent, so the client gets the new number;
 * worn slots follow.
 */
const countAgain = (player: Player, id: string, push: Push): void => {
  const piece = pieceOf(player, id);
  if (piece) piece.Power = powerOf(piece);
  tell(player, id, push);
  countWorn(player, push);
};

/** The first steps cost as the second: that's what players see. */
const rowBefore = (level: number): number => Math.max(1, level);

/**
 * Army and slot come from the request; numbers out of range give undefined, which callers must
 * refuse.
 */
const slotOf = (player: Player, army: number, slot: number) => slotsOf(player)[army]?.[slot];

function split(player: Player, ids: readonly string[]): ItemPair[] | undefined {
  // Unknown ids drop out here and repeated ones stay, so a list of a and a gives two pieces
  // against one distinct id and is refused. Without that, one piece would pay out twice.
  const pieces = ids.flatMap((id) => (player.user.Bags[id] ? [player.user.Bags[id]] : []));
  const may =
    ids.length > 0 &&
    pieces.length === new Set(ids).size &&
    ids.every((id) => pieceOf(player, id)?.Lock !== 1 && pieceOf(player, id) && !isWorn(player, id));
  if (!may) return undefined;
  // The yield is the Split of the piece's own recipe, plus SkillSplit if it has a skill already
  // looked at. Equal items are merged into one entry.
  return summed(
    pieces.flatMap(({ ProData: [id], EData }) => [
      ...(EquipMake.find(({ Id }) => Id === id)?.Split ?? []),
      ...(EData?.SJd === 1 && EData.SId > 0 ? LIMITS.SkillSplit : []),
    ]),
  );
}

export const answers: Answers = {
  C2S_EquipWear(player, { Id, Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    const { army, slot: place } = kindOf(player.user.Bags[Id]?.ProData[0] ?? 0);
    // A kind names one army and one place, so a piece fits a single slot and can't be worn in two
    // at once.
    const fits = Id === '' || (pieceOf(player, Id) !== undefined && army === Arm && place === Slot);
    if (!slot || !fits) return { Ret: 0, Id, Arm, Slot, Power: 0 };
    slot.Id = Id;
    countEquipment(player, push);
    return { Ret: 1, Id, Arm, Slot, Power: slot.Power };
  },

  C2S_EquipSlotEnhance(player, { Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    const refused = { Ret: 0, Arm, Slot, Enhance: 0, EnhanceExp: 0 };
    // Levels 0 and 1 both lead to row 2, and level 5 to row 6. Past the last row nothing is found,
    // and the request is refused before payment.
    const next = EquipEnhance.find(({ Id }) => slot && Id === rowBefore(slot.Enhance) + 1);
    if (!slot || !next || !pay(player, pairsOf(next.Cost), push)) return refused;
    slot.EnhanceExp += STEP;
    // What exceeds the limit is kept: with a limit of 60, 50 + 25 makes 75, which gives a level
    // and leaves 15. Powers are recounted just when a level is gained.
    if (slot.EnhanceExp >= LIMITS.SlotEnhance) {
      slot.EnhanceExp -= LIMITS.SlotEnhance;
      slot.Enhance++;
      countWorn(player, push);
    }
    return { Ret: 1, Arm, Slot, Enhance: slot.Enhance, EnhanceExp: slot.EnhanceExp };
  },

  C2S_EquipSlotStar(player, { Arm, Slot }, push) {
    const slot = slotOf(player, Arm, Slot);
    // The odds come from the row of the present star, the cost from the one after it. A slot with
    // 2 stars rolls by row 2 and pays by row 3.
    const row = EquipStar.find(({ Id }) => slot && Id === rowBefore(slot.Star));
    const next = EquipStar.find(({ Id }) => row && Id === row.Id + 1);
    if (!slot || !row || !next || !pay(player, pairsOf(next.Cost), push))
      return { Ret: 0, Arm, Slot, Star: 0 };
    const works = Math.random() * WHOLE < row.Odds;
    if (works) slot.Star++;
    countWorn(player, push);
    // Bad luck also answers Ret 0, but with the slot's real stars, while a refusal reports 0
    // stars.
    return { Ret: works ? 1 : 0, Arm, Slot, Star: slot.Star };
  },

  C2S_EquipSkillLook(player, { Id }, push) {
    const piece = pieceOf(player, Id);
    // Refused without payment if there is no skill or it has been looked at before, so nobody pays
    // twice for the same piece.
    if (!piece || piece.SId === 0 || piece.SJd === 1) return { Ret: 0, Id };
    if (!pay(player, pairsOf(LIMITS.SkillLookCost).slice(0, 1), push)) return { Ret: 0, Id };
    piece.SJd = 1;
    countAgain(player, Id, push);
    return { Ret: 1, Id };
  },

  /** A piece with the same skill may raise it; one with another hands its own over. */
  C2S_EquipSkillLv(player, { Id, TId }, push) {
    const [piece, other] = [pieceOf(player, Id), pieceOf(player, TId)];
    // The teacher is used up, so it may not be the pupil itself, locked or worn. The pupil may be
    // worn or locked.
    const isFree = Id !== TId && other?.Lock !== 1 && !isWorn(player, TId);
    if (!piece?.SId || !other?.SId || !isFree) return { Ret: 0, Id };
    const isSame = piece.SId === other.SId;
    // The highest level stops equal skills only; a different skill may still replace one that is
    // at its limit.
    if (isSame && piece.SLv >= LIMITS.SkillLvMax) return { Ret: 0, Id };
    if (!pay(player, pairsOf(LIMITS.SkillLvCost).slice(0, 1), push)) return { Ret: 0, Id };
    // The teacher's skill and level decide the odds, not the pupil's. Without a matching row the
    // odds are 0.
    const row = EquipSkillLv.find(({ SkillId, Level }) => SkillId === other.SId && Level === other.SLv);
    const works = !isSame || Math.random() * WHOLE < (row?.Odds ?? 0);
    // The teacher's level replaces the pupil's even when it is lower: level 5 taught by another
    // skill at level 2 ends at 2.
    if (!isSame) Object.assign(piece, { SId: other.SId, SLv: other.SLv });
    else if (works) piece.SLv++;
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
    // The yield is worked out while the pieces are still in the bag; after removal there would be
    // nothing to read it from.
    const Items = split(player, Ids);
    if (!Items) return { Ret: 0, Items: [] };
    removeItems(player, Ids, push);
    earn(player, Items, push);
    return { Ret: 1, Items };
  },
};

/** A full armoury: pieces of all kinds, most of them with skills, and all that making more needs. */
export function enrich(player: Player): void {
  // Stands in for a real push, with its after and all, so that filling the bag sends nothing.
  const quiet = Object.assign(() => {}, { after: () => {}, all: () => {} }) as Push;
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
    // Skills, levels and looked-at marks cycle at different paces: piece 6 gets SId 3, SLv 7 and
    // SJd 0.
    Object.assign(pieceOf(player, id) ?? {}, { SId: 1 + (i % 4), SLv: 1 + (i % 9), SJd: i % 3 > 0 ? 1 : 0 });
    return { id, ...kindOf(Id) };
  });
  // If several pieces fit the same slot, the last one made stays in it.
  for (const { id, army, slot, quality } of made) {
    const place = slotOf(player, army, slot);
    if (place && quality > 3 && slot < 2)
      Object.assign(place, { Id: id, Enhance: 12 + slot, Star: 7 + army });
  }
  countEquipment(player);
}
