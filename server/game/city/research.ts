// What the player's research gives, and the end of what takes time.
import type { CollegeObj } from '#protocol/records/city';
import { researchGives } from '../../../content/progress/research';
import type { Push, Send } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import { now, type Player } from '../players';
import { research } from './rows';
import { setPower } from './standing';

export const linesOf = ({ user }: Player): CollegeObj[] => Object.values(user.College.List ?? {});

export const runningLines = (player: Player): CollegeObj[] => linesOf(player).filter(({ Time }) => Time > 0);

/** Its attributes and its power. */
export function countResearch(player: Player, push?: Push): void {
  const gives: Attributes = {};
  let College = 0;
  for (const { CId, Type } of linesOf(player)) {
    const row = research(CId);
    const [attribute, unit] = researchGives[Type] ?? [];
    College += row?.Power ?? 0;
    if (row && attribute && unit) addTo(gives, { [attribute]: row.Value }, unit);
  }
  giveBonus(player, 'research', gives, push);
  setPower(player, { College }, push);
}

/** To the next level. */
export function finish(player: Player, line: CollegeObj, push?: Push): void {
  line.CId = research(line.CId)?.NextId || line.CId;
  line.Time = 0;
  countResearch(player, push);
}

/** Ends what should have ended by now. */
export function finishResearch(player: Player, push?: Push): void {
  for (const line of runningLines(player)) {
    if (line.Time > now()) continue;
    finish(player, line, push);
    push?.('S2C_College', { CollegeObj: line });
  }
}

const clocks = new WeakMap<Player, NodeJS.Timeout>();

/** Tells the player of each that ends while he plays. */
export function watchResearch(player: Player, send: Send): void {
  clearTimeout(clocks.get(player));
  const next = Math.min(...runningLines(player).map(({ Time }) => Time));
  if (!Number.isFinite(next)) return;
  const push: Push = Object.assign(send, { after: send, all: send });
  const clock = setTimeout(
    () => {
      finishResearch(player, push);
      watchResearch(player, send);
    },
    Math.max(0, next - now()) * 1000 + 50,
  );
  clock.unref();
  clocks.set(player, clock);
}
