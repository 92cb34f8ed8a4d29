// Which features the player may use.
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import type { FunOpenType } from '#types/features';
import { fromRecord } from '../player/fromRecord';
import { storeOf } from '../stores';
import { FunOpenData } from './FunOpenData';

export const enum AwardState {
  Closed = 0,
  Waiting = 1,
  Taken = 2,
}

const ORDER: Record<AwardState, number> = {
  [AwardState.Waiting]: 0,
  [AwardState.Closed]: 1,
  [AwardState.Taken]: 2,
};

/** By rising id. */
const features = fromTable('FunOpen', new Map<number, FunOpenData>(), ({ byId }) => {
  const all = Object.values(byId).map((row) => new FunOpenData(row));
  return new Map(all.map((feature) => [feature.funID, feature]));
});

export class FunOpen {
  static {
    register('FunOpen', this);
    fromRecord(({ FunOpenAward }) => FunOpen.it().updateAwardList(FunOpenAward));
  }

  private taken: readonly number[] = [];
  private levelChanged = false;

  static it(): FunOpen {
    return storeOf(FunOpen);
  }

  /** A feature that the table doesn't know is open. */
  IsFunOpen(id: number, showTip = false, addName = false): boolean {
    return features().get(id)?.IsOpen(showTip, addName) ?? true;
  }

  getDataByID(id: number): FunOpenData | null {
    return features().get(id) ?? null;
  }

  /** Those that players are told of: awards that wait come first, then what is still closed, then what was taken. */
  listed(): FunOpenData[] {
    const place = ({ funID }: FunOpenData): number => ORDER[this.getFunOpenAwardState(funID)];
    return [...features().values()]
      .filter(({ viewSort }) => viewSort > 0)
      .sort((a, b) => place(a) - place(b) || a.viewSort - b.viewSort);
  }

  /** Tells the server which features have opened since it last heard. */
  requireFunOpenAc(): void {
    const known = App.P.getOpenFlag();
    const opened = [...features().keys()].filter((id) => !(id in known) && this.IsFunOpen(id));
    if (opened.length > 0) service('FunOpenMgr')?.C2SOpenFlag(opened);
  }

  /** The role's level has changed; what that opened is told once the level-up panel is closed. */
  setPlayerLvState(changed: boolean): void {
    this.levelChanged = changed;
  }

  getPlayerLvChangeState(): boolean {
    return this.levelChanged;
  }

  // ---- awards ----------------------------------------------------------------------------------------------------

  updateAwardList(taken: readonly number[] = []): void {
    this.taken = taken;
  }

  getFunOpenAwardState(id: number): AwardState {
    if (!this.IsFunOpen(id)) return AwardState.Closed;
    const isListed = (features().get(id)?.viewSort ?? 0) > 0;
    return isListed && this.taken.includes(id) ? AwardState.Taken : AwardState.Waiting;
  }

  /** The feature whose award is offered next, or 0. */
  getFirstAwardFunOpenID(): number {
    const [first] = this.waitingAwards().sort((a, b) => a.viewSort - b.viewSort);
    return first?.funID ?? 0;
  }

  HasFunOpenAward(): boolean {
    return this.waitingAwards().length > 0;
  }

  private waitingAwards(): FunOpenData[] {
    return this.listed().filter(({ funID }) => this.getFunOpenAwardState(funID) === AwardState.Waiting);
  }
}

/** Says nothing where it isn't. */
export const isOpen = (feature: FunOpenType): boolean => FunOpen.it().IsFunOpen(feature);
