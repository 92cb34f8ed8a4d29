// The board: a tap turns a card over. What the server has drawn is shown card by card, then line by line, each with its reward.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import {
  type Board,
  boardOf,
  LINES,
  prizeOf,
  repeatsWin,
  type WonLine,
  wonLines,
} from '#data/activities/cardLines';
import type { Entry } from '#data/activities/entries';
import { progressOf } from '#data/activities/goals';
import { HeroLookData } from '#data/heroes/HeroLookData';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { showAwards, tell } from '#data/tell';
import { now } from '#engine/index';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import type { UI_HeroKeepLookIcons } from '#ui/bindings/ActivityRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { RewardKind } from '#ui/common/effects/CommonGetRewardPanel';
import { UIComponent } from '#ui/framework/UIComponent';
import { isClosed } from '../parts/isClosed';
import { HeroKeepIconObject } from './HeroKeepIconObject';

/**
 * Runs the board of nine cards from the tap to the last reward. A tap is checked and sent to the
 * server; the answer becomes a Reveal, which is played as a chain: the cards turn in order, then
 * each won line shines and opens its reward, and closing that leads to the next. The Reveal in
 * hand locks the board, and its identity tells callbacks whether they still count. When nothing is
 * left to show, the cards are drawn again from the stored progress.
 */
const BUSY = 'activity.cards.busy';
const WON_BEFORE = 55103;
const NO_SCOUTS = 55204;
/** ms after which cards can be turned again though no answer has come. */
const PATIENCE = 20_000;

/** What is still to be shown of an answer. */
interface Reveal {
  /**
   * Both lists are used up from the front while they are shown, so what they hold is what's still
   * to come.
   */
  turned: { place: number; kind: number }[];
  lines: WonLine[];
}

export class HeroKeepCardList extends UIComponent<UI_HeroKeepLookIcons> {
  static {
    register('HeroKeepCardList', this);
  }

  private cards: readonly HeroKeepIconObject[] = [];
  private entry: Entry | null = null;
  /**
   * Set from the answer until all of it has been shown. Callbacks compare it with the one they
   * began with.
   */
  private reveal: Reveal | null = null;
  /**
   * When the last tap was sent; 0 while no answer is awaited.
   */
  private asked = 0;

  private isSeen!: () => boolean;

  override onInit(isSeen: () => boolean): void {
    this.isSeen = isSeen;
    const { view } = this;
    // Row by row from the top left: the index is the place sent to the server, 0 for iconTL, 4 for
    // iconC, 8 for iconBR.
    this.cards = [
      ...[view.iconTL, view.iconT, view.iconTR],
      ...[view.iconL, view.iconC, view.iconR],
      ...[view.iconBL, view.iconB, view.iconBR],
    ].map((card) => this.own(HeroKeepIconObject.on(card)));
  }

  protected override regEvent(): void {
    for (const [place, card] of this.cards.entries()) card.setCB(this.open, this, place);
    this.listen(e.e32021, this.take);
    // This is the way back from the reward that pay opens. If the reveal has ended by then,
    // showLine finds none and does nothing.
    this.listen(e.e32014, (kind) => {
      if (kind === RewardKind.HeroCards) this.showLine();
    });
  }

  /** `redraws`: also what is being shown ends. */
  upData(redraws: boolean, entry: Entry): void {
    // Stored also when nothing is redrawn, since the board is worked out from this entry.
    this.entry = entry;
    if (redraws) this.rest();
  }

  /**
   * A reveal locks for as long as it lasts, a request only for a time: sent at 5000, it locks
   * until just before 25000.
   */
  get isLocked(): boolean {
    return this.reveal !== null || (this.asked > 0 && now() - this.asked < PATIENCE);
  }

  private get board(): Board | null {
    const progress = this.entry && progressOf(this.entry.cfg);
    return progress ? boardOf(progress) : null;
  }

  /**
   * The reveal is dropped before the cards are touched, so a callback that comes late finds that
   * it's no longer due. Dropping it and clearing asked also unlocks the board.
   */
  private rest(): void {
    this.reveal = null;
    this.asked = 0;
    for (const [place, card] of this.cards.entries()) card.show(this.board?.cards[place]);
    for (const name of Object.values(LINES)) this.view[name].IsComplete.isOn = false;
  }

