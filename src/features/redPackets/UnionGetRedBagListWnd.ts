// All red packets that are there: those that can be taken first.

import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTHING_YET } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { type RedPacket, RedPacketData, Share } from '#data/redPackets/RedPacketData';
import { UnionBuyRedBagMgr } from '#data/redPackets/UnionBuyRedBagMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { type UI_UnionGetRedBagCell_2, UI_UnionGetRedBagListWnd } from '#ui/bindings/UnionRedBagRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { From, nameOf, offerVip, packetsOf, pictureOf } from './packetParts';

const TAKEN_TODAY = 52711;
const JOIN_FIRST = 54111;
const TAKE = 54129;
const LOOK = 52712;
const TIME_LEFT = 54197;
/** Seconds for which packets that are done stay in the list. */
const STAYS = 60;

const enum Tab {
  Game = 0,
  Alliance = 1,
}

/** Pages of a row's button. */
const enum State {
  Taken = 0,
  Gone = 1,
  NoMore = 2,
  Open = 3,
}

interface Row {
  packet: RedPacket;
  from: From;
  state: State;
}

function rowsOf(from: From): Row[] {
  const now = CGame.time.serverTime;
  const canTake = from === From.Alliance || RedPacketData.it().canTakeOfGame;
  const rows = Object.values(packetsOf(from)).flatMap((packet): Row[] => {
    const { isGetState, lastTime } = packet;
    const isDone = isGetState === Share.AllGone || (from === From.Alliance && isGetState === Share.Taken);
    if (isDone && lastTime > 0 && now - lastTime >= STAYS) return [];
    const state = {
      [Share.Open]: canTake ? State.Open : State.NoMore,
      [Share.Taken]: State.Taken,
      [Share.AllGone]: State.Gone,
    };
    return [{ packet, from, state: state[isGetState] }];
  });
  const isOpen = ({ state }: Row): boolean => state === State.Open;
  return [...rows.filter(isOpen), ...rows.filter((row) => !isOpen(row))];
}

export class UnionGetRedBagListWnd extends UIWindow<UI_UnionGetRedBagListWnd> {
  static {
    this.register(UI_UnionGetRedBagListWnd, { closedBy: ['bgMask', 'closeBtn'], layer: 'TweenLayer' });
  }

  private shownAt = 0;
  private showPackets!: ShowRows<Row>;

  override onInit(tab = Tab.Game): void {
    const { view } = this;
    this.captions({ doDataStr: NOTHING_YET, jumpVip: 'redPacket.moreByVip' });
    for (const [button, title] of [
      [view.systemTabBtn, 52710],
      [view.unionTabBtn, 52703],
    ] as const)
      button.titleUp.text = button.titleDown.text = LMgr.TN(title);
    view.list.setVirtual();
    this.showPackets = this.rowsOf(view.list, UnionGetRedBagCell_2);
    view.tabType.selectedIndex = tab === Tab.Alliance && App.F.getHasFamily() ? Tab.Alliance : Tab.Game;
    this.refresh();
    if (view.tabType.selectedIndex === Tab.Game) UnionBuyRedBagMgr.it().C2SLRedBag();
  }

  protected override regEvent(): void {
    const { jumpVip, tabType } = this.view;
    this.listen(e.e65001, this.refresh);
    this.listen(e.e99999, () => CGame.time.serverTime - this.shownAt >= STAYS && this.refresh());
    jumpVip.onClick(() => offerVip(() => this.hiddenSelf()), this);
    tabType.onChange(this.turn, this);
  }

  private turn(): void {
    const { tabType, list } = this.view;
    if (tabType.selectedIndex === Tab.Alliance && !App.F.getHasFamily()) {
      tabType.selectedIndex = Tab.Game;
      tell(JOIN_FIRST);
      return;
    }
    this.refresh();
    list.showRow(0);
  }

  private refresh(): void {
    const { view } = this;
    const store = RedPacketData.it();
    this.shownAt = CGame.time.serverTime;
    view.desStr.text = LMgr.Targs(TAKEN_TODAY, App.P.getRedBagRNum(), store.mostOfGame);
    view.systemTabBtn.ShowRedDot.isOn = store.countOfGame() > 0;
    view.unionTabBtn.ShowRedDot.isOn = store.countOfAlliance() > 0;
    const rows = rowsOf(view.tabType.selectedIndex === Tab.Game ? From.Game : From.Alliance);
    view.hasAny.isOn = rows.length > 0;
    this.showPackets(rows);
  }
}

class UnionGetRedBagCell_2 extends UIComponent<UI_UnionGetRedBagCell_2> {
  private head!: ComPlayerHeadIcon;
  private row: Row | null = null;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.headIcon));
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.tick);
    this.view.useBtn.onClick(this.open, this);
  }

  show(row: Row): void {
    const { view } = this;
    this.row = row;
    const { serverData: packet } = row.packet;
    this.head.setIcon(getPlayerHeadUrl(packet.SendHead ?? ''));
    view.playerName.text = packet.SendName ?? '';
    view.nameStr.text = nameOf(packet, row.from);
    view.loadIcon.url = pictureOf(packet, row.from);
    view.btnState.selectedIndex = row.state;
    view.useBtn.title = LMgr.TN(row.state === State.Open ? TAKE : LOOK);
    this.tick();
  }

  private tick(): void {
    // Rows that the list keeps for later still hear of every second.
    if (!this.isShow()) return;
    const closes = this.row?.packet.serverData.CloseTime ?? 0;
    const left = CGame.time.getLastSec(closes);
    this.view.timeStr.text = closes > 0 ? LMgr.TN(TIME_LEFT) + CGame.time.formatSec(left) : '';
    if (closes > 0 && left <= 0 && this.row) {
      this.row = null;
      CGame.dispatchEvent(e.e65001);
    }
  }

  private open(): void {
    const { row } = this;
    if (!row) return;
    const window = row.state === State.Open ? 'UnionOpenRedBagWnd' : 'UnionGetRedBagWnd';
    CGame.ui.showPanel(window, row.packet.serverData.RedId ?? 0, row.from);
  }
}
