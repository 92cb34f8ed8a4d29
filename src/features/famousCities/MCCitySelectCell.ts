// A famous city on the board: whether it's chosen, registered, taken, and how near the alliance is to taking it.
import { GREAT_CITY, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { MCData } from '#data/famousCities/MCData';
import type { UI_McCitySelectCell } from '#ui/bindings/UnionRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { type CityRow, cityPicture, isSmall } from './cities';

/**
 * Shows one city from two sources: its table row, given once through `setData`, and its current
 * standing, which `syncView` reads from `MCData` each time it runs. The owner of the board sets
 * the choice and the registration through setters and learns of taps through the callback; the
 * cell never chooses itself. `IsCanSelected` is a result of the last `syncView`, so it is only as
 * fresh as that call.
 */
const SMALL = 20749;
const GREAT = 20750;
const TAKEN_BY_US = 21699;
const TAKEN_BY = 21700;
const VICTORIES = 21701;

/** Pages of `ActStatue`, and the ground under the city on each. */
const enum State {
  Free = 0,
  Chosen = 1,
  Taken = 2,
}
/**
 * Indexed by `State`, so the order must match it; a free city has no ground.
 */
const GROUNDS = ['', 'mcSelect_bg_png', 'mcOccupy_bg_png'] as const;

export class MCCitySelectCell extends UIComponent<UI_McCitySelectCell> {
  private row: CityRow | null = null;
  private chosen = false;
  private registered = false;
  private canChoose = false;
  /**
   * Does nothing until `setCallBack` replaces it, so a tap before that has no effect.
   */
  private onTap: (cell: this) => unknown = () => {};

  /** A place without a city stays empty. */
  override onInit(): void {
    this.isVisible = false;
  }

  protected override regEvent(): void {
    this.view.onClick(() => this.onTap(this), this);
  }

  setCallBack(call: (cell: MCCitySelectCell) => unknown, owner: object): void {
    this.onTap = call.bind(owner);
  }

  setData(row: CityRow): void {
    this.row = row;
    this.isVisible = true;
    this.viewName = `city_${row.Id}`;
    this.view.loadIcon.url = cityPicture(row);
    this.view.txtName.text = LMgr.Targs(isSmall(row) ? SMALL : GREAT, LMgr.TC(row.Name));
    this.view.txtKind.text = LMgr.TN(isSmall(row) ? SMALL_CITY : GREAT_CITY);
    this.syncView();
  }

  getCityID(): number {
    return this.row?.Id ?? 0;
  }

  get IsCanSelected(): boolean {
    return this.canChoose;
  }

  get isSelected(): boolean {
    return this.chosen;
  }

  /**
   * Redraws the whole cell, because the choice changes the ground, and that also depends on
   * whether the city is taken.
   */
  set isSelected(chosen: boolean) {
    this.chosen = chosen;
    this.syncView();
  }

  get isJoined(): boolean {
    return this.registered;
  }

  /**
   * Only flips its own sign; no other part of the view depends on registration.
   */
  set isJoined(registered: boolean) {
    this.registered = registered;
    this.view.JoinStatue.isOn = registered;
  }

  syncView(): void {
    const { view } = this;
    const city = MCData.it().getCityInfoByID(this.getCityID());
    const isTaken = city?.IsOccupy() ?? false;
    const isOurs = city?.IsSelfInCity() ?? false;
    // Taken outranks chosen: a chosen city that gets taken shows as taken, though `isSelected`
    // stays true.
    this.showState(isTaken ? State.Taken : this.chosen ? State.Chosen : State.Free);
    // Set before the early return below, so a city without data can't be chosen.
    this.canChoose = city !== null && !isTaken && !isOurs;
    if (!city) return;
    // This sign is for a city where we are present but which isn't taken yet; once it is taken,
    // the text below tells whose it is.
    view.IsOccupy.isOn = isOurs && !isTaken;
    if (!isTaken) view.txtStatue.text = LMgr.Targs(VICTORIES, city.getSelfCurrentWin(), city.maxWin);
    else view.txtStatue.text = isOurs ? LMgr.TN(TAKEN_BY_US) : LMgr.Targs(TAKEN_BY, city.gangName);
  }

  private showState(state: State): void {
    this.view.ActStatue.selectedIndex = state;
    this.view.imgStatue.url = GROUNDS[state] ?? '';
  }
}
