// Decrees: paid from the treasury or by the people, for everybody or aimed at one. And the trouble that stops them.
import type { ItemPair, Time } from '#protocol/common';
import { TokenType } from '#protocol/records/item';
import type { EmperorCityGCZL } from '#protocol/records/war';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { buffOf, courtTables, Decree, Matter } from '../../../../content/rules/court';
import settings from '../../../../content/settings/limits/emperor.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { countBlessings, startBuff } from '../../buffs';
import { now, type Player } from '../../players';
import { itemOf, pay } from '../../purse';
import { banish } from '../../world/relocation';
import { homeWorldOf, type World } from '../../world/World';
import {
  addToBox,
  type Court,
  type Courtier,
  chronicle,
  courtierBy,
  courtierOf,
  courtOf,
  reigns,
  tellCourt,
  warAt,
} from '../../world/wars/court';
import type { Services } from '../index';
import { writeTo } from './letters';

type Row = (typeof courtTables.EmperorCityGCZL)[number];

const { OtherUse, DLNeedGKMoney } = settings.EmperorCity;
const MEDALS = itemOf(TokenType.EmperorCityMoney);

/** `State` of a decree. */
const enum Stage {
  /**
   * Still collecting from the people. The donation handler in the treasury compares `State` with a
   * bare 0, so this value can't change by itself.
   */
  Funded = 0,
  /** From the treasury, and by the people. */
  Issued = 1,
  Paid = 2,
}

/** What a deal on the black market brings into the box. */
const GOODS: readonly ItemPair[] = [
  [ItemId.Gold, 100_000],
  [ItemId.Wood, 150_000],
  [ItemId.Food, 150_000],
  [ItemId.Iron, 50_000],
];

const rowOf = (id: number): Row | undefined => courtTables.EmperorCityGCZL.find(({ Id }) => Id === id);

/**
 * `GCZLMap` is keyed by decree, so the type has to be read from the row of an entry. `collect`
 * refuses a taken type and `order` deletes what is found here, which leaves at most one decree
 * held per type.
 */
const heldOf = ({ GCZLMap }: Court, type: number): EmperorCityGCZL | undefined =>
  Object.values(GCZLMap).find(({ Id }) => rowOf(Id)?.Type === type);

/**
 * Nobody issues anything during a war. A player without an office counts as 0, so he passes just
 * where the row lists 0.
 */
const hasPower = ({ PosList }: Court, { user }: Player, { Pos }: Row): boolean =>
  !warAt(now()).isOn && Pos.includes(PosList[user.UserID]?.Pos ?? 0);

/**
 * A trouble that never broke out counts as ended at 0; one that ends exactly now no longer stops
 * anything.
 */
const isStopped = ({ DLPHData }: Court, { LimitDL }: Row): boolean =>
  LimitDL.some((trouble) => (DLPHData[trouble]?.Time ?? 0) > now());

// ---- issuing -----------------------------------------------------------------------------------------------------

function enforce(court: Court, { Id, KeepTime, CDTime }: Row, State: Stage, TUid = 0): void {
  // The table gives spans, the record keeps moments: a `KeepTime` of 600 that starts at 1000 is
  // stored as 1600.
  const times: Record<'KeepTime' | 'CDTime', Time> = { KeepTime: now() + KeepTime, CDTime: now() + CDTime };
  // This replaces an entry that was collecting under the same Id, and its sum with it. Callers
  // have to settle that money themselves.
  court.GCZLMap[Id] = { Id, State, Money: 0, MaxMoney: 0, ...times, TUid };
}

function note(court: Court, row: Row, by: Pick<Courtier, 'UName' | 'GCode'>, target?: Courtier): void {
  // Without a target nothing is spread into the entry. `Pos` is copied so that later changes to
  // the courtier's own object don't reach the chronicle.
  const aimed = target && { TUName: target.UName, TGCode: target.GCode, TPos: { ...target.Pos } };
  chronicle(court.GCZLLog, { Id: row.Id, Time: now(), UName: by.UName, GCode: by.GCode, ...aimed });
}

/** What the people give beyond the goal goes into the treasury. */
export function fund(court: Court, decree: EmperorCityGCZL, amount: number): void {
  decree.Money += amount;
  const row = rowOf(decree.Id);
  // With a goal of 500 and 450 collected, a gift of 80 makes 530: the decree comes into force and
  // 30 go to the treasury. Below the goal it just goes on collecting.
  if (!row || decree.Money < decree.MaxMoney) return;
  court.Money += decree.Money - decree.MaxMoney;
  enforce(court, row, Stage.Paid);
  // Chronicled under the name of the current owner of the throne, whoever paid the last part.
  note(court, row, court.OwnerCur);
}

