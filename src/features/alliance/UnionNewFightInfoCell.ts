// An army in a fight of the alliance. It opens to show its heroes and troops; who leads can send it home.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { ArmyGrid } from '#features/world/armies/ArmyGrid';
import { worldMarches } from '#map/data/worldMarches';
import { MapMgr } from '#map/messages/MapMgr';
import { ArrowType, type MarchData } from '#protocol/index';
import { e } from '#types/events';
import type { UI_FightInfoPlayerCell } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

const SEND_HOME = 23127;
const ARMY = 23128;
const WAITS = 23129;
const SOLDIERS = 21045;
const ASK = 54137;
const SENDING = 54138;

/**
 * Parts of the cell's height, which `fit` adds up. Open with two rows of troops it is 166 + 2 ×
 * 160 + 12 = 498; closed it stays 132, however many rows there are.
 */
const HEIGHT = { closed: 132, above: 166, line: 160, below: 12 } as const;

/**
 * `setData` hands over the march, and that object feeds the name, the head and the clock. The
 * troops come from the entry with the same id in `worldMarches`, which may be filled in later, so
 * `showArmy` runs again whenever e20037 names this march.
 */
export class UnionNewFightInfoCell extends UIComponent<UI_FightInfoPlayerCell> {
  private march: MarchData | null = null;
  private rallyId = '';
  private head!: ComPlayerHeadIcon;
  private army!: ArmyGrid;

  override onInit(): void {
    const { headCell, lstArms } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(headCell));
    this.army = new ArmyGrid(lstArms);
    // The grid has to exist by now, because its `draw` is what fills the icons of the list.
    this.list(lstArms, CAwardIcon, this.army.draw);
    this.captions({ paiQianBtn: SEND_HOME, txtTitle: ARMY, desStr: WAITS });
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e99999, this.tick);
    // The event comes with an id, and other marches can raise it too, so only a match with the
    // march shown here leads to a redraw.
    this.listen(e.e20037, ({ objID }) => objID === this.march?.Id && this.showArmy());
    view.onClick(this.turn, this);
    view.paiQianBtn.onClick(this.askSendHome, this);
  }

  /**
   * Ends with `showArmy` and `tick`, so a row that gets another march shows its troops and time at
   * once and doesn't wait for the next event.
   */
  setData(rallyId: string, march: MarchData, mayCommand = false): void {
    const { view } = this;
    this.rallyId = rallyId;
    this.march = march;
    view.ActModel.isOn = mayCommand;
    view.txtName.text = march.GangId > 0 ? LMgr.Targs(TAGGED, march.GangCode, march.UName) : march.UName;
    this.head.setIcon(getPlayerHeadUrl(march.UHead));
    this.head.setPlayerLv(march.ULv);
    this.showArmy();
    this.tick();
  }

  private showArmy(): void {
    const march = worldMarches.getWorldMarchByID(this.march?.Id ?? '');
    if (!march) return;
    // The details are asked for, but what is known already gets drawn below without waiting for
    // them.
    if (!march.isFullInfo) MapMgr.it().sendQueryMarchInfo(march.objID);
    // Comes before the count and `fit`, since both read the grid: `soldiers` for the text and
    // `rows` for the height.
    this.army.show(march);
    this.view.txtCount.text = LMgr.Targs(SOLDIERS, this.army.soldiers);
    this.fit();
  }

  private tick(): void {
    const { march, view } = this;
    if (!march) return;
    view.IsStop.isOn = march.Arrow === ArrowType.Stop;
    // Never below 0, so the bar stops when it is full. With `Sec` 60 and 15 seconds left it stands
    // at 45; after the arrival it stays at 60.
    const left = Math.max(0, App.U.getMarchLastSec(march, false));
    view.probar.max = march.Sec;
    view.probar.value = march.Sec - left;
    view.probar.titleStr.text = CGame.time.formatSec(left);
  }

  private turn(): void {
    this.view.IsOpen.isOn = !this.view.IsOpen.isOn;
    this.fit();
  }

  private fit(): void {
    const { IsOpen, lstArms } = this.view;
    const lines = HEIGHT.line * this.army.rows;
    // The list gets its full height even in a closed cell; only the height of the cell depends on
    // `IsOpen`.
    lstArms.height = lines;
    this.view.height = IsOpen.isOn ? HEIGHT.above + lines + HEIGHT.below : HEIGHT.closed;
  }

  private askSendHome(): void {
    const { march, rallyId } = this;
    if (!march) return;
    // Uses the march and the rally as they were when the question was put. If the row gets another
    // march before the answer, the army he was asked about is still the one sent home.
    const onOk = (): void => UnionMgr.it().C2SMusterReturn(rallyId, march.Id);
    CommonTip.showTip({ text: LMgr.TN(ASK), title: LMgr.TN(SENDING), type: TipType.TIP_TYPE_2, onOk });
  }
}
