// Red packets and treasures beside the chat: what can be taken, and the way to send some.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { RedPacketData } from '#data/redPackets/RedPacketData';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_ChatWnd } from '#ui/bindings/ChatRes';
import { ComRedDot, DotLook } from '#ui/common/controls/ComRedDot';
import { UIBase } from '#ui/framework/UIBase';
import { Page } from './pages';

/** From whom a packet is, as its windows are told. */
const [ALLIANCE, SYSTEM] = [0, 1];

interface Packet {
  isGetState: number;
  CloseTime?: number;
}

const waiting = (packets: Readonly<Record<string, Packet>> = {}): [id: string, packet: Packet][] =>
  Object.entries(packets).filter(([, { isGetState }]) => isGetState === 0);

export class PacketButtons extends UIBase {
  private readonly count: ComRedDot;

  constructor(
    private readonly view: UI_ChatWnd,
    private readonly page: () => Page,
  ) {
    super();
    const { getMoneyBtn, sendRedBagBtn, treasureBtn } = view;
    this.count = this.own(ComRedDot.on(getMoneyBtn.redDot));
    this.count.setRedType(DotLook.Number);
    this.listen(e.e24002, this.syncPackets);
    this.listen(e.e57003, this.syncHint);
    this.listen(e.e24004, this.syncTreasures);
    getMoneyBtn.onClick(this.takePacket, this);
    sendRedBagBtn.onClick(() => CGame.ui.showPanel('UnionBuyRedBagWnd'), this);
    treasureBtn.onClick(() => CGame.ui.showPanel('TeamTreasureListWnd', 0), this);
  }

  override onDestroy(): void {
    this.giveBack();
    super.onDestroy();
  }

  sync(): void {
    this.syncPackets();
    this.syncTreasures();
    this.syncHint();
  }

  private get isAtWar(): boolean {
    return App.CS?.InCSMap ?? false;
  }

  private syncPackets(): void {
    const { getMoneyBtn, sendRedBagBtn } = this.view;
    sendRedBagBtn.visible = !this.isAtWar;
    const count = this.isAtWar ? 0 : this.packets.length;
    getMoneyBtn.visible = getMoneyBtn.ShowRedDot.isOn = count > 0;
    this.count.setNumStr(count);
  }

  /** That can be taken on this page. */
  private get packets(): [id: string, packet: Packet][] {
    const manager = service('UnionBuyRedBagMgr');
    if (this.page() === Page.Guild) return waiting(manager?.getRedBagListData());
    const mayTake = FunOpen.it().IsFunOpen(FunOpenType.TYPE_1032) && RedPacketData.it().canTakeOfGame;
    return this.page() === Page.World && mayTake ? waiting(manager?.getRedBagSystemListData()) : [];
  }

  private takePacket(): void {
    const isThere = ([, { CloseTime = 0 }]: [string, Packet]): boolean =>
      this.page() === Page.Guild || CloseTime <= 0 || CloseTime > CGame.time.serverTime;
    const [id] = this.packets.find(isThere) ?? [];
    const from = this.page() === Page.Guild ? ALLIANCE : SYSTEM;
    if (id) CGame.ui.showPanel('UnionOpenRedBagWnd', id, from);
  }

  /** The player has packets to give. */
  private syncHint(): void {
    const items = csvMgr.getCsvDataArray('GangRed') ?? [];
    const hasSome =
      this.page() === Page.Guild && items.some(({ ItemId }) => App.U.getTotalAmount(ItemId) > 0);
    const { moveRedBagBtn, sendRedBagBtn } = this.view;
    sendRedBagBtn.ShowRedDot.isOn = hasSome;
    if (hasSome) moveRedBagBtn.play(undefined, undefined, -1);
    else moveRedBagBtn.stop();
  }

  private syncTreasures(): void {
    const hasSome = Object.keys(App.F.getGangTeamTreasureListData()).length > 0;
    this.view.treasureBtn.visible = this.page() === Page.Guild && hasSome && !this.isAtWar;
  }
}
