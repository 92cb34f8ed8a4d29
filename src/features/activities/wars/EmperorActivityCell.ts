// The page of the war for the throne: when it comes, who reigns until then, and the way to the emperor's city.

import { CGame } from '#core/hub/CGame';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import { CMapData } from '#map/data/CMapData';
import { MapObjType, type Time } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_EmperorActivityCell, type UI_EmperorCityCell } from '#ui/bindings/ActivityRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { goToTile } from '#ui/utils/links';
import { fixedPage, viewOf } from '../hubPages';

/**
 * Builds the activity page for the throne war and registers it with the hub when the module loads.
 * upData reads the open flag and the end time from EmperorData, sets the signs and hands the flag
 * to the city cell, which shows the ruler in peace and hides him in war. The end time stays in
 * lastTime, so that later clock events can redraw the countdown without reading the store again.
 */
const TAB = 21635;
const RULES = 10037;
const CITY = 'court.city';
const EMPEROR = 54997;
const PLATE = 'emperorName_1_png';
const SIGNS = { war: 'mc_timeDes_0_png', peace: 'mc_timeDes_1_png' } as const;

class EmperorCityCell extends UIComponent<UI_EmperorCityCell> {
  static {
    register('EmperorCityCell', this);
  }

  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.iconPlayer));
    this.captions({ desStr: CITY });
    this.view.loadName.url = PLATE;
  }

  /**
   * During a war the ruler counts as absent: isWar true makes emperor null, showHead turns off and
   * the method ends before it touches the head icon or the names.
   */
  upData(isWar: boolean): void {
    const { view } = this;
    const city = EmperorData.it().getEmperorCity();
    // Without a city the cell keeps what it showed before, because nothing has been written yet.
    if (!city) return;
    view.loadIcon.url = CMapData.it().getResURL(MapObjType.EmperorCity, city.CId);
    // Despite its name, this call gives the ruler's record, whose head and name are used below.
    const emperor = isWar ? null : EmperorData.it().isEmperorData();
    // Set before the return below, so that a cell that showed a ruler drops him once a war begins.
    view.showHead.isOn = emperor !== null;
    if (!emperor) return;
    this.head.setIcon(emperor.UHead);
    view.jobName.text = LMgr.TN(EMPEROR);
    view.playerName.text = emperor.UName;
  }
}

export class EmperorActivityCell extends UIComponent<UI_EmperorActivityCell> {
  static {
    register('EmperorActivityCell', this);
  }

  private city!: EmperorCityCell;
  /** Of the war that runs, or the start of the next one; -1 until it's known. */
  private lastTime: Time = -1;

  override onInit(): void {
    const { view } = this;
    this.captions({ checkRuleBtn: 51002, checkAwardBtn: 30073, baoMingBtn: GO });
    view.timeLoader.url = 'mc_adImage_png';
    this.city = this.own(EmperorCityCell.on(view.cityCell));
  }

  protected override regEvent(): void {
    const { baoMingBtn, checkRuleBtn, checkAwardBtn } = this.view;
    this.listen(e.e99999, this.count);
    this.listen(e.e71003, this.upData);
    baoMingBtn.onClick(this.goThere, this);
    checkRuleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    checkAwardBtn.onClick(() => CGame.ui.showPanel('EmperorGiftWnd', 0), this);
  }

  /**
   * lastTime must be stored before count runs, since count reads nothing else. Calling count here
   * fills in the clock at once instead of at the next e99999.
   */
  upData(): void {
    const { isOpen, endTime } = EmperorData.it().emperorOpenActivity;
    this.lastTime = endTime;
    this.view.ActState.isOn = isOpen;
    this.view.loadTimeTxt.url = isOpen ? SIGNS.war : SIGNS.peace;
    this.city.upData(isOpen);
    this.count();
  }

  private count(): void {
    // A start value of -1 fails this test, so no time is written before upData has run. A hidden
    // page skips the work too.
    if (this.lastTime >= 0 && this.isVisible)
      this.view.txtLastTime.text = DateUtils.countTimeAc(this.lastTime).sortTimeStr;
  }

  /** The map opens at the city, without windows. */
  private goThere(): void {
    const city = EmperorData.it().getEmperorCity();
    if (!city) return;
    CMapData.it().upateSearchPos(0, 0);
    goToTile(city.Pos.X, city.Pos.Y);
  }
}

fixedPage(ActivityTab.emperor, {
  title: TAB,
  // A function, so that the state of the store is read when the hub asks and not when this module
  // loads.
  isOpen: () => EmperorData.it().getEmperorFunOpen(),
  make: () => EmperorActivityCell.on(viewOf(UI_EmperorActivityCell)),
});