/** A city is moved while its ruler isn't abroad, nor his armies. */
function exile(world: World, { player, Pos: home }: Courtier, by: Player): boolean {
  const city = player?.abroad === undefined ? world.at(home) : undefined;
  const Pos = city?.Type === MapObjType.Player ? banish(world, city) : undefined;
  if (!Pos) return false;
  // The city has already moved here. For a ruler whom nobody plays the order counts as carried
  // out, though there is nobody to tell.
  if (!player) return true;
  const { GCode, UName, UId } = courtierOf(by);
  const office = courtOf(world).PosList[UId]?.Pos ?? 0;
  world.push(player)('S2C_EmperorCityHitFly', { Pos, Src: { GCode, UName, Pos: office } });
  writeTo(world, player, 'exile', `#${UName}`, `#${Pos.X}`, `#${Pos.Y}`);
  return true;
}

function bless(world: World, { player }: Courtier, effect: 'favour' | 'disgrace'): boolean {
  // No buff begins for a ruler without a player, yet the result is true, so `order` goes on and
  // charges for it.
  if (!player) return true;
  const push = world.push(player);
  const isBegun = startBuff(player, buffOf(effect), push);
  countBlessings(player, push);
  return isBegun;
}

/** What orders do to the one at whom they are aimed; false: nothing, so nothing is paid. */
const AIMED: { readonly [About in Matter]?: (world: World, ruler: Courtier, by: Player) => boolean } = {
  [Matter.Favour]: (world, ruler) => bless(world, ruler, 'favour'),
  [Matter.Disgrace]: (world, ruler) => bless(world, ruler, 'disgrace'),
  [Matter.Exile]: exile,
  [Matter.HouseArrest](world, { player }, by) {
    writeTo(world, player, 'arrest', `#${by.user.Name}`);
    return true;
  },
};

/**
 * The treasury alone must cover the price; what was collected for the type is added afterwards.
 * With 300 in the treasury and 200 collected, a price of 400 is refused. With 500 it passes and
 * leaves 500 + 200 - 400 = 300.
 */
function order(world: World, court: Court, player: Player, row: Row, target: number): boolean {
  const aim = AIMED[row.MinType];
  const ruler = aim && courtierBy(world, target);
  if (court.Money < row.Money || (aim && !ruler)) return false;
  // The deed can fail, so it runs before anything is charged or deleted. It also takes effect at
  // once, so money and target have to be checked before it.
  if (aim && ruler && !aim(world, ruler, player)) return false;
  // What was collected for one of its kind isn't lost.
  const held = heldOf(court, row.Type);
  // The entry held may have another Id than the new decree, and then `enforce` wouldn't overwrite
  // it: two of one type would stay.
  if (held) delete court.GCZLMap[held.Id];
  court.Money += (held?.Money ?? 0) - row.Money;
  enforce(court, row, Stage.Issued, target);
  note(court, row, courtierOf(player), ruler);
  return true;
}

/**
 * Opens a collection that costs the treasury nothing. Both times stay 0 until `fund` reaches
 * `MaxMoney` and lets `enforce` set them.
 */
function collect(court: Court, row: Row): boolean {
  if (row.Type !== Decree.Policy || heldOf(court, row.Type)) return false;
  const times = { KeepTime: 0, CDTime: 0, TUid: 0 };
  court.GCZLMap[row.Id] = { Id: row.Id, State: Stage.Funded, Money: 0, MaxMoney: row.Money, ...times };
  return true;
}

// ---- trouble -----------------------------------------------------------------------------------------------------

const LEAST_LOSS = 50;
/**
 * How many different losses there are, not the highest one: the draw gives 0 to 99, so a loss lies
 * between 50 and 149.
 */
const LOSSES = 100;

/** Either the treasury loses, or he who made it gains something for a while. */
function riot(court: Court, player: Player, buff: number, push: Push): number {
  // A buff that can't begin falls through to the loss, just as a lost draw does.
  const begins = Math.random() < 0.5 && startBuff(player, buff, push);
  if (begins) {
    countBlessings(player, push);
    return 0;
  }
  // Capped by what is there, so the treasury can't fall below 0: with 80 left, a drawn loss of 120
  // takes 80.
  const loss = Math.min(court.Money, LEAST_LOSS + Math.floor(Math.random() * LOSSES));
  court.Money -= loss;
  return loss;
}

