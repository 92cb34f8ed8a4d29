// The page on which a hero gains experience, item by item.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { tell } from '#data/tell';
import { ExpItemType } from '#types/cdef/items';
import { e } from '#types/events';
import type { UI_HeroInfoLevelCom } from '#ui/bindings/HeroRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIComponent } from '#ui/framework/UIComponent';
import { countsOf, ownedOf } from './experience';
import { showExperience } from './experienceBar';
import { HeroAddExpLabel } from './HeroAddExpLabel';
import { HeroExpItemIcon } from './HeroExpItemIcon';

const HIGHEST = 20939;
const GIVES = 20516;
const QUICK = 20583;
const HOW = 54792;
const WASTE = 20644;
const NO_ITEMS = 20628;
const NEEDS_STARS = 20629;

export class HeroInfoLevelObject extends UIComponent<UI_HeroInfoLevelCom> {
  static {
    register('HeroInfoLevelObject', this);
  }

  private heroId = 0;
  private readonly icons: HeroExpItemIcon[] = [];
  private readonly items = Global.it().getHeroUpgradeLevelItems();

  override onInit(): void {
    const { lstItems } = this.view;
    this.captions({ btnOneKey: QUICK, desStr: HOW });
    this.list(lstItems, HeroExpItemIcon, this.drawItem);
    lstItems.itemCount = this.items.length;
  }

  protected override regEvent(): void {
    this.view.btnOneKey.onClick(this.raiseMany, this);
    this.listen(e.e31010, this.use);
    for (const changed of [e.e23001, e.e23002] as const)
      this.listen(changed, () => this.view.lstItems.refresh());
  }

  private drawItem(icon: HeroExpItemIcon, index: number): void {
    const [item = 0, experience = 0] = this.items[index] ?? [];
    this.icons[index] = icon;
    icon.setData(index, item, ExpItemType.HERO_EXP);
    icon.setName(LMgr.Targs(GIVES, experience));
  }

  syncInfo(heroId: number): void {
    this.heroId = heroId;
    const hero = App.P.getHeroData().getDataByID(heroId);
    if (!hero) return;
    const { view } = this;
    view.txtLevel.text = LMgr.Targs(LEVEL, hero.level);
    view.txtMaxLevel.text = LMgr.Targs(HIGHEST, Global.it().getHeroMaxLevelByStar(hero.starBig));
    showExperience(view, hero);
  }

  private use(index: number, count: number, kind: ExpItemType): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    const [item = 0, each = 0] = this.items[index] ?? [];
    if (!hero || count <= 0 || kind !== ExpItemType.HERO_EXP) return;
    if (hero.IsMaxLevel()) {
      tell(NEEDS_STARS);
      this.icons[index]?.refuse();
      return;
    }
    const experience = each * count;
    const counts = countsOf(Global.it().getHeroUpgradeLevelItems(), [[item, count]]);
    const send = (): void => HeroMgr.it().sendHeroUpgradeLevel(hero.cfgID, counts);
    const waste = hero.GetUpgradeExp(experience);
    if (waste > 0) {
      this.icons[index]?.refuse();
      CommonTip.showTip({
        text: LMgr.Targs(WASTE, CMath.numToString(waste)),
        type: TipType.TIP_TYPE_2,
        onOk: send,
      });
      return;
    }
    HeroAddExpLabel.float(this.view.comSpace, experience);
    send();
  }

  private raiseMany(): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    if (!hero) return;
    if (hero.IsMaxLevel()) tell(NEEDS_STARS);
    else if (ownedOf(this.items) === 0) tell(NO_ITEMS);
    else CGame.ui.showPanel('HeroUpgradeLevelPanel', 1, hero.cfgID, 0);
  }
}
