// Who has attacked the dragon lately, as of when the window opened.
import { NOTHING_YET } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import type { AttLog } from '#protocol/index';
import { UI_WorldBossRecordListPanel } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { WorldBossLogLine } from './WorldBossLogLine';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldBossRecordListPanel: WorldBossRecordListPanel;
  }
}

const TITLE = 20948;

export class WorldBossRecordListPanel extends UIWindow<UI_WorldBossRecordListPanel> {
  static {
    register('WorldBossRecordListPanel', this);
  }

  constructor() {
    super(UI_WorldBossRecordListPanel);
  }

  override onInit(): void {
    const { comWindow, lstInfo, noDateStr } = this.view;
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ noDateStr: NOTHING_YET });
    lstInfo.setVirtual();
    const showLog = this.rowsOf(lstInfo, WorldBossLogLine, (line, entry: AttLog, i) =>
      line.setData(i, entry, 1),
    );
    const log = DragonComingData.it().getLastLog();
    showLog(log);
    noDateStr.visible = log.length === 0;
  }
}
