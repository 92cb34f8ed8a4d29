// What the alliance has on the world map.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import type { BattleInfo, ById, ItemPair, Received, UserGangInfo } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';

/**
 * Keeps the alliance's land, iron, bag and pagoda buildings in App.F and sends the requests that
 * place, feed, remove or visit them. For the first three, an Info reply replaces the whole record,
 * an Obj message puts in one building and a D message takes one out, each followed by that kind's
 * own event. Within a record buildings are keyed by CId, the same number that the requests send.
 * Most other answers only lead to a notice when they fail.
 */
const NOT_THERE = 21205;

export const buildings = {
  handlers: {
    S2C_GangLandInfo({ Ret, GangLand = {} }) {
      if (Ret !== 1) return;
      App.F.setMyGangLandInfo(GangLand);
      CGame.dispatchEvent(e.e33013);
    },
    S2C_GangIronInfo({ Ret, GangIron = {} }) {
      if (Ret !== 1) return;
      App.F.setMyGangIronInfo(GangIron);
      CGame.dispatchEvent(e.e33014);
    },
    S2C_GangBagInfo({ Ret, GangBag = {} }) {
      if (Ret !== 1) return;
      App.F.setMyGangBagInfo(GangBag);
      CGame.dispatchEvent(e.e33015);
    },
    S2C_GangLandObj({ Obj }) {
      // Works on the object that the getter returns, without setting it back, so that getter has
      // to hand out the stored record itself.
      put(App.F.getMyGangLandInfo(), Obj);
      CGame.dispatchEvent(e.e33013);
    },
    S2C_GangIronObj({ Obj }) {
      put(App.F.getMyGangIronInfo(), Obj);
      CGame.dispatchEvent(e.e33014);
    },
    S2C_GangBagObj({ Obj }) {
      put(App.F.getMyGangBagInfo(), Obj);
      CGame.dispatchEvent(e.e33015);
    },
    S2C_GangLandD({ CId = 0 }) {
      remove(App.F.getMyGangLandInfo(), CId);
      CGame.dispatchEvent(e.e33013);
    },
    S2C_GangIronD({ CId = 0 }) {
      remove(App.F.getMyGangIronInfo(), CId);
      CGame.dispatchEvent(e.e33014);
    },
    S2C_GangBagD({ CId = 0 }) {
      remove(App.F.getMyGangBagInfo(), CId);
      CGame.dispatchEvent(e.e33015);
    },
    S2C_GangLandOpenNew: tellSite,
    S2C_GangIronOpenNew: tellSite,
    S2C_GangBagOpenNew: tellSite,
    S2C_GangPagodaOpen: tellSite,
    S2C_GangPagodaInfo({ Ret, GangPagoda }) {
      // Pagodas go through their own store methods, not through put and remove, and no event is
      // raised here.
      if (Ret === 1) App.F.syncGangPagodaList(GangPagoda);
    },
    S2C_GangPagodaObj: ({ Obj }) => App.F.syncGangPagodaInfo(Obj),
    S2C_GangPagodaObjDel: ({ Obj }) => App.F.deleteGangPagodaInfo(Obj),
    S2C_GangLandDel: tellRefusal,
    S2C_GangIronDel: tellRefusal,
    S2C_GangBagDel: tellRefusal,
    S2C_WMGangBuild: tellRefusal,
    S2C_WMGangBuildRecall: tellRefusal,
    S2C_WMGangIron: tellRefusal,
    S2C_GangLandGive({ Ret, LandCashNum = 0, LandGoldNum = 0, Award }) {
      takeGift(Ret, { LandCashNum, LandGoldNum }, Award);
      // The gift's answer brings only the player's own numbers, so the land is asked for anew;
      // S2C_GangLandInfo then stores it and raises e33013.
      if (Ret === 1) Net.ask('C2S_GangLandInfo', {});
    },
    S2C_GangBagGive({ Ret, BagCashNum = 0, BagGoldNum = 0, Award }) {
      takeGift(Ret, { BagCashNum, BagGoldNum }, Award);
      if (Ret === 1) Net.ask('C2S_GangBagInfo', {});
    },
    S2C_GangBuildMarchsInfo({ Ret, Marchs = [] }) {
      // Passed on with the event only, not stored, so a listener must take the marches from there.
      if (Ret === 1) CGame.dispatchEvent(e.e33012, Marchs);
    },
  },
  requests: {
    C2SGangLandInfo(): void {
      Net.ask('C2S_GangLandInfo', {});
    },
    C2SGangIronInfo(): void {
      Net.ask('C2S_GangIronInfo', {});
    },
    C2SGangBagInfo(): void {
      Net.ask('C2S_GangBagInfo', {});
    },
    sendQueryGangPagodaList(): void {
      Net.ask('C2S_GangPagodaInfo', {});
    },
    /** Gives cash (1) or gold (2), so that it grows. */
    C2SGangLandGive(CId: number, Type: 1 | 2): void {
      // The answer comes to S2C_GangLandGive, which notes the gift and then asks for the land
      // again.
      Net.askAlone('C2S_GangLandGive', { CId, Type });
    },
    C2SGangBagGive(CId: number, Type: 1 | 2): void {
      Net.askAlone('C2S_GangBagGive', { CId, Type });
    },
    /** Puts a building onto the world map. */
    C2SGangLandOpen(CId: number, X: number, Y: number): void {
      Net.askAlone('C2S_GangLandOpenNew', { CId, Pos: { X, Y } });
    },
    C2SGangIronOpen(CId: number, X: number, Y: number): void {
      Net.askAlone('C2S_GangIronOpenNew', { CId, Pos: { X, Y } });
    },
    C2SGangBagOpen(CId: number, X: number, Y: number): void {
      Net.askAlone('C2S_GangBagOpenNew', { CId, Pos: { X, Y } });
    },
    /** A tower that the alliance has already is named by its id. */
    sendGangPagodaOpen(CId: number, X: number, Y: number, Id = ''): void {
      // With Id left out, an empty one is sent, for a tower the alliance doesn't have yet.
      Net.askAlone('C2S_GangPagodaOpen', { CId, Id, Pos: { X, Y } });
    },
    C2SGangLandDel(rowId: number): void {
      Net.ask('C2S_GangLandDel', { CId: rowId });
    },
    C2SGangIronDel(rowId: number): void {
      Net.ask('C2S_GangIronDel', { CId: rowId });
    },
    C2SGangBagDel(rowId: number): void {
      Net.ask('C2S_GangBagDel', { CId: rowId });
    },
    sendGangPagodaDelete(x: number, y: number): void {
      Net.ask('C2S_GangPagodaDel', { Pos: { X: x, Y: y } });
    },
    /** Whose armies stand in a building. */
    sendQueryGangBuildInfo(x: number, y: number): void {
      Net.ask('C2S_GangBuildMarchsInfo', { Pos: { X: x, Y: y } });
    },
    /** An officer sends a member's army home. */
    sendGangBuildMarchReturn(marchId: string): void {
      Net.ask('C2S_WMGangBuildRecall', { Id: marchId });
    },
    /** Helps in a building of the own alliance, or attacks another's. */
    sendGangBuildHelp(x: number, y: number, Info: BattleInfo): void {
      Net.ask('C2S_WMGangBuild', { Pos: { X: x, Y: y }, Info });
    },
    /** Gathers in the alliance's mine. */
    C2SWMGangIron(x: number, y: number, Info: BattleInfo): void {
      Net.ask('C2S_WMGangIron', { Pos: { X: x, Y: y }, Info });
    },
  },
} satisfies Topic;

