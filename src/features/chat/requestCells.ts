// Members ask each other for something: an exchange, a material, company in a team.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { ChatData } from '#data/chat/ChatData';
import { JoinState, shareOf } from '#data/chat/shares';
import { MiningMgr } from '#data/games/MiningMgr';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import { TeamTreasureMgr } from '#data/treasures/TeamTreasureMgr';
import type { ChatInfo } from '#protocol/index';
import { e } from '#types/events';
import type { UI_MiningExchangeChatCell, UI_UnionWishChatCell } from '#ui/bindings/ChatRes';
import type { TextKey } from '#ui/bindings/texts';
import { KindCell } from './KindCell';

const nameOf = (itemId: number): string => LMgr.TC(itemInfo(itemId)?.row.Name ?? '');
const has = (itemId: number): boolean => App.U.getTotalAmount(itemId) >= 1;
const ageOf = ({ Time }: ChatInfo): number => CGame.time.serverTime - Time;

// ---- finds of the mine -----------------------------------------------------------------------------------------------

const EXCHANGED = 50509;
const EXCHANGE = 50027;
const YOU_HAVE_NONE = 50515;

export class MiningExchangeChatCell extends KindCell<UI_MiningExchangeChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.isExChangeAc);
    for (const button of [this.view.ownExChangeBtn, this.view.otherExChangeBtn])
      button.onClick(this.onBtnAc, this);
  }

  private get state(): JoinState {
    return Number(this.m_chatInfo?.SysMsgArgs?.[2] ?? JoinState.Open);
  }

  private get isTooLate(): boolean {
    return this.m_chatInfo !== null && ageOf(this.m_chatInfo) >= Global.it().getMiningExTimeOut();
  }

  private isExChangeAc(): void {
    this.view.isExChange.isOn = this.state === JoinState.Ended || this.isTooLate;
  }

  protected draw({ SysMsgArgs: args = [] }: ChatInfo, text: string): void {
    const { lbOwn, lbOthers, ownExChangeBtn, otherExChangeBtn } = this.view;
    const button = this.side(ownExChangeBtn, otherExChangeBtn);
    const isTaken = this.state === JoinState.Taken;
    this.side(lbOwn, lbOthers).text = text;
    button.title = '1';
    button.costIcon.Type.selectedIndex = 0;
    button.costIcon.imgLoader.url = itemInfo(Number(args[1]))?.row.Icon ?? '';
    button.hitLabel.text = LMgr.TN(isTaken ? EXCHANGED : EXCHANGE);
    button.bgImage.visible = !this.isOwn && !isTaken;
    this.isExChangeAc();
  }

  private onBtnAc(): void {
    const { m_chatInfo: message, isOwn } = this;
    if (!message || isOwn) return;
    if (this.isTooLate) {
      ChatData.it().changeMiningChatData([message.Id], []);
      return;
    }
    const [offered = 0, wanted = 0] = (message.SysMsgArgs ?? []).map(Number);
    this.view.isExChange.isOn = this.state === JoinState.Ended;
    if (has(wanted))
      MiningMgr.it().sendMiningExchange(message.Id, message.UserId ?? 0, [[wanted, 1]], [[offered, 1]]);
    else tell(YOU_HAVE_NONE, nameOf(wanted));
  }
}

// ---- pieces of treasure maps -----------------------------------------------------------------------------------------

/** By state. */
const GIVING: Readonly<Record<JoinState, TextKey>> = { 0: 53152, 1: 53151, 2: 52920 };
const NOTHING_TO_GIVE = 53153;

export class TeamTreasureChatCell extends KindCell<UI_UnionWishChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e24003, this.isExChangeAc);
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) button.onClick(this.onBtnAc, this);
  }

  private get request() {
    return this.m_chatInfo && shareOf(this.m_chatInfo, 'request');
  }

  private get state(): JoinState {
    const isTooLate = this.m_chatInfo !== null && ageOf(this.m_chatInfo) >= Global.it().getClaimLimitTime();
    return isTooLate ? JoinState.Ended : (this.request?.state ?? JoinState.Ended);
  }

  protected draw(_: ChatInfo, text: string): void {
    this.side(this.view.lbOwn, this.view.lbOthers).text = text;
    this.isExChangeAc();
  }

  private isExChangeAc(): void {
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) {
      button.title = LMgr.TN(GIVING[this.state]);
      button.grayed = this.state !== JoinState.Open;
      button.visible = !this.isOwn;
    }
  }

  private onBtnAc(): void {
    const { request, m_chatInfo: message } = this;
    if (!request || !message || this.isOwn || this.state !== JoinState.Open) return;
    if (!has(request.cost)) {
      tell(NOTHING_TO_GIVE, nameOf(request.cost));
      return;
    }
    TeamTreasureMgr.it().C2STreasureSEx(message.Id, message.UserId ?? 0, [[request.cost, 1]], []);
  }
}

// ---- teams -----------------------------------------------------------------------------------------------------------

const JOIN = 50172;
const OVER = 54161;

export class TeamActivityChatCell extends KindCell<UI_UnionWishChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e50010, this.isExChangeAc);
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) button.onClick(this.onBtnAc, this);
  }

  private get team() {
    return this.m_chatInfo && shareOf(this.m_chatInfo, 'team');
  }

  protected draw(_: ChatInfo, text: string): void {
    this.side(this.view.lbOwn, this.view.lbOthers).text = text;
    this.isExChangeAc();
  }

  private isExChangeAc(): void {
    const { team } = this;
    if (!team) return;
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) {
      button.title = LMgr.TN(team.canJoin ? JOIN : OVER);
      button.grayed = !team.canJoin;
      button.visible = !this.isOwn;
    }
  }

  /** Also when it's grey: the answer says why it's too late. */
  private onBtnAc(): void {
    const { team, m_chatInfo: message } = this;
    if (!team || !message || this.isOwn) return;
    Net.ask('C2S_ActivityTeamTaskOneAddDo', {
      SwitchId: team.activityId,
      TeamID: team.teamId,
      SUId: message.UserId ?? 0,
      Do: 1,
      ChatId: message.Id,
      Flag: 1,
    });
  }
}
