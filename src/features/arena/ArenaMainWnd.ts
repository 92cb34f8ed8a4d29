// The arena: the player's place, whom he can challenge, and how often.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { EXCHANGE, LEVEL, NOTICE, UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import { ArenaMgr } from '#data/arena/ArenaMgr';
import { getCostCfgID, getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName, getPlayerHeadUrl } from '#data/items/names';
import { type ShowaArenaObj, TokenType } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_ArenaMainWnd, type UI_ArenaRankCell } from '#ui/bindings/ArenaRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { Tappable } from '#ui/common/controls/Tappable';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Drives the arena window and carries a tap on an opponent through to the planning of the fight.
 * Opening the window, changing opponents and event e52004 send requests through ArenaMgr; the
 * answers come back as events that fill the list, the rank line and the counters. A challenge goes
 * straight to planning while an attempt is left, and otherwise through an offer to buy one. In
 * that case the opponent is kept in `waiting` until onAttempts runs next and opens the planning
 * window for him.
 */
const LABELS = {
  rankBtn: 50019,
  exchangeBtn: EXCHANGE,
  recordBtn: 52602,
  buZhenBtn: 52603,
  changeBtn: 52604,
} as const;
const ATTEMPTS = 52606;
const OF_ALL = 52608;
const ALL_FREE = 52607;
const RANK = 52013;
const BUY_ONE = 52605;
const NONE_LEFT = 52623;
const CHALLENGE = 52511;
const RULES = 10013;
const ARENA_SHOP = 6;
const ARENA_RANKS = 2;

class ArenaRankCell extends Tappable<UI_ArenaRankCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.playerCell));
    this.captions({ challengeBtn: CHALLENGE });
  }

  protected override regEvent(): void {
    this.view.challengeBtn.onClick(this.tapped, this);
  }

  upData({ Rank, Level, Name, Power, HeadId, VipLevel }: ShowaArenaObj): void {
    const { view, head } = this;
    view.desStr.text = Rank;
    view.playerLv.text = LMgr.Targs(LEVEL, Level);
    view.playerName.text = Name;
    view.powerStr.text = Power;
    head.setIcon(getPlayerHeadUrl(HeadId));
    head.setVipLv(VipLevel, 1);
  }
}

export class ArenaMainWnd extends UIWindow<UI_ArenaMainWnd> {
  static {
    this.register(UI_ArenaMainWnd, { title: 52601, is: ['closedInWar'] });
  }

  /**
   * Only the first entry of the configured cost is used, read once per window. It may be absent,
   * so offerAttempt has a fallback.
   */
  private readonly cost = Global.it().getArenaCost()[0];
  /** When the next free challenge is back; 0 when none is missing. */
  private backAt = 0;
  /** Whom the player wants to fight once his purchase has come. */
  private waiting: ShowaArenaObj | null = null;
  private showOpponents!: ShowRows<ShowaArenaObj>;

