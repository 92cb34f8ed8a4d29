// Areas of the city that lie in the mist: opened one after the other, with what is found there.
import { MapObjType } from '#protocol/records/world';
import { lockedAreas, type Tile, tileAt } from '../../../../content/city/areas';
import { rowOf } from '../../../../content/city/buildings';
import { finds } from '../../../../content/city/tables';
import type { Answers, Push } from '../../answers';
import { addUnit, middleOf, sizeOf } from '../../city/board';
import { unlocking } from '../../city/rows';
import type { Player } from '../../players';
import { pairsOf, pay } from '../../purse';

/** Opens an area without asking; what stands in it waits for its repair. */
export function openArea({ user }: Player, order: number) {
  const area = lockedAreas.find((one) => one.order === order);
  if (!area) return undefined;
  user.MainCity.Unlock = [...(user.MainCity.Unlock ?? []), area.id];
  return area;
}

/** Somebody holds the place: it is free when his battle is won. */
function guard({ user }: Player, CId: number, { x, y }: Tile, push: Push): void {
  const chapter = { CId, Pos: { X: x, Y: y }, Stage: 0 };
  user.Chapter.List = { ...user.Chapter.List, [CId]: chapter };
  push('S2C_ChapterUp', { ChapterObj: chapter });
}

/** The guards are gone: what stands in the area shows itself. */
export function reveal(player: Player, order: number, push: Push): void {
  const area = lockedAreas.find((one) => one.order === order);
  const type = finds[order];
  if (!area || !type) return;
  const ruin = { Type: MapObjType.Build, CId: rowOf(type, 1) };
  const unit = addUnit(player, { ...ruin, Pos: middleOf(area, sizeOf(ruin)), State: 1 });
  push('S2C_MCUp', { List: [unit] });
}

export const answers: Answers = {
  C2S_MCUnlock(player, { Idx }, push) {
    const { user } = player;
    const order = (user.MainCity.Unlock?.length ?? 0) + 1;
    const step = unlocking(order);
    const isNext = lockedAreas.some((area) => area.id === Idx && area.order === order);
    const refused = { Ret: 0, Idx, Unlock: user.MainCity.Unlock ?? [] };
    if (!step || !isNext || user.MainLv < step.MainLv) return refused;
    if (!pay(player, pairsOf(step.Cost), push)) return refused;
    const area = openArea(player, order);
    if (area) guard(player, step.Chapter, tileAt(area.head), push);
    return { Ret: 1, Idx, Unlock: user.MainCity.Unlock ?? [] };
  },
};
