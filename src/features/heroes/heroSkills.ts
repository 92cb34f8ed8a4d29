// Icons for the skills of a hero, slot by slot.
import { Global } from '#core/config/Global';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { UI_ComHeroSkillIcon } from '#ui/bindings/CommonRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';

type Icons = readonly CHeroSkillIcon[];

interface Views {
  skillIcon_1: UI_ComHeroSkillIcon;
  skillIcon_2: UI_ComHeroSkillIcon;
  skillIcon_3: UI_ComHeroSkillIcon;
  skillIcon_4: UI_ComHeroSkillIcon;
}

/**
 * Callers address the icons by index, so the order here is the order of slots: `skillIcon_1`
 * serves slot 0 and `skillIcon_4` slot 3.
 */
export const skillIcons = ({ skillIcon_1, skillIcon_2, skillIcon_3, skillIcon_4 }: Views): Icons =>
  [skillIcon_1, skillIcon_2, skillIcon_3, skillIcon_4].map((view, slot) => {
    const icon = CHeroSkillIcon.on(view);
    icon.viewName = `skillIcon_${slot + 1}`;
    icon.isShowName = true;
    return icon;
  });

/**
 * Goes over the icons and not over the skills, so that slots without a skill are set as well and
 * keep nothing of a hero shown before.
 */
export function showSkills(icons: Icons, hero: HeroInfoData): void {
  for (const [slot, icon] of icons.entries()) {
    icon.isVisible = slot < hero.maxSkills;
    const skill = hero.lstSkills[slot];
    const unlock = Global.it().getHeroSkillUnlockLevel(slot);
    icon.setHeroInfoData(hero);
    icon.isShowLevel = slot > 0;
    // A slot can hold an entry whose `cfgID` is 0; it counts as empty and shows the level that
    // unlocks it.
    if (skill && skill.cfgID > 0) icon.setData(skill.cfgID, skill.level);
    else icon.setUnlockFlag(hero.level >= unlock, unlock);
  }
}

/** Of a hero whom the player has yet to meet. */
export function showTableSkills(icons: Icons, row: Row<'Hero'>): void {
  const skills = listCell<number>(row.SkillId);
  for (const [slot, icon] of icons.entries()) {
    const skill = skills[slot];
    // A cell that holds 0 keeps its icon visible but locked; only slots past the end of the list
    // are hidden.
    icon.isVisible = skill !== undefined;
    icon.setHeroCfg({ cfg: row, heroLv: 1, heroStar: 0 });
    if (skill) icon.setData(skill);
    else icon.setUnlockFlag(false, Global.it().getHeroSkillUnlockLevel(slot));
  }
}
