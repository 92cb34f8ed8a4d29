// Troops of another player that defend the city, or are on their way.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { FightMgr } from '#data/battle/FightMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type { PVPBattleHero } from '#protocol/index';
import { e } from '#types/events';
import type { UI_FightHallHelpCell } from '#ui/bindings/FightRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const HERE = 54150;
const SEND_HOME = 54153;
const TROOPS = 20560;
const DETAILS = 20636;

/** Of a folded row, and below the heroes and troops of an unfolded one. */
const [FOLDED, BELOW] = [124, 14];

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

  private march: WorldMarchData | undefined;
  private head!: ComPlayerHeadIcon;
  private heroes: readonly PVPBattleHero[] = [];
  private troops: readonly Troop[] = [];
  private unfolded = new Set<string>();

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    this.captions({ btnRepat: SEND_HOME, txtTime: HERE, titleCell: DETAILS });
    this.list(view.lstArms, CAwardIcon, (icon, index) => {
      icon.setLook({ name: true, amount: true });
      const hero = this.heroes[index];
      const troop = this.troops[index - this.heroes.length];
      if (hero) icon.setHeroInfo(hero.Id, false, hero.Lv, hero.Star);
      else if (troop) icon.setArmyInfo(...troop);
    });
  }

  protected override regEvent(): void {
    const { btnRepat, btnShow, btnHidden } = this.view;
    btnRepat.onClick(() => this.march && FightMgr.it().C2SWarHallReturn(this.march.objID), this);
    btnShow.onClick(() => this.fold(false), this);
    btnHidden.onClick(() => this.fold(true), this);
    this.listen(e.e99999, this.showTime);
  }

  /** `unfolded`: whose troops the player looks at, by their marches. */
  setData(march: WorldMarchData | undefined, unfolded: Set<string>): void {
    this.march = march;
    this.unfolded = unfolded;
    const info = march?.battleInfo;
    if (!info) return;
    const { view } = this;
    this.head.setIcon(getPlayerHeadUrl(info.Base?.Head));
    view.txtName.text = LMgr.TC(info.Base?.Name ?? '');
    this.heroes = (info.Hero ?? []).filter(({ Id }) => Id > 0);
    this.troops = (info.Plan ?? [])
      .map(({ Arm }) => [Arm.CId, Arm.Num ?? 0] as const)
      .filter(([, num]) => num > 0);
    view.txtAmount.text = LMgr.Targs(
      TROOPS,
      this.troops.reduce((sum, [, num]) => sum + num, 0),
    );
    this.showTroops();
    this.showTime();
  }

  private showTroops(): void {
    const { view, march } = this;
    const { lstArms } = view;
    const isOpen = march !== undefined && this.unfolded.has(march.objID);
    view.StateControl.isOn = isOpen;
    lstArms.itemCount = isOpen ? this.heroes.length + this.troops.length : 0;
    lstArms.height = lstArms.rowsHeight;
    view.height = isOpen ? lstArms.y + lstArms.rowsHeight + BELOW : FOLDED;
  }

  /** The window lays its rows out anew. */
  private fold(isFolded: boolean): void {
    if (!this.march) return;
    if (isFolded) this.unfolded.delete(this.march.objID);
    else this.unfolded.add(this.march.objID);
    CGame.dispatchEvent(e.e26010);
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
