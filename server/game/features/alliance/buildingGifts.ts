// Members raise the land and the warehouse of their alliance faster by what they give.
import type { ItemPair } from '#protocol/common';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import type { Player } from '../../players';
import { earn, pay } from '../../purse';
import { needsGifts, renew } from '../../world/alliances/buildings';
import { noteGift } from '../../world/alliances/contributions';
import { homeWorldOf } from '../../world/World';
import type { Services } from '../index';
import { stir } from './zeal';

const { Family } = settings;

/**
 * Ties one kind of gift to its counter in the member's `GangInfo`, so that the same `give` can
 * serve land and warehouse, cash and gold.
 */
interface Gift {
  /** How often it was given today. */
  counter: 'LandCashNum' | 'LandGoldNum' | 'BagCashNum' | 'BagGoldNum';
  /** By that; the last price stays. */
  prices: readonly (readonly number[])[];
  /**
   * How many gifts the counter may reach; at infinity it never refuses one, and only the price
   * holds a member back.
   */
  aDay: number;
}

/** By `Type` of the requests: cash and gold. */
type Gifts = Readonly<Record<number, Gift>>;

/**
 * A `Type` that is not a key here gives undefined, which `give` refuses before anything is paid.
 */
const LAND: Gifts = {
  1: { counter: 'LandCashNum', prices: Family.LandCashGive, aDay: Number.POSITIVE_INFINITY },
  2: { counter: 'LandGoldNum', prices: Family.LandGoldGive, aDay: Family.LandGoldNum },
};
const WAREHOUSE: Gifts = {
  1: { counter: 'BagCashNum', prices: Family.BagCashGive, aDay: Number.POSITIVE_INFINITY },
  2: { counter: 'BagGoldNum', prices: Family.BagGoldGive, aDay: Family.BagGoldNum },
};

/** What the alliance gives whoever gives. */
const THANKS: ItemPair = [ItemId.Contribution, 100];

/**
 * Both requests go through `give`, which checks, takes the price, and only then raises the
 * building and thanks the member.
 */
export function answers(services: Services): Answers {
  /** Tells whether it was taken. */
  function give(
    player: Player,
    building: MapObjType,
    gift: Gift | undefined,
    row: number,
    points: number,
    push: Push,
  ): boolean {
    const world = homeWorldOf(services, player);
    const { GangId, GangInfo } = player.user;
    // The row alone is not enough: the site must also belong to the player's own alliance. `GangId
    // > 0` keeps players without one from matching.
    const site = world.land
      .all()
      .find(({ Type, CId, Gang }) => Type === building && CId === row && GangId > 0 && Gang?.Id === GangId);
    if (!gift || !site || !needsGifts(site) || GangInfo[gift.counter] >= gift.aDay) return false;
    // The counter before this gift is the index: with three prices, counters 0, 1 and 2 take the
    // first, second and third, and counter 5 takes the third again.
    const [item = 0, amount = 0] = gift.prices[GangInfo[gift.counter]] ?? gift.prices.at(-1) ?? [];
    // Paying is the last check that can fail, so a refused gift changes neither the counter nor
    // the building.
    if (!pay(player, [[item, amount]], push)) return false;
    GangInfo[gift.counter]++;
    renew(world, site.Id, points);
    earn(player, [THANKS], push);
    noteGift(player, THANKS[1]);
    stir(world, GangId);
    return true;
  }

  return {
    C2S_GangLandGive(player, { CId, Type }, push) {
      const isTaken = give(player, MapObjType.GangLand, LAND[Type], CId, Family.LandGiveNum, push);
      // Read after `give`, since these are copies: taken earlier, they would miss the gift just
      // counted.
      const { LandCashNum, LandGoldNum } = player.user.GangInfo;
      return { Ret: isTaken ? 1 : 0, LandCashNum, LandGoldNum, Award: isTaken ? [THANKS] : [] };
    },
    C2S_GangBagGive(player, { CId, Type }, push) {
      const isTaken = give(player, MapObjType.GangBag, WAREHOUSE[Type], CId, Family.BagGiveNum, push);
      const { BagCashNum, BagGoldNum } = player.user.GangInfo;
      return { Ret: isTaken ? 1 : 0, BagCashNum, BagGoldNum, Award: isTaken ? [THANKS] : [] };
    },
  };
}
