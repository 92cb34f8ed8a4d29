// Who has governed a famous city, the one who did it most often on top.
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { FamousCityOwner, Received } from '#protocol/index';
import { e } from '#types/events';
import { type UI_MCTaiShouCell, UI_McTaiShouListWnd } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { cityRow, guardOf } from './cities';

type Governor = Received<FamousCityOwner>;

const TERMS = 20803;
const SINCE = 20804;
const GUARD = 20815;

/**
 * Governors come with event 32005 as one list. `show` takes the one with the highest `Num` for the
 * head of the window and leaves the others to the list below, in the order in which they came.
 */
export class McTaiShouListWnd extends UIWindow<UI_McTaiShouListWnd> {
  static {
    this.register(UI_McTaiShouListWnd, { title: 20753 });
  }

  private city = 0;
  private head!: ComPlayerHeadIcon;
  private showOthers!: ShowRows<Governor>;

  override onInit(city = 0): void {
    const { view } = this;
    this.city = city;
    this.captions({ noDateStr_1: 23084, desStr_1: 23085 });
    view.txtCityName.text = LMgr.TC(cityRow(city)?.Name ?? '');
    view.loadBg.url = 'mc_bg_2_png';
    this.head = this.own(ComPlayerHeadIcon.on(view.headIR));
    view.tsList.setVirtual();
    // The row class is declared further down. That works because it's first touched when a window
    // opens, long after the module has been evaluated.
    this.showOthers = this.rowsOf(view.tsList, MCTaiShouCell, this.drawGovernor);
    // Puts the window into its empty state until the answer comes, with both `curState` and
    // `ShowList` off.
    this.show([]);
    MingChenMgr.it().sendQueryCityOwnerInfo(city);
  }

  protected override regEvent(): void {
    this.listen(e.e32005, this.show);
  }

  private show(governors: readonly Governor[]): void {
    const { view } = this;
    // The leading 0 is the result for an empty list, where `Math.max` alone would give -Infinity.
    // A missing `Num` counts as 0 here and in the next line.
    const most = Math.max(0, ...governors.map(({ Num = 0 }) => Num));
    // In a tie the earlier one wins: of 2, 5 and 5 the second entry goes on top, and the list
    // keeps 2 and the other 5.
    const first = governors.find(({ Num = 0 }) => Num === most);
    // Compares the objects themselves, not their numbers, so that a governor with an equal `Num`
    // isn't dropped along with the first.
    const others = governors.filter((governor) => governor !== first);
    view.curState.isOn = Boolean(first?.UName);
    view.ShowList.isOn = others.length > 0;
    this.showOthers(others);
    // From here on a name is certain. Without one the head keeps its old contents, and `curState`
    // is already off.
    if (!first?.UName) return;
    this.head.setIcon(getPlayerHeadUrl(first.UHead ?? ''));
    view.txtCount.text = LMgr.Targs(TERMS, most);
    view.txtUserName.text = LMgr.Targs(TAGGED, first.GCode ?? '', first.UName);
  }

  /** Without a name it was the city's own guard. */
  private drawGovernor(row: MCTaiShouCell, { UName, UHead, GCode = '', Time = 0, Num = 0 }: Governor): void {
    // The guard is looked up only for entries without a name. If the city has no hero either, the
    // description stays empty and the picture is whatever `getPlayerHeadUrl` gives for an empty
    // text.
    const guard = UName ? null : guardOf(cityRow(this.city));
    row.setHeadIcon(guard?.HeadIcon ?? getPlayerHeadUrl(UHead ?? ''));
    row.setDesStr(
      UName ? LMgr.Targs(TAGGED, GCode, UName) : guard ? LMgr.Targs(GUARD, LMgr.TC(guard.Name)) : '',
    );
    row.setTimeStr(LMgr.Targs(SINCE, CGame.time.formatDataString(Time)));
    row.setTitle(LMgr.Targs(TERMS, Num));
  }
}

/**
 * Knows nothing of governors: `drawGovernor` prepares texts and picture, and the setters just put
 * them into their places.
 */
class MCTaiShouCell extends UIComponent<UI_MCTaiShouCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIR));
  }

  setHeadIcon(url: string): void {
    this.head.setIcon(url);
  }

  /**
   * Despite the name, this takes the line with the number of terms; the governor's or guard's name
   * goes through `setDesStr`.
   */
  setTitle(text: string): void {
    this.view.desStr_0.text = text;
  }

  setTimeStr(text: string): void {
    this.view.desStr_1.text = text;
  }

  setDesStr(text: string): void {
    this.view.desStr_2.text = text;
  }
}
