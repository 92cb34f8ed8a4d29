// What the court writes to those whom it concerns: many aren't there when it happens.
import { MailFlag } from '#protocol/records/mail';
import type { Player } from '../../players';
import { allianceOf } from '../../world/alliances/allianceBook';
import { isLeader } from '../../world/alliances/members';
import type { World } from '../../world/World';
import { type Courtier, courtOf } from '../../world/wars/court';
import { write } from '../mail';

type Letter = 'won' | 'lost' | 'unheld' | 'crown' | 'crowned' | 'office' | 'exile' | 'arrest';

/** Rulers whom nobody plays read nothing. Names among the arguments begin with "#". */
export function writeTo(
  world: World,
  player: Player | undefined,
  letter: Letter,
  ...args: readonly string[]
): void {
  const title = `court.mail.${letter}`;
  if (player) write(player, title, [`${title}.text`, ...args].join('|'), MailFlag.SYS, world.push(player));
}

/** Who has fought for the throne or lost it learns how the war has ended, and whoever may crown somebody that he should. */
export function tellOutcome(world: World, winner: Courtier | undefined, emperor: number): void {
  const { BattleLogs, OwnerCur } = courtOf(world);
  const name = allianceOf(world, winner?.GId ?? 0)?.Name ?? winner?.UName ?? '';

  const letterFor = (player: Player): Letter => {
    if (!winner) return 'unheld';
    if (player.user.UserID === OwnerCur.UId && OwnerCur.Set === 1) return 'crowned';
    if (winner.GId === 0 || winner.GId !== player.user.GangId) return 'lost';
    return isLeader(player) && OwnerCur.Set !== 1 ? 'crown' : 'won';
  };

  for (const player of world.citizens) {
    const { UserID, Name, GangId } = player.user;
    const hasFought = BattleLogs.some(({ UName, GId }) => (GId > 0 ? GId === GangId : UName === Name));
    const isConcerned = hasFought || (winner && [emperor, winner.UId].includes(UserID));
    if (isConcerned) writeTo(world, player, letterFor(player), `#${name}`);
  }
}
