// Twelve cards of the oracle. One after the other is turned: it's shown, its reward is handed over, and only then the next one
// can be turned. When the round's card is found, all are shuffled.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { awardOf, cardOf, oracleOf } from '#data/activities/oracle';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import { e } from '#types/events';
import type { UI_DivinationGroupCard } from '#ui/bindings/ActivityRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { RewardKind } from '#ui/common/effects/CommonGetRewardPanel';
import { UIComponent } from '#ui/framework/UIComponent';
import { isClosed } from '../parts/isClosed';
import { CardSide, DivinationCardCell } from './DivinationCardCell';

const CARDS = 12;
const REWARDS = 'CommonGetRewardPanel';
const WAIT = 56012;
const CHOOSE_FIRST = 56013;
const SHORT_OF = 56014;

type Opened = Received<GameReplies['S2C_ActivityStarOpen']>;

/** A card that the player has turned and whose reward he hasn't seen off yet. */
interface Turned {
  isFound: boolean;
  award: readonly ItemPair[];
  isHandedOver: boolean;
}

export class DivinationGroupCard extends UIComponent<UI_DivinationGroupCard> {
  static {
    register('DivinationGroupCard', this);
  }

  private entry: Entry | null = null;
  private cards: DivinationCardCell[] = [];
  private turned: Turned | null = null;
  /** Its reward follows the one that is shown just now. */
  private isNext = false;
  /** An offer that came meanwhile: it's shown afterwards. */
  private offerWaits = false;

  override onInit(): void {
    this.cards = Array.from({ length: CARDS }, (_, i) =>
      this.own(DivinationCardCell.on(this.view[`cardCell_${i}` as 'cardCell_0'])),
    );
  }

  protected override regEvent(): void {
    for (const [place, card] of this.cards.entries()) card.setCB(this.open, this, place);
    this.listen(e.e32013, this.take);
    this.listen(e.e32014, (kind) => {
      if (kind === RewardKind.Cards && this.turned) this.goOn(this.turned);
    });
    this.listen(e.e21002, (name) => {
      if (name === REWARDS && this.isNext && this.turned) this.handOver(this.turned);
    });
    this.listen(e.e32019, () => {
      this.offerWaits = true;
      if (!this.isBusy && !Net.isAsked('C2S_ActivityStarOpen')) this.showOffer();
    });
  }

  /** From the turning of a card until its reward has been seen. */
  get isBusy(): boolean {
    return this.turned !== null;
  }

  deal(entry: Entry): void {
    this.entry = entry;
    this.turned = null;
    this.isNext = false;
    this.draw();
  }

  /** The player goes elsewhere: he gets at once what would have waited for the light to go out. */
  leave(): void {
    if (this.turned) this.handOver(this.turned);
  }

  private draw(allDown = false): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    const { cards, turned } = oracleOf(cfg);
    for (const [place, card] of this.cards.entries()) {
      const isTurned = !allDown && turned.includes(place);
      const face = cardOf(cfg.Id, cards[place] ?? 0)?.CardIcon ?? '';
      card.show(isTurned ? face : '', isTurned ? CardSide.Turned : CardSide.Back);
    }
  }

  // ---- turning a card --------------------------------------------------------------------------------------------------

  private open(place: number): void {
    if (!this.entry) return;
    const { cfg } = this.entry;
    const { turned, prize } = oracleOf(cfg);
    const [[item, amount] = [0, 0]] = Global.it().getDivinationCost();
    if (this.isBusy) tell(WAIT);
    else if (turned.includes(place)) return;
    else if (isClosed(this.entry)) return;
    else if (prize <= 0) tell(CHOOSE_FIRST);
    else if (App.U.getTotalAmount(item) < amount) this.offerMore(item);
    else if (!ActivityMgr.it().C2SActivityStarOpen(cfg.Id, place)) tell(WAIT);
  }

  private offerMore(item: number): void {
    const name = LMgr.TC(itemInfo(item)?.row.Name ?? '');
    CommonTip.showTip({
      text: LMgr.Targs(SHORT_OF, name, name),
      type: TipType.TIP_TYPE_2,
      okName: LMgr.TN(GO),
      onOk: () => this.entry && CGame.ui.showPanel('DivinationBuyWnd', this.entry),
    });
  }

  private take({ Ret, SwitchId, Open = 0, Card = 0, LCard = 0 }: Opened): void {
    const cfg = this.entry?.cfg;
    // A refusal may not say what it refuses.
    if (Ret !== 1) {
      if (!this.isBusy) this.showOffer();
      return;
    }
    if (!cfg || Number(SwitchId) !== Number(cfg.Id)) return;
    const card = this.cards[Open];
    if (!card || Card <= 0 || LCard <= 0) return;
    const isFound = Card === LCard;
    const row = cardOf(cfg.Id, Card);
    const turned = { isFound, award: awardOf(cfg, Card, LCard), isHandedOver: false };
    this.turned = turned;
    card.turn(row?.CardIcon ?? '', isFound, () => this.handOver(turned));
  }

  private handOver(turned: Turned): void {
    if (turned.isHandedOver) return;
    this.isNext = CGame.ui.getPanelByName(REWARDS) !== null;
    if (this.isNext) return;
    turned.isHandedOver = true;
    if (!CommonTip.showGetAwardTip(turned.award, '', RewardKind.Cards)) this.goOn(turned);
  }

  private goOn({ isFound }: Turned): void {
    if (!isFound) {
      this.end();
      return;
    }
    const { playTween } = this.view;
    this.draw(true);
    playTween.setHook('playOver', this.end, this);
    playTween.play();
  }

  private end(): void {
    this.turned = null;
    this.draw();
    CGame.dispatchEvent(e.e32017);
    this.showOffer();
  }

  private showOffer(): void {
    if (!this.offerWaits) return;
    this.offerWaits = false;
    CGame.dispatchEvent(e.e32018);
  }
}
