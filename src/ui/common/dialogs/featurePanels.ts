// Features open one after the other: what comes next and what it wins, and the popup about those just opened.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE, SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { listCell } from '#core/tables/listCell';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { FightData } from '#data/battle/FightData';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { FunOpen } from '#data/progress/FunOpen';
import type { FunOpenData } from '#data/progress/FunOpenData';
import { FunOpenMgr } from '#data/progress/FunOpenMgr';
import { delay, Tween } from '#engine/index';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import {
  UI_CommonFunOpenListPanel,
  type UI_CommonFunOpenUnlockCell,
  UI_CommonFunOpenUnlockPanel,
  type UI_FunOpenListCell,
} from '#ui/bindings/CommonRes';
import { type UI_FunOpenCell, UI_FunOpenWnd } from '#ui/bindings/FunOpenRes';
import { CommonTip } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const CLAIM = 23008;
const RULER_LEVEL = 20618;
const PALACE_LEVEL = 21114;
const AREAS = 21687;
const WORLD_DAY = 51205;
const TAP = 22076;
const JOIN = 22009;

/** What is still missing; a ruler's level comes before all else. */
function missingFor({ playerLev, mainCityLev, unlockTiles, openServerDay }: FunOpenData): string {
  const areas = App.M?.getMaxMapUnlockedCount() ?? 0;
  if (playerLev > App.P.getRoleLev()) return LMgr.Targs(RULER_LEVEL, playerLev);
  if (mainCityLev > App.P.getMainCityLev()) return LMgr.Targs(PALACE_LEVEL, mainCityLev);
  if (unlockTiles > 0 && unlockTiles >= areas) return LMgr.Targs(AREAS, unlockTiles - areas);
  if (openServerDay > CGame.time.getOpenServerDay()) return LMgr.Targs(WORLD_DAY, openServerDay);
  return '';
}

export class CommonFunOpenListCell extends UIComponent<UI_FunOpenListCell> {
  static {
    register('CommonFunOpenListCell', this);
  }

  private feature: FunOpenData | null = null;
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    const { lstAward, btnGet } = this.view;
    btnGet.title = LMgr.TN(CLAIM);
    lstAward.setVirtual();
    this.showAwards = this.rowsOf(lstAward, CAwardIcon, this.drawAward, { amount: true });
  }

  protected override regEvent(): void {
    this.view.btnGet.onClick(() => this.feature && FunOpenMgr.it().C2SFunOpenAward(this.feature.funID), this);
  }

  setData(feature: FunOpenData): void {
    const { imgLoader, txtFunDesc, txtFunOpen, Statue } = this.view;
    this.feature = feature;
    imgLoader.url = `hudFunImage_${feature.funID}_png`;
    txtFunDesc.text = feature.desc;
    txtFunOpen.text = missingFor(feature);
    this.showAwards(listCell<ItemPair>(feature.row.UIAward));
    Statue.selectedIndex = FunOpen.it().getFunOpenAwardState(feature.funID);
  }

  private drawAward(icon: CAwardIcon, [item, amount]: ItemPair): void {
    if (item !== undefined && amount !== undefined) icon.setConfigData(item, amount);
  }

  protected override onDestroyChildren(): void {
    this.feature = null;
  }
}

export class CommonFunOpenListPanel extends UIWindow<UI_CommonFunOpenListPanel> {
  static {
    this.register(UI_CommonFunOpenListPanel, { title: 21658 });
  }

  private showFeatures!: ShowRows<FunOpenData>;

  override onInit(): void {
    const { lstFunOpen } = this.view;
    lstFunOpen.setVirtual();
    this.showFeatures = this.rowsOf(lstFunOpen, CommonFunOpenListCell);
    this.listen(e.e11014, this.syncDisplay);
    this.syncDisplay();
  }

  private syncDisplay(): void {
    this.showFeatures(FunOpen.it().listed());
  }
}

/** ms */
const FADE = 200;
const FIRST = 200;
const NEXT = 100;

export class CommonFunUnlockCell extends UIComponent<UI_CommonFunOpenUnlockCell> {
  static {
    register('CommonFunUnlockCell', this);
  }

  private feature: FunOpenData | null = null;

  protected override regEvent(): void {
    this.view.onClick(this.jump, this);
  }

  setData(id: number): void {
    this.feature = FunOpen.it().getDataByID(id);
    this.view.imgLoader.url = `hudFunIcon_${id}`;
    this.view.txtFunName.text = this.feature?.name ?? '';
  }

