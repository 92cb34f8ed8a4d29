// Armies on the world map: who may go where, and what is asked of those on their way.
import type { Point } from '#protocol/common';
import type { BattleInfo } from '#protocol/records/battle';
import { Item_Type } from '#protocol/records/item';
import { ArrowType, MapObjType, type MarchData, MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/world.json' with { type: 'json' };
import { TENTS } from '../../../../content/world/looks';
import type { Answers, Push } from '../../answers';
import { DONE, REFUSED } from '../../answers';
import type { Done } from '../../deeds';
import type { Player } from '../../players';
import { pay } from '../../purse';
import { recover } from '../../regaining';
import { tables } from '../../tables';
import { hasTroops, sendOut } from '../../world/armies';
import { leave, searchTimes } from '../../world/arrivals';
import { strengthOf } from '../../world/clash';
import { advance } from '../../world/clock';
import { depart, isOpen, mayMarch, ownMarches } from '../../world/departures';
import { holderOf } from '../../world/fights';
import { announce, seenBy, setOut, shortOf, turnHome, warningsFor } from '../../world/marches';
import { hurryAll, withdraw } from '../../world/rallies';
import { dropShield } from '../../world/shields';
import { type World, worldOf } from '../../world/World';
import { fortressGuards, progressOf } from '../../world/wars/fortresses';
import { hurry } from '../../world/ways';
import type { Services } from '../index';

const isOfType = (item: number, type: Item_Type): boolean =>
  tables.Item.some(({ Id, Type }) => Id === item && Type === type);

/** Stamina comes back while he plays. */
export function follow(player: Player, _: Done, push: Push): void {
  for (const points of ['Strength', 'Sweep'] as const) recover(player, points, push);
}

export const everySecond = advance;

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => advance(worldOf(services, player));

  const attack = (player: Player, Pos: Point, Info: BattleInfo, push: Push): MarchData | undefined =>
    depart(worldFor(player), player, Pos, Info, push);

  return {
    C2S_WMAttack: (player, { Pos, Info }, push) => (attack(player, Pos, Info, push) ? DONE : REFUSED),

    C2S_WMDarkFortress: (player, { Pos, Info }, push) => (attack(player, Pos, Info, push) ? DONE : REFUSED),

    C2S_DarkFortressShowInfo(player, { Pos }) {
      const world = worldFor(player);
      const object = world.at(Pos);
      const none = { Ret: 0, Time: 0, MarchId: '', Num: 0, Power: 0 };
      if (object?.Type !== MapObjType.DarkFortress) return none;
      const holder = holderOf(world, object)?.record;
      const { held: Time, left: Num } = progressOf(world, object);
      const Power = Math.round(strengthOf(holder?.Info ?? fortressGuards(object)));
      return { Ret: 1, Time, MarchId: holder?.Id ?? '', Num, Power };
    },

    C2S_WMRuins(player, { Pos, Info, Idx }, push) {
      if (worldFor(player).at(Pos)?.Type !== MapObjType.Ruins || !settings.Ruins.Time[Idx]) return REFUSED;
      const record = attack(player, Pos, Info, push);
      if (record) searchTimes({ player, record })[record.Id] = Idx;
      return record ? DONE : REFUSED;
    },

    /** On free ground, or against those who camp there. */
    C2S_WMCamp(player, { Pos, Info }, push) {
      const world = worldFor(player);
      const target = world.at(Pos);
      if (target?.Type === MapObjType.Camp) return attack(player, Pos, Info, push) ? DONE : REFUSED;
      const isFree = world.hasRoom({ Type: MapObjType.Camp, CId: TENTS, Pos });
      if (!isFree || !mayMarch(world, player) || !hasTroops(player, Info)) return REFUSED;
      setOut(world, player, { type: MarchType.Camp, at: Pos, army: sendOut(player, Info, push) });
      return DONE;
    },

    C2S_WMLook(player, { Pos }, push) {
      const world = worldFor(player);
      const object = world.at(Pos);
      if (!object || !mayMarch(world, player) || !isOpen(world, player, object)) return REFUSED;
      if (object.Type === MapObjType.Player) dropShield(player, push);
      setOut(world, player, { type: MarchType.Look, at: object.Pos, object });
      return DONE;
    },

    /** Who stands somewhere comes home for free. */
    C2S_WMRecall(player, { Id, CId }, push) {
      const world = worldFor(player);
      const march = world.marches.get(Id);
      const { Arrow = ArrowType.ReCall, Type } = march?.player === player ? march.record : {};
      const isThere = Arrow === ArrowType.Stop;
      const isOnWay = Arrow === ArrowType.Go || Arrow === ArrowType.MusterGo;
      const mayTurn = isOnWay && isOfType(CId, Item_Type.MarchBack) && pay(player, [[CId, 1]], push);
      if (!march || !(isThere || mayTurn)) return { Ret: 0, Id };
      if (Type === MarchType.Muster) withdraw(world, march);
      else if (isThere) leave(world, march);
      else turnHome(world, march);
      return { Ret: 1, Id };
    },

    C2S_WMMarchFast(player, { Id, CId }, push) {
      const world = worldFor(player);
      const march = world.marches.get(Id);
      const share = settings.WorldMap.MarchFastItem.find(([item]) => item === CId)?.[1];
      const none = { Ret: 0, March: march?.record ?? ({} as MarchData) };
      if (!march || march.player !== player || !share || march.record.Arrow === ArrowType.Stop) return none;
      if (!pay(player, [[CId, 1]], push)) return none;
      if (march.record.Arrow === ArrowType.MusterGo) hurryAll(world, march, share);
      else {
        hurry(march.record, share);
        announce(world, march);
      }
      return { Ret: 1, March: march.record };
    },

    C2S_WMMarch(player, { Id }) {
      const record = worldFor(player).marches.get(Id)?.record;
      return record ? { Ret: 1, March: seenBy(player, record) } : { Ret: 0, March: {} as MarchData };
    },

    C2S_WMMarchTime(player, { Id }) {
      const { ETime = 0, Sec = 0 } = worldFor(player).marches.get(Id)?.record ?? {};
      return { Ret: ETime > 0 ? 1 : 0, Id, ETime, Sec };
    },

    C2S_WMMarchList(player, _, push) {
      push('S2C_FlashScreenUp', { List: warningsFor(worldFor(player), player) });
      return { Ret: 1, List: ownMarches(player) };
    },

    C2S_WMMarchListEx: (player) => ({
      Ret: 1,
      List: [...worldFor(player).marches.values()].map(({ record }) => shortOf(record)),
    }),
  };
}
