// Parts of the armies' gear. They make the armies stronger by their kind: each counts for attack, defence and health of
// its army.
import { Item_Type } from '#protocol/records/item';
import { type Attributes, addTo } from '../bonuses';
import { tables } from '../tables';

export const parts = new Map(
  tables.Item.filter(({ Type }) => Type === Item_Type.ArmPart).map((row) => [
    row.Id,
    { kind: row.ItemType, power: row.UseGain },
  ]),
);

const LETTERS = ['B', 'Q', 'Y'];
const GAINS = ['Att', 'Def', 'Hp'];

/** `worn`: by army. */
export function partGains(worn: readonly (readonly number[])[]): Attributes {
  const gains: Attributes = {};
  for (const [army, slots] of worn.entries())
    for (const { kind, power } of slots.flatMap((id) => parts.get(id) ?? []))
      addTo(gains, { [`${LETTERS[army]}${GAINS[kind % GAINS.length]}`]: power });
  return gains;
}

export const partPower = (worn: readonly (readonly number[])[]): number =>
  worn.flat().reduce((sum, id) => sum + (parts.get(id)?.power ?? 0), 0);
