// The heroes whom members lend each other for the expedition, and the way to lend one's own.

import { type ForHire, lentHeroes } from '#battle/choose/hiring';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { tell } from '#data/tell';
import type { GangRentHeroObj } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionHeroRentListWnd } from '#ui/bindings/UnionRes';
import { TabBar } from '#ui/common/controls/TabBar';
import { ComHeroRentCell } from '#ui/common/rows/ComHeroRentCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

const RULE = 10026;
const YOURS = 52572;
const HIRED = 52563;
const NO_MORE = 52573;
/** All of them, then by the troops that they lead. */
const TABS = ([52554, 30030, 30031, 30032, 52555] as const).map((title) => ({ title }));

const isOwn = ({ itemData }: ForHire): boolean => itemData.UId === App.P.getUserId();
const isTired = ({ itemData }: ForHire): boolean => itemData.Num >= Global.it().getRentHeroNum();

/** Who can still be hired comes first, and the player's own before others. */
const inListOrder = (heroes: readonly ForHire[]): ForHire[] =>
  heroes.toSorted(
    (a, b) =>
      Number(isTired(a)) - Number(isTired(b)) ||
      Number(isOwn(b)) - Number(isOwn(a)) ||
      b.itemData.Hero.Lv - a.itemData.Hero.Lv ||
      b.quality - a.quality ||
      b.itemData.UId - a.itemData.UId,
  );

export class UnionHeroRentListWnd extends UIWindow<UI_UnionHeroRentListWnd> {
  static {
    this.register(UI_UnionHeroRentListWnd, {
      title: 52561,
      coversMap: true,
      is: ['closedInWar', 'membersOnly'],
    });
  }

  private heroes: readonly ForHire[] = [];
  private tab = 0;
  private showRows!: ShowRows<ForHire>;

  override onInit(): void {
    const { view } = this;
    this.own(TabBar.on(view.tabList, TABS, (index) => this.turn(index)));
    this.captions({ rentBtn: 52562, txtNone: 'alliance.lend.none' });
    view.hasAny.isOn = true;
    view.list.setVirtual();
    this.showRows = this.rowsOf(view.list, ComHeroRentCell);
    this.showCount();
    ExpeditionMgr.it().C2SGangRHQuery();
  }

  protected override regEvent(): void {
    const { rentBtn, ruleBtn } = this.view;
    this.listen(e.e54015, this.take);
    this.listen(e.e54020, this.showCount);
    rentBtn.onClick(this.lend, this);
    ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  private take(lent: readonly GangRentHeroObj[]): void {
    this.heroes = lentHeroes(lent).map((hero) =>
      isOwn(hero) ? { ...hero, sortName: LMgr.TN(YOURS) } : hero,
    );
    this.view.rentBtn.ShowRedDot.isOn = ExpeditionMgr.it().myHasRentHeroState;
    this.showList();
  }

  private turn(tab: number): void {
    if (tab === this.tab) return;
    this.tab = tab;
    this.showList();
    this.view.list.showRow(0);
  }

  private showList(): void {
    const ofTab = this.heroes.filter(({ armType }) => this.tab === 0 || armType === this.tab - 1);
    this.view.hasAny.isOn = ofTab.length > 0;
    this.showRows(inListOrder(ofTab));
  }

  private showCount(): void {
    this.view.rentNumStr.text = LMgr.Targs(HIRED, this.hired, Global.it().getRentHeroNum());
  }

  private get hired(): number {
    return App.P.getGangInfo()?.RentHeroNum ?? 0;
  }

  private lend(): void {
    const own = this.heroes.filter(isOwn).map(({ itemData }) => itemData.Hero.Id);
    if (this.hired >= Global.it().getRentHeroNum()) tell(NO_MORE);
    else CGame.ui.showPanel('UnionHeroRentChooseWnd', ...own);
  }
}