  override onInit(): void {
    const { view } = this;
    this.captions({ ...LABELS, desStr: ATTEMPTS });
    view.loadIcon.url = itemInfo(getCostCfgID(TokenType.ArenaPoint))?.row.Icon ?? '';
    // Left blank until e52001 brings the rank, so that no wrong place is shown meanwhile.
    view.rankStr.text = '';
    view.list.setVirtual();
    // Cells of the virtual list serve one opponent after another, so content, name and callback
    // are all set anew on each drawing. The name follows the sorted order: ArenaCell_0 is the
    // best-ranked opponent.
    this.showOpponents = this.rowsOf(view.list, ArenaRankCell, (cell, opponent: ShowaArenaObj, index) => {
      cell.upData(opponent);
      cell.viewName = `ArenaCell_${index}`;
      cell.setCB(this.challenge, this, opponent);
    });
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    const { ui } = CGame;
    view.rankBtn.onClick(() => ui.showPanel('RankMainWnd', ARENA_RANKS), this);
    view.exchangeBtn.onClick(() => ui.showPanel('ExpeditionShopWnd', ARENA_SHOP), this);
    view.recordBtn.onClick(() => ui.showPanel('ArenaRecordWnd'), this);
    view.buZhenBtn.onClick(
      () => ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_24_Arena, true),
      this,
    );
    view.changeBtn.onClick(this.askWhoIsNear, this);
    view.ruleBtn.onClick(() => ui.showPanel('ComRuleWnd', RULES), this);
    view.addBtn.onClick(() => this.offerAttempt(BUY_ONE), this);
    this.listen(e.e99999, this.showTime);
    // The event names the kind of token that changed; kinds other than arena points are ignored
    // here.
    this.listen(e.e11000, (type) => type === TokenType.ArenaPoint && this.showPoints());
    this.listen(e.e52000, this.onAttempts);
    this.listen(e.e52001, this.showRank);
    // An event without a list empties the rows. toSorted makes a copy, so the array that came with
    // the event keeps its order for others; the smallest rank number comes first.
    this.listen(e.e52002, (opponents = []) =>
      this.showOpponents(opponents.toSorted((a, b) => a.Rank - b.Rank)),
    );
    this.listen(e.e52004, this.refresh);
  }

  private refresh(): void {
    this.askWhoIsNear();
    this.onAttempts();
  }

  /** Others may have beaten the player meanwhile: his own place comes with theirs. */
  private askWhoIsNear(): void {
    ArenaMgr.it().C2SArenaOL();
    ArenaMgr.it().C2SArenaGSR();
  }

  private showRank(rank: number): void {
    // A rank of 0 or less means that the player has no place yet, and a text stands instead of the
    // number.
    this.view.rankStr.text = labelled(LMgr.TN(RANK), rank > 0 ? rank : LMgr.TN(UNRANKED));
  }

  private showPoints(): void {
    this.view.hasResValue.text = CMath.numToString(App.P.getTokenData().getToken(TokenType.ArenaPoint));
  }

  private onAttempts(): void {
    this.showPoints();
    // Count and maximum go into the text as one parameter, for example 3 and 5 as "3/5".
    this.view.hasChangeNum.text = LMgr.Targs(
      OF_ALL,
      `${ArenaMgr.it().countChanllegeNum()}/${Global.it().getArenaNum()}`,
    );
    const { ArenaUseFree = 0, ArenaFreeTime = [] } = App.P.getUserData() ?? {};
    // The first stored time counts only while a free challenge has been used; without user data
    // both defaults apply and nothing is counted down.
    this.backAt = ArenaUseFree > 0 ? (ArenaFreeTime[0] ?? 0) : 0;
    this.showTime();
    const opponent = this.waiting;
    // Cleared before planning begins, so that the next e52000 or refresh does not open the
    // planning window for the same opponent again.
    this.waiting = null;
    if (opponent) this.plan(opponent);
  }

  private showTime(): void {
    // Runs on every e99999 and reckons from the server's clock. With backAt 90 seconds ahead it
    // shows 90 formatted; from 0 downwards, also when backAt is 0, it says that all are free.
    const left = this.backAt - CGame.time.serverTime;
    this.view.timeStr.text = left > 0 ? DateUtils.it().getFormatBySecond1(left) : LMgr.TN(ALL_FREE);
  }

  // ---- challenges --------------------------------------------------------------------------------------------------

  private challenge(opponent: ShowaArenaObj): void {
    if (ArenaMgr.it().isChanllege) this.plan(opponent);
    else this.offerAttempt(NONE_LEFT, opponent);
  }

  private plan(opponent: ShowaArenaObj): void {
    CGame.ui.showPanel('FightNewPlanWnd', ConstFightOpenType.TYPE_25_Arena_Challenge, opponent);
  }

  /**
   * From addBtn there is no opponent: the attempt is bought, and no fight is planned afterwards.
   */
  private offerAttempt(question: TextKey, opponent: ShowaArenaObj | null = null): void {
    const [item, price] = this.cost ?? [0, 0];
    // Without a known item for the price there is nothing to offer, so no question is asked.
    if (!itemInfo(item)) return;
    CommonTip.showTip({
      text: LMgr.Targs(question, `${price} ${getItemName(item)}`),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      onOk: () => {
        // The amount is looked up when the player agrees, not when he is asked, as it may have
        // changed while the question was open.
        if (getTotalAmount(item) < price) App.U.gotoShopUI();
        else if (ArenaMgr.it().C2SArenaBuy()) this.waiting = opponent;
      },
    });
  }
}