  private open(place: number): void {
    const { entry, board } = this;
    if (!entry || !board) return;
    if (this.isLocked) tell(BUSY);
    // It lies open already, also if the answer that should have shown it got lost.
    else if (!board.hidden.includes(place)) this.rest();
    else if (!isClosed(entry)) {
      const cost = Global.it().getHeroLookCost();
      // The cost is a list of pairs of item and amount, of which the first counts. Without one,
      // both are 0.
      const [item = 0, amount = 0] = cost[0] ?? [];
      if (getTotalAmount(item) < amount) {
        const text = LMgr.Targs(NO_SCOUTS, LMgr.TC(itemInfo(item)?.row.Name ?? ''));
        const onOk = () => CGame.ui.showPanel('HeroKeepTaskPanel', entry);
        CommonTip.showTip({ text, type: TipType.TIP_TYPE_2, onOk });
      } else if (ActivityMgr.it().C2SActivityHeroLineOpen(entry.cfg.Id, [place], [[item, amount]]))
        this.asked = now();
    }
  }

  // ---- what the server has drawn ---------------------------------------------------------------------------------------

  private take({
    Ret = 0,
    Open = [],
    Card = [],
    Info,
  }: Received<GameReplies['S2C_ActivityHeroLineOpen']>): void {
    const { board, entry } = this;
    // Comes before the checks, so that a refusal, too, frees the cards at once. A Ret of 0 or none
    // at all counts as refused.
    this.asked = 0;
    if (Ret === 0 || !board || !entry) return;
    const tiers = HeroLookData.it().getAcIdHeroLookCardData(entry.cfg.Id);
    // Card may be a single value or a list; this makes a list of either.
    const cards = [Card].flat();
    const lines = Object.values(Info ?? {});
    const [only] = Open;
    if (Open.length === 1 && only !== undefined && lines.length === 0 && repeatsWin(only, board, tiers))
      tell(WON_BEFORE);
    // Places and kinds belong together by index: Open [4, 7] with Card [2, 1] turns place 4 to
    // kind 2 and place 7 to kind 1. A kind that is missing becomes 0, face down.
    this.reveal = {
      turned: Open.map((place, i) => ({ place, kind: cards[i] ?? 0 })),
      lines: wonLines(lines, board.cards, tiers),
    };
    if (this.isSeen()) this.turnNext(this.reveal);
    else this.leave();
  }

  /** Who goes elsewhere meanwhile sees at once what he has won. */
  leave(): void {
    const { reveal } = this;
    if (!reveal) return;
    // This clears the field, but the local reveal still has its lines. Those already paid were
    // taken off by pay, so no reward is shown twice.
    this.rest();
    showAwards(prizeOf(reveal.lines));
  }

  /** The next card sets off as soon as the face of the last is seen. */
  private turnNext(reveal: Reveal): void {
    const turned = reveal.turned.shift();
    const card = turned && this.cards[turned.place];
    if (!turned || !card) {
      this.showLine();
      return;
    }
    // Settled before the film starts, because the callbacks run later. Each turn leads on exactly
    // once: at the face to the next card, or, for the last card, at the end of the film to the
    // lines.
    const isLast = reveal.turned.length === 0;
    const isDue = (): boolean => this.reveal === reveal;
    card.turnTo(
      turned.kind,
      () => isDue() && !isLast && this.turnNext(reveal),
      () => isDue() && isLast && this.showLine(),
    );
  }

  private showLine(): void {
    const { reveal } = this;
    if (!reveal) return;
    // The line is only looked at here; pay takes it off. Without a line left, the reveal is over
    // and rest unlocks the board.
    const [line] = reveal.lines;
    if (!line) {
      this.rest();
      return;
    }
    const { IsComplete, movShow } = this.view[LINES[line.key]];
    IsComplete.isOn = true;
    movShow.play(() => (IsComplete.isOn = false));
    const cards = line.places.flatMap((place) => this.cards[place] ?? []);
    for (const [i, card] of cards.entries())
      card.shine(() => {
        card.fade();
        // All cards of the line shine together, but only the last of them leads on, or the line
        // would be paid once for each card.
        const isLast = i === cards.length - 1;
        if (isLast && this.reveal === reveal) this.pay(reveal);
      });
  }

  /** Closing the reward leads on to the next line. */
  private pay({ lines }: Reveal): void {
    const awards = lines.shift()?.awards ?? [];
    // If no reward window opens, no closing will be heard of, so the next line is started from
    // here.
    if (!CommonTip.showGetAwardTip(awards, '', RewardKind.HeroCards)) this.showLine();
  }
}
