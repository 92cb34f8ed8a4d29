// What was in a red packet, and who had how much of it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import { getPlayerHeadUrl } from '#data/items/names';
import type { RecRed, Time } from '#protocol/index';
import { e } from '#types/events';
import { type UI_UnionGetRedBagCell, UI_UnionGetRedBagWnd } from '#ui/bindings/UnionRedBagRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';
import { From, nameOf, packetOf } from './packetParts';

const SHARES = 52911;
const NAME = 52912;
const YOURS = 52910;

export class UnionGetRedBagWnd extends UIWindow<UI_UnionGetRedBagWnd> {
  static {
    this.register(UI_UnionGetRedBagWnd, { closedBy: ['bgMask', 'closeBtn'], layer: 'TweenLayer' });
  }

  private packetId: string | number = '';
  private from = From.Alliance;
  private closes: Time = 0;
  private head!: ComPlayerHeadIcon;
  private showShares!: ShowRows<RecRed>;

  override onInit(packetId: string | number, from = From.Alliance): void {
    const { view } = this;
    this.captions({ desStr_3: 30071 });
    this.head = this.own(ComPlayerHeadIcon.on(view.headIcon));
    view.list.setVirtual();
    this.showShares = this.rowsOf(view.list, UnionGetRedBagCell, (cell, share, index) =>
      cell.show(share, index === 0),
    );
    this.show(packetId, from);
  }

  protected override onOpenedAgain(...args: WindowArgs<'UnionGetRedBagWnd'>): void {
    this.show(...args);
  }

  private show(packetId: string | number, from = From.Alliance): void {
    this.packetId = packetId;
    this.from = from;
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e24002, this.refresh);
    this.listen(e.e99999, this.tick);
  }

  private refresh(): void {
    const { view, from } = this;
    const packet = packetOf(this.packetId, from);
    if (!packet) return;
    const { RecRedLs: shares = [], Num = 0, Total = 0, Balance = 0 } = packet;
    const own = shares.find(({ MemberId }) => MemberId === App.P.getUserId());
    this.closes = from === From.Game ? (packet.CloseTime ?? 0) : 0;
    this.head.setIcon(getPlayerHeadUrl(packet.SendHead ?? ''));
    view.playerNameStr.text = packet.SendName ?? '';
    view.desStr.text = LMgr.Targs(SHARES, shares.length, Num, Total - Balance, Total);
    view.desStr_2.text = LMgr.Targs(NAME, nameOf(packet, from));
    view.desStr_4.text = from === From.Alliance ? LMgr.TN(YOURS) : '';
    view.myGet.isOn = own !== undefined;
    view.getValueStr.text = own?.RecCash ?? '';
    this.showShares(shares.toSorted((a, b) => b.RecCash - a.RecCash));
  }

  private tick(): void {
    if (this.closes <= 0 || CGame.time.getLastSec(this.closes) > 0) return;
    this.hiddenSelf();
    CGame.dispatchEvent(e.e65001);
  }
}

class UnionGetRedBagCell extends UIComponent<UI_UnionGetRedBagCell> {
  private head!: ComPlayerHeadIcon;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIcon));
  }

  show({ MemberName, RecHead, RecTime, RecCash }: RecRed, isMost: boolean): void {
    const { view } = this;
    this.head.setIcon(getPlayerHeadUrl(RecHead));
    view.nameStr.text = MemberName;
    view.timeStr.text = DateUtils.it().getFormatBySecond(RecTime, 2);
    view.getValueStr.text = RecCash;
    view.isMaxMoney.isOn = isMost;
  }
}
