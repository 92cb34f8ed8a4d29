// Who a hero is, and which skills suit him.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { UI_HeroStrategyWnd } from '#ui/bindings/HeroRes';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const STORY = 53625;
const SKILLS = 53624;

export class HeroStrategyWnd extends UIWindow<UI_HeroStrategyWnd> {
  static {
    this.register(UI_HeroStrategyWnd, { title: 53623, closedBy: ['bgMask'] });
  }

  override onInit(heroId: number): void {
    const { heroStrategyCell: cell } = this.view;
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
