// The queues of the news that roll over the screen, one line after the other.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import {
  BCST_TYPE,
  BROADCAST,
  type BroadcastEntry,
  playData,
  priorityrollContendData,
  rollContendData,
} from '#types/broadcast';
import { e } from '#types/events';

const WINDOW = 'RollContentWnd';

const isUrgent = ({ type }: BroadcastEntry): boolean =>
  type === BCST_TYPE.Bcst_Type_Insert1 || type === BCST_TYPE.Bcst_Type_Insert3;

export class CommonRollContent {
  static {
    register('CommonRollContent', this);
  }

  static showRollContent(entry: BroadcastEntry): void {
    const queues = isUrgent(entry) ? priorityrollContendData : rollContendData;
    queues[entry.bcstFlag] ??= [];
    queues[entry.bcstFlag]?.push(entry);
    CommonRollContent.showNext();
  }

  /** The line has crossed the screen as often as it should, or was closed. */
  static endRollContent(channel: BROADCAST): void {
    playData[channel] = null;
    CommonRollContent.showNext();
  }

  private static showNext(): void {
    CommonRollContent.setCurPlayerData();
    CommonRollContent.isPlayData();
  }

  /** News wait until the player is on the main screen. */
  static setCurPlayerData(): void {
    const channel = BROADCAST.TYPE_0;
    if (playData[channel]?.serverData || !CGame.ui.getPanelByName('HudWnd')) return;
    const next = priorityrollContendData[channel]?.shift() ?? rollContendData[channel]?.shift();
    if (next) playData[channel] = { serverData: next, playState: false };
  }

  static isPlayData(): void {
    for (const playing of Object.values(playData)) {
      if (!playing?.serverData || playing.playState) continue;
      playing.playState = true;
      playing.serverData.rollNum--;
      if (CGame.ui.getPanelByName(WINDOW)) CGame.dispatchEvent(e.e53000, playing.serverData);
      else CGame.ui.showPanelByName(WINDOW, [playing.serverData]);
    }
  }
}
