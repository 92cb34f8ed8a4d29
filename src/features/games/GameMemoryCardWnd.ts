// The memory game: who finds enough pairs in time wins. Before the game opens it's played for the reservation service.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { SoundControl } from '#core/sound/SoundControl';
import { MiniGameData } from '#data/games/MiniGameData';
import { reservationSettings } from '#data/reservation/YuYueData';
import { cancelDelay, delay } from '#engine/index';
import { MiniGameType } from '#types/cdef/screens';
import { UI_GameMemoryCardWnd } from '#ui/bindings/GameHallRes';
import { withProfile } from '#ui/utils/profilePermission';
import { type GameLook, GameWnd } from './GameWnd';
import { HallPlays } from './HallPlays';
import { MemoryCardCell } from './MemoryCardCell';
import { MemoryGame } from './MemoryGame';
import type { Plays } from './Plays';
import { ReservedPlays } from './ReservedPlays';

const HOW = 54750;
const WHAT_FOR = 54751;
const REWARDS = 23458;
const SCORE = 21066;
const FOUND = 21067;
/** ms in which the player sees that two cards differ. */
const LOOK = 300;
const STARS = 3;
/** Seconds after which a result without an answer is told again. */
const PATIENCE = 5;
const [RULES, RULES_BEFORE] = [10021, 10029] as const;

export class GameMemoryCardWnd extends GameWnd<UI_GameMemoryCardWnd> {
  static {
    this.register(UI_GameMemoryCardWnd, { title: 21063, coversMap: true, is: ['game'] });
  }

  /**
   * Settled once for the window: it decides rules, pairs, plays and the way to the ranks. It has
   * to stand above `look`, since fields are set in order and `look` reads it.
   */
  private readonly isReserved = ChannelMgr.it().isYuYueAc();
  protected readonly look: GameLook = {
    type: MiniGameType.TYPE_1,
    rule: this.isReserved ? RULES_BEFORE : RULES,
    banners: ['bgMemoryCard_1_png', 'bgMemoryCard_2_png'],
  };
  protected readonly seconds = Global.it().getMemoryCardGameTime();
  private readonly game = new MemoryGame(
    (level) => this.pairsFor(level),
    Global.it().getMemoryCardScoreOnce(),
  );
  /** By place. */
  private readonly cards: MemoryCardCell[] = [];
  /**
   * The running delay before two different cards close, kept so that `clear` can cancel it.
   */
  private looking = 0;

  /**
   * Levels count from 1, the list of difficulties from 0. Without settings, or past the end of the
   * list, the answer is 0.
   */
  private pairsFor(level: number): number {
    return this.isReserved
      ? (reservationSettings()?.Game.difficulty[level - 1] ?? 0)
      : MiniGameData.it().getMiniGameLevelScore(MiniGameType.TYPE_1, level);
  }

  protected choosePlays(): Plays {
    return this.isReserved
      ? new ReservedPlays(this.view, this)
      : new HallPlays(this.view, this.look.type, PATIENCE, this);
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_0: HOW, desStr_1: WHAT_FOR, btnAwardView2: REWARDS });
    // This is where a cell gets its card, so the game must have its cards before the rows are
    // laid.
    this.list(view.lstCards, MemoryCardCell, (card: MemoryCardCell, place: number) => {
      this.cards[place] = card;
      card.deal(this.game.cards[place] ?? 0);
    });
    super.onInit();
  }

  protected override regEvent(): void {
    super.regEvent();
    const { view } = this;
    view.lstCards.onRowClick((_, place) => this.turn(place), this);
    view.btnAwardView2.onClick(this.showRewards, this);
    view.btnRank.onClick(this.showRanks, this);
  }

  protected showRewards(): void {
    CGame.ui.showPanel('GameMemoryCardAwardViewPanel');
  }

  private showRanks(): void {
    const show = (): unknown => CGame.ui.showPanel('GameHallRankListPanel', this.look.type);
    if (this.isReserved) withProfile(show);
    else show();
  }

  // ---- the game ------------------------------------------------------------------------------------------------------------

  protected deal(): void {
    this.game.start();
    // Undoes what `stop` did at the end of the last game.
    this.view.lstCards.touchable = true;
    this.layCards();
    this.showScore();
  }

  private layCards(): void {
    // Setting the count has the rows filled through the callback in `onInit`, also when cards are
    // dealt again within a game.
    this.view.lstCards.itemCount = this.game.cards.length;
  }

  private showScore(): void {
    const { game, view } = this;
    view.txtScore.text = LMgr.Targs(SCORE, game.score);
    // With 3 pairs and a goal of 8 it says 3/8; with a goal of 0, just 3.
    view.txtComb.text = LMgr.Targs(FOUND, game.next > 0 ? `${game.pairs}/${game.next}` : game.pairs);
    // The level may go on rising, but the picture stops at three stars.
    view.Start.selectedIndex = Math.min(STARS, game.level);
  }

  /**
   * The rules decide at once, the picture follows: `game.turn` tells what the tap meant and where
   * the first card lies, and what comes of it is shown when the tapped card has opened.
   */
  private turn(place: number): void {
    const [turn, first] = this.game.turn(place);
    const card = this.cards[place];
    const other = this.cards[first];
    if (turn === 'no' || !card || !other) return;
    card.open(() => {
      if (turn === 'pair') {
        SoundControl.playSoundE(SoundControl.sound_clientMoney);
        this.showScore();
        // Just the second card reports its end, here and for a miss, so `settle` runs once for two
        // cards.
        other.vanish(() => {});
        card.vanish(() => this.settle());
      } else if (turn === 'miss')
        this.looking = delay(LOOK, () => {
          other.close(() => {});
          card.close(() => this.settle());
        });
    });
  }

  /**
   * Runs when the cards have vanished or closed. If the game then asks for it, new cards are dealt
   * and laid while clock and score go on.
   */
  private settle(): void {
    if (!this.game.settle()) return;
    this.game.dealAgain();
    this.layCards();
  }

  protected showTime(left: number): void {
    this.view.txtLastTime.text = String(left).padStart(2, '0');
  }

  protected stop(): void {
    // This stops new taps; cards already moving still finish. `tick` reads `reached` right after
    // it, as the final result.
    this.view.lstCards.touchable = false;
  }

  protected get reached(): readonly [number, number] {
    return [this.game.score, this.game.pairs];
  }

  protected clear(): void {
    // Otherwise two cards of the last game could still close, and settle, in the next one.
    cancelDelay(this.looking);
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    // The window may go while two cards wait to close; the delay must not reach them afterwards.
    this.clear();
  }
}
