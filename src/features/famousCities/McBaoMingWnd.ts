// The board on which the leader chooses the famous cities that his alliance will fight for. Everybody else reads it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { tell } from '#data/tell';
import { MingChenType } from '#types/cdef/world';
import { e } from '#types/events';
import { UI_McBaoMingWnd } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { citiesOfType } from './cities';
import { MCCitySelectCell } from './MCCitySelectCell';

/**
 * The keys `choose` and `read` are the two modes that `refresh` picks from; `ABOUT` has the same
 * ones, so that a single mode selects both texts.
 */
const TITLE = { choose: 51006, read: 21691 } as const;
const ABOUT = { choose: 51007, read: 21706 } as const;
const ONLY_LEADERS = 20778;
const NOT_NOW = 20779;
const SAME_CITIES = 20826;
const NOTHING_CHOSEN = 21714;
const NO_MORE = 21715;
const OURS = 21716;
const TAKEN = 21717;
const MOST = 21718;

/**
 * Two states live side by side here: `registered` is the last list that `MCData` gave, `chosen` is
 * the leader's draft, which taps change and `send` submits. On the cells, `isJoined` follows the
 * data and `isSelected` follows the draft.
 */
export class McBaoMingWnd extends UIWindow<UI_McBaoMingWnd> {
  static {
    this.register(UI_McBaoMingWnd, { closedBy: ['btnOK'] });
  }

  private cells: readonly MCCitySelectCell[] = [];
  private readonly chosen = new Set<number>();
  /** As far as the board has heard. */
  private registered: readonly number[] = [];

  override onInit(): void {
    const { view } = this;
    this.frame.setTitle(LMgr.TN(TITLE.choose));
    this.captions({ desStr_0: ABOUT.choose, desStr_1: 21705, btnSend: 51009, btnOK: 23337 });
    view.loadBg.url = 'mc_bg_3_png';
    // The order matters, because the loop below places cities by index into this array.
    this.cells = [
      ...[view.cityCell_0, view.cityCell_1, view.cityCell_2, view.cityCell_3],
      ...[view.cityCell_4, view.cityCell_5, view.cityCell_6, view.cityCell_7],
    ].map((cell) => this.own(MCCitySelectCell.on(cell)));
    for (const cell of this.cells) cell.setCallBack(this.onCity, this);
    // Great and small cities have their places by turns.
    for (const [first, type] of [MingChenType.TYPE_2, MingChenType.TYPE_1].entries())
      for (const [i, row] of citiesOfType(type).entries()) this.cells[first + 2 * i]?.setData(row);
    // Draws what is already known, so that the board isn't blank while the query is under way.
    this.refresh();
    MingChenMgr.it().sendQueryMCApply();
  }

  protected override regEvent(): void {
    this.listen(e.e32001, this.refresh);
    this.listen(e.e32002, this.refresh);
    // Here only the draft is checked against the owners; the registered list isn't merged in
    // again.
    this.listen(e.e32003, this.showChosen);
    this.listen(e.e32027, (id) => {
      for (const cell of this.cells) if (cell.getCityID() === id) cell.syncView();
    });
    this.view.btnSend.onClick(this.send, this);
  }

  private get canChoose(): boolean {
    return MCData.it().IsApplyState() && App.F.IsUnionMaster();
  }

  private refresh(): void {
    const mode = this.canChoose ? 'choose' : 'read';
    this.view.ViewModel.isOn = this.canChoose;
    this.view.desStr_0.text = LMgr.TN(ABOUT[mode]);
    this.frame.setTitle(LMgr.TN(TITLE[mode]));
    this.follow(MCData.it().applyCity);
    for (const cell of this.cells) cell.isJoined = MCData.it().IsSelfApplyCity(cell.getCityID());
    this.showChosen();
  }

  /** What is registered is chosen; what was, in another round, isn't any more. */
  private follow(registered: readonly number[]): void {
    // The old list has to go out before the new one comes in. With `registered` [3, 5] and a draft
    // of 3, 5 and 8, news of [3] drops 5 and keeps 3; 8, picked but not sent yet, stays as well.
    for (const id of this.registered) this.chosen.delete(id);
    for (const id of registered) this.chosen.add(id);
    this.registered = registered;
  }

  /**
   * Runs after every change of the draft, so a city that got an owner meanwhile can't stay
   * selected. A `Set` may lose entries while it's being walked through; the rest are still
   * visited.
   */
  private showChosen(): void {
    // Nobody can register for what has an owner by now.
    for (const id of this.chosen)
      if (!MCData.it().IsFreeCity(id) || MCData.it().IsSelfDefCity(id)) this.chosen.delete(id);
    for (const cell of this.cells) cell.isSelected = this.chosen.has(cell.getCityID());
  }

  /**
   * Members' taps do nothing. For a leader, a cell that can't be selected explains itself if the
   * city is taken or his own, and otherwise stays silent.
   */
  private onCity(cell: MCCitySelectCell): void {
    if (!this.canChoose) return;
    const id = cell.getCityID();
    if (cell.IsCanSelected) this.choose(id);
    else if (!MCData.it().IsFreeCity(id)) tell(TAKEN);
    else if (MCData.it().IsSelfDefCity(id)) tell(OURS);
  }

  private choose(id: number): void {
    const most = Global.it().getMCMaxJoinCount();
    // Taking a city out comes before the limits, so that a full draft can still be changed. There
    // are two limits: with `maxJoinCount` 1 and `most` 2, a second city gets `NO_MORE`, while a
    // draft that already has 2 gets `MOST` with the number 2.
    if (this.chosen.delete(id)) this.showChosen();
    else if (this.chosen.size < MCData.it().maxJoinCount) {
      this.chosen.add(id);
      this.showChosen();
    } else if (this.chosen.size < most) tell(NO_MORE);
    else tell(MOST, most);
  }

  private send(): void {
    const war = MCData.it();
    // Sorted by number, since the default order compares text and would put 10 before 9. An empty
    // draft is sent too, but only if the alliance has joined; otherwise the leader reads why
    // nothing went out.
    const cities = [...this.chosen].sort((a, b) => a - b);
    if (!App.F.IsUnionMaster()) tell(ONLY_LEADERS);
    else if (!war.IsApplyState()) tell(NOT_NOW);
    else if (cities.length > 0 && !war.IsApplyChanged(cities)) tell(SAME_CITIES);
    else if (cities.length > 0 || war.IsJoined()) MingChenMgr.it().sendMCApply(cities);
    else tell(war.maxJoinCount === 0 ? NO_MORE : NOTHING_CHOSEN);
  }
}
