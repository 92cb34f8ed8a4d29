// Captives: they are taken, guarded, taxed and questioned, pay their ransom, or fight their way out.
import type { GameReplies } from '#protocol/catalogue';
import type { BattleInfo, PVPBattleInfo } from '#protocol/records/battle';
import type { CaptureObj } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MarchType } from '#protocol/records/world';
import { LEVELS } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import settings from '../../../content/settings/limits/city.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { DONE, REFUSED } from '../answers';
import type { Done } from '../deeds';
import { now, type Player } from '../players';
import { earn, itemOf, pay } from '../purse';
import { armedBy, armyOf, comeHome, hasTroops, sendOut } from '../world/armies';
import {
  goFree,
  held,
  isFair,
  jailOf,
  moneyOf,
  setFree,
  takeCaptive,
  tellCaptivity,
} from '../world/captives';
import { clash } from '../world/clash';
import { mayMarch } from '../world/departures';
import { setOut } from '../world/marches';
import { homeWorldOf, type World } from '../world/World';
import type { Services } from './index';

const MINUTE = 60;
/** Gold that he tells of when he's questioned: minutes of his tax. */
const QUESTIONED = 20;

/** Belong to no alliance, so nobody's ally goes free at once. */
const [CAPTIVE, CAPTOR] = [50_004, 50_006];

/** He holds one ruler, and another holds him. */
export function enrich({ user }: Player): void {
  const other = (UId: number): CaptureObj => ({
    Id: `captivity_${UId}`,
    Obj: {
      UId,
      UName: 'Maximiliana of the Golden Mountains',
      ULv: 99,
      UHead: '',
      UPower: 98_765_432_109,
      GId: 20001,
      GName: 'The Most Ancient Order of Cranes',
      GCode: 'CRN',
      UMLv: LEVELS,
      Tax: 54,
      Pos: { X: 120, Y: 200 },
    },
    Info: armyOf([0, 1, 2, 0, 1, 2].map((type, i) => [troopRow(type, 7 - (i % 3)), 12_345 * (i + 1)])),
    Money: [[itemOf(TokenType.Gold), 54_000]],
    Time: now() + settings.Capture.Time / 2,
    Tax: 54,
    TaxTime: now(),
    HitTime: now(),
  });
  Object.assign(user.Capture, { Master: other(CAPTOR), List: { prison: other(CAPTIVE) } });
}

/** Nobody is held where no prison stands any more. */
export function follow(player: Player, { name, reply }: Done, _: Push, services: Services): void {
  if (name !== 'C2S_MCDel') return;
  for (const id of (reply as GameReplies['S2C_MCDel']).Ids)
    setFree(homeWorldOf(services, player), player, id);
}

const prisonOf = (player: Player, id: string): string =>
  Object.entries(held(player)).find(([, captive]) => captive.Id === id)?.[0] ?? '';

