// The oracle: the player chooses a prize and turns cards until he finds the round's. Rounds open boxes.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { filled } from '#data/activities/filled';
import { boxesOf, cardOf, oracleOf, prizesOf, type RoundBox } from '#data/activities/oracle';
import { itemInfo } from '#data/items/itemInfo';
import { AwardStatu } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { type UI_DivinationBoxCell, UI_DivinationMainCell } from '#ui/bindings/ActivityRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { Tappable } from '#ui/common/controls/Tappable';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { isClosed } from '../parts/isClosed';
import { CardSide, DivinationCardCell } from './DivinationCardCell';
import { DivinationGroupCard } from './DivinationGroupCard';

const COST = 56001;
const GET = 56002;
const DONE = 56003;
const ROUNDS = 56009;
const PREVIEW = 21083;
/** Where the boxes stand on the bar. */
const PLACES = [0.25, 0.48, 0.72, 1];
const ENDLESS = 0;

/**
 * Keeps no copy of the round: drawing and taps work it out again from the entry's cfg through
 * oracleOf, boxesOf, prizesOf and cardOf. A new entry goes through upData, which draws everything
 * and deals the cards. Later news goes through upDataUI, which redraws the prize, the boxes and
 * the bar but leaves the target and the cards to their own updates.
 */
export class DivinationMainCell extends EventPage<UI_DivinationMainCell> {
  static {
    register('DivinationMainCell', this);
  }

  private cards!: DivinationGroupCard;
  private target!: DivinationCardCell;
  private prize!: CAwardIcon;
  private bar!: ComProgressbar;
  private boxes: readonly DivinationBoxCell[] = [];
  private finger: Armature | null = null;

  override onInit(): void {
    const { view } = this;
    this.captions({ titleCell: 56006, desStr_3: 56007, rankBtn: 56008 });
    this.cards = this.own(DivinationGroupCard.on(view.cardGroupCell));
    this.target = this.own(DivinationCardCell.on(view.chooseCardCell));
    this.prize = this.own(CAwardIcon.on(view.awardCell, { amount: true, tip: false }));
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.bar.label = '';
    // The bar works in shares of its length, as PLACES does, so its full value is 1, where the
    // last place stands.
    this.bar.max = 1;
    this.boxes = [view.boxCell_0, view.boxCell_1, view.boxCell_2, view.boxCell_3].map((box) =>
      this.own(DivinationBoxCell.on(box)),
    );
    const { displayListContainer } = view.loaArmature;
    // Made once and left playing. It isn't passed to own, so onDestroyChildren has to destroy it.
    // draw only switches showFinger.
    this.finger = Armature.create(displayListContainer, ARMDef.SHOUZHI, ARMDef.SHOUZHI, 0, 0, ENDLESS);
  }

  protected override regEvent(): void {
    super.regEvent();
    const { rankBtn, getBtn, awardCell, loadBg_2 } = this.view;
    // upDataUI doesn't redraw the target, so after upData this event is what brings a new target
    // card to the page.
    this.listen(e.e32017, this.showTarget);
    this.listen(e.e32015, this.showOwned);
    this.listenToGoods(this.showOwned);
    // Both windows take the entry as their argument, so a tap before the first upData does
    // nothing.
    rankBtn.onClick(() => this.entry && CGame.ui.showPanel('DivinationRankWnd', this.entry), this);
    getBtn.onClick(() => this.entry && CGame.ui.showPanel('DivinationBuyWnd', this.entry), this);
    // An empty icon takes no taps: its ground does.
    for (const slot of [awardCell, loadBg_2]) slot.onClick(this.choosePrize, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadDes, ruleBtn, timeStr_0, timeStr_1 } = this.view;
    return {
      picture: loadBg,
      sign: loadDes,
      rules: ruleBtn,
      period: timeStr_0,
      left: timeStr_1,
      endsAtClose: true,
    };
  }

  upData(entry: Entry): void {
    // Comes first because showTarget and draw read this.entry and return without drawing when it's
    // missing.
    this.showFrame(entry);
    this.showPrice();
    this.showTarget();
    this.cards.deal(entry);
    this.draw();
  }

  /** The cards change by themselves, once the player has seen what he has turned. */
  upDataUI(entry: Entry): void {
    // Stored before draw, which reads the field and not the argument. Later taps hand the same
    // entry on to the windows they open.
    this.entry = entry;
    this.draw();
  }

