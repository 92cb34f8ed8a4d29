// A team on its way: what it does, its heroes, its beast and its troops. It can be folded.
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { describeMarch } from '#map/data/describeMarch';
import type { PVPBattleArm, PVPBattleInfo } from '#protocol/index';
import type { OwnMarch } from '#types/records';
import type { UI_SchoolYardFightTeamCell } from '#ui/bindings/SceneRes';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { CPlayerTalentIcon } from '#ui/common/icons/CPlayerTalentIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const NUMBER_SIZE = 22;
/**
 * Heights of the whole cell in both states; showFold switches between them and leaves the width
 * alone.
 */
const FOLDED = 72;
const OPEN = 272;

/** Pages of the arrow. */
const RIGHT = 0;
const DOWN = 1;

/**
 * One row of a panel's team list. It keeps only a march's id and looks the march up anew at each
 * drawing, so setData has to come before any drawing.
 */
export class SchoolYardFightTeamCell extends UIComponent<UI_SchoolYardFightTeamCell> {
  static {
    register('SchoolYardFightTeamCell', this);
  }

  private marchId = '';
  private showTroops!: ShowRows<PVPBattleArm>;
  private heroes: readonly CHeroIcon[] = [];
  private beast!: ComGodBeastIcon;
  private onFold: () => unknown = () => {};

  /** Those that are folded, by their marches' ids. */
  private folded!: Set<string>;

  /**
   * The set belongs to the panel and is shared by its rows. Folding therefore sticks to a march
   * and not to the cell that happens to show it.
   */
  override onInit(folded: Set<string>): void {
    const { view } = this;
    this.folded = folded;
    this.heroes = [view.comHero1, view.comHero2].map((card) => this.own(CHeroIcon.on(card)));
    this.beast = this.own(ComGodBeastIcon.on(view.comGodBeastA));
    this.own(CPlayerTalentIcon.on(view.iconTalent)).showSetView();
    view.iconTalent.visible = false;
    this.showTroops = this.rowsOf(view.lstArms, CArmyIcon, this.drawTroops);
  }

  protected override regEvent(): void {
    this.view.btnTitle.onClick(this.fold, this);
  }

  /** Called when it has folded or unfolded. */
  setChangeFunc(call: () => unknown, owner: object): void {
    this.onFold = () => call.call(owner);
  }

  /**
   * The id is stored first because both showFold and draw read it.
   */
  setData({ objID }: OwnMarch): void {
    this.marchId = objID;
    this.showFold();
    this.draw();
  }

  private draw(): void {
    const march = App.M?.getSelfMarchByID(this.marchId);
    if (!march) return;
    // Details that are still lacking are asked for, and the drawing goes on with what is already
    // known.
    if (!march.isFullInfo) service('MapMgr')?.sendQueryMarchInfo(march.objID);
    this.view.txtTeamStatue.text = describeMarch(march);
    this.drawTeam(march.battleInfo);
  }

  private drawTeam(team: PVPBattleInfo | null): void {
    const { view, beast } = this;
    // Runs over the cards and not over the team's heroes, so a card without a hero is emptied and
    // keeps nothing of an earlier team.
    for (const [place, card] of this.heroes.entries()) {
      const hero = team?.Hero?.[place];
      if (hero && hero.Id > 0) card.setData(hero.Id, { picks: true });
      else card.clean();
    }
    const beastId = team?.God?.CId ?? 0;
    // An unknown team still shows the beast's empty place; a known team without a beast hides it.
    view.comGodBeastA.visible = !team || beastId > 0;
    if (beastId > 0) beast.setData(beastId, true);
    else beast.cleanData(false);
    // Plan entries without an Arm are dropped here, so they take up no row in the list.
    this.showTroops((team?.Plan ?? []).filter(({ Arm }) => Arm));
  }

  private drawTroops(icon: CArmyIcon, { Arm: arm }: PVPBattleArm): void {
    if (!arm) return;
    icon.isShowNum = icon.isShowName = true;
    icon.fontSizeNumber = NUMBER_SIZE;
    icon.setData(arm.CId, arm.Num ?? 0);
  }

  private fold(): void {
    // Set.delete tells whether the id was there. A folded team is thus unfolded by the delete
    // alone, and an open one falls through to add.
    if (!this.folded.delete(this.marchId)) this.folded.add(this.marchId);
    // The new height is set before the owner hears of it, since the panel answers by refreshing
    // its list.
    this.showFold();
    this.onFold();
  }

  private showFold(): void {
    const { view } = this;
    // Absence from the set means open, so a march seen for the first time starts unfolded.
    const isOpen = !this.folded.has(this.marchId);
    view.IsShow.isOn = isOpen;
    view.btnView.Arrow.selectedIndex = isOpen ? DOWN : RIGHT;
    view.setSize(view.width, isOpen ? OPEN : FOLDED);
  }
}