export function answers(services: Services): Answers {
  /** Captives stay at home when their captor goes to war. */
  const homeOf = (player: Player): World => homeWorldOf(services, player);

  /** `Id` is the captivity's. */
  const change = (player: Player, Id: string, act: (captive: CaptureObj, prison: string) => boolean) => {
    const prison = prisonOf(player, Id);
    const captive = held(player)[prison];
    return { Ret: captive && act(captive, prison) ? 1 : 0, Id };
  };

  return {
    C2S_CaptureSet(player, { UId, Gold, Info }) {
      const isDone = hasTroops(player, Info) && takeCaptive(homeOf(player), player, UId, Gold, Info);
      return { Ret: isDone ? 1 : 0, UId };
    },

    C2S_CaptureReset: (player, { Id, Info }, push) =>
      change(player, Id, (captive, prison) => {
        // Those who stand guard may be chosen again.
        const guards = captive.Info ?? {};
        comeHome(player, guards, push);
        const isReady = hasTroops(player, Info);
        captive.Info = sendOut(player, isReady ? Info : asPlanned(guards), push);
        tellCaptivity(homeOf(player), player, prison);
        return isReady;
      }),

    C2S_CaptureSetMoney: (player, { Id, Gold }) =>
      change(player, Id, (captive, prison) => {
        if (!isFair(captive.Obj, Gold)) return false;
        captive.Money = moneyOf(Gold);
        tellCaptivity(homeOf(player), player, prison);
        return true;
      }),

    C2S_CaptureFree: (player, { Id }) =>
      change(player, Id, (_, prison) => {
        setFree(homeOf(player), player, prison);
        return true;
      }),

    C2S_CaptureHit(player, { Id: BId }, push) {
      const captive = held(player)[BId];
      if (!captive || (captive.HitTime ?? 0) > now()) return { Ret: 0, BId, Award: [] };
      captive.HitTime = now() + settings.Capture.HitCDTime;
      const Award: [number, number][] = [[itemOf(TokenType.Gold), QUESTIONED * (captive.Tax ?? 0)]];
      earn(player, Award, push);
      tellCaptivity(homeOf(player), player, BId);
      return { Ret: 1, BId, Award };
    },

    C2S_CaptureTax(player, { BId }, push) {
      const captive = held(player)[BId];
      const minutes = Math.floor((now() - (captive?.TaxTime ?? now())) / MINUTE);
      if (!captive || minutes < 1) return { Ret: 0, BId, Gold: 0 };
      captive.TaxTime = (captive.TaxTime ?? 0) + minutes * MINUTE;
      const Gold = minutes * (captive.Tax ?? 0);
      earn(player, [[itemOf(TokenType.Gold), Gold]], push);
      tellCaptivity(homeOf(player), player, BId);
      return { Ret: 1, BId, Gold };
    },

    C2S_CaptureTurnIn(player, _, push) {
      const world = homeOf(player);
      const captor = jailOf(world, player.user.UserID)?.captor;
      const ransom = player.user.Capture.Master?.Money;
      if (!ransom || !pay(player, ransom, push)) return REFUSED;
      if (captor) earn(captor, ransom, world.push(captor));
      goFree(world, player);
      return DONE;
    },

    /** He fights the guards where he is: his army is back at once. */
    C2S_CaptureFightBack(player, { Info }, push) {
      const world = homeOf(player);
      const { Master } = player.user.Capture;
      const jail = jailOf(world, player.user.UserID);
      if (!Master || !hasTroops(player, Info)) return { Ret: 0, Win: false };
      const army = sendOut(player, Info, push);
      const Win = clash(
        armedBy(player, army),
        jail ? armedBy(jail.captor, jail.guards) : (Master.Info ?? {}),
      );
      comeHome(player, army, push);
      if (Win) goFree(world, player);
      else if (jail) tellCaptivity(world, jail.captor, jail.prison);
      else push('S2C_CaptureMaster', { Master });
      return { Ret: 1, Win };
    },

    /** An ally's army sets out for the city of who is held. */
    C2S_WMCaptureHelp(player, { Pos, Info }, push) {
      const world = homeOf(player);
      const city = world.at(Pos);
      const isAlly = player.user.GangId > 0 && city?.Gang?.Id === player.user.GangId;
      const isHeld = isAlly && city.Master && city.Master.UId !== player.user.UserID;
      if (!isHeld || !mayMarch(world, player) || !hasTroops(player, Info)) return {};
      const army = sendOut(player, Info, push);
      setOut(world, player, { type: MarchType.Capture, at: city.Pos, object: city, army });
      return {};
    },
  };
}

/** The same army once more. */
const asPlanned = ({ Hero = [], God, Plan = [] }: PVPBattleInfo): BattleInfo => ({
  GodId: God?.CId ?? 0,
  Hero: Hero.map(({ Id }) => ({ CId: Id })),
  Plan: Plan.map(({ Arm: { CId, Alive = 0 } }) => ({ CId, Num: Alive, Hp: 0 })),
});
