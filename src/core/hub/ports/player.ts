// What lower layers ask of the player: his record, tasks and features.
import type { Row } from '#core/tables/Tables';
import type { Player } from '#data/player/Player';
import type { MilestoneData } from '#protocol/index';

declare module '../ports' {
  interface Ports {
    Player: Player;
    /** A new chapter waits for the player to see his rewards. */
    TaskMgr: { showWaitingChapter(): void };
    FunOpenMgr: { C2SOpenFlag(ids: number[]): void };
    MilestoneData: {
      getSortServerAllData(): Record<string, MilestoneData | undefined>;
      /** The last one that the server has reached. */
      getOverMilestoneId(): number;
    };
    ActivityData: {
      /** Running activities of a group of the main screen, and those of one kind of page. */
      getMainBtnTypeAcData(group: number): readonly { cfg: Row<'ActivitySwitch'> }[] | null;
      troopGift: { readonly isOpen: boolean };
      getUITypeAllAcData(group: number, kind: number): readonly { cfg: Row<'ActivitySwitch'> }[];
    };
  }
}
