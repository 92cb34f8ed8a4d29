// Places of the world map that the player keeps, with what stood there.
import { CGame } from '#core/hub/CGame';
import { tell } from '#data/tell';
import type { Mark, Received } from '#protocol/index';
import { e } from '#types/events';
import type { TFData } from '#types/records';
import { WorldMapUnitData } from './WorldMapUnitData';

const IS_KNOWN = 20623;

const places = new Map<string, TFData>();

function keep({ Obj, MObj }: Received<Mark>): void {
  if (!Obj?.Id) return;
  places.set(Obj.Id, {
    id: Obj.Id,
    type: Obj.Type ?? 0,
    posX: Number(Obj.Pos?.X ?? 0),
    posY: Number(Obj.Pos?.Y ?? 0),
    serverId: MObj?.SvrId ?? 0,
    mapData: MObj ? WorldMapUnitData.fromWorld(MObj) : null,
    isSelected: false,
  });
}

const byId = (a: TFData, b: TFData): number => Number(a.id) - Number(b.id) || 0;

export const favourites = {
  cleanFavorites: (): void => places.clear(),

  syncFavorites(list: readonly Received<Mark>[]): void {
    places.clear();
    for (const mark of list) keep(mark);
    CGame.dispatchEvent(e.e20047);
  },

  addFavorite(mark: Received<Mark>): void {
    keep(mark);
    CGame.dispatchEvent(e.e20047);
  },

  deleteFavorites(ids: readonly string[]): void {
    for (const id of ids) places.delete(id);
    CGame.dispatchEvent(e.e20048);
  },

  getFavoritesByType: (kind: number): TFData[] =>
    [...places.values()].filter(({ type }) => type === kind).sort(byId),

  /** Whether the place is kept already; says so. */
  checkFavoritePos(x: number, y: number): boolean {
    const isKnown = [...places.values()].some(({ posX, posY }) => posX === x && posY === y);
    if (isKnown) tell(IS_KNOWN);
    return isKnown;
  },
};
