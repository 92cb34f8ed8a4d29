// One army of a rally. It opens to show what it consists of.
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { getPlayerHeadUrl } from '#data/items/names';
import { worldMarches } from '#map/data/worldMarches';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import type { UI_MarchInfoCell } from '#ui/bindings/SceneRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { ArmyGrid } from './ArmyGrid';

/**
 * Shows who leads a march, how many soldiers it has and, once unfolded, its heroes and troops.
 * `setMarchID` keeps only the id; `syncDisplay` looks the march up, asks for its full info if that
 * is lacking and draws what is known at once. The event with the same id draws it again. `open`
 * comes last in each pass, as it needs the rows of the filled grid.
 */
const SOLDIERS = 23255;
const TROOPS = 23254;

/**
 * Two lines of icons make an open row 200 + 2 * 160 = 520 high.
 */
const HEIGHT = { closed: 160, open: 200, line: 160 } as const;

export class MarchPlayerCell extends UIComponent<UI_MarchInfoCell> {
  static {
    register('MarchPlayerCell', this);
  }

  private id = '';
  private head!: ComPlayerHeadIcon;
  private army!: ArmyGrid;

  override onInit(): void {
    const { playerIcon, lstArms } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(playerIcon));
    this.army = new ArmyGrid(lstArms);
    this.list(lstArms, CAwardIcon, this.army.draw);
    this.captions({ txtInfo_1: SOLDIERS, txtInfo_2: TROOPS });
  }

  protected override regEvent(): void {
    const { btnShow, btnHidden, bgCom, StateType } = this.view;
    btnShow.onClick(() => this.open(true), this);
    btnHidden.onClick(() => this.open(false), this);
    bgCom.onClick(() => this.open(!StateType.isOn), this);
    this.listen(e.e20037, ({ objID }) => {
      if (objID === this.id) this.syncDisplay();
    });
  }

  setMarchID(id: string): void {
    // Has to run before the id is replaced: another march starts folded, the same one stays as it
    // was.
    if (id !== this.id) this.view.StateType.isOn = false;
    this.id = id;
    this.syncDisplay();
  }

  private syncDisplay(): void {
    const march = worldMarches.getWorldMarchByID(this.id);
    // An unknown march leaves the row untouched; the event with its id gives it another try.
    if (!march) return;
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(this.id);
    this.view.txtName.text = march.userName;
    this.head.setIcon(getPlayerHeadUrl(march.userHead));
    this.head.setPlayerLv(march.userLevel);
    this.army.show(march);
    this.view.txtCount.text = CMath.numToString(this.army.soldiers);
    this.open(this.view.StateType.isOn);
  }

  private open(isOpen: boolean): void {
    this.view.StateType.isOn = isOpen;
    const lines = HEIGHT.line * this.army.rows;
    // The list gets its full height even in a folded row; only the height of the row itself tells
    // the two states apart.
    this.view.lstArms.height = lines;
    this.view.height = isOpen ? HEIGHT.open + lines : HEIGHT.closed;
  }
}