  /** Fades in after a while. */
  show(delay: number): void {
    this.view.alpha = 0;
    Tween.get(this.view, { override: true }).wait(delay).to({ alpha: 1 }, FADE);
  }

  /** The way there may close all windows, this one as well. */
  private jump(): void {
    const news = CGame.ui.getPanel('CommonFunOpenUnlockPanel');
    const way = this.feature?.jumpID ?? 0;
    if (way > 0) NewJumpData.jumpByID(way);
    news?.finish(this.feature?.funID);
  }

  protected override onDestroyChildren(): void {
    Tween.removeAll(this.view);
  }
}

/** A notice of features that have opened, without ways to them. */
class FunOpenCell extends UIComponent<UI_FunOpenCell> {
  setData(id: number): void {
    this.view.loadIcon.url = `hudFunIcon_${id}`;
    this.view.desStr.text = FunOpen.it().getDataByID(id)?.name ?? '';
  }
}

export class FunOpenWnd extends UIWindow<UI_FunOpenWnd> {
  static {
    this.register(UI_FunOpenWnd, { layer: 'UITips', closedBy: ['sprMask'] });
  }

  override onInit(ids: readonly number[] = []): void {
    this.rowsOf(this.view.list, FunOpenCell)(ids);
  }
}

export class CommonFunOpenUnlockPanel extends UIWindow<UI_CommonFunOpenUnlockPanel> {
  static {
    this.register(UI_CommonFunOpenUnlockPanel, { layer: 'UITips', is: ['celebration'] });
  }

  private ids: readonly number[] = [];
  private readonly shown = new Set<number>();
  private showFeatures!: ShowRows<number>;

  override onInit(ids: readonly number[]): void {
    const { imgBg, lstFunOpen } = this.view;
    imgBg.url = 'funOpen_bg_png';
    this.captions({ txtTip: TAP, btnOK: SURE });
    lstFunOpen.setVirtual();
    this.showFeatures = this.rowsOf(lstFunOpen, CommonFunUnlockCell, this.drawFeature);
    this.add(ids);
    this.listen(e.e21001, this.checkVisible);
    this.listen(e.e21002, this.checkVisible);
  }

  /** Features that have opened while it waited. */
  protected override onOpenedAgain(ids: readonly number[]): void {
    this.add(ids);
    this.checkVisible();
  }

  private add(ids: readonly number[]): void {
    this.ids = [...new Set([...this.ids, ...ids])];
    this.view.txtTip.visible = this.ids.some((id) => (FunOpen.it().getDataByID(id)?.jumpID ?? 0) > 0);
    this.showFeatures(this.ids);
  }

  override get waitsUnseen(): boolean {
    return !this.visible;
  }

  /** Servers tell of a feature only once. */
  override get outlivesLine(): boolean {
    return true;
  }

  protected override regEvent(): void {
    this.view.btnOK.onClick(() => this.finish(), this);
  }

  /** The player has read it: who has no alliance yet is invited to one. `chosen`: the feature to which he goes. */
  finish(chosen?: number): void {
    this.hiddenSelf();
    const canJoin = App.P.getGangId() <= 0 && CGame.ui.getUINameClass('UnionMainWnd') !== null;
    if (!canJoin || !this.ids.includes(FunOpenType.TYPE_1004)) return;
    const invite = (): void => UnionMgr.it().C2SRandomGang(App.P.getRoleLev());
    // Who looks for an alliance needn't be told of them.
    if (chosen === FunOpenType.TYPE_1004) invite();
    else CommonTip.showTip({ text: LMgr.TN(JOIN), title: LMgr.TN(NOTICE), onOk: invite });
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.checkVisible();
  }

  private drawFeature(row: CommonFunUnlockCell, id: number, index: number): void {
    row.setData(id);
    if (this.shown.has(index)) return;
    this.shown.add(index);
    row.show(FIRST + NEXT * index);
  }

  /** Waits behind other windows and battles. */
  private checkVisible(): void {
    if (this.isBusy) this.visible = false;
    // Where all windows close, another one often follows at once.
    else delay(0, this.appear, this);
  }

  private get isBusy(): boolean {
    return CGame.ui.hasPanelOpen(['CommonFunOpenUnlockPanel']) || FightData.it().isDuplicateModel;
  }

  private appear(): void {
    if (!this.isInited || this.isBusy) return;
    this.visible = true;
    // Words would lie over it. Those of a lesson come back when it's closed.
    CGame.guild?.hideGuideInfo();
    CGame.guild?.checkUnlockMapGuide();
  }
}
