// The player's alliance. Its name is the only sign of membership in the whole client.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import type { Point, TaskData, Time } from '#protocol/index';
import { storeOf } from '../stores';

export class FamilyData {
  static {
    register('FamilyData', this);
  }

  private curFamilyName = '';
  gangProbeCount = 0;
  probe: { id: number; end: Time; tile: Point | null; task: TaskData | null } | null = null;

  static it(): FamilyData {
    return storeOf(FamilyData);
  }

  getFamilyName(): string {
    return this.curFamilyName;
  }

  setFamilyName(name: string): void {
    App.P.setGangName(name);
    this.curFamilyName = name;
  }

  getHasFamily(): boolean {
    return this.curFamilyName !== '';
  }

  /** The alliance's exploration: its event and how many are done. */
  syncGangProbeInfo(id = 0, end: Time = 0, tile: Point | null = null, done = 0, task?: TaskData): void {
    this.probe = { id, end, tile, task: task ?? null };
    this.gangProbeCount = done;
  }
}
