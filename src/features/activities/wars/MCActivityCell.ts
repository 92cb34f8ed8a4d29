// The page of the war for the famous cities: its phase, what the player can do now, and the cities of his alliance.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { MCData } from '#data/famousCities/MCData';
import { MingChenMgr } from '#data/famousCities/MingChenMgr';
import { inform, tell } from '#data/tell';
import type { Time } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_MCActivityCell } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { MCCityCell } from './MCCityCell';

/**
 * Draws the war for the famous cities and lets the player open the registration board. upData and
 * syncState ask the server for news and draw at once what MCData already holds; later events draw
 * it again. lookNow turns the phase and the player's standing into page numbers, and refresh puts
 * these on the view. The end of the phase is kept in phaseEnd for the clock.
 */
const TAB = 20746;
const RULES = 10003;
const NEXT_WAR = 21704;
const ONLY_LEADERS = 20778;
const NOT_OF_SYSTEM = 21692;

const CHOOSE = 54607;
const NOT_REGISTERED = 54608;
const JOIN_ALLIANCE = 54609;

/** Pages of `ActState`, `ShowDesc` and the button's `Model`, with their texts. */
const enum State {
  None = 0,
  Choosing = 1,
  Registered = 2,
}
/**
 * Indexed by Look.about, as BUTTON is by Look.button; a new entry needs its number added to the
 * type as well.
 */
const ABOUT = [0, CHOOSE, NOT_REGISTERED, JOIN_ALLIANCE] as const;
const BUTTON = [21691, 51003, 54610] as const;

interface Look {
  state: State;
  about: 0 | 1 | 2 | 3;
  button: 0 | 1 | 2;
}

/**
 * Decides in a fixed order: is the war open, does registration run, is the player in an alliance,
 * does he lead it. For example, a leader who hasn't registered during registration gets Choosing,
 * text 1 and button 1; once registered he gets Registered and button 2.
 */
function lookNow(): Look {
  const war = MCData.it();
  const isMember = App.P.getGangId() > 0;
  // The master of a system alliance doesn't count as a leader here, so he gets the same look as a
  // plain member.
  const leads = App.F.IsUnionMaster() && !App.P.getIsSystemFamily();
  const isIn = war.IsJoined();
  if (!war.IsActivityOpen()) return { state: State.None, about: 0, button: 0 };
  // After registration the rank of the player no longer matters, just whether his alliance is in.
  if (!war.IsApplyState())
    return isIn
      ? { state: State.Registered, about: 0, button: 0 }
      : { state: State.None, about: 2, button: 0 };
  if (!isMember) return { state: State.Choosing, about: 3, button: 0 };
  if (leads) return { state: isIn ? State.Registered : State.Choosing, about: 1, button: isIn ? 2 : 1 };
  // Plain members see the same state as their leader, but with button 0.
  return isIn
    ? { state: State.Registered, about: 0, button: 0 }
    : { state: State.Choosing, about: 1, button: 0 };
}

export class MCActivityCell extends UIComponent<UI_MCActivityCell> {
  static {
    register('MCActivityCell', this);
  }

  /**
   * The order matters to showCities: the first two are the pair, the third is the middle one.
   */
  private cities: readonly MCCityCell[] = [];
  /**
   * Zero means that no end is known, and count then leaves the clock alone.
   */
  private phaseEnd: Time = 0;

  override onInit(): void {
    const { view } = this;
    this.captions({ checkAwardBtn: 30073 });
    view.timeLoader.url = 'mc_adImage_png';
    this.cities = [view.cityCell_0, view.cityCell_1, view.cityCell_2].map((cell) =>
      this.own(MCCityCell.on(cell)),
    );
  }

  protected override regEvent(): void {
    const { checkRuleBtn, checkAwardBtn, baoMingBtn } = this.view;
    this.listen(e.e99999, this.count);
    this.listen(e.e32001, this.refresh);
    this.listen(e.e32002, this.refresh);
    this.listen(e.e32003, this.refresh);
    // The event names a city; the queries go out just for one that MCData accepts.
    this.listen(e.e32011, (city) => MCData.it().IsCanSyncInfo(city) && this.ask());
    checkRuleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    checkAwardBtn.onClick(() => CGame.ui.showPanel('CheckMcAwardWnd'), this);
    baoMingBtn.onClick(this.openBoard, this);
  }

  /** Its tab is open: whoever sees it knows of the phase. */
  upData(): void {
    if (MCData.it().isShowRedHot) MCData.it().isShowRedHot = false;
    this.syncState();
  }

  syncState(): void {
    // The answers come later, so refresh doesn't wait for them and draws the present state.
    this.ask();
    this.refresh();
  }

  private ask(): void {
    MingChenMgr.it().sendQueryMCState();
    MingChenMgr.it().sendQueryMCApply();
  }

  private refresh(): void {
    const { view } = this;
    const war = MCData.it();
    const { state, about, button } = lookNow();
    view.ShowApplyButton.isOn = App.P.getGangId() > 0;
    view.ActState.selectedIndex = state;
    view.ShowDesc.selectedIndex = about;
    view.desStr.text = LMgr.TN(ABOUT[about]);
    view.baoMingBtn.Model.selectedIndex = button;
    view.baoMingBtn.title = LMgr.TN(BUTTON[button]);
    if (war.IsActivityOpen()) {
      // The phases count from 1 and the pages from 0: phase 2 shows page 1. A closed war has no
      // step to show, so the last one stays.
      view.ActStep.selectedIndex = war.activytState - 1;
      this.showCities(war.applyCity);
    }
    this.phaseEnd = war.activityTime;
    // count returns early when the end is 0, so the zero clock has to be written here.
    if (this.phaseEnd === 0) view.txtLastTime.text = CGame.time.formatSec(0);
    this.count();
  }

  /** One stands in the middle, two beside each other. */
  private showCities(ids: readonly number[]): void {
    const [first, second, middle] = this.cities;
    // With no city, or more than two, there is no layout, and the cells stay as they were.
    if (ids.length === 0 || ids.length > 2) return;
    this.view.JoinCount.isOn = ids.length === 2;
    // One id goes to the middle cell; two ids go to the first and second in the order given.
    const cells = ids.length === 2 ? [first, second] : [middle];
    for (const [i, id] of ids.entries()) cells[i]?.setData(id);
  }

  private count(): void {
    if (this.phaseEnd <= 0 || !this.isVisible) return;
    const left = CGame.time.formatSec(CGame.time.getLastSec(this.phaseEnd));
    // While registration or battle runs, the time left stands alone. In other phases it goes into
    // the sentence about the next war, which has its own text field.
    const isCounted = MCData.it().IsApplyState() || MCData.it().IsBattleState();
    if (isCounted) this.view.txtLastTime.text = left;
    else this.view.txtNextTime.text = LMgr.Targs(NEXT_WAR, left);
  }

  private openBoard(): void {
    // A player without an alliance is turned away first, since the next question is about the
    // alliance he belongs to.
    if (App.P.getGangId() <= 0) tell(ONLY_LEADERS);
    else if (App.P.getIsSystemFamily()) inform(NOT_OF_SYSTEM);
    else CGame.ui.showPanel('McBaoMingWnd');
  }
}

fixedPage(ActivityTab.mingCheng, {
  title: TAB,
  isOpen: () => MCData.it().IsActivityOpen(),
  make: () => MCActivityCell.on(viewOf(UI_MCActivityCell)),
});
