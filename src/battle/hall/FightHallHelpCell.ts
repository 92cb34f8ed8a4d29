// Troops of another player that defend the city, or are on their way.
import type { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { FightMgr } from '#data/battle/FightMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { e } from '#types/events';
import type { UI_FightHallHelpCell } from '#ui/bindings/FightRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const HERE = 54150;
const SEND_HOME = 54153;
const TROOPS = 20560;

type March = ReturnType<ReturnType<typeof App.P.getWarHall>['getGoList']>[number];
type Troop = readonly [id: number, amount: number];

/** Pages of `IsInCity`. */
const enum Where {
  Marching = 1,
  Here = 2,
}

export class FightHallHelpCell extends UIComponent<UI_FightHallHelpCell> {
  static {
    register('FightHallHelpCell', this);
  }

  private march: March | undefined;
  private head!: ComPlayerHeadIcon;
  private heroes: readonly number[] = [];
  private troops: readonly Troop[] = [];

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    this.captions({ btnRepat: SEND_HOME, txtTime: HERE });
    this.list(view.lstArms, CAwardIcon, (icon, index) => {
      const hero = this.heroes[index];
      const troop = this.troops[index - this.heroes.length];
      if (hero) icon.setHeroInfo(hero, true);
      else if (troop) icon.setArmyInfo(...troop);
    });
  }

  protected override regEvent(): void {
    this.view.btnRepat.onClick(() => this.march && FightMgr.it().C2SWarHallReturn(this.march.objID), this);
    this.listen(e.e99999, this.showTime);
  }

  setData(march: March | undefined): void {
    this.march = march;
    const info = march?.battleInfo;
    if (!info) return;
    const { view } = this;
    this.head.setIcon(getPlayerHeadUrl(info.Base?.Head));
    view.txtName.text = LMgr.TC(info.Base?.Name ?? '');
    this.heroes = (info.Hero ?? []).map(({ Id }) => Id).filter((id) => id > 0);
    this.troops = (info.Plan ?? [])
      .map(({ Arm }) => [Arm.CId, Arm.Num ?? 0] as const)
      .filter(([, num]) => num > 0);
    view.txtAmount.text = LMgr.Targs(
      TROOPS,
      this.troops.reduce((sum, [, num]) => sum + num, 0),
    );
    view.lstArms.itemCount = this.heroes.length + this.troops.length;
    this.showTime();
  }

  private showTime(): void {
    const { march, view } = this;
    if (!march) return;
    const left = march.IsStopModel ? 0 : Math.max(0, march.getLastSec());
    view.IsInCity.selectedIndex = left > 0 ? Where.Marching : Where.Here;
    if (left === 0) return;
    view.timeBar.max = march.totalSec;
    view.timeBar.value = march.totalSec - left;
    view.timeBar.titleStr.text = CGame.time.formatSec(left);
  }
}
