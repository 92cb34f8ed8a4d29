// A hero of a report: how strong he was, and his skills.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { starsOf } from '#data/heroes/stars';
import { UI_MailHeroInfoWnd } from '#ui/bindings/MailRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import type { ReportHero } from './reports/heroes';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    MailHeroInfoWnd: MailHeroInfoWnd;
  }
}

const TITLE = 20708;

export class MailHeroInfoWnd extends UIWindow<UI_MailHeroInfoWnd> {
  static {
    register('MailHeroInfoWnd', this);
  }

  constructor() {
    super(UI_MailHeroInfoWnd);
  }

  override onInit(hero: ReportHero): void {
    const { comPanel, bgMask, adLoader, heroIcon } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    bgMask.onClick(this.hiddenSelf, this);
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
      bar.max = most[i] || 1;
      bar.value = Attr[i] ?? 0;
    }
  }

  private showSkills({ Id, Star, Lv, Skills = [] }: ReportHero): void {
    const cfg = csvMgr.getDataById('Hero', Id);
    const { skillIcon1, skillIcon2, skillIcon3, skillIcon4 } = this.view;
    for (const [slot, view] of [skillIcon1, skillIcon2, skillIcon3, skillIcon4].entries()) {
      const icon = this.own(CHeroSkillIcon.on(view));
      icon.isShowName = true;
      const skill = Skills[slot];
      const from = Global.it().getHeroSkillUnlockLevel(slot) ?? 0;
      if (skill && skill.Id > 0) icon.setData(skill.Id, skill.Lv);
      else icon.setUnlockFlag(Lv >= from, from);
      if (cfg) icon.setHeroCfg({ cfg, heroLv: Lv, heroStar: Star });
    }
  }
}

/** What a hero with these stars can reach: war, growth, support. */
function mostOf(heroId: number, star: number): number[] {
  const row = csvMgr.getDataById('Hero', heroId);
  if (!row) return [];
  const level = Global.it().getHeroMaxLevelByStar(starsOf(star)) ?? 0;
  const growth = listCell<readonly number[]>(row.StarAttr)[star] ?? [];
  return listCell<number>(row.BaseAttr).map((base, i) =>
    growth[i] === undefined ? 0 : base + growth[i] * level,
  );
}
