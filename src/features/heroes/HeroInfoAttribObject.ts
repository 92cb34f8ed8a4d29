// The page of a hero's attributes, experience and skills.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LEVEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { UI_HeroInfoAttribCom } from '#ui/bindings/HeroRes';
import type { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { showExperience } from './experienceBar';
import { showSkills, skillIcons } from './heroSkills';

const SKILLS = 54730;
const ATTRIBUTES = 23321;
const MORE = 54791;
const WAR = 20512;
const GROWTH = 20513;
const SUPPORT = 20514;
const TROOPS = 21319;
/** What the window of all attributes is opened for. */
const GO_HERO = 1;

export class HeroInfoAttribObject extends UIComponent<UI_HeroInfoAttribCom> {
  static {
    register('HeroInfoAttribObject', this);
  }

  private heroId = 0;
  private icons: readonly CHeroSkillIcon[] = [];

  override onInit(): void {
    const { view } = this;
    this.icons = skillIcons(view).map((icon) => this.own(icon));
    this.captions({ desStr_0: SKILLS, desStr_1: ATTRIBUTES, btnMoreAttrib: MORE });
  }

  protected override regEvent(): void {
    const { btnAttribInfo, btnMoreAttrib } = this.view;
    btnAttribInfo.onClick(() => CGame.ui.showPanel('HeroAttribDescPanel'), this);
    btnMoreAttrib.onClick(this.showMore, this);
  }

  syncInfo(heroId: number): void {
    this.heroId = heroId;
    const hero = App.P.getHeroData().getDataByID(heroId);
    const row = csvMgr.getDataById('Hero', heroId);
    if (!hero || !row) return;
    const { view } = this;
    view.comStar.StarCount.selectedIndex = hero.starBig;
    view.txtLevel.text = LMgr.Targs(LEVEL, hero.level);
    showExperience(view, hero);
    view.txtAttrib_1.text = LMgr.Targs(WAR, hero.attWar);
    view.txtAttrib_2.text = LMgr.Targs(GROWTH, hero.attGrow);
    view.txtAttrib_3.text = LMgr.Targs(SUPPORT, hero.attAux);
    view.txtAttrib_4.text = LMgr.Targs(TROOPS, row.MarchNum);
    const more = hero.armyCount - row.MarchNum;
    view.txtAttribAdd.text = more > 0 ? `+${more}` : '';
    showSkills(this.icons, hero);
  }

  private showMore(): void {
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    if (hero) CGame.ui.showPanel('ComCheckHeroAttribInfoPanel', hero, GO_HERO);
  }
}
