// What the player's research gives, and the end of what takes time.
import type { CollegeObj } from '#protocol/records/city';
import { researchGives } from '../../../content/progress/research';
import { at } from '../../clock';
import type { Push, Send } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import { now, type Player } from '../players';
import { research } from './rows';
import { setPower } from './standing';

export const linesOf = ({ user }: Player): CollegeObj[] => Object.values(user.College.List ?? {});

export const runningLines = (player: Player): CollegeObj[] => linesOf(player).filter(({ Time }) => Time > 0);

/** A row of table College, or a higher level of its line. */
export function hasResearched({ user }: Player, id: number): boolean {
  const needed = research(id);
  const reached = research(user.College.List?.[needed?.Type ?? 0]?.CId ?? 0);
  return !needed || (reached?.Level ?? -1) >= needed.Level;
}

/** What rows of research give together. */
export function researchGains(rows: readonly number[]): Attributes {
  const gains: Attributes = {};
  for (const row of rows.map(research)) {
    const [attribute, unit] = researchGives[row?.Type ?? 0] ?? [];
    if (row && attribute && unit) addTo(gains, { [attribute]: row.Value }, unit);
  }
  return gains;
}

/** Its attributes and its power. */
export function countResearch(player: Player, push?: Push): void {
  const rows = linesOf(player).map(({ CId }) => CId);
  const College = rows.reduce((sum, id) => sum + (research(id)?.Power ?? 0), 0);
  giveBonus(player, 'research', researchGains(rows), push);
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

const callOffs = new WeakMap<Player, () => void>();

/** Tells the player of each that ends while he plays. */
export function watchResearch(player: Player, send: Send): void {
  callOffs.get(player)?.();
  const next = Math.min(...runningLines(player).map(({ Time }) => Time));
  if (!Number.isFinite(next)) return;
  const push: Push = Object.assign(send, { after: send, all: send });
  const watch = (): void => {
    finishResearch(player, push);
    watchResearch(player, send);
  };
  callOffs.set(player, at(next, watch));
}
