// A hero of a report: how strong he was, and his skills.
import { Global } from '#core/config/Global';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { starsOf } from '#data/heroes/stars';
import { UI_MailHeroInfoWnd } from '#ui/bindings/MailRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import type { ReportHero } from './reports/heroes';

/**
 * Draws from the hero that the report carries, together with the tables. The player's own heroes
 * aren't consulted, hence `checkOwn: false`.
 */
export class MailHeroInfoWnd extends UIWindow<UI_MailHeroInfoWnd> {
  static {
    this.register(UI_MailHeroInfoWnd, { title: 20708, closedBy: ['bgMask'] });
  }

  override onInit(hero: ReportHero): void {
    const { adLoader, heroIcon } = this.view;
    this.captions({
      txtInfo_1: 23433,
      txtInfo_2: 23434,
      txtInfo_3: 23435,
      txtInfo_4: 23436,
      txtInfo_5: 23437,
    });
    adLoader.url = 'mailBanner_3_png';
    this.own(CHeroIcon.on(heroIcon)).setData(hero.Id, { checkOwn: false, star: hero.Star, level: hero.Lv });
    this.showAttributes(hero);
    this.showSkills(hero);
  }

  /**
   * A report without `Attr` counts as three zeros. The order of the values is that of the bars:
   * war, growth, support.
   */
  private showAttributes({ Id, Star, Attr = [0, 0, 0] }: ReportHero): void {
    const { barWar, barGrow, barAux, txtWar, txtGrow, txtAux } = this.view;
    const most = mostOf(Id, Star);
    const shown = [
      [barWar, txtWar],
      [barGrow, txtGrow],
      [barAux, txtAux],
    ] as const;
    for (const [i, [bar, text]] of shown.entries()) {
      text.text = Attr[i] ?? 0;
      // The maximum is 1 where `mostOf` has no value or zero, so the bar never gets an empty
      // range.
      bar.max = most[i] || 1;
      bar.value = Attr[i] ?? 0;
    }
  }

  private showSkills({ Id, Star, Lv, Skills = [] }: ReportHero): void {
    const cfg = csvMgr.getDataById('Hero', Id);
    const { skillIcon1, skillIcon2, skillIcon3, skillIcon4 } = this.view;
    // The index is the slot, both in `Skills` and for the unlock level. A slot without a skill
    // shows whether it is open: if it unlocks at level 10, a hero of level 8 gives
    // `setUnlockFlag(false, 10)`.
    for (const [slot, view] of [skillIcon1, skillIcon2, skillIcon3, skillIcon4].entries()) {
      const icon = this.own(CHeroSkillIcon.on(view));
      icon.isShowName = true;
      const skill = Skills[slot];
      const from = Global.it().getHeroSkillUnlockLevel(slot);
      if (skill && skill.Id > 0) icon.setData(skill.Id, skill.Lv);
      else icon.setUnlockFlag(Lv >= from, from);
      if (cfg) icon.setHeroCfg({ cfg, heroLv: Lv, heroStar: Star });
    }
  }
}

/** What a hero with these stars can reach: war, growth, support. */
function mostOf(heroId: number, star: number): number[] {
  // Base plus growth for each level, at the highest level these stars allow. A base of 50 with a
  // growth of 2 and level 40 gives 130. `StarAttr` is indexed by the raw `star`, while the level
  // limit wants it converted by `starsOf`. A value without growth becomes 0.
  const row = csvMgr.getDataById('Hero', heroId);
  if (!row) return [];
  const level = Global.it().getHeroMaxLevelByStar(starsOf(star));
  const growth = listCell<readonly number[]>(row.StarAttr)[star] ?? [];
  return listCell<number>(row.BaseAttr).map((base, i) =>
    growth[i] === undefined ? 0 : base + growth[i] * level,
  );
}
