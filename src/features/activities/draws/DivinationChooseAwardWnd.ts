// The player chooses what the round's card will bring him.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Prize, prizesOf } from '#data/activities/oracle';
import { UI_DivinationChooseAwardWnd } from '#ui/bindings/ActivityRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    DivinationChooseAwardWnd: DivinationChooseAwardWnd;
  }
}

const TITLE = 56004;

export class DivinationChooseAwardWnd extends UIWindow<UI_DivinationChooseAwardWnd> {
  static {
    register('DivinationChooseAwardWnd', this);
  }

  private switchId = '';
  private prizes: Prize[] = [];
  private chosen = -1;
  private icon!: CItemIcon;
  private showPrizes!: ShowRows<Prize>;

  constructor() {
    super(UI_DivinationChooseAwardWnd);
  }

  /** `chosen`: row of the prize, or -1. */
  override onInit({ cfg }: Entry, chosen = -1): void {
    const { comWindow, loadBg, awardCell, list } = this.view;
    this.switchId = cfg.Id;
    this.chosen = chosen;
    this.prizes = prizesOf(cfg.Id);
    this.own(CommonWindow.on(comWindow, LMgr.TN(TITLE), this));
    this.captions({ desStr: 56005, btn: 56011 });
    loadBg.url = 'divinationBg_7_png';
    this.icon = this.own(CItemIcon.on(awardCell));
    this.icon.isShowNum = this.icon.isShowName = true;
    this.showPrizes = this.rowsOf(list, CItemIcon, this.drawPrize);
    this.draw();
  }

  protected override regEvent(): void {
    this.view.btn.onClick(() => {
      if (this.chosen > 0) ActivityMgr.it().C2SActivityStarChoice(this.switchId, this.chosen);
    }, this);
  }

  private draw(): void {
    const [pair] = this.prizes.find(({ id }) => id === this.chosen)?.award ?? [];
    this.view.isChoose.isOn = this.chosen > 0;
    this.view.btn.grayed = this.chosen <= 0;
    if (pair) this.icon.setConfigData(...pair);
    this.showPrizes(this.prizes);
  }

  private drawPrize(icon: CItemIcon, { id, award: [pair] }: Prize): void {
    icon.isShowNum = icon.isShowName = true;
    icon.isShowDefaultTip = false;
    icon.isSelected = id === this.chosen;
    if (pair) icon.setConfigData(...pair);
    icon.setCB(this.choose, this, id);
  }

  private choose(id: number): void {
    this.chosen = id;
    this.draw();
  }

  protected override onDestroyChildren(): void {
    this.view.loadBg.url = '';
  }
}
