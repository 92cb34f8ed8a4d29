// Balances of all currencies, by `TokenType`.
import type { TokenType } from '#protocol/index';
import { changed } from '../counted';

export class TokensData {
  /** `amounts` is the player record's own list and is written in place. */
  constructor(private readonly amounts: number[] = []) {}

  getToken(type: TokenType): number {
    return this.amounts[type] || 0;
  }

  /** The server's list never grows: a type beyond it is ignored. */
  setToken(type: TokenType, amount: number): void {
    if (type < this.amounts.length) this.amounts[type] = amount;
    changed('tokens');
  }
}
