// The page of a hero whom the player has yet to meet: what he would bring, and the fragments that call him.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { e } from '#types/events';
import type { UI_HeroInfoLockedCom } from '#ui/bindings/HeroRes';
import type { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { showTableSkills, skillIcons } from './heroSkills';

/**
 * Shows a hero from his table row, with the fragments held against the number that a merge needs.
 * syncInfo stores the hero, his fragment and the needed count, and the button handlers read those
 * fields when clicked, so they act on whichever hero was shown last. Two events run syncInfo again
 * for the same hero, which redraws the bar, the count and the page of the button.
 */
const LABELS = [54730, 23321, 54794] as const;
const GET = 54793;
const COMPOSE = 20729;
const OWNED_OF = 20515;
const ATTRIBUTES = [20512, 20513, 20514] as const;
const TROOPS = 21319;

export class HeroInfoLockedObject extends UIComponent<UI_HeroInfoLockedCom> {
  static {
    register('HeroInfoLockedObject', this);
  }

  private heroId = 0;
  private fragment = 0;
  private needed = 0;
  private icon!: CItemIcon;
  private icons: readonly CHeroSkillIcon[] = [];

  override onInit(): void {
    const { view } = this;
    this.icon = this.own(CItemIcon.on(view.itemFragment));
    this.icons = skillIcons(view).map((icon) => this.own(icon));
    for (const [i, label] of [view.desStr_0, view.desStr_1, view.desStr_2].entries())
      label.text = LMgr.TN(LABELS[i]);
    this.captions({ btnGo: GET, btnJoin: COMPOSE });
  }

  protected override regEvent(): void {
    const { btnGo, btnJoin, btnAttribInfo } = this.view;
    const find = (): unknown => CGame.ui.showPanel('CommonAccessPanel', this.fragment, this.needed);
    btnGo.onClick(find, this);
    btnJoin.onClick(this.compose, this);
    btnAttribInfo.onClick(() => CGame.ui.showPanel('HeroAttribDescPanel'), this);
    for (const changed of [e.e23001, e.e23002] as const)
      this.listen(changed, () => this.syncInfo(this.heroId));
  }

  syncInfo(heroId: number): void {
    this.heroId = heroId;
    const row = csvMgr.getDataById('Hero', heroId);
    // An event may come while heroId is still 0; an id without a row ends here and leaves the view
    // as it was.
    if (!row) return;
    const { view } = this;
    this.fragment = row.Fragment;
    this.needed = row.Merge;
    const owned = App.U.getTotalAmount(this.fragment);
    this.icon.setConfigData(this.fragment, 1);
    // Having exactly enough counts as complete: with 10 needed, 10 owned selects page 1 and 9
    // selects page 0.
    view.IsCanJoin.selectedIndex = owned >= this.needed ? 1 : 0;
    view.barFragment.max = this.needed;
    // The bar stops at its maximum, so 14 of 10 fills it as 10, while the text still tells the
    // real 14.
    view.barFragment.value = Math.min(owned, this.needed);
    view.txtDesc.text = LMgr.Targs(OWNED_OF, owned, this.needed);
    // The values stand in the order of ATTRIBUTES; a place that the cell lacks is shown as 0.
    const base = listCell<number>(row.BaseAttr);
    for (const [i, label] of [view.txtAttrib_1, view.txtAttrib_2, view.txtAttrib_3].entries())
      label.text = LMgr.Targs(ATTRIBUTES[i], base[i] ?? 0);
    view.txtAttrib_4.text = LMgr.Targs(TROOPS, row.MarchNum);
    showTableSkills(this.icons, row);
  }

  private compose(): void {
    // Counted afresh at the click; with too few fragments nothing is sent and the tip appears
    // instead.
    if (App.U.getTotalAmount(this.fragment) >= this.needed) HeroMgr.it().sendHeroMerge(this.heroId);
    else App.U.showItemNotEnoughTip(this.fragment);
  }
}
