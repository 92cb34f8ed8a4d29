// The warehouse of a city keeps some of each resource out of plunderers' reach; the lighter it is, the more.
import { TokenType } from '#protocol/records/item';
import { CollectType } from '#protocol/records/world';
import settings from '../../../content/settings/limits/world.json' with { type: 'json' };
import type { Push } from '../answers';
import type { Player } from '../players';
import { putAway } from '../purse';

const KEPT: readonly (readonly [TokenType, CollectType])[] = [
  [TokenType.Gold, CollectType.Gold],
  [TokenType.Food, CollectType.Food],
  [TokenType.Wood, CollectType.Wood],
  [TokenType.Iron, CollectType.Iron],
];

export function storeSafely(player: Player, push: Push): void {
  for (const [type, kind] of KEPT) {
    const weight = settings.Collection.Weight[kind] || 1;
    putAway(player, type, Math.ceil((player.user.Attr.Warehouse ?? 0) / weight), push);
  }
}