  leave(): void {
    this.cards.leave();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private draw(): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    const { rounds, prize } = oracleOf(cfg);
    const boxes = boxesOf(cfg);
    // Only the first item of the prize is shown. If no prize has the chosen id, this is undefined:
    // the icon is then cleared and the finger points at the empty place.
    const chosen = prizesOf(cfg.Id).find(({ id }) => id === prize)?.award[0];
    this.showOwned();
    this.view.desStr_2.text = LMgr.Targs(DONE, rounds);
    // The thresholds and PLACES go in side by side, so the order of the boxes must match their
    // places from left to right.
    this.bar.value = filled(
      rounds,
      boxes.map((box) => box.rounds),
      PLACES,
    );
    // There are four cells. With fewer boxes in the table the remaining cells stay as they are,
    // and boxes after the fourth aren't drawn. The tap closes over the box of this draw, so it
    // judges by the state the player sees.
    for (const [i, cell] of this.boxes.entries()) {
      const box = boxes[i];
      if (box) cell.show(box, () => this.openBox(box));
    }
    this.view.showFinger.isOn = !chosen;
    if (chosen) this.prize.setData(chosen);
    else this.prize.clear();
  }

  private showPrice(): void {
    const { costCell, costName, getBtn } = this.view;
    // Takes the item of the first cost pair: [[5, 1], [6, 1]] gives 5. An empty list gives 0
    // instead of throwing, and an item without a row gets an empty name.
    const [[item] = [0]] = Global.it().getDivinationCost();
    const name = LMgr.TC(itemInfo(item)?.row.Name ?? '');
    App.U.setCommonCostInfo(costCell, item);
    costName.text = LMgr.Targs(COST, name);
    getBtn.title = LMgr.Targs(GET, name);
  }

  private showOwned(): void {
    // The item is looked up again here, so this can run from an event alone, without showPrice
    // before it.
    const [[item] = [0]] = Global.it().getDivinationCost();
    this.view.hasValue.text = CMath.numToString(App.U.getTotalAmount(item));
  }

  private showTarget(): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    // When no card matches the target, the cell shows its back and the name is emptied, so nothing
    // of the round before stays on the page.
    const card = cardOf(cfg.Id, oracleOf(cfg).target);
    this.target.show(card?.CardIcon ?? '', card ? CardSide.Face : CardSide.Back);
    this.view.cardName.text = card ? LMgr.TC(card.CardName) : '';
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private choosePrize(): void {
    if (!this.entry || isClosed(this.entry)) return;
    const { prize } = oracleOf(this.entry.cfg);
    // The window gets -1 instead of an id when nothing has been chosen: a prize of 0 becomes -1, a
    // prize of 7 stays 7.
    CGame.ui.showPanel('DivinationChooseAwardWnd', this.entry, prize > 0 ? prize : -1);
  }

  private openBox({ state, rounds, award }: RoundBox): void {
    // A box that can't be claimed, be it too early or already claimed, only shows its contents. A
    // claimable one is asked for by its number of rounds, but not while the cards are busy: that
    // tap is dropped and the player has to tap again. Nothing is marked as claimed here; the box
    // changes when a new entry is drawn.
    if (state !== AwardStatu.Claimable) CGame.ui.showPanel('ComCheckAwardWnd', award, LMgr.TN(PREVIEW));
    else if (this.entry && !this.cards.isBusy) ActivityMgr.it().C2SActivityStarLun(this.entry.cfg.Id, rounds);
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.finger?.destroy();
  }
}

export class DivinationBoxCell extends Tappable<UI_DivinationBoxCell> {
  static {
    register('DivinationBoxCell', this);
  }

  show({ icon, rounds, state }: RoundBox, onTap: () => void): void {
    const { loadBox, desStr, getState } = this.view;
    loadBox.url = icon;
    loadBox.grayed = state === AwardStatu.Claimed;
    desStr.text = LMgr.Targs(ROUNDS, rounds);
    // The state's number is used directly as the page index, so the values of AwardStatu and the
    // pages of getState must keep the same order.
    getState.selectedIndex = state;
    // Set anew with every show, because the callback belongs to the box passed in and an older one
    // would still carry the old state.
    this.setCB(onTap, this);
  }
}

// Runs when the module is loaded. The cell itself is built only when make is called.
activityPage(ActivityPage.Divination, {
  make: () => DivinationMainCell.on(viewOf(UI_DivinationMainCell)),
});
