// Pieces of equipment as the server makes and counts them: attributes, skills, power, and what the armies get of them.
import {
  type Equip_Slot,
  type EquipData,
  type EquipSlotData,
  type Item,
  Item_Type,
} from '#protocol/records/item';
import { equipmentTables, type Gain, gainRow } from '../../content/progress/equipment';
import type { Push } from './answers';
import { type Attributes, addTo, giveBonus } from './bonuses';
import type { Player } from './players';
import { tables } from './tables';

const { EquipAttr, EquipEnhance, EquipStar } = equipmentTables;
const WHOLE = 10_000;

const items = new Map(tables.Item.map((row) => [row.Id, row]));
/** The kind of an item, its army or kind of stone, its slot, and its colour. */
export function kindOf(id: number) {
  const row = items.get(id);
  return {
    type: row?.Type ?? 0,
    army: row?.ItemType ?? 0,
    slot: (row?.SkillType ?? 0) as Equip_Slot,
    quality: row?.Quality ?? 0,
    makes: row?.UseGain ?? 0,
  };
}

export const isPiece = (item: number): boolean => kindOf(item).type === Item_Type.Equip;

// Making them -----------------------------------------------------------------------------------------------

/** What helmets, armour and weapons are for. */
const OWN_GAINS: readonly (readonly Gain[])[] = [
  ['Hp', 'DamDef'],
  ['Def', 'Hp'],
  ['Att', 'Dam'],
];
/** By kind of stone; the last gives a skill. */
const STONE_GAINS: readonly Gain[] = ['Att', 'Def', 'Hp', 'Fortune'];
const SPIRIT = STONE_GAINS.length;
const SKILLS = 4;
/** Every so many pieces have one by themselves. */
const SKILL_ODDS = 0.25;

const about = (value: number): number => Math.round(value * (0.8 + 0.4 * Math.random()));

/** `stones`: what was set into it. */
export function makePiece(id: number, stones: readonly number[] = []): Item {
  const { army, slot, quality } = kindOf(id);
  const gains = (OWN_GAINS[slot] ?? []).slice(0, quality > 2 ? 2 : 1);
  const further = stones.flatMap((stone) => {
    const { army: kind, quality: worth } = kindOf(stone);
    const gain = STONE_GAINS[kind];
    return gain ? [{ CId: gainRow(army, gain, true), Val: about(60 * worth) }] : [];
  });
  const hasSkill = stones.some((stone) => kindOf(stone).army === SPIRIT) || Math.random() < SKILL_ODDS;
  const own = gains.map((gain) => ({ CId: gainRow(army, gain), Val: about(120 * quality) }));
  const EData: EquipData = {
    AId: Object.fromEntries(own.map((attribute, i) => [i, attribute])),
    As: Object.fromEntries(further.map((attribute, i) => [i, attribute])),
    SId: hasSkill ? 1 + Math.floor(Math.random() * SKILLS) : 0,
    SLv: hasSkill ? 1 : 0,
    SJd: 0,
    Lock: 0,
  };
  EData.Power = powerOf(EData);
  return { ProData: [id, 1], Bind: 1, EData };
}

const attributesOf = (list: EquipData['AId']) => Object.values(list ?? {}).flatMap((one) => one ?? []);

const sum = (list: EquipData['AId']): number => attributesOf(list).reduce((total, { Val }) => total + Val, 0);

const SKILL_POWER = 150;
export const powerOf = ({ AId, As, SLv }: EquipData, own = 0, further = 0): number =>
  Math.floor((sum(AId) * (WHOLE + own) + sum(As) * (WHOLE + further)) / WHOLE) + SLv * SKILL_POWER;

// Wearing them ----------------------------------------------------------------------------------------------

export const slotsOf = ({ user }: Player): EquipSlotData[][] => user.EquipMod.Equips ?? [];

const bonusesOf = ({ Enhance, Star }: EquipSlotData) => ({
  own: EquipEnhance.find(({ Id }) => Id === Enhance)?.AttrAdd ?? 0,
  further: EquipStar.find(({ Id }) => Id === Star)?.AttrAdd ?? 0,
});

/** Skills that are known add to their army: damage, protection, attack, health. */
const SKILL_GAINS = ['Dam', 'DamDef', 'Att', 'Hp'];
const SKILL_GAIN = 100;
const LETTERS = ['B', 'Q', 'Y'];

/** Takes over what the worn pieces give now, each raised by its slot. */
export function countEquipment(player: Player, push?: Push): void {
  const gives: Attributes = {};
  for (const [army, slots] of slotsOf(player).entries())
    for (const slot of slots) {
      const piece = player.user.Bags[slot.Id]?.EData;
      const { own, further } = bonusesOf(slot);
      slot.Power = piece ? powerOf(piece, own, further) : 0;
      if (!piece) continue;
      for (const [list, bonus] of [[piece.AId, own] as const, [piece.As, further] as const])
        for (const { CId, Val } of attributesOf(list)) {
          const name = EquipAttr.find(({ Id }) => Id === CId)?.AttrName;
          if (name) addTo(gives, { [name]: Math.floor((Val * (WHOLE + bonus)) / WHOLE) });
        }
      const skill = SKILL_GAINS[piece.SId - 1];
      if (skill && piece.SJd === 1) addTo(gives, { [`${LETTERS[army]}${skill}`]: piece.SLv * SKILL_GAIN });
    }
  giveBonus(player, 'equipment', gives, push);
}
