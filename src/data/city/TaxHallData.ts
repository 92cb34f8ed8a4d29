// The last levy of the tax hall.
import type { Point } from '#engine/index';
import { storeOf } from '../stores';

export class TaxHallData {
  private multiplier = 0;
  /** A share of 1. */
  private bonus = 0;
  private gold = 0;
  /** Where the main screen shows gold: coins fly there. */
  private moneyPos: Pick<Point, 'x' | 'y'> = { x: 0, y: 0 };

  static it(): TaxHallData {
    return storeOf(TaxHallData);
  }

  getBei(): number {
    return this.multiplier;
  }

  setBei(multiplier: number): void {
    this.multiplier = multiplier;
  }

  getAddF(): number {
    return this.bonus;
  }

  setAddF(bonus: number | null | undefined): void {
    this.bonus = bonus ?? 0;
  }

  getGold(): number {
    return this.gold;
  }

  setGold(gold: number): void {
    this.gold = gold;
  }

  getMoneyPos(): Pick<Point, 'x' | 'y'> {
    return this.moneyPos;
  }

  setMoneyPos(pos: Pick<Point, 'x' | 'y'>): void {
    this.moneyPos = pos;
  }
}
