// The private page of the chat: with whom the player talks, the latest first.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { tell } from '#data/tell';
import type { ById, ChatToChatLog } from '#protocol/index';
import { e } from '#types/events';
import type { UI_ChatWnd } from '#ui/bindings/ChatRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import type { ShowRows } from '#ui/framework/Owner';
import { UIBase } from '#ui/framework/UIBase';
import { type Conversation, partnerOf, privateCell } from './privateCell';

const DELETE_ALL = 30101;
const NOTHING_THERE = 30086;
const [ASK, DELETE] = [0, 1] as const;

const latest = ({ itemData }: Conversation): number => itemData.at(-1)?.ChatTime ?? 0;

export class Conversations extends UIBase {
  private privateData: Conversation[] = [];
  /** Those that come next are the ones that are being deleted. */
  private isDeleting = false;
  private readonly showRows: ShowRows<Conversation>;

  /** `isOpen`: whether the window shows them. */
  constructor(
    private readonly view: UI_ChatWnd,
    private readonly isOpen: () => boolean,
  ) {
    super();
    const { privateList, allDeletBtn, delAllBtn, cancelBtn } = view;
    privateList.setVirtual();
    this.showRows = this.rowsOf(privateList, privateCell, null, openChat, (one: Conversation) => {
      one.chooseState = !one.chooseState;
      this.refresh();
    });
    this.reset();
    this.listen(e.e57001, this.onUnread);
    this.listen(e.e57002, this.take);
    allDeletBtn.onClick(this.deleteAll, this);
    delAllBtn.onClick(() => this.choose(delAllBtn.selected), this);
    cancelBtn.onClick(() => {
      this.reset();
      this.choose(false);
    }, this);
  }

  override onDestroy(): void {
    this.giveBack();
    super.onDestroy();
  }

  /** A page opens. */
  clear(): void {
    this.reset();
    this.privateData = [];
    this.showRows([]);
  }

  /** Those that are on show stay until the answer comes: it's asked for whenever somebody speaks. */
  ask(): void {
    // Without an answer under way, the server has refused to delete any.
    this.isDeleting &&= Net.isAsked('C2S_ChatToChatList');
    FriendsMgr.it().sendC2S_ChatToChatList(ASK);
  }

  reset(): void {
    const { delType, delAllBtn, allDeletBtn } = this.view;
    delType.selectedIndex = 0;
    delAllBtn.selected = false;
    allDeletBtn.title = LMgr.TN(DELETE_ALL);
  }

  private choose(isChosen: boolean): void {
    for (const one of this.privateData) one.chooseState = isChosen;
    this.refresh();
  }

  private take(conversations: ById<ChatToChatLog[]>): void {
    this.reset();
    this.privateData = this.isDeleting
      ? []
      : Object.entries(conversations).map(([id, itemData]) => ({
          itemData,
          sendUserId: Number(id),
          chooseState: false,
        }));
    this.isDeleting = false;
    this.refresh();
  }

  /** Who writes for the first time isn't listed yet. */
  private onUnread(): void {
    const listed = new Set(this.privateData.map(({ sendUserId }) => String(sendUserId)));
    const isNew = Object.keys(App.P.getChatToChatWait()).some((id) => !listed.has(id));
    if (isNew && this.isOpen()) this.ask();
    else this.refresh();
  }

  private refresh(): void {
    if (!this.isOpen()) return;
    this.privateData.sort((a, b) => latest(b) - latest(a));
    this.showRows(this.privateData);
    this.view.noTipLabel.visible = this.privateData.length === 0;
  }

  private deleteAll(): void {
    if (this.privateData.length === 0) {
      tell(NOTHING_THERE);
      return;
    }
    const onOk = (): void => {
      this.isDeleting = true;
      FriendsMgr.it().sendC2S_ChatToChatList(DELETE);
    };
    CommonTip.showTip({ text: LMgr.TN('chat.deleteAll'), type: TipType.TIP_TYPE_2, onOk });
  }
}

function openChat(one: Conversation): void {
  const partner = partnerOf(one);
  if (partner) CGame.ui.showPanel('FriendPrivateChatWnd', partner.Userid, partner.Name);
}
