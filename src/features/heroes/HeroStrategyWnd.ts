// Who a hero is, and which skills suit him.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UI_HeroStrategyWnd } from '#ui/bindings/HeroRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    HeroStrategyWnd: HeroStrategyWnd;
  }
}

const TITLE = 53623;
const STORY = 53625;
const SKILLS = 53624;

export class HeroStrategyWnd extends UIWindow<UI_HeroStrategyWnd> {
  static {
    register('HeroStrategyWnd', this);
  }

  constructor() {
    super(UI_HeroStrategyWnd);
  }

  override onInit(heroId: number): void {
    const { comPanel, bgMask, heroStrategyCell: cell } = this.view;
    this.own(CommonWindow.on(comPanel, LMgr.TN(TITLE), this));
    bgMask.onClick(this.hiddenSelf, this);
    cell.titleCell_0.title = LMgr.TN(STORY);
    cell.titleCell_1.title = LMgr.TN(SKILLS);
    const row = csvMgr.getDataById('Hero', heroId);
    if (!row) return;
    const skills = listCell<number>(row.TJSkills);
    cell.desStr.text = LMgr.TC(row.HeroDes);
    this.rowsOf(cell.skillList, CHeroSkillIcon, (icon, skill) => {
      icon.isShowName = true;
      icon.isShowLevel = false;
      icon.setHeroCfg({ cfg: row, heroLv: 1, heroStar: 0 });
      icon.setData(skill, 1);
    })(skills);
  }
}
