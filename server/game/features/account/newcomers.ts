// New players lead one more army for their first days.
import type { AttributeConf } from '#protocol/records/battle';
import { every } from '../../../clock';
import type { Answers, Push } from '../../answers';
import { now, type Player } from '../../players';
import type { Services } from '../index';

const SECOND = 1000;

export function begin({ user }: Player): void {
  if (user.NewRoleQueue.Time > now()) user.Attr.MarchQueue = (user.Attr.MarchQueue ?? 0) + 1;
  else user.NewRoleQueue.Time = 0;
}

/** Those that are out then still do what they were sent for. */
function endExtraArmy({ user }: Player, push: Push): void {
  user.NewRoleQueue.Time = 0;
  user.Attr.MarchQueue = (user.Attr.MarchQueue ?? 1) - 1;
  push('S2C_Attr', { Attr: user.Attr as AttributeConf });
  push('S2C_NewRoleQueue', { NewRoleQueue: user.NewRoleQueue });
}

export function answers({ players, pushTo }: Services): Answers {
  every(SECOND, () => {
    for (const player of players.all()) {
      const { Time } = player.user.NewRoleQueue;
      if (Time > 0 && Time <= now()) endExtraArmy(player, pushTo(player));
    }
  });
  return {};
}
