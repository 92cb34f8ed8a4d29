// The war for fortresses: rewards for taking them, and for holding them.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { type Goal, inClaimOrder, scoreOf } from '#data/activities/goals';
import { QZBLData } from '#data/activities/QZBLData';
import { goToWorld } from '#data/jumps/places';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { UI_RobDarkFortressCell } from '#ui/bindings/ActivityRes';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { GoalList } from '../parts/GoalList';

const TABS = { tabBtn_0: 54530, tabBtn_1: 54531 } as const;
/**
 * Indexed by page, so the order has to match that of the tabs.
 */
const OWN = [54528, 54529] as const;
/** What the search of the world looks for. */
const FORTRESSES = 4;

/**
 * Unlike the pages built on RankedPage, this one has no ranking to wait for: states come from
 * QZBLData, and each draw reads them anew for both tabs.
 */
export class RobDarkFortressCell extends EventPage<UI_RobDarkFortressCell> {
  static {
    register('RobDarkFortressCell', this);
  }

  private goals!: GoalList;

  override onInit(): void {
    this.captions(TABS);
    this.goals = this.own(
      GoalList.on(this.view.awardList, ({ id, switchId }) => ActivityMgr.it().C2SQZBLAward(id, switchId), {
        progress: () => '',
        // The goal is not looked at: goalsOf gives all of them jump 0, and wherever the player is
        // led from, it is to the same search of the world.
        lead: () => goToWorld({ needData: [FORTRESSES] }),
      }),
    );
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.tabType.onChange(() => {
      // Both tabs share awardList, so it goes back to the top before the goals of the other kind
      // are put in.
      this.view.awardList.scrollToRow(0);
      this.draw();
    }, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadIcon, ruleBtn, overTimeDes } = this.view;
    return { picture: loadBg, sign: loadIcon, rules: ruleBtn, left: overTimeDes };
  }

  upData(entry: Entry): void {
    this.view.tabType.selectedIndex = 0;
    this.upDataUI(entry);
  }

  upDataUI(entry: Entry): void {
    // Comes first, since draw takes the entry from this.entry and not from an argument.
    this.showFrame(entry);
    this.draw();
  }

  private draw(): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    const { tabType, myPower, tabBtn_0, tabBtn_1 } = this.view;
    const page = tabType.isOn ? 1 : 0;
    // Kinds count from 1 and pages from 0: kinds[0] holds the goals of kind 1, kinds[1] those of
    // kind 2.
    const kinds = [1, 2].map((kind) => goalsOf(this.entry as Entry, kind));
    for (const [i, tab] of [tabBtn_0, tabBtn_1].entries()) {
      // Counted for both tabs, so the closed one also tells what waits there. With three claimable
      // goals the dot is on and reads 3; with none the text becomes 0, but the dot is off.
      const waiting = kinds[i]?.filter(({ state }) => state === AwardStatu.Claimable).length ?? 0;
      tab.ShowRedDot.isOn = waiting > 0;
      tab.redDot.RedDotType.selectedIndex = DotLook.Number;
      tab.redDot.numStr.text = waiting;
    }
    // The page picks both the text and the score that goes into it.
    myPower.text = LMgr.Targs(OWN[page], scoreOf(cfg, page));
    this.goals.show(inClaimOrder(kinds[page] ?? []));
  }
}

/** In the order in which the table lists them. */
function goalsOf({ cfg }: Entry, kind: number): Goal[] {
  // States are filed under ActivityId, the table rows under the Id of the entry. If nothing is
  // known of a kind the fallback is an empty object, and each goal without a state counts as
  // Running.
  const states = QZBLData.it().RPData[cfg.ActivityId]?.itemData[kind] ?? {};
  // A kind without rows gives an empty list. The value of 0 in the goals below is never seen, as
  // this page shows no progress text.
  const rows = QZBLData.it().getAllQZBLData(cfg.Id)[kind] ?? [];
  return rows.map(({ cfg: { Id, SwitchId, Ok }, sortTxt, awardData }) => ({
    id: Number(Id),
    switchId: SwitchId,
    title: sortTxt,
    value: 0,
    count: Number(Ok),
    reward: awardData,
    jump: 0,
    state: (states[Id]?.getState ?? AwardStatu.Running) as AwardStatu,
  }));
}

activityPage(ActivityPage.Fortresses, {
  make: () => RobDarkFortressCell.on(viewOf(UI_RobDarkFortressCell)),
});
