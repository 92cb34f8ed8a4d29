// Armies that are planned for captives: guards, and the captive's own fight for freedom.
import { type PlanKind, planKinds } from '#battle/plan/planKinds';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj, CapturePlayer } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';

/**
 * Adds three kinds of plan to the shared planKinds table as the module loads, under the kinds that
 * callers give to FightNewPlanWnd. Each send gets the planned army as info and the target that the
 * window was opened with, passes on what its message needs and returns true.
 */
export interface CaptureTarget {
  readonly data: CapturePlayer;
  /** The report of the battle. */
  readonly mailID: string;
  /** Ransom. */
  readonly money: number;
}

const guard: PlanKind<CaptureTarget> = {
  title: 21354,
  button: 21356,
  send({ info }, { data, money, mailID }) {
    MapMgr.it().sendCaptureStart(data.UId, info, money, mailID);
    return true;
  },
};

const changeGuards: PlanKind<CaptureObj> = {
  title: 21355,
  button: 21334,
  send({ info }, { Id }) {
    MapMgr.it().sendCaptureChangeArmy(Id, info);
    return true;
  },
};

const fightBack: PlanKind<CaptureObj> = {
  title: 21357,
  button: 21358,
  // No target is read: a player has a single captor, so the army is enough.
  send({ info }) {
    MapMgr.it().sendCaptureFightBack(info);
    return true;
  },
};

Object.assign(planKinds, {
  [Kind.TYPE_38_CaptureSet]: guard,
  [Kind.TYPE_39_CaptureChange]: changeGuards,
  [Kind.TYPE_40_CaptureRevoltBattle]: fightBack,
});