export function answers(services: Services): Answers {
  const realm = (player: Player): { world: World; court: Court } => {
    const world = homeWorldOf(services, player);
    return { world, court: courtOf(world) };
  };

  return {
    C2S_EmperorCityGCZL(player, { GCZL, Do, TUid }) {
      const { world, court } = realm(player);
      const row = rowOf(GCZL);
      // A type is free while nothing is held for it or the holder is still collecting. A decree in
      // force blocks its type for as long as its entry stays in the map.
      const isFree = row && (heldOf(court, row.Type)?.State ?? Stage.Funded) === Stage.Funded;
      // `order` and `collect` change the court, so they stand behind all the checks. Deals on the
      // black market are refused here because they go through `trade`.
      const isDone =
        isFree &&
        row.MinType !== Matter.BlackMarket &&
        hasPower(court, player, row) &&
        !isStopped(court, row) &&
        (Do === 1 ? order(world, court, player, row, TUid) : collect(court, row));
      if (isDone) tellCourt(world);
      return { Ret: isDone ? 1 : 0, Do, GCZL };
    },

    /** What was collected for the old one counts for the new one. */
    C2S_EmperorCityGCZLSwap(player, { OldGCZL, NewGCZL }) {
      const { world, court } = realm(player);
      const [old, row] = [court.GCZLMap[OldGCZL], rowOf(NewGCZL)];
      const isAllowed = row?.Type === Decree.Policy && hasPower(court, player, row) && !isStopped(court, row);
      if (old?.State !== Stage.Funded || !isAllowed || OldGCZL === NewGCZL) return { Ret: 0 };
      // Deleting comes first, since `collect` refuses while a policy is held. `old` still refers
      // to the removed entry, so its sum can be passed on.
      delete court.GCZLMap[OldGCZL];
      collect(court, row);
      const next = court.GCZLMap[NewGCZL];
      // Through `fund`, so that a cheaper policy can come into force at once, with the surplus
      // going to the treasury.
      if (next && old.Money > 0) fund(court, next, old.Money);
      tellCourt(world);
      return { Ret: 1 };
    },

    C2S_EmperorCityGCZLOtherUse(player, { GCZL, HSJY }) {
      const { world, court } = realm(player);
      const isDone = HSJY > 0 ? trade(court, player, HSJY) : divert(court, player, GCZL);
      if (isDone) tellCourt(world);
      return { Ret: isDone ? 1 : 0, HSJY };
    },

    C2S_EmperorCityDLPH(player, { DLPH, Money }, push) {
      const { world, court } = realm(player);
      const row = courtTables.EmperorCityDLPH.find(({ Id }) => Id === DLPH);
      const state = court.DLPHData[DLPH] ?? { Money: 0, Time: 0 };
      const isPersonal = row?.Type === 1;
      // A personal trouble needs a treasury of at least `DLNeedGKMoney` and strikes at once. Any
      // other gathers payments, and takes none while it lasts.
      const isOpen = isPersonal ? court.Money >= DLNeedGKMoney : state.Time <= now();
      // `pay` stands last because it takes the medals: a request that fails another check costs
      // nothing.
      if (!row || Money !== row.OneMoney || !isOpen || !pay(player, [[MEDALS, Money]], push))
        return { Ret: 0, DLPH, Ex: 0 };
      const Ex = isPersonal ? riot(court, player, row.BuffID, push) : 0;
      if (isPersonal) {
        const { UName, GCode, Pos } = courtierOf(player);
        chronicle(court.DLPHLogs, { DLPH, UName, GCode, Pos: { ...Pos }, Ex, Time: now() });
      } else {
        // With a goal of 1000, 950 gathered and 100 paid, the sum is 1050: the trouble breaks out
        // for `XG` and the count restarts at 0, without the 50 beyond the goal.
        const sum = state.Money + Money;
        court.DLPHData[DLPH] =
          sum < row.Money ? { ...state, Money: sum } : { Money: 0, Time: now() + row.XG };
      }
      tellCourt(world);
      return { Ret: 1, DLPH, Ex };
    },
  };
}

function trade(court: Court, player: Player, id: number): boolean {
  const row = rowOf(id);
  const isAllowed =
    row?.MinType === Matter.BlackMarket && hasPower(court, player, row) && !isStopped(court, row);
  // A deal leaves no entry in `GCZLMap`, so no held decree limits it; the counter `Dui` does.
  if (!isAllowed || court.Dui >= OtherUse.OtherUseToCashNum || court.Money < row.Money) return false;
  court.Money -= row.Money;
  court.Dui++;
  addToBox(court, GOODS);
  note(court, row, courtierOf(player));
  return true;
}

/** The emperor takes what was collected into the treasury. */
function divert(court: Court, player: Player, id: number): boolean {
  const decree = court.GCZLMap[id];
  if (!reigns(court, player) || decree?.State !== Stage.Funded || decree.Money === 0) return false;
  court.Money += decree.Money;
  delete court.GCZLMap[id];
  return true;
}
