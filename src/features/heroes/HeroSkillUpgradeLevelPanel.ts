// A learned skill: what it does now and at the next level, and the items that raise it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { HIGHEST_REACHED, LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getHeroSkillDesc } from '#data/heroes/bonus';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { HeroMgr } from '#data/heroes/HeroMgr';
import type { HeroSkillInfoData } from '#data/heroes/HeroSkillInfoData';
import { skillLevelRow } from '#data/heroes/levelRows';
import { tell } from '#data/tell';
import { ColorDef } from '#types/ColorDef';
import { ExpItemType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_HeroSkillUpgradePanel } from '#ui/bindings/HeroRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { countsOf, ownedOf } from './experience';
import { showBar, showFullBar } from './experienceBar';
import { HeroAddExpLabel } from './HeroAddExpLabel';
import { HeroExpItemIcon } from './HeroExpItemIcon';

const FORGET = 54816;
const QUICK = 20583;
const USE = 54817;
const GIVES = 20516;
const NEXT = 20545;
const AT_CAP = 21421;
const CAP = 21422;
const FULL = 21144;

export class HeroSkillUpgradeLevelPanel extends UIWindow<UI_HeroSkillUpgradePanel> {
  static {
    this.register(UI_HeroSkillUpgradePanel, {
      name: 'HeroSkillUpgradeLevelPanel',
      title: 20582,
      closedBy: ['bgMask'],
    });
  }

  private heroId = 0;
  private slot = 0;
  private readonly icons: HeroExpItemIcon[] = [];
  private icon!: CHeroSkillIcon;
  private readonly items = Global.it().getHeroUpgradeSkillItems();

  override onInit(heroId: number, slot: number): void {
    this.heroId = heroId;
    this.slot = slot;
    const { skillIcon, lstItems, btnForget } = this.view;
    // The first is his own.
    btnForget.visible = slot > 0;
    this.icon = this.own(CHeroSkillIcon.on(skillIcon));
    this.captions({ btnForget: FORGET, btnOneKey: QUICK, desStr: HIGHEST_REACHED, titleCell: USE });
    this.list(lstItems, HeroExpItemIcon, this.drawItem);
  }

  protected override regEvent(): void {
    const { btnForget, btnOneKey } = this.view;
    btnForget.onClick(() => CGame.ui.showPanel('HeroSkillForgetPanel', this.heroId, this.slot), this);
    btnOneKey.onClick(() => CGame.ui.showPanel('HeroUpgradeLevelPanel', 2, this.heroId, this.slot), this);
    this.listen(e.e31010, this.use);
    this.listen(e.e31013, this.refresh);
    this.listenToGoods(this.refresh);
    this.listen(e.e31016, (hero, slot) => {
      if (hero === this.heroId && slot === this.slot) this.hiddenSelf();
    });
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private drawItem(icon: HeroExpItemIcon, index: number): void {
    const [item = 0, experience = 0] = this.items[index] ?? [];
    this.icons[index] = icon;
    icon.setData(index, item, ExpItemType.SKILL_EXP);
    icon.setName(LMgr.Targs(GIVES, experience));
  }

  private refresh(): void {
    const { view, heroId } = this;
    const hero = App.P.getHeroData().getDataByID(heroId);
    const skill = hero?.lstSkills[this.slot];
    if (!hero || !skill) return;
    const cap = capOf(hero);
    const canRise = skill.level < cap;
    view.txtName.text = skill.getName();
    view.txtLevel.text = LMgr.Targs(LEVEL, skill.level);
    view.txtExDesc.text = canRise ? LMgr.Targs(CAP, cap) : LMgr.TN(AT_CAP);
    view.btnOneKey.enabled = canRise && ownedOf(this.items) > 0;
    this.icon.setData(skill.cfgID, skill.level);
    const describe = (level: number): string =>
      getHeroSkillDesc(heroId, skill.cfgID, level, ColorDef.defaule_type.green_3);
    view.txtDesc.text = describe(skill.level);
    const row = skillLevelRow(skill.cfgID, skill.level);
    const hasNext = skillLevelRow(skill.cfgID, skill.level + 1) !== undefined;
    view.IsMaxLevel.selectedIndex = hasNext ? 0 : 1;
    view.txtDescNext.text = hasNext ? LMgr.Targs(NEXT, describe(skill.level + 1)) : '';
    if (row && canRise && hasNext) showBar(view, skill.exp, row.Exp);
    else showFullBar(view);
    view.lstItems.itemCount = this.items.length;
  }

  private use(index: number, count: number, kind: ExpItemType): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    const skill = hero?.lstSkills[this.slot];
    const [item = 0, each = 0] = this.items[index] ?? [];
    if (!hero || !skill || count <= 0 || kind !== ExpItemType.SKILL_EXP) return;
    if (skill.level >= capOf(hero) || leftOver(skill, capOf(hero), each * count) > 0) {
      tell(FULL);
      this.icons[index]?.refuse();
      return;
    }
    HeroAddExpLabel.float(this.view.comSpace, each * count);
    const counts = countsOf(Global.it().getHeroUpgradeSkillItems(), [[item, count]]);
    HeroMgr.it().sendHeroSkillUpgrade(this.heroId, this.slot, counts);
  }
}

const capOf = (hero: HeroInfoData): number => Global.it().getHeroSkillMaxLevelByStar(hero.starBig);

/** What would not fit into the bars up to the highest level's. */
function leftOver({ cfgID, level, exp }: HeroSkillInfoData, cap: number, added: number): number {
  let left = exp + added;
  for (let filled = level; filled <= cap; filled++) {
    const needed = skillLevelRow(cfgID, filled)?.Exp ?? 0;
    if (needed <= 0 || left < needed) return 0;
    left -= needed;
  }
  return left;
}
