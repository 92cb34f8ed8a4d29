// The player chooses what the round's card will bring him.
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Prize, prizesOf } from '#data/activities/oracle';
import { UI_DivinationChooseAwardWnd } from '#ui/bindings/ActivityRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

export class DivinationChooseAwardWnd extends UIWindow<UI_DivinationChooseAwardWnd> {
  static {
    this.register(UI_DivinationChooseAwardWnd, { title: 56004 });
  }

  private switchId = '';
  private prizes: Prize[] = [];
  private chosen = -1;
  private icon!: CItemIcon;
  private showPrizes!: ShowRows<Prize>;

  /** `chosen`: row of the prize, or -1. */
  override onInit({ cfg }: Entry, chosen = -1): void {
    const { loadBg, awardCell, list } = this.view;
    this.switchId = cfg.Id;
    this.chosen = chosen;
    this.prizes = prizesOf(cfg.Id);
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
}
