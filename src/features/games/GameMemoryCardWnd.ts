// The memory game of the time before the game opens: who finds enough pairs wins a reward.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { reservationSettings } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import { cancelDelay, delay, now } from '#engine/index';
import { e } from '#types/events';
import { UI_GameMemoryCardWnd } from '#ui/bindings/GameHallRes';
import { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { withProfile } from '#ui/utils/profilePermission';
import { MemoryCardCell } from './MemoryCardCell';
import { MemoryGame } from './MemoryGame';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    GameMemoryCardWnd: GameMemoryCardWnd;
  }
}

const TITLE = 21063;
const HOW = 54750;
const WHAT_FOR = 54751;
const START = 54753;
const RANKS = 23468;
const REWARDS = 23458;
const PLAYS = 21068;
const NO_PLAYS = 21076;
const SCORE = 21066;
const FOUND = 21067;
const LEAVE = 21077;
const NOTICE = 10105;
const NOT_SENT = 'memory.notSent';
const RULES = 10029;
/** ms in which the player sees that two cards differ. */
const LOOK = 300;
const STARS = 3;
const RESULTS = ['FightVictoryWnd', 'FightDefeatWnd'];

const enum Page {
  Start = 0,
  Ready = 1,
  Game = 2,
}

export class GameMemoryCardWnd extends UIWindow<UI_GameMemoryCardWnd> {
  static {
    register('GameMemoryCardWnd', this);
  }

  private readonly settings = reservationSettings()?.Game;
  private readonly game = new MemoryGame(
    this.settings?.difficulty ?? [],
    Global.it().getMemoryCardScoreOnce(),
  );
  /** By place. */
  private readonly cards: MemoryCardCell[] = [];
  /** Of today; null until the service has told. */
  private plays: number | null = null;
  /** Engine time at which the game is over; 0 while none runs. */
  private endsAt = 0;
  private looking = 0;

  constructor() {
    super(UI_GameMemoryCardWnd);
  }

  override onInit(): void {
    const { view } = this;
    this.own(CommonFullScreenWnd.on(view.comPanel, LMgr.TN(TITLE), this)).setCloseFunction(this.leave, this);
    this.captions({
      desStr_0: HOW,
      desStr_1: WHAT_FOR,
      btnStart: START,
      btnRank: RANKS,
      btnAwardView: REWARDS,
      btnAwardView2: REWARDS,
    });
    this.list(view.lstCards, MemoryCardCell, (card: MemoryCardCell, place: number) => {
      this.cards[place] = card;
      card.deal(this.game.cards[place] ?? 0);
    });
    this.listen(e.e66007, ({ GameNum = 0 }) => this.showPlays(GameNum));
    this.listen(e.e28006, ({ GameNum = 0 }) => this.countDown(GameNum));
    this.listen(e.e99999, this.tick);
    this.listen(e.e21002, this.onWindowClosed);
    this.rest();
    YuYueMgr.it().C2SGameQuery();
  }

  protected override regEvent(): void {
    const { view } = this;
    const showRewards = (): unknown => CGame.ui.showPanel('GameMemoryCardAwardViewPanel');
    view.btnStart.onClick(this.askForGame, this);
    view.lstCards.onRowClick((_, place) => this.turn(place), this);
    view.btnAwardView.onClick(showRewards, this);
    view.btnAwardView2.onClick(showRewards, this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    view.btnRank.onClick(() => withProfile(() => CGame.ui.showPanel('GameHallRankListPanel')), this);
  }

  // ---- before ------------------------------------------------------------------------------------------------------

  private rest(): void {
    this.endsAt = 0;
    this.view.PageIndex.selectedIndex = Page.Start;
    this.showPlays(this.plays);
  }

  private showPlays(plays: number | null): void {
    const { txtLastCount, btnStart } = this.view;
    this.plays = plays;
    btnStart.enabled = Boolean(plays);
    if (plays === null) txtLastCount.text = '';
    else
      txtLastCount.text =
        plays > 0 ? LMgr.Targs(PLAYS, plays, this.settings?.MaxNum ?? plays) : LMgr.TN(NO_PLAYS);
  }

  /** The button waits for the answer. */
  private askForGame(): void {
    this.view.btnStart.enabled = false;
    YuYueMgr.it().C2SGameStart(() => this.isInited && this.showPlays(this.plays));
  }

  private countDown(plays: number): void {
    if (this.view.PageIndex.selectedIndex !== Page.Start) return;
    this.plays = plays;
    this.view.PageIndex.selectedIndex = Page.Ready;
    this.view.mcTime.MovieStart.play(this.begin, this);
  }

  // ---- the game ----------------------------------------------------------------------------------------------------

  private begin(): void {
    this.view.PageIndex.selectedIndex = Page.Game;
    this.view.lstCards.touchable = true;
    this.endsAt = now() + Global.it().getMemoryCardGameTime() * 1000;
    this.game.start();
    this.view.lstCards.itemCount = this.game.cards.length;
    this.showScore();
    this.tick();
  }

  private showScore(): void {
    const { game, view } = this;
    view.txtScore.text = LMgr.Targs(SCORE, game.score);
    view.txtComb.text = LMgr.Targs(FOUND, game.next > 0 ? `${game.pairs}/${game.next}` : game.pairs);
    view.Start.selectedIndex = Math.min(STARS, game.level);
  }

  private turn(place: number): void {
    const [turn, first] = this.game.turn(place);
    const card = this.cards[place];
    const other = this.cards[first];
    if (turn === 'no' || !card || !other) return;
    card.open(() => {
      if (turn === 'pair') {
        this.showScore();
        other.vanish(() => {});
        card.vanish(() => this.settle());
      } else if (turn === 'miss')
        this.looking = delay(LOOK, () => {
          other.close(() => {});
          card.close(() => this.settle());
        });
    });
  }

  private settle(): void {
    if (!this.game.settle()) return;
    this.game.dealAgain();
    this.view.lstCards.itemCount = this.game.cards.length;
  }

  private get secondsLeft(): number {
    return Math.max(0, Math.ceil((this.endsAt - now()) / 1000));
  }

  private tick(): void {
    if (this.endsAt === 0) return;
    const left = this.secondsLeft;
    this.view.txtLastTime.text = String(left).padStart(2, '0');
    if (left > 0) return;
    this.endsAt = 0;
    this.view.lstCards.touchable = false;
    this.sendResult();
  }

  private sendResult(): void {
    const { game, settings } = this;
    const level = settings?.difficulty.filter((needed) => needed <= game.pairs).at(-1) ?? 0;
    YuYueMgr.it().C2SGameEnd(game.score, game.pairs, String(level), () => this.isInited && this.askAgain());
  }

  private askAgain(): void {
    CommonTip.showTip({
      text: LMgr.TC(NOT_SENT),
      type: TipType.TIP_TYPE_2,
      onOk: () => this.sendResult(),
      onCancel: () => this.rest(),
    });
  }

  // ---- windows -----------------------------------------------------------------------------------------------------

  private onWindowClosed(name: string): void {
    if (RESULTS.includes(name)) this.rest();
    // The service has said why there is no game.
    else if (name === 'TipPanel' && this.view.PageIndex.selectedIndex === Page.Start)
      this.showPlays(this.plays);
  }

  private leave(): void {
    if (this.endsAt === 0) this.hiddenSelf();
    else
      CommonTip.showTip({
        text: LMgr.TN(LEAVE),
        title: LMgr.TN(NOTICE),
        type: TipType.TIP_TYPE_2,
        onOk: () => this.hiddenSelf(),
      });
  }

  protected override onDestroyChildren(): void {
    cancelDelay(this.looking);
  }
}
