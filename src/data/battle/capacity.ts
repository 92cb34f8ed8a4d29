// Asks the server how many troops two heroes and a beast lead: on a march to a place, or in a team that fights on its own.
import { Net } from '#core/net/Net';
import type { PlanFor, Point } from '#protocol/index';

const NOWHERE: Point = { X: -1, Y: -1 };

export const askCapacity = (CIds: number[], GodId: number, Flag: PlanFor, Pos = NOWHERE): void =>
  Net.askEach('C2S_PlanNum', { CIds, GodId, Pos, Flag });