/** Somebody was faster, or the alliance has enough of its kind. */
function tellSite({ Ret }: Received<{ Ret: number }>): void {
  if (Ret !== 1) tell(NOT_THERE);
}

/**
 * Success passes silently; only a Ret other than 1 gives a notice.
 */
function tellRefusal({ Ret }: Received<{ Ret: number }>): void {
  if (Ret !== 1) tell(FAILED);
}

/** What the player has given today. */
function takeGift(result: number | undefined, given: Partial<UserGangInfo>, award: ItemPair[] = []): void {
  // A missing result counts as a failure too, and then neither the numbers nor the award are
  // taken.
  if (result !== 1) {
    tell(FAILED);
    return;
  }
  // Overwrites just the two fields in `given` and leaves the rest of the info alone. Without
  // alliance info they go into a throwaway object, so nothing is stored but the award is still
  // shown.
  Object.assign(App.P.getGangInfo() ?? {}, given);
  showAwards(award);
}

/**
 * Makes a new List with the building under its CId, so there is one entry for each CId: with 1 and
 * 2 present, another 2 replaces the old 2 and leaves 1. A holder of the earlier List keeps the
 * earlier state. Without a building the record isn't touched.
 */
function put<Building extends { CId: number }>(
  record: { List?: ById<Building> },
  building: Building | undefined,
): void {
  if (building) record.List = { ...record.List, [building.CId]: building };
}

/**
 * Deletes from the existing List, so its holders see the building vanish, unlike with put. A row
 * that isn't there, or a record without List, changes nothing.
 */
function remove(record: { List?: ById<unknown> }, row: number): void {
  delete record.List?.[row];
}
