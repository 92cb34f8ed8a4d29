// The page of the nine cards: turn them over one by one or all at once, and begin again.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { type Board, boardOf } from '#data/activities/cardLines';
import type { Entry } from '#data/activities/entries';
import { progressOf } from '#data/activities/goals';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_HeroKeepLookCell } from '#ui/bindings/ActivityRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CItemButton } from '#ui/common/controls/priceButtons';
import { activityPage, viewOf } from '../hubPages';
import { EventPage, type Frame } from '../parts/EventPage';
import { isClosed } from '../parts/isClosed';
import { HeroKeepCardList } from './HeroKeepCardList';
import { HeroKeepRealInfoObject } from './HeroKeepRealInfoObject';
import { buyScouts, scoutCost } from './scouts';

/**
 * Drives the page around the nine cards: the prices, the reset, the turning of all cards at once,
 * and the ways to the tasks and the prizes. The hub hands in an entry through upData or upDataUI;
 * both refresh the frame and the card list and then draw the buttons. Board and resets are worked
 * out from the stored progress at each reading, so events need only call draw. Taps check the card
 * list's lock before they send anything, since an answer may still be playing there.
 */
const GET = 56002;
const OPEN_ALL = 21460;
const RESETS_LEFT = 21457;
const ASK_TO_RESET = 55105;
const [ENOUGH, MISSING] = [0xffffff, 0xff2c12];
const GOLD = 1;
/**
 * What the server is told about a reset: free once all cards lie open, paid before.
 */
const [FREE, PAID] = [0, 1] as const;

export class HeroKeepLookActivityCell extends EventPage<UI_HeroKeepLookCell> {
  static {
    register('HeroKeepLookActivityCell', this);
  }

  private cards!: HeroKeepCardList;
  private getButton!: CItemButton;
  private allButton!: CItemButton;

  override onInit(): void {
    const { view } = this;
    // Visibility is passed as a function, because it changes as the hub switches tabs. The
    // winners' lines stand still while the page is hidden, and the card list shows an answer's
    // rewards at once instead of playing it.
    this.own(HeroKeepRealInfoObject.on(view.keepRealInfo, () => this.isVisible));
    this.cards = this.own(HeroKeepCardList.on(view.keepCards, () => this.isVisible));
    this.getButton = this.own(CItemButton.on(view.btnGet));
    this.allButton = this.own(CItemButton.on(view.btnOneKey));
    this.allButton.buttonColor = GOLD;
    this.allButton.setText(LMgr.TN(OPEN_ALL));
    this.getButton.setText(LMgr.Targs(GET, LMgr.TC(itemInfo(scoutCost().item)?.row.Name ?? '')));
    this.captions({ btnReset: 23349, freeBtn: 55104 });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { btnGet, btnOneKey, btnReset, freeBtn, btnAwardView } = this.view;
    // Before the hub has handed in an entry, the tap does nothing.
    btnGet.onClick(() => this.entry && CGame.ui.showPanel('HeroKeepTaskPanel', this.entry), this);
    btnAwardView.onClick(() => this.entry && CGame.ui.showPanel('HeroKeepAwardViewPanel', this.entry), this);
    btnOneKey.onClick(this.openAll, this);
    // Both buttons do the same; reset itself finds out from the board whether it's free or paid.
    for (const button of [btnReset, freeBtn]) button.onClick(this.reset, this);
    this.listen(e.e32022, this.draw);
    this.listenToGoods(this.draw);
    this.listen(e.e32025, () => this.entry && this.cards.upData(true, this.entry));
  }

  protected override get frame(): Frame {
    const { loadBanner, loadTitle, btnRule, txtTime } = this.view;
    return { picture: loadBanner, sign: loadTitle, rules: btnRule, period: txtTime, endsAtClose: true };
  }

  /**
   * Ends what the cards were still showing. The hub's refreshes go to upDataUI instead, so the
   * list is asked for when the page is shown, not at every change.
   */
  upData(entry: Entry): void {
    this.show(entry, true);
    ActivityMgr.it().C2SActivityHeroLineShowList(entry.cfg.Id);
  }

