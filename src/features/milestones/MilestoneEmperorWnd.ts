// Who held the capital when the last goal ended.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { MilestoneData } from '#data/milestones/MilestoneData';
import { ConstUI } from '#types/ConstUI';
import { UI_MilestoneEmperorWnd } from '#ui/bindings/MilestoneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const ABOUT = 54312;
const NOBODY = 23084;
const CAPITAL = 3;

/** Pages of `State`. */
const enum Holder {
  Nobody = 0,
  Player = 1,
  Alliance = 2,
}

export class MilestoneEmperorWnd extends UIWindow<UI_MilestoneEmperorWnd> {
  static {
    this.register(UI_MilestoneEmperorWnd, { title: 54311 });
  }

  /** `at`: place of the goal among all. */
  override onInit(at: number): void {
    const { view } = this;
    this.captions({ des: ABOUT });
    view.loadBg.url = 'milestoneEBg_1_png';
    view.loadEmperorIcon.url = 'milestoneEBg_2_png';
    const capital = csvMgr.getCsvDataArray('FamousCity')?.find(({ Type }) => Type === CAPITAL);
    if (capital) {
      view.loadName.url = ConstUI.getEmperorCityNameIcon(capital.Id);
      view.loadBg_2.url = ConstUI.getEmperorCityNameBgIcon(capital.Type);
    }
    this.showHolder(at);
  }

  private showHolder(at: number): void {
    const { State, desStr, playerCell, gangIcon } = this.view;
    const id = MilestoneData.it().getMilestoneAllArrayCfgData()[at]?.cfg.Id ?? 0;
    const record = MilestoneData.it()
      .getServerAllData()
      .find(({ Id }) => Id === id);
    const isOver = record !== undefined && CGame.time.serverTime > record.CloseTime;
    const [ruler, alliance] = isOver ? [record.UserRank?.[0], record.GangRank?.[0]] : [];
    State.selectedIndex = alliance ? Holder.Alliance : ruler ? Holder.Player : Holder.Nobody;
    desStr.text = alliance?.Name ?? ruler?.N ?? LMgr.TN(NOBODY);
    const head = this.own(ComPlayerHeadIcon.on(playerCell));
    const emblem = this.own(ComUnionIcon.on(gangIcon));
    if (ruler) head.setIcon(getPlayerHeadUrl(ruler.H));
    if (alliance) emblem.setIcon(alliance.Flag, alliance.Color);
  }
}
