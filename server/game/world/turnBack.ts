// Armies that come too late or can do nothing where they come: their rulers read why.
import { MailFlag } from '#protocol/records/mail';
import { write } from '../features/mail';
import { turnHome } from './marches';
import type { March, World } from './World';

/** A text for each: `world.back.…`. */
export type Reason =
  | 'shielded'
  | 'moved'
  | 'gone'
  | 'taken'
  | 'held'
  | 'full'
  | 'over'
  | 'free'
  | 'left'
  | 'late'
  | 'misty'
  | 'ally';

/** Who marches with him reads it, too. */
export function explain(world: World, { player, record, company = [] }: March, reason: Reason): void {
  const { X, Y } = record.End;
  const text = `world.back.${reason}|#${X}|#${Y}`;
  for (const ruler of [player, ...company.map((other) => other.player)])
    if (ruler) write(ruler, 'world.back', text, MailFlag.Battle, world.push(ruler));
}

export function turnBack(world: World, march: March, reason: Reason): void {
  explain(world, march, reason);
  turnHome(world, march);
}