  /** Cards that are being turned go on. */
  upDataUI(entry: Entry): void {
    this.show(entry, false);
  }

  /**
   * The hub calls this before it turns to another tab, closes or starts a new round. Rewards still
   * to be shown then come up at once.
   */
  leave(): void {
    this.cards.leave();
  }

  private show(entry: Entry, redraws: boolean): void {
    this.showFrame(entry);
    this.cards.upData(redraws, entry);
    this.draw();
  }

  private get board(): Board | null {
    const progress = this.entry && progressOf(this.entry.cfg);
    return progress ? boardOf(progress) : null;
  }

  /**
   * May fall below 0 if more resets are recorded than the limit allows, so users test for <= 0 and
   * the text shows at least 0.
   */
  private get resetsLeft(): number {
    return Global.it().getHeroLookResetCashNum() - (this.board?.resets ?? 0);
  }

  /**
   * The one button shows what the player holds, the other what all hidden cards cost together.
   * With 5 hidden cards at 2 each the cost is 10; holding 7, the player sees it in the colour for
   * MISSING.
   */
  private draw(): void {
    const { view, board, entry } = this;
    if (!board || !entry) return;
    const { item, each, held } = scoutCost();
    const cost = board.hidden.length * each;
    this.getButton.setData(item, held);
    this.allButton.setData(item, cost);
    this.allButton.setCostColor(held >= cost ? ENOUGH : MISSING);
    // The cost is 0 when no card is hidden, and then there's nothing to open.
    view.btnOneKey.grayed = cost <= 0;
    view.btnGet.ShowRedDot.isOn = ActivityData.it().isHubTabRed(entry.cfg);
    const [currency = 0, price = 0] = Global.it().getHeroLookResetCost()[0] ?? [];
    // On while a card is hidden, which is just when reset would have to be paid.
    view.ResetType.isOn = board.hidden.length > 0;
    view.btnReset.txtCost.text = price;
    App.U.setCommonCostInfo(view.btnReset.costCom, currency);
    view.btnReset.grayed = this.resetsLeft <= 0;
    view.txtResetInfo.text = LMgr.Targs(RESETS_LEFT, Math.max(0, this.resetsLeft));
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private reset(): void {
    // Nothing is reset while an answer is awaited or shown: the cards would change under the
    // films.
    const { entry, board } = this;
    if (!entry || !board || this.cards.isLocked || isClosed(entry)) return;
    // All cards may have been turned while he was asked.
    const send = () =>
      ActivityMgr.it().C2SActivityHeroLineReset(entry.cfg.Id, this.board?.hidden.length ? PAID : FREE);
    // With all cards open the reset costs nothing, so it's sent without a question, and the limit
    // isn't looked at.
    if (board.hidden.length === 0) {
      send();
      return;
    }
    const [currency = 0, price = 0] = Global.it().getHeroLookResetCost()[0] ?? [];
    // The limit holds for paid resets only. Next comes the price: who can't pay is led to the shop
    // and isn't asked to confirm.
    if (this.resetsLeft <= 0) return;
    if (getTotalAmount(currency) < price) App.U.gotoShopUI();
    else CommonTip.showTip({ text: LMgr.TN(ASK_TO_RESET), type: TipType.TIP_TYPE_2, onOk: send });
  }

  private openAll(): void {
    const { entry, board } = this;
    if (!entry || !board || board.hidden.length === 0 || this.cards.isLocked || isClosed(entry)) return;
    const { item, each, held } = scoutCost();
    const cost = board.hidden.length * each;
    // Offers just what's missing: 5 hidden cards at 2 each cost 10, so with 7 held it's 3. The
    // request to open goes out only if enough is held already.
    if (held < cost) buyScouts(entry, cost - held);
    else ActivityMgr.it().C2SActivityHeroLineOpen(entry.cfg.Id, [...board.hidden], [[item, cost]]);
  }
}

activityPage(ActivityPage.HeroCards, {
  make: () => HeroKeepLookActivityCell.on(viewOf(UI_HeroKeepLookCell)),
});
