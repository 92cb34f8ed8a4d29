// A skill of a hero, or its slot: locked until a level, open for a book, or filled. A tap tells what the skill does.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { type ItemInfo, itemInfo } from '#data/items/itemInfo';
import { Item_Type } from '#protocol/index';
import type { UI_ComHeroSkillIcon } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIComponent } from '#ui/framework/UIComponent';
import { levelText } from './heroLooks';

/**
 * Draws a hero's skill slot and opens the skill's description on a tap. setData and setUnlockFlag
 * only store what the slot is and then call draw, which derives the whole view from the fields.
 * The hero may be set before or after the skill, since he is used only at the tap. Without a hero
 * no description opens, but the callback still runs.
 */
const OPEN = 20527;
const FROM_LEVEL = 20528;
const NONE = 51902;
/** By `LearnModel`. */
const LEARNING: readonly (TextKey | 0)[] = [0, 54676, 54677];
const TYPES = 3;

/** Pages of `ActModel`. */
const enum Slot {
  Locked = 0,
  Open = 1,
  Skill = 2,
  /**
   * Never stored in the slot field: draw shows it for a skill that can't be found.
   */
  None = 3,
}

/** A hero that the player doesn't own, as he is shown. */
export interface ShownHero {
  cfg: Row<'Hero'>;
  heroLv: number;
  heroStar: number;
}

export class CHeroSkillIcon extends UIComponent<UI_ComHeroSkillIcon> {
  static {
    register('CHeroSkillIcon', this);
  }

  private slot = Slot.Locked;
  private unlockLevel = 0;
  private skillId = 0;
  private level = 0;
  isShowDefaultTip = true;
  private showsType = false;
  private selected = false;
  private isFragment = false;
  private ownHero: HeroInfoData | null = null;
  private shownHero: ShownHero | null = null;
  private onTap: ((skillId: number) => unknown) | null = null;

  protected override regEvent(): void {
    this.view.onClick(this.tapped, this);
  }

  protected override onShowDone(): void {
    this.draw();
  }

  setData(skillId: number, level = 0): void {
    this.slot = Slot.Skill;
    this.skillId = skillId;
    this.level = level;
    this.draw();
  }

  /** An empty slot. */
  setUnlockFlag(isUnlocked: boolean, unlockLevel = 0): void {
    this.slot = isUnlocked ? Slot.Open : Slot.Locked;
    this.unlockLevel = unlockLevel;
    this.draw();
  }

  /** Whose skill it is, for what is told about it: the player's hero, or another. */
  setHeroInfoData(hero: HeroInfoData | null): void {
    // Null keeps the hero set before, so this can't be used to forget him. setHeroCfg does the
    // same for the other hero.
    this.ownHero = hero ?? this.ownHero;
  }

  setHeroCfg(hero: ShownHero | null): void {
    this.shownHero = hero ?? this.shownHero;
  }

  private draw(): void {
    const { view } = this;
    // Stays undefined for an empty slot even if skillId still holds an earlier skill, and this
    // blanks the picture, quality and level below.
    const skill = this.slot === Slot.Skill ? itemInfo(this.skillId) : undefined;
    view.Quality.selectedIndex = skill?.quality ?? 0;
    view.SkillType.selectedIndex = skill && this.showsType ? typeOf(skill) : 0;
    view.imgLoader.url = skill?.row.Icon ?? '';
    view.txtLevel.text = skill ? levelText(this.level) : '';
    // A slot that should hold a skill for which itemInfo finds nothing takes the None page, and
    // nameOf gives it the matching text.
    view.ActModel.selectedIndex = this.slot === Slot.Skill && !skill ? Slot.None : this.slot;
    view.txtName.text = this.nameOf(skill);
  }

  private nameOf(skill: ItemInfo | undefined): string {
    if (skill) return LMgr.TC(skill.row.Name);
    if (this.slot === Slot.Open) return LMgr.TN(OPEN);
    return this.slot === Slot.Locked ? LMgr.Targs(FROM_LEVEL, this.unlockLevel) : LMgr.TN(NONE);
  }

  // ---- looks -------------------------------------------------------------------------------------------------------

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  set isShowLevel(shown: boolean) {
    this.view.ShowLevel.isOn = shown;
  }

  set isShowType(shown: boolean) {
    this.showsType = shown;
    // The type page depends on the skill as well, so it is worked out again by draw.
    this.draw();
  }

  /** Selected fragments look otherwise than skills. */
  set isSelected(selected: boolean) {
    this.selected = selected;
    // Page 0 is not selected, 1 a selected skill, 2 a selected fragment.
    this.view.SelectedModel.selectedIndex = selected ? (this.isFragment ? 2 : 1) : 0;
  }

  setFragmentFlag(isFragment: boolean): void {
    this.isFragment = isFragment;
    this.view.IsFragment.isOn = isFragment;
    // Runs the setter again with the same value so that the page follows the new kind: a selected
    // skill on page 1 moves to page 2 when it becomes a fragment.
    this.isSelected = this.selected;
  }

  setLearnModel(page: number): void {
    this.view.LearnModel.selectedIndex = page;
    const text = LEARNING[page];
    this.view.txtState.text = LMgr.TN(text);
  }

  setClickFunc(call: (skillId: number) => unknown, owner: object): void {
    this.onTap = (skillId) => call.call(owner, skillId);
  }

  private tapped(): void {
    const { ownHero, shownHero, skillId, level, view } = this;
    // The page is tested besides the id because setUnlockFlag leaves skillId as it was, and an
    // unknown skill has the None page.
    const isSkill = view.ActModel.selectedIndex === Slot.Skill && skillId > 0;
    if (this.isShowDefaultTip && isSkill && (ownHero || shownHero)) {
      const corner = view.localToGlobal(0, 0);
      // Both heroes are passed, and either may be null. The corner gives the panel the icon's
      // position on the stage.
      CGame.ui.showPanel('TipHeroSkillDescPanel', ownHero, skillId, level, corner, shownHero);
    }
    // Runs for locked and open slots too, so the receiver must not take the id as proof of a
    // filled slot.
    this.onTap?.(skillId);
  }

  protected override onDestroyChildren(): void {
    this.onTap = null;
  }
}

/**
 * Only skills of type 1 to 3 have a page of their own: an itemType of 4, or an item that is no
 * skill, gives page 0.
 */
const typeOf = ({ type, itemType }: ItemInfo): number =>
  type === Item_Type.Skill && itemType >= 1 && itemType <= TYPES ? itemType : 0;
