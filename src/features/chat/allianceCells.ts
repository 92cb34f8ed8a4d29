// Life of the alliance: a new one, a rally, red packets and wishes.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { MathUtils } from '#core/runtime/MathUtils';
import { DateUtils } from '#core/time/DateUtils';
import { getJiJieNameAc } from '#data/chat/contents';
import { shareOf } from '#data/chat/shares';
import { type ChatInfo, MusterType } from '#protocol/index';
import { e } from '#types/events';
import type {
  UI_CreaGangChatCell,
  UI_GangRedBagChatCell,
  UI_JiJieChatCell,
  UI_UnionWishChatCell,
} from '#ui/bindings/ChatRes';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { grantWish } from './grantWish';
import { KindCell } from './KindCell';

// ---- a new alliance --------------------------------------------------------------------------------------------------

const FOUNDED = 54158;
const APPLY = 54159;

export class CreaGangChatCell extends KindCell<UI_CreaGangChatCell> {
  private m_selfUnionIcon!: ComUnionIcon;
  private m_otherUnionIcon!: ComUnionIcon;

  override onInit(): void {
    super.onInit();
    this.m_selfUnionIcon = this.own(ComUnionIcon.on(this.view.ownLoadIcon));
    this.m_otherUnionIcon = this.own(ComUnionIcon.on(this.view.otherLoadIcon));
    this.captions({ ownDesStr_0: FOUNDED, otherDesStr_0: FOUNDED, ownDesStr_1: APPLY, otherDesStr_1: APPLY });
  }

  protected draw({ SysMsgArgs: args = [] }: ChatInfo, text: string): void {
    this.side(this.view.lbOwn, this.view.lbOthers).text = text;
    this.side(this.m_selfUnionIcon, this.m_otherUnionIcon).setIcon(
      Number(args[3] ?? 1),
      Number(args[6] ?? 1),
    );
  }

  protected override onBgAc(): void {
    const [id] = this.m_chatInfo?.SysMsgArgs ?? [];
    if (id && !this.isOwn && !App.F.getHasFamily()) Net.ask('C2S_GangApply', { GangId: Number(id) });
  }
}

// ---- a rally ---------------------------------------------------------------------------------------------------------

const TARGET = 54163;
const DISTANCE = 54162;
const OVER = 54161;

export class JiJieChatCell extends KindCell<UI_JiJieChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.jiJieTimeState);
  }

  protected draw(message: ChatInfo, text: string): void {
    const { lbOwn, lbOthers, ownDesStr_0, otherDesStr_0 } = this.view;
    this.side(lbOwn, lbOthers).text = text;
    this.side(ownDesStr_0, otherDesStr_0).text = LMgr.Targs(TARGET, getJiJieNameAc(message));
    this.jiJieTimeState();
  }

  /** Each second: who may still join, and how long. */
  private jiJieTimeState(): void {
    const { view } = this;
    const { SysMsgArgs: args = [] } = this.m_chatInfo ?? {};
    if (args[8] === undefined) return;
    const end = Number(args[8]);
    view.timeState.isOn = !(end > CGame.time.serverTime && isGathering(args[7] ?? ''));
    const { sortTimeStr } = DateUtils.countTimeAc(end);
    this.side(view.ownTimeStr, view.otherTimeStr).text = sortTimeStr;
    this.side(view.ownDesStr_1, view.otherDesStr_1).text = view.timeState.isOn
      ? LMgr.TN(OVER)
      : LMgr.Targs(DISTANCE, distanceTo(args[9] ?? ''));
  }

  protected override onBgAc(): void {
    const { SysMsgArgs: args = [] } = this.m_chatInfo ?? {};
    const isMember = App.P.getGangId() > 0 && App.P.getGangId() === Number(args[0]);
    if (isMember && args[7] && !this.view.timeState.isOn) Net.ask('C2S_MusterOne', { Id: args[7] });
  }
}

const isGathering = (id: string): boolean =>
  App.P.getGangId() > 0 && App.F.getObjMuster()[id]?.Obj?.State === MusterType.Muster;

/** From the player's city, in whole tiles. */
function distanceTo(place: string): number {
  const home = App.P.getWorldMap()?.Obj?.Pos;
  const [x = 0, y = 0] = place.split(',').map(Number);
  return home ? Math.floor(MathUtils.it().getDistance(home.X, home.Y, x, y)) : 0;
}

// ---- red packets -----------------------------------------------------------------------------------------------------

const OF_SYSTEM = 52710;
const OF_ALLIANCE = 52703;
/** From whom a packet is, as its windows are told. */
const [ALLIANCE, SYSTEM] = [0, 1];

export class GangRedBagChatCell extends KindCell<UI_GangRedBagChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e24002, () => this.m_chatInfo && this.syncDisplay());
  }

  private get isOfSystem(): boolean {
    return Boolean(this.m_chatInfo?.SysMsgArgs?.[4]);
  }

  /** As the player's lists know it. */
  private get packet() {
    const packets = service('UnionBuyRedBagMgr');
    const held = this.isOfSystem ? packets?.getRedBagSystemListData() : packets?.getRedBagListData();
    return held?.[this.m_chatInfo?.SysMsgArgs?.[0] ?? ''];
  }

  protected draw(_: ChatInfo, text: string): void {
    const { view } = this;
    const isOpen = this.packet?.isGetState === 0;
    view.redBagState.isOn = !isOpen;
    this.side(view.ownDesStr_0, view.otherDesStr_0).text = text;
    this.side(view.ownDesStr_1, view.otherDesStr_1).text = LMgr.TN(this.isOfSystem ? OF_SYSTEM : OF_ALLIANCE);
    this.side(view.ownLineIcon, view.oherLineIcon).visible = !isOpen;
  }

  protected override onBgAc(): void {
    const { packet, isOfSystem } = this;
    const window = packet?.isGetState === 0 ? 'UnionOpenRedBagWnd' : 'UnionGetRedBagWnd';
    const mayOpen = isOfSystem || packet?.isGetState !== 0 || App.F.getHasFamily();
    if (packet && mayOpen)
      CGame.ui.showPanel(window, this.m_chatInfo?.SysMsgArgs?.[0] ?? '', isOfSystem ? SYSTEM : ALLIANCE);
  }
}

// ---- wishes ----------------------------------------------------------------------------------------------------------

const GRANTED = 53001;
const GRANT = 53002;

export class UnionWishChatCell extends KindCell<UI_UnionWishChatCell> {
  protected override regEvent(): void {
    super.regEvent();
    for (const changed of [e.e24003, e.e33026, e.e33040] as const) this.listen(changed, this.isExChangeAc);
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) button.onClick(this.onBtnAc, this);
  }

  private get wish() {
    return this.m_chatInfo && shareOf(this.m_chatInfo, 'wish');
  }

  private get isOpen(): boolean {
    return this.wish !== null && App.F.getWishListData()[this.wish.id] !== undefined;
  }

  protected draw(_: ChatInfo, text: string): void {
    this.side(this.view.lbOwn, this.view.lbOthers).text = text;
    this.isExChangeAc();
  }

  private isExChangeAc(): void {
    const { wish } = this;
    if (!wish) return;
    for (const button of [this.view.ownWishBtn, this.view.otherWishBtn]) {
      button.title = LMgr.TN(this.isOpen ? GRANT : GRANTED);
      button.grayed = !this.isOpen;
      button.visible = wish.userId !== App.P.getUserId();
    }
  }

  private onBtnAc(): void {
    if (this.wish && this.isOpen) grantWish(this.wish.id);
  }
}
