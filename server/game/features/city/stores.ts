// The warehouse fills by itself: the ruler always sees how much of what he has is safe.
import type { Push } from '../../answers';
import { storeSafely } from '../../city/warehouse';
import type { Done } from '../../deeds';
import type { Player } from '../../players';

export const newDay = (player: Player, push: Push): void => storeSafely(player, push);
export const follow = (player: Player, _: Done, push: Push): void => storeSafely(player, push);
