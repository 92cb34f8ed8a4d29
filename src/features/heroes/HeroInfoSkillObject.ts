// The page of a hero's four skills: his own, and those that he has learned or can learn.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { UI_HeroInfoSkillCom, UI_HeroSkillUpgradeIcon } from '#ui/bindings/HeroRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Fills four skill slots for one hero and opens the panels for learning or raising a skill. slotOf
 * turns the hero's data into one of five states, and the controller page, the texts and the look
 * of the icon follow from it. The page's syncInfo passes the hero and a slot number to each icon,
 * which keeps both for its buttons. Nothing here listens for events, so a changed skill shows
 * after the next syncInfo.
 */
const TITLE = 54797;
const LIBRARY = 20653;
const RAISE = 20134;
const LEARN = 23336;
const FROM_LEVEL = 20528;
const NO_SLOT = 54814;
const CAN_RISE = 54815;
const CAN_LEARN = 54677;

/** Pages of `ActType`. */
const enum Slot {
  None = 0,
  Own = 1,
  Learned = 2,
  Locked = 3,
  Open = 4,
}

/**
 * The order of the tests matters. With maxSkills at 3, slot 3 is None whatever the level; slot 0
 * is Own without a look at the unlock level; and a learned skill stays Learned even if the hero is
 * below that level.
 */
function slotOf(hero: HeroInfoData, slot: number): Slot {
  if (slot >= hero.maxSkills) return Slot.None;
  if (slot === 0) return Slot.Own;
  // A slot without an entry and an entry whose cfgID is 0 both count as empty.
  if (hero.lstSkills[slot]?.cfgID) return Slot.Learned;
  // Reaching the level is enough: with an unlock level of 20, a hero of 20 gets Open and one of 19
  // gets Locked.
  return hero.level >= Global.it().getHeroSkillUnlockLevel(slot) ? Slot.Open : Slot.Locked;
}

export class HeroInfoSkillUpgradeIcon extends UIComponent<UI_HeroSkillUpgradeIcon> {
  static {
    register('HeroInfoSkillUpgradeIcon', this);
  }

  private heroId = 0;
  private slot = 0;
  private icon!: CHeroSkillIcon;

  override onInit(): void {
    const { skillIcon } = this.view;
    this.icon = this.own(CHeroSkillIcon.on(skillIcon));
    this.captions({ btnUpgrade: RAISE, btnLearn: LEARN });
  }

  protected override regEvent(): void {
    const { btnUpgrade, btnLearn } = this.view;
    // Extra arguments go before the hero and the slot, so the learn panel gets 1, hero, slot. Both
    // fields are read at the click and follow the latest setData.
    const open = (window: string, ...args: number[]): unknown =>
      CGame.ui.showPanelByName(window, [...args, this.heroId, this.slot]);
    btnUpgrade.onClick(() => open('HeroSkillUpgradeLevelPanel'), this);
    btnLearn.onClick(() => open('HeroSkillLearnPanel', 1), this);
  }

  setData(heroId: number, slot: number): void {
    this.heroId = heroId;
    this.slot = slot;
    const hero = App.P.getHeroData().getDataByID(heroId);
    if (!hero) return;
    const { view, icon } = this;
    const unlock = Global.it().getHeroSkillUnlockLevel(slot);
    const kind = slotOf(hero, slot);
    const skill = hero.lstSkills[slot];
    // The state itself is the page number, so the values of Slot must match the controller's
    // pages.
    view.ActType.selectedIndex = kind;
    view.txtDesc.text = describe(kind, unlock);
    view.txtMaxLev.text = kind === Slot.Open ? LMgr.TN(CAN_LEARN) : '';
    // His own skill shows its name without a level; a learned one shows both.
    icon.isShowLevel = kind !== Slot.Own;
    icon.isShowName = kind === Slot.Own || kind === Slot.Learned;
    icon.setHeroInfoData(hero);
    // An empty slot has no skill to draw and gets the unlock mark and level instead; None gets
    // neither call.
    if (kind === Slot.Open || kind === Slot.Locked) icon.setUnlockFlag(kind === Slot.Open, unlock);
    else if (skill && kind !== Slot.None) icon.setData(skill.cfgID, skill.level);
  }
}

/**
 * Own and Open give an empty text; the words for Open stand in txtMaxLev.
 */
function describe(kind: Slot, unlock: number): string {
  if (kind === Slot.None) return LMgr.TN(NO_SLOT);
  if (kind === Slot.Learned) return LMgr.TN(CAN_RISE);
  return kind === Slot.Locked ? LMgr.Targs(FROM_LEVEL, unlock) : '';
}

export class HeroInfoSkillObject extends UIComponent<UI_HeroInfoSkillCom> {
  static {
    register('HeroInfoSkillObject', this);
  }

  private heroId = 0;
  private slots: readonly HeroInfoSkillUpgradeIcon[] = [];

  override onInit(): void {
    const { Skill1, Skill2, Skill3, Skill4 } = this.view;
    // The place in this array is the slot that setData gets, from 0, while the viewName counts
    // from 1: Skill1 is slot 0 and skill_icon_1.
    this.slots = [Skill1, Skill2, Skill3, Skill4].map((view, slot) => {
      const icon = this.own(HeroInfoSkillUpgradeIcon.on(view));
      icon.viewName = `skill_icon_${slot + 1}`;
      return icon;
    });
    this.captions({ desStr: TITLE, btnLiboary: LIBRARY });
  }

  protected override regEvent(): void {
    const open = (): unknown => CGame.ui.showPanel('HeroSkillLearnPanel', 2, this.heroId, 0);
    this.view.btnLiboary.onClick(open, this);
  }

  syncInfo(heroId: number): void {
    this.heroId = heroId;
    for (const [slot, icon] of this.slots.entries()) icon.setData(heroId, slot);
  }
}
