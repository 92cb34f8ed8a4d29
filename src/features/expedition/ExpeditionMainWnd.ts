// The expedition's camp: what it fights, what it has found, and all ways from here.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { getCostCfgID } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { TokenType } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_ExpeditionMainWnd } from '#ui/bindings/ExpeditionRes';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { AwardKind } from './ChapterGetAwardWnd';
import { CheckPointCell } from './CheckPointCell';
import { ExpeditionBattleCell } from './ExpeditionBattleCell';
import { nextPlace } from './places';

/**
 * Shows the camp with its road, its heroes and the chest of gathered reward, and leads from there
 * to the other expedition windows. onInit makes the child cells once; afterwards refresh redraws
 * the camp from ExpeditionData and the player's expedition record, while narrower events redraw
 * only the time, the heroes or the red marks. The chest's index is kept between calls, so whatever
 * begins a new wait must set it back to -1 before showTime runs.
 */
const TITLE = 52521;
const BY_MINUTE = 52523;
const TOO_EARLY = 52524;
const NOTHING_TAKEN = 52581;
const RULES = 10020;
const PARTS_PAGE = 1;
const MERIT_SHOP = 5;

export class ExpeditionMainWnd extends UIWindow<UI_ExpeditionMainWnd> {
  static {
    this.register(UI_ExpeditionMainWnd, { closedBy: ['closeBtn'], coversMap: true });
  }

  private heroes!: CHeroItemIcon[];
  private road!: CheckPointCell;
  private roadHeight = 0;
  /** Place in the list of chests. */
  private chest = -1;

  override onInit(): void {
    const { view } = this;
    this.captions({ title: TITLE });
    view.loadBg.url = 'expeditonHunBg_png';
    view.loadIcon.url = itemInfo(getCostCfgID(TokenType.Expedition))?.row.Icon ?? '';
    this.own(ExpeditionBattleCell.on(view.movBattle)).setArmData();
    // The index of an icon is its slot: the window of choice gets it, and showHeroes reads HeroArr
    // at the same index.
    this.heroes = [view.heroIcon_0, view.heroIcon_1, view.heroIcon_2].map((icon, slot) => {
      const hero = this.own(CHeroItemIcon.on(icon));
      hero.setCB(() => CGame.ui.showPanel('ExpeditionChooseHeroWnd', slot), this);
      return hero;
    });
    // Must be read before fitRoad, which resizes the cell; later it would no longer be the
    // designed height that the scale is measured against.
    this.roadHeight = view.checkPointCell.height;
    this.road = this.own(CheckPointCell.on(view.checkPointCell));
    this.fitRoad();
    this.refresh();
    this.showMarks();
  }

  protected override regEvent(): void {
    const { view } = this;
    const { ui } = CGame;
    view.getAwardBtn.onClick(this.collect, this);
    view.saoDangBtn.onClick(this.sweep, this);
    view.fightBtn.onClick(this.fight, this);
    view.chapterBtn.onClick(() => ui.showPanel('ChapterWnd'), this);
    view.rankBtn.onClick(() => ui.showPanel('ExpeditionRankWnd'), this);
    view.shopBtn.onClick(() => ui.showPanel('ExpeditionShopWnd', MERIT_SHOP), this);
    view.barracksBtn.onClick(() => ui.showPanel('ExpeditionBarracksWnd'), this);
    view.boxBtn.onClick(() => ui.showPanel('ExpeditionHeroWnd'), this);
    view.ruleBtn.onClick(() => ui.showPanel('ComRuleWnd', RULES), this);
    view.forcesBtn.onClick(() => this.showMenu(true), this);
    view.bgMenuMask.onClick(() => this.showMenu(false), this);
    view.btnArmyPart.onClick(
      () => this.goTo(FunOpenType.TYPE_1016, () => ui.showPanel('CollegeWnd', PARTS_PAGE)),
      this,
    );
    view.btnHero.onClick(() => this.goTo(FunOpenType.TYPE_1003, () => ui.showPanel('HeroMainWnd')), this);
    this.listenToChanges();
  }

