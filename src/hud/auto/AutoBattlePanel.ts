// A team that fights on its own: its orders before it starts, and how it fares while it's at it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { CMapData } from '#map/data/CMapData';
import {
  type AutoMonsterComSet,
  type AutoMonsterSet,
  FuncType,
  Item_Type,
  MapObjType,
  type Time,
} from '#protocol/index';
import type { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import type { UI_AutoBattleMonsterSetPanel, UI_AutoBattleSetPanel } from '#ui/bindings/HudRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { captions } from '#ui/framework/captions';
import { UIWindow } from '#ui/framework/UIWindow';

const SETTINGS = 54823;
const AT_WORK = 54824;
const USE_ITEMS = 54827;
const NO_LIMIT = 54828;
const TEAM = 54844;
const TIME_LEFT = 21109;
const NO_ITEMS = 21113;
const NO_STAMINA = 21254;
const NOT_READY = 21257;

const CHOICES = ['C2S_AutoMonsterInfo', 'C2S_AutoMonsterComInfo', 'C2S_AutoMonsterComTar'] as const;

const MOST = 200;
const ENDLESS = -1;

type Orders = AutoMonsterSet | AutoMonsterComSet;
export type Common = Omit<Orders, 'TarLv' | 'TarCId' | 'Num' | 'Time'>;

/** What differs between the two teams. */
export interface Texts {
  heals: TextKey;
  goesOn: TextKey;
  start: TextKey;
  stop: TextKey;
  amount: TextKey;
  fought: TextKey;
  foughtOf: TextKey;
  rules: number;
}

export abstract class AutoBattlePanel<
  View extends UI_AutoBattleSetPanel | UI_AutoBattleMonsterSetPanel,
> extends UIWindow<View> {
  protected abstract readonly texts: Texts;
  protected abstract readonly plan: ConstFightOpenType;
  protected abstract readonly orders: Orders | null;
  protected abstract readonly isRunning: boolean;
  protected abstract readonly isReady: boolean;
  /** Stamina for a battle. */
  protected abstract readonly stamina: number;
  /** Row of table WorldMapMonster. */
  protected abstract readonly monster: number;
  /** After a defeat, unless the player chooses otherwise. */
  protected abstract readonly goesOn: boolean;
  protected amount!: CommonGroupSlider;
  /** Also when the window opens: then it begins anew. */
  private wasAtWork = true;
  /** The player has tapped "Start" while his last choice was on its way. */
  private isDue = false;

  override onInit(): void {
    const { view, texts } = this;
    this.amount = this.own(CommonGroupSlider.on(view.barAmount));
    this.amount.setChangeFunction(this.showCosts, this);
    // Each stands where the other was: the second half of a double tap isn't meant for it.
    for (const button of [view.btnStart, view.btnStop]) button.shownPrice = button;
    this.amount.setRange(1, MOST, 1);
    captions<UI_AutoBattleSetPanel | UI_AutoBattleMonsterSetPanel>(view, {
      btnInfo1: texts.heals,
      btnInfo2: texts.goesOn,
      btnAutoUse: USE_ITEMS,
      btnLimit: NO_LIMIT,
      btnTeamSet: TEAM,
      btnStart: texts.start,
      btnStop: texts.stop,
      desStr_0: texts.amount,
    });
    this.refresh();
  }

  protected abstract sendOrders(orders: Common): void;
  protected abstract callOff(): void;
  protected abstract showTarget(name: string, level: number): void;
  protected abstract showCosts(): void;
  /** What keeps the team at home besides stamina and itself. */
  protected lack(): TextKey | 0 {
    return 0;
  }

  protected override regEvent(): void {
    const { view } = this;
    view.bgMask.onClick(() => this.isRunning && this.hiddenSelf(), this);
    view.btnTeamSet.onClick(this.chooseTeam, this);
    view.btnStart.onClick(this.sendOff, this);
    view.btnStop.onClick(this.callOff, this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', this.texts.rules), this);
    view.btnAutoUse.onClick(this.checkItems, this);
    view.btnLimit.onClick(this.limit, this);
    this.listen(e.e99999, this.keepTime);
    this.listen(e.e63006, this.showNeeds);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  protected refresh(): void {
    const { view } = this;
    const orders = this.isRunning ? this.orders : null;
    const monsters = csvMgr.getCsvData('WorldMapMonster');
    const row = monsters?.[this.monster];
    view.ViewType.isOn = orders !== null;
    view.titleCell.title = LMgr.TN(orders ? AT_WORK : SETTINGS);
    // Until one is chosen the first stands for all, as a shadow.
    const [any] = Object.values(monsters ?? {});
    view.comSpace.url = CMapData.it().getResURL(MapObjType.Monster, row?.Id ?? any?.Id ?? 0);
    view.comSpace.alpha = row ? 1 : 0.3;
    this.showTarget(row ? LMgr.TC(row.Name) : '', row?.Level ?? 0);
    for (const choice of [view.btnInfo1, view.btnInfo2, view.btnAutoUse]) choice.touchable = !orders;
    // What the player has chosen stays while he changes its team or its target.
    if (orders || this.wasAtWork) this.showChoices(orders);
    this.wasAtWork = orders !== null;
    this.limit();
    this.showNeeds();
    this.showTime();
    if (this.isDue) this.sendOff();
  }

  /** Of a team at work; else those that it begins with. */
  protected showChoices(orders: Orders | null): void {
    const { view } = this;
    view.btnInfo1.selected = orders ? orders.Hospital === 1 : true;
    view.btnInfo2.selected = orders ? orders.Fail === 1 : this.goesOn;
    view.btnAutoUse.selected = orders?.Strength === 1;
    view.btnLimit.selected = !orders || orders.MNum < 0;
  }

  private limit(): void {
    this.view.IsLimit.isOn = this.view.btnLimit.selected;
    this.showCosts();
  }

  protected showNeeds(): void {
    const { view, orders, texts } = this;
    view.btnTeamSet.ShowRedDot.isOn = !this.isReady;
    this.showCosts();
    if (!orders) return;
    const { MNum, Num = 0 } = orders;
    const fought =
      MNum < 0 ? LMgr.Targs(texts.fought, Num) : LMgr.Targs(texts.foughtOf, Num, Math.max(0, MNum - Num));
    view.txtUseCount.text = `${fought}\n${this.state().trim()}`;
  }

  private state(): string {
    if (App.P.getStrength() < this.stamina) return LMgr.TN(NO_STAMINA);
    const lack = this.isReady ? this.lack() : this.lack() || NOT_READY;
    return LMgr.TN(lack);
  }

  private get end(): Time {
    return (this.isRunning && this.orders?.Time) || 0;
  }

  private showTime(): void {
    const left = this.end > 0 ? CGame.time.getLastSec(this.end) : 0;
    this.view.txtLastTime.text = left > 0 ? LMgr.Targs(TIME_LEFT, CGame.time.formatSec(left)) : '';
  }

  private keepTime(): void {
    this.showTime();
    // A choice that came to nothing brings no news: he'd start with the one before.
    if (this.isDue && !isChoosing()) this.setDue(false);
  }

  // ---- taps --------------------------------------------------------------------------------------------------------

  private chosen(): Common {
    const { btnInfo1, btnInfo2, btnAutoUse, btnLimit } = this.view;
    return {
      Hospital: btnInfo1.selected ? 1 : 0,
      Fail: btnInfo2.selected ? 1 : 0,
      Strength: btnAutoUse.selected ? 1 : 0,
      MNum: btnLimit.selected ? ENDLESS : this.amount.value,
    };
  }

  /** Once his last choice has arrived: he'd be asked for it again before. */
  private sendOff(): void {
    this.setDue(isChoosing());
    if (!this.isDue) this.sendOrders(this.chosen());
  }

  private setDue(isDue: boolean): void {
    this.isDue = isDue;
    this.view.btnStart.grayed = isDue;
  }

  protected chooseTeam(): void {
    if (EmperorData.it().isFightState(true)) CGame.ui.showPanel('FightNewPlanWnd', this.plan);
  }

  protected addStamina(): void {
    CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.STRENGTH);
  }

  private checkItems(): void {
    const { btnAutoUse } = this.view;
    if (!btnAutoUse.selected || ownsStamina()) return;
    CommonTip.showTip({
      text: LMgr.TN(NO_ITEMS),
      type: TipType.TIP_TYPE_2,
      onCancel: () => {
        btnAutoUse.selected = false;
      },
    });
  }
}

const isChoosing = (): boolean => CHOICES.some((choice) => Net.isAsked(choice));

const ownsStamina = (): boolean =>
  (csvMgr.getCsvDataArray('Item') ?? []).some(
    ({ Id, Type, ItemType }) =>
      Type === Item_Type.Function && ItemType === FuncType.Strength && App.U.getTotalAmount(Id) > 0,
  );
