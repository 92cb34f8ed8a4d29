// Buffs that run on the player's city.
import type { Buff, BuffObj, ById } from '#protocol/index';

export class BuffData {
  private readonly list: ById<BuffObj>;

  /** `buffs` is the player record's own and is written in place. */
  constructor(buffs: Buff = {}) {
    buffs.List ??= {};
    this.list = buffs.List;
  }

  setData(buff: BuffObj): void {
    this.list[buff.CId] = buff;
  }

  getData(id: number): BuffObj | null {
    return this.list[id] ?? null;
  }

  delData(id: number): void {
    delete this.list[id];
  }
}
