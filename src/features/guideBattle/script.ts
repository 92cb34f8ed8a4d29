// The script of the battle: who fights, who falls, and what is said. All of it is decided before the first blow.
import { csvMgr } from '#core/tables/csvMgr';
import type { TalkLine } from '#data/guide/StoryPlayer';
import { ArmType } from '#protocol/index';
import { GuideFightNewUtils } from './GuideFightNewUtils';

/** Row of table Arms, and how many. */
export type ArmyRow = readonly number[];

/** Where the view goes, and in how many ms. */
export type View = [x: number, y: number, ms: number];

export interface HeroSkill {
  heroId: number;
  skillId: number;
  nameUrl: string;
  /** Animations: of the skill, on those it strikes, and what stays on them. */
  skillName: string;
  hitSkillName?: string;
  loopSkillName?: string;
  /** Kinds of troops that it helps. */
  targetArm?: readonly number[];
}

export interface Script {
  armInfo: {
    atkRow: readonly ArmyRow[];
    defRow: readonly ArmyRow[];
    atkIcon: number | string;
    defIcon: number | string;
    atkName: string;
    defName: string;
  };
  deadInfo?: { atk: readonly ArmyRow[]; def: readonly ArmyRow[] };
  openTalk1: TalkLine & { movePos: View };
  openTalk2: TalkLine & { movePos: View };
  centerTalk: TalkLine;
  heroTalk: { movePos: View; talkList: readonly TalkLine[] };
  endTalk: readonly TalkLine[];
  heroInfo: {
    addArms: readonly ArmyRow[];
    deadArms: readonly ArmyRow[];
    newDead: readonly ArmyRow[];
    killArms: readonly ArmyRow[];
    heroCfgID: readonly number[];
    heroLevel: number;
    heroStar: number;
    heroSkill_1?: HeroSkill;
    heroSkill_2?: HeroSkill;
  };
}

export const armyTypeOf = (id: number): number => csvMgr.getDataById('Arms', id)?.Type ?? -1;

export interface Troops {
  armyId: number;
  type: number;
  count: number;
}

/** Groups of a size that can stand together. */
export function groupsOf(rows: readonly ArmyRow[]): Troops[] {
  const { GROUP_COUN_MAX: most } = GuideFightNewUtils;
  return rows.flatMap(([armyId, count]) => {
    if (armyId === undefined || count === undefined) return [];
    const type = armyTypeOf(armyId);
    const whole = Math.max(0, Math.ceil(count / most) - 1);
    const groups = Array.from({ length: whole }, () => ({ armyId, type, count: most }));
    return [...groups, { armyId, type, count: count - whole * most }];
  });
}

/** The largest first, by the order in which kinds take their places. */
export function inOrder(groups: readonly Troops[]): Troops[] {
  const rank = ({ type }: Troops): number =>
    type === ArmType.Cavalry ? 0 : type === ArmType.Infantry ? 1 : 2;
  return [...groups].sort((a, b) => rank(a) - rank(b) || b.count - a.count);
}

/** How many soldiers of a kind the script lets fall, and how easily. */
export class GuideFightNewDeadInfo {
  readonly camp: 1 | 2;
  /** How many of them a charge may cost. */
  deadSkill = 0;
  private killed = 0;

  constructor(
    isAttacker: boolean,
    readonly armyID: number,
    public deadCount: number,
    /** Blows that a soldier takes before one can kill him. */
    readonly deadRound: number,
    /** 1 before the heroes come, 2 after. */
    readonly deadStep: 1 | 2,
  ) {
    this.camp = isAttacker ? 1 : 2;
  }

  get lastCount(): number {
    return this.deadCount - this.killed;
  }

  get armyType(): number {
    return armyTypeOf(this.armyID);
  }

  IsArmyLong(): boolean {
    return this.armyType === ArmType.Long;
  }

  setKilViewCount(count: number): void {
    this.killed += count;
  }
}

/** Blows that soldiers take at first: the enemy's are tougher. */
const ROUNDS = { attacker: 1, defender: 5 };

/** Who falls before the heroes come. */
export function firstDeaths(rows: readonly ArmyRow[], army: readonly ArmyRow[], isAttacker: boolean) {
  const groupsBy = new Map(
    army
      .filter(([, count = 0]) => count > 0)
      .map(([id, count = 0]) => [id, Math.ceil(count / GuideFightNewUtils.GROUP_COUN_MAX)]),
  );
  return rows.flatMap(([id, count]) => {
    if (id === undefined || count === undefined) return [];
    const rounds = isAttacker ? ROUNDS.attacker : ROUNDS.defender;
    const info = new GuideFightNewDeadInfo(isAttacker, id, count, rounds, 1);
    const groups = groupsBy.get(id) ?? 0;
    if (groups > 0) info.deadSkill = Math.ceil(count / (groups > 1 ? groups + 1 : groups));
    return [info];
  });
}
