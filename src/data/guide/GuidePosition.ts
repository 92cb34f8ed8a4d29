// Where a player stands in the tutorial, and what of it he has behind him. It's worked out anew from what the server
// remembers of him at each login.
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import type { GuideStep } from './GuideStep';
import { guideSteps } from './guideSteps';

const LAST_MAIN_NODE = 100;

/** Rows that a player who is still new may have seen. */
const FIRST_ROWS = 3;

export class GuidePosition {
  kind = GuideType.GUIDE_TYPE_MAIN;
  /** Of every kind but the soft one, which goes on beside them. */
  node = 1;
  step = 1;
  softNode = 0;
  softStep = 0;
  /** The building, army or area that it's about; 0 for what the step itself says. */
  target = 0;
  /** How far he is in the main tutorial, and the last of its rows that he has seen. */
  mainNode = 1;
  mainRow = 0;
  readonly finished = new Set<number>();

  forget(): void {
    this.finished.clear();
    this.node = this.step = this.mainNode = this.mainRow = 1;
  }

  /** True when nothing of the main tutorial is left. */
  restore(ids: readonly number[]): boolean {
    this.mainNode = 1;
    this.mainRow = 1;
    this.node = 0;
    this.step = 1;
    this.kind = GuideType.GUIDE_TYPE_MAIN;
    for (const id of ids) {
      this.finished.add(id);
      if (id > GuideSoftType.GUIDE_STEP_HEAD && id < GuideKey.FIRST_RUN_GAME_1)
        this.mainRow = Math.max(this.mainRow, id - GuideSoftType.GUIDE_STEP_HEAD);
    }
    const nodes = [...this.finished].filter((id) => id >= 1 && id <= LAST_MAIN_NODE);
    if (nodes.length > 0) this.mainNode = this.node = Math.max(...nodes);
    this.node++;
    const isOver = this.mainNode >= GuideKey.MAIN_GUIDE_END_IDX;
    if (isOver) this.node = 0;
    if (isOver || this.node >= GuideKey.MAIN_GUIDE_END_IDX) this.kind = GuideType.GUIDE_TYPE_SOFT;
    return isOver;
  }

  get isSoft(): boolean {
    return this.kind === GuideType.GUIDE_TYPE_SOFT;
  }

  get isMain(): boolean {
    return this.kind === GuideType.GUIDE_TYPE_MAIN;
  }

  get isIdle(): boolean {
    return this.isSoft && this.softNode === GuideSoftType.BASE;
  }

  get isInTasks(): boolean {
    return this.isSoft && this.softNode === GuideSoftType.TASK_PLOT_BASE;
  }

  get isNew(): boolean {
    return this.mainRow <= FIRST_ROWS && this.mainNode < GuideKey.NEW_ROLE_GUILD && this.isMain;
  }

  /** The step on which he is, wherever it can be done. */
  get current(): GuideStep | null {
    if (!this.isSoft) return guideSteps.at(this.kind, this.node, this.step);
    if (this.isIdle) return guideSteps.at(this.kind, 0, 1);
    return guideSteps.at(this.kind, this.softNode, this.isInTasks ? 1 : this.softStep);
  }

  get next(): GuideStep | null {
    return this.near(1);
  }

  get previous(): GuideStep | null {
    return this.near(-1);
  }

  /** Of the same lesson. */
  private near(steps: number): GuideStep | null {
    if (!this.isSoft) return guideSteps.at(this.kind, this.node, this.step + steps);
    const isHint = this.isIdle || this.isInTasks;
    return isHint ? null : guideSteps.at(this.kind, this.softNode, this.softStep + steps);
  }

  goTo({ Step }: GuideStep): void {
    if (this.isSoft) this.softStep = Step;
    else this.step = Step;
  }

  begin(kind: GuideType, node: number, target = 0): void {
    this.kind = kind;
    this.node = node;
    this.step = 1;
    this.target = target;
  }

  beginSoft(node: number, target: number): void {
    this.kind = GuideType.GUIDE_TYPE_SOFT;
    this.softNode = node;
    this.softStep = 1;
    this.target = target;
  }

  /** Ends whatever runs but the main tutorial. */
  rest(): void {
    if (!this.isMain) this.kind = GuideType.GUIDE_TYPE_SOFT;
    this.softNode = this.isMain ? 0 : GuideSoftType.BASE;
    this.softStep = this.target = 0;
  }
}
