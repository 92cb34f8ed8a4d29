// The mine: its finds, and the games that the player may play there each day.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import { counted } from '#data/counted';
import { getTotalAmount } from '#data/items/amounts';
import type { ItemPair, Time } from '#protocol/index';

const SETTING = PlayerSetting.SET_AUTO_MINING_FULL_GAME;
/** `Type` of recipes that use ore. */
const ORE = 2;

/** What is made of mining stones. */
export interface StoneRecipe {
  id: number;
  product: ItemPair;
  cost: readonly ItemPair[];
}

export const stoneRecipes = fromTable('MergeItem', [] as readonly StoneRecipe[], ({ list }) =>
  list
    .filter(({ Type }) => Type === ORE)
    .map(({ Id, Item, Cost }) => ({
      id: Id,
      product: listCell<ItemPair>(Item)[0] ?? [0, 0],
      cost: listCell<ItemPair>(Cost).filter((pair) => pair.length >= 2),
    })),
);

/** How often the player's stones are enough for it. */
export const timesWithinReach = ({ cost }: StoneRecipe): number =>
  Math.min(...cost.map(([item, needed]) => Math.floor(getTotalAmount(item) / needed)));

export class MiningData {
  constructor(
    private startTime: Time = 0,
    private found: readonly ItemPair[] = [],
    private played = 0,
  ) {}

  /** The player's setting on this device: all games that are left are played at once. */
  get IsAutoSelectedFullGame(): boolean {
    return LocalStorageMgr.it().getSetting(SETTING, App.P.getUserId()) === '1';
  }

  set IsAutoSelectedFullGame(isOn: boolean) {
    LocalStorageMgr.it().setSetting(SETTING, App.P.getUserId(), isOn ? '1' : '0');
  }

  getMiningTime(): Time {
    return this.startTime;
  }

  getMiningArr(): readonly ItemPair[] {
    return this.found;
  }

  /** What isn't given stays. */
  setMiningData(startTime?: Time, found?: readonly ItemPair[]): void {
    this.startTime = startTime || this.startTime;
    this.found = found ?? this.found;
  }

  /** Games left today. */
  getMiningGameCount(): number {
    return Global.it().getMiningGameMaxCount() - this.played;
  }

  upateMiningGameCount(played: number): void {
    this.played = played;
  }

  private readonly canMake = counted(['items', 'tokens'], () =>
    stoneRecipes().some((recipe) => timesWithinReach(recipe) > 0),
  );

  IsShowMakeRedHotFlag(): boolean {
    return this.canMake();
  }
}