  private listenToChanges(): void {
    this.listen(e.e99999, this.showTime);
    for (const changed of [e.e54001, e.e54007, e.e54013, e.e54014] as const)
      this.listen(changed, this.showMarks);
    // showChest stops looking once the last chest is shown, so without this reset that chest would
    // stay even when the wait is short again.
    this.listen(e.e54009, () => {
      this.chest = -1;
      this.showTime();
    });
    this.listen(e.e54010, this.showHeroes);
    this.listen(e.e54023, this.refresh);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view } = this;
    this.chest = -1;
    // Set before showTime, which returns at once while the button is hidden.
    view.getAwardBtn.visible = (App.P.getExpedition()?.CId ?? 0) > 0;
    this.showTime();
    view.minuteValue.text = LMgr.Targs(BY_MINUTE, this.yieldByMinute);
    view.chapterNameStr.text = nextPlace();
    this.showHeroes();
    const { curFightChapterId: chapter } = ExpeditionData.it().getCurFightData();
    if (this.road.getCurChapterId() === chapter) this.road.upData();
    else this.road.setCurChapterId(chapter);
  }

  /**
   * Looks up the checkpoint named by getOverMaxExpediTionData and reads the amount in its first
   * token pair; if chapter, checkpoint or pair is absent, the yield is 0.
   */
  private get yieldByMinute(): number {
    const { curChapterId, curCheckPointId } = ExpeditionData.it().getOverMaxExpediTionData();
    const taken = ExpeditionData.it().getCheckPointData(curChapterId)?.cfgData[curCheckPointId];
    return taken?.sortGToken[0]?.[1] ?? 0;
  }

  /**
   * Goes through the icons, not through HeroArr, so a short or missing array leaves the remaining
   * slots empty.
   */
  private showHeroes(): void {
    const watching = App.P.getExpedition()?.HeroArr ?? [];
    for (const [slot, icon] of this.heroes.entries()) {
      const hero = watching[slot] ?? 0;
      if (hero > 0) icon.setData(hero, true);
      else icon.clear();
      icon.setAddModel(hero > 0 ? 0 : 1);
    }
  }

  private showMarks(): void {
    const { view } = this;
    const store = ExpeditionData.it();
    const mark = App.U.setGObjectRedFlag;
    mark(view.chapterBtn, store.chapterGetRPData.redState);
    mark(view.rankBtn, store.mrtRP);
    mark(view.saoDangBtn, store.sweepingRP);
    mark(view.getAwardBtn, store.addTimeRP);
  }

  private showMenu(isOn: boolean): void {
    this.view.ShowSubMenu.isOn = isOn;
  }

  // ---- what the camp has found -------------------------------------------------------------------------------------

  /** Seconds since the last reward was fetched, without their limit. */
  private get waited(): number {
    const from = App.P.getExpedition()?.FastTime ?? 0;
    // A start of 0 or none means no wait, and a start ahead of the server's time gives 0 instead
    // of a negative number. With a start of 6400 and a server time of 10000 the wait is 3600.
    return from > 0 ? Math.max(0, CGame.time.serverTime - from) : 0;
  }

  private showTime(): void {
    const { getAwardBtn } = this.view;
    if (!getAwardBtn.visible) return;
    // Only the display is limited: with a maximum of 7200, a wait of 9000 shows as 7200, while
    // collect goes by the full 9000.
    const waited = Math.min(this.waited, Global.it().getHangTimeMax());
    this.showChest(waited);
    getAwardBtn.title = DateUtils.it().getFormatBySecond1(waited);
    App.U.setGObjectRedFlag(getAwardBtn, ExpeditionData.it().addTimeRP);
  }

  /** The fuller the camp, the larger the chest. */
  private showChest(waited: number): void {
    const chests = Global.it().getHangTimeIcon();
    // An empty list ends here too while chest is -1, since its length less one is also -1.
    if (this.chest === chests.length - 1) return;
    // Takes the last threshold already reached, so the list must ascend. With thresholds 0, 600
    // and 3600, a wait of 700 gives index 1.
    const place = chests.findLastIndex(([from]) => Number(from) <= waited);
    if (place < 0 || place === this.chest) return;
    this.chest = place;
    this.view.getAwardBtn.icon = chests[place]?.[1] ?? '';
  }

  private collect(): void {
    if (this.waited === 0) return;
    const minute = Global.it().getHangTime();
    // The wait must be longer than this span; one exactly as long is still too early.
    if (this.waited > minute) CGame.ui.showPanel('ChapterGetAwardWnd', AwardKind.type_addTime);
    else tell(TOO_EARLY, Math.ceil(this.waited / minute));
  }

  private sweep(): void {
    if (ExpeditionData.it().getOverMaxExpediTionData().isAttack) CGame.ui.showPanel('ExpeditionSweepingWnd');
    else tell(NOTHING_TAKEN);
  }

  private fight(): void {
    const { curFightChapterId, curFightCheckPointId } = ExpeditionData.it().getCurFightData();
    CGame.ui.showPanel('ChallengeCheckPointWnd', curFightChapterId, curFightCheckPointId);
  }

  private goTo(feature: FunOpenType, open: () => unknown): void {
    // Closed first, so the menu goes away even when the feature turns out to be locked.
    this.showMenu(false);
    if (FunOpen.it().IsFunOpen(feature, true)) open();
  }

  // ---- size --------------------------------------------------------------------------------------------------------

  protected override onResize(): void {
    // Until onInit has made the road there is nothing to fit, and roadHeight is still 0, which
    // would make the scale infinite.
    if (this.road) this.fitRoad();
  }

  /** On long screens the road is larger, so that it fills the room above the camp. */
  private fitRoad(): void {
    const { checkPointCell, needLoadHeight, width } = this.view;
    const room = needLoadHeight.y - checkPointCell.y;
    // The scale never falls below 1. With a designed height of 500, a room of 750 gives 1.5 and a
    // room of 400 gives 1.
    const scale = Math.max(1, room / this.roadHeight);
    checkPointCell.setScale(scale, scale);
    // Divided by the scale because scaling multiplies the size again: at 1.5, a width of 750 and a
    // room of 750 become 500 by 500, which then cover 750 by 750.
    checkPointCell.setSize(width / scale, room / scale);
  }
}
