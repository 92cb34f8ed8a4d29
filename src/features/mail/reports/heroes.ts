// Heroes as a report brings them: they may be anybody's, and look as they did then.
import { CGame } from '#core/hub/CGame';
import { LV } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getItemName } from '#data/items/names';
import type { PVPMailReportInfo } from '#protocol/index';
import type { UI_HeroSingleCell, UI_HeroSkillInfo, UI_MailHeroInfoCom } from '#ui/bindings/MailRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { UIComponent } from '#ui/framework/UIComponent';

export type ReportHero = NonNullable<PVPMailReportInfo['Hero']>[number];

const SKILLS = 23434;

/** A tap tells more of him. */
export class ReportHeroIcon extends CHeroIcon {
  private hero: ReportHero | null = null;

  override onInit(): void {
    super.onInit();
    this.setClickFunc(() => this.hero && CGame.ui.showPanel('MailHeroInfoWnd', this.hero), this, []);
  }

  /** Nobody is in an empty slot. */
  showHero(hero: ReportHero | null | undefined): void {
    this.hero = hero && hero.Id > 0 ? hero : null;
    if (this.hero) this.setData(this.hero.Id, { checkOwn: false, star: this.hero.Star, level: this.hero.Lv });
    else this.clean();
  }
}

export function showSkill(
  { txtName, txtLev }: UI_HeroSkillInfo,
  skill: { Id: number; Lv: number } | undefined,
  level: (lv: number) => string,
): void {
  const isThere = skill !== undefined && skill.Id > 0;
  txtName.text = isThere ? getItemName(skill.Id) : '';
  txtLev.text = isThere ? level(skill.Lv) : '';
}

export class MailFightHeroInfo extends UIComponent<UI_HeroSingleCell> {
  private icon!: ReportHeroIcon;

  override onInit(): void {
    this.icon = this.own(ReportHeroIcon.on(this.view.heroIcon));
    this.captions({ txtTitle: SKILLS });
  }

  /** The first skill is the hero's own: everybody knows it. */
  setData(hero: ReportHero | null): void {
    const { skill1, skill2, skill3, skill4 } = this.view;
    this.icon.showHero(hero);
    for (const [i, row] of [skill1, skill2, skill3, skill4].entries())
      showSkill(row, hero?.Skills?.[i + 1], (lv) => LMgr.Targs(LV, lv));
    this.isVisible = hero !== null;
  }

  clean(): void {
    this.setData(null);
  }
}

const TITLE = 23432;
const SLOTS = 2;

export class MailFightHeroInfoList extends UIComponent<UI_MailHeroInfoCom> {
  private left: MailFightHeroInfo[] = [];
  private right: MailFightHeroInfo[] = [];

  override onInit(): void {
    const { leftHero1, leftHero2, rightHero1, rightHero2 } = this.view;
    const on = (view: UI_HeroSingleCell): MailFightHeroInfo => this.own(MailFightHeroInfo.on(view));
    this.left = [on(leftHero1), on(leftHero2)];
    this.right = [on(rightHero1), on(rightHero2)];
    this.captions({ txtTitle: TITLE });
  }

  setData(left: PVPMailReportInfo | null, right: PVPMailReportInfo | null): void {
    const sides = [
      [this.left, heroesOf(left)],
      [this.right, heroesOf(right)],
    ] as const;
    for (const [cells, heroes] of sides)
      for (const [i, cell] of cells.entries()) cell.setData(heroes[i] ?? null);
    this.isVisible = sides.some(([, heroes]) => heroes.length > 0);
  }
}

const heroesOf = (side: PVPMailReportInfo | null): ReportHero[] =>
  (side?.Hero ?? []).slice(0, SLOTS).filter(({ Id }) => Id > 0);
