// Who has attacked the dragon lately, as of when the window opened.
import { NOTHING_YET } from '#core/language/commonTexts';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import type { AttLog } from '#protocol/index';
import { UI_WorldBossRecordListPanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { WorldBossLogLine } from './WorldBossLogLine';

/**
 * Reads the log from `DragonComingData` once in `onInit`, fills a virtual list with it and shows a
 * notice if it is empty. No event is listened to, so attacks that come in later do not change the
 * rows.
 */
export class WorldBossRecordListPanel extends UIWindow<UI_WorldBossRecordListPanel> {
  static {
    this.register(UI_WorldBossRecordListPanel, { title: 20948 });
  }

  override onInit(): void {
    const { lstInfo, noDateStr } = this.view;
    this.captions({ noDateStr: NOTHING_YET });
    lstInfo.setVirtual();
    // The index is passed on for the stripes, and 1 picks the colour.
    const showLog = this.rowsOf(lstInfo, WorldBossLogLine, (line, entry: AttLog, i) =>
      line.setData(i, entry, 1),
    );
    const log = DragonComingData.it().getLastLog();
    showLog(log);
    noDateStr.visible = log.length === 0;
  }
}
