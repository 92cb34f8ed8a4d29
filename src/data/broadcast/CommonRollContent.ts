// The queues of the news that roll over the screen, one line after the other.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { SceneManager } from '#core/scenes/SceneManager';
import { beforeLogin } from '#core/start/beforeRecord';
import type { GameReplies, Received } from '#protocol/index';
import {
  BCST_TYPE,
  BROADCAST,
  type BroadcastEntry,
  playData,
  priorityrollContendData,
  rollContendData,
  rollCount,
} from '#types/broadcast';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { broadcastText } from './broadcastTexts';

const WINDOW = 'RollContentWnd';

const isUrgent = ({ type }: BroadcastEntry): boolean =>
  type === BCST_TYPE.Bcst_Type_Insert1 || type === BCST_TYPE.Bcst_Type_Insert3;

export class CommonRollContent {
  static {
    register('CommonRollContent', this);
    beforeLogin(() => {
      for (const queues of [rollContendData, priorityrollContendData])
        for (const channel in queues) delete queues[channel];
    });
  }

  static showRollContent(entry: BroadcastEntry): void {
    const queues = isUrgent(entry) ? priorityrollContendData : rollContendData;
    queues[entry.bcstFlag] ??= [];
    queues[entry.bcstFlag]?.push(entry);
    CommonRollContent.showNext();
  }

  /** News of the server. All of them take their turn in the one line that there is. */
  static initBroadCastData({ Type = 0, Id = 0, Str }: Received<GameReplies['S2C_Bcst']>): void {
    const text = broadcastText(Id, Str);
    if (text === null || SceneManager.it().getCurSceneConst() === SceneConsts.Login) return;
    const bcstFlag = BROADCAST.TYPE_0;
    CommonRollContent.showRollContent({ text, rollNum: rollCount(Type), type: Type, bcstFlag });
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
      if (CGame.ui.getPanel(WINDOW)) CGame.dispatchEvent(e.e53000, playing.serverData);
      else CGame.ui.showPanel(WINDOW, playing.serverData);
    }
  }
}
