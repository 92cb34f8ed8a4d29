// Tabs of activities that the player hasn't opened yet. The device remembers it for each player.
import { App } from '#core/hub/App';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import type { Row } from '#core/tables/Tables';

/** 1 is new. By `IsMain`, `UIMaxType` and `ActivityId`. */
export type NewFlags = Record<string, Record<string, Record<string, 0 | 1>>>;

type Tab = Pick<Row<'ActivitySwitch'>, 'IsMain' | 'UIMaxType' | 'ActivityId'>;

/**
 * Checks only the outermost value; the levels below are taken as they were stored.
 */
const isObject = (value: unknown): value is NewFlags => typeof value === 'object' && value !== null;

export class NewTabs {
  /**
   * Differs from a real player's id, so the first read of `flags` loads from the device.
   */
  private owner = 0;
  private held: NewFlags = {};

  /** Of who plays now. */
  get flags(): NewFlags {
    const player = App.P.getUserId();
    // Compared at each read: after a change of player, the flags of the one before would otherwise
    // be used for the next.
    if (this.owner !== player) {
      this.owner = player;
      const kept = LocalStorageMgr.it().getSetting(PlayerSetting.ALLNEWACTIVITY, player);
      this.held = isObject(kept) ? kept : {};
    }
    return this.held;
  }

  /**
   * Writes under `owner`, the player for whom `held` was loaded.
   */
  private save(): void {
    LocalStorageMgr.it().setSetting(PlayerSetting.ALLNEWACTIVITY, this.owner, this.held);
  }

  /** Those that were never there are new; they are returned. */
  meet(tabs: readonly Tab[]): Tab[] {
    const { flags } = this;
    const added = tabs.filter(({ IsMain, UIMaxType, ActivityId }) => {
      flags[IsMain] ??= {};
      const ofGroup = flags[IsMain];
      ofGroup[UIMaxType] ??= {};
      const ofPage = ofGroup[UIMaxType];
      // Seen tabs hold 0, not undefined, so they don't become new again. A tab listed twice is
      // returned once.
      if (ofPage[ActivityId] !== undefined) return false;
      ofPage[ActivityId] = 1;
      return true;
    });
    this.save();
    return added;
  }

  isNew(group: string | number, page: string | number, activity: string | number): 0 | 1 {
    // A tab that was never met counts as not new.
    return this.flags[group]?.[page]?.[activity] ?? 0;
  }

  see(group: string | number, page: string | number, activity: string | number): void {
    const ofPage = this.flags[group]?.[page];
    // An unmet tab isn't written down as seen, so `meet` can still report it as new later.
    if (ofPage?.[activity] === undefined) return;
    ofPage[activity] = 0;
    this.save();
  }

  hasNew(group: string | number): boolean {
    return Object.values(this.flags[group] ?? {}).some((page) => Object.values(page).includes(1));
  }
}
