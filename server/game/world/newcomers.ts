// Newcomers are protected: until their palace has grown, for some days at most, or until they attack others themselves.
import { MailFlag } from '#protocol/records/mail';
import settings from '../../../content/settings/limits/player.json' with { type: 'json' };
import type { Push } from '../answers';
import { write } from '../features/mail';
import { kept, now, type Player } from '../players';
import { dropShield } from './shields';

/** Seconds, and the level of the palace. */
const { CoverTime: LASTS, CoverDelLv: GROWN } = settings.Role;

const shelterOf = (player: Player): { until: number } => kept(player, 'shelter', () => ({ until: 0 }));

export function shelter(player: Player): void {
  const { user } = player;
  const isNew = user.MainLv < GROWN && user.GuideId.length === 0;
  if (!isNew) return;
  const until = now() + LASTS;
  Object.assign(user, { CoverTime: until, CoverKeep: LASTS });
  shelterOf(player).until = until;
}

/** He is told when he's on his own, unless he has chosen it. */
export function outgrow(player: Player, push: Push): void {
  const own = shelterOf(player);
  const isHis = own.until > 0 && player.user.CoverTime === own.until;
  if (isHis && own.until > now() && player.user.MainLv < GROWN) return;
  if (isHis) {
    dropShield(player, push);
    write(player, 'world.grown', 'world.grown.text', MailFlag.SYS, push);
  }
  own.until = 0;
}
