// A new record of the player came: stores that live as long as the page take their part of it. Each says so where it
// registers: `fromRecord(({ EquipMod }) => EquipData.it().initData(EquipMod))`.
import type { Received, UserData } from '#protocol/index';

type Take = (user: Received<UserData>) => void;

const takers: Take[] = [];

export function fromRecord(take: Take): void {
  takers.push(take);
}

export function handOut(user: Received<UserData>): void {
  for (const take of takers) take(user);
}
