// The chat: the world, the alliance, private conversations, and all worlds.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CANCEL } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { ChatData } from '#data/chat/ChatData';
import { ChatMgr } from '#data/chat/ChatMgr';
import { OneFlag, OneFlagData } from '#data/player/OneFlagData';
import { pressLimit } from '#data/pressLimit';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { ConstChatType } from '#protocol/index';
import { CityMove } from '#types/cdef/social';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_ChatWnd } from '#ui/bindings/ChatRes';
import { DotLook } from '#ui/common/controls/ComRedDot';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { ChatCell } from './ChatCell';
import { ChatTipCell } from './ChatTipCell';
import { Conversations } from './Conversations';
import { type ChatRow, sortChatData } from './chatRows';
import { MoveCityChatCell } from './MoveCityChatCell';
import { PacketButtons } from './PacketButtons';
import { CHANNELS, Page, pageOf } from './pages';
import { typedPlace } from './typedPlace';
import { Writing } from './Writing';
import { maySpeakToWorld } from './worldQuota';

const GROUND = 'bgChatWnd_png';
/** By page. */
const TABS = [30085, 20404, 30084, 54309] as const;
const EMPTY = [30164, 30165, 30166, 50556] as const;
const TOO_FAST = 50501;
const NO_ALLIANCE = 54111;

export class ChatWnd extends UIWindow<UI_ChatWnd> {
  static {
    this.register(UI_ChatWnd, { title: 30010, coversMap: true });
  }

  private tabs: TabButton[] = [];
  private showRows!: ShowRows<ChatRow>;
  private writing!: Writing;
  private conversations!: Conversations;
  private packets!: PacketButtons;
  private moveCity!: MoveCityChatCell;
  /** The channel shown last. */
  private m_type: ConstChatType = ConstChatType.Type_0_World;
  /** Those whose messages the player has seen. */
  private readonly clickTabData = new Set<ConstChatType>();
  private readonly maySend = pressLimit(TOO_FAST);

  override onInit(channel = -1): void {
    const { view } = this;
    ChatData.it().mainChatType = channel >= 0 ? channel : ownChannel();
    this.frame.setExtendBackground(GROUND);
    this.frame.setExtendBackgroundVisible(true);
    this.tabs = [view.btnPage1, view.btnPage2, view.btnPage3, view.btnPage4].map((button) =>
      this.own(TabButton.on(button)),
    );
    for (const [page, tab] of this.tabs.entries()) {
      tab.setTabName(LMgr.TN(TABS[page]), false);
      tab.setRedType(DotLook.Number);
    }
    this.captions({ desStr_1: 54648, btnSend: 54108, delAllBtn: 50530, cancelBtn: CANCEL });
    this.captions({ treasureBtn: 'chat.treasures' });
    this.writing = new Writing(view.txtInput, view.ShowPrompt);
    view.chatList.setVirtual();
    this.showRows = this.rowsOf(view.chatList, ChatCell, this.drawRow);
    this.conversations = this.own(new Conversations(view, () => this.page === Page.Private));
    this.packets = this.own(new PacketButtons(view, () => this.page));
    this.moveCity = this.own(MoveCityChatCell.on(view.moveCityChatCell));
    const isShy = this.offerPhrases();
    view.PageIndex.selectedIndex = isShy ? Page.World : pageOf(channel);
  }

  /** From the alliance, the chat may be open below already. */
  protected override onOpenedAgain(channel?: number): void {
    if (channel !== undefined) this.view.PageIndex.selectedIndex = pageOf(channel);
  }

  protected override regEvent(): void {
    const { PageIndex, btnSend, chatList } = this.view;
    this.listen(e.e24001, this.onSyncPage);
    this.listen(e.e10029, this.syncBadges);
    this.listen(e.e57000, this.syncBadges);
    this.listen(e.e57004, this.syncMoveCity);
    this.listen(e.e33037, () => this.moveCity.upData());
    this.listen(e.e33022, this.askForRallies);
    this.listen(e.e24006, this.setTextStr);
    this.listen(e.e24009, () => this.writing.takeBack());
    PageIndex.onChange(this.openPage, this);
    // Treasures and invitations come up above the list, and leave it less room.
    chatList.on('sizeChanged', this.showNewest, this);
    btnSend.onClick(this.send, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.openPage();
  }

  // ---- pages ---------------------------------------------------------------------------------------------------------

  private get page(): Page {
    return this.view.PageIndex.selectedIndex;
  }

  /** The main screen shows what the alliance says, too. */
  hasGuidePage(): boolean {
    return this.page === Page.Guild;
  }

  getMoveCityChatCell(): MoveCityChatCell {
    return this.moveCity;
  }

  private openPage(): void {
    this.conversations.clear();
    // Until it's known whether there are any.
    this.view.noTipLabel.visible = false;
    this.onSyncPage();
    this.packets.sync();
    this.syncMoveCity();
    this.syncBadges();
    CGame.dispatchEvent(e.e24008);
  }

  private onSyncPage(): void {
    const { page, view } = this;
    const channel = CHANNELS[page];
    view.noTipLabel.text = LMgr.TN(EMPTY[page]);
    if (channel === null) this.conversations.ask();
    else this.showChannel(channel);
    if (page === Page.Guild) CGame.dispatchEvent(e.e33022);
  }

  private showChannel(channel: ConstChatType): void {
    const chat = ChatData.it();
    chat.mainChatType = this.m_type = channel;
    this.clickTabData.add(channel);
    chat.initChatTypeNum(channel);
    const rows = sortChatData(chat.getChatTypeDataArr(channel), Global.it().getChatSendTime());
    this.showRows(rows);
    this.showNewest();
    this.tellEmpty(rows.length);
  }

  private showNewest(): void {
    const { chatList } = this.view;
    chatList.scrollToRow(chatList.itemCount - 1);
  }

  /** Not behind the phrases. */
  private tellEmpty(count = this.view.chatList.itemCount): void {
    const isCovered = this.view.showTipUI.isOn && this.page === Page.World;
    this.view.noTipLabel.visible = count === 0 && !isCovered;
  }

  /** Lessons find it by its name. */
  private drawRow(cell: ChatCell, row: ChatRow, index: number): void {
    cell.viewName = `chatCell_${index}`;
    if ('showTime' in row) cell.setTimeCell(row.showTime);
    else cell.setData(this.m_type, row.itemData.Id);
  }

  /** What is on show has no badge. */
  private syncBadges(): void {
    for (const [page, tab] of this.tabs.entries()) {
      const channel = CHANNELS[page as Page];
      const unread = channel === null ? unreadPrivately() : ChatData.it().getChatTypeNum(channel);
      const count = channel === this.m_type ? 0 : unread;
      tab.setNumStr(count);
      tab.setHideRed(count > 0);
    }
  }

  private askForRallies(): void {
    if (this.page === Page.Guild && App.P.getGangId() > 0 && !App.CS?.InCSMap)
      Net.ask('C2S_MusterUpdate', {});
  }

  // ---- the invitation to live beside the alliance --------------------------------------------------------------------

  private syncMoveCity(): void {
    const alliance = App.P.getGangInfo();
    const mayMoveOnce =
      App.F.getHasFamily() &&
      !App.P.getIsSystemFamily() &&
      alliance?.MoveCityOne === 0 &&
      App.P.getName() !== App.F.getFamilyOwerName();
    this.moveCity.setData(mayMoveOnce ? CityMove.NextToAlliance : CityMove.Invited);
    const isOffered = mayMoveOnce || Boolean(alliance?.MoveCity);
    const isPlace = this.page === Page.World || this.page === Page.Guild;
    this.moveCity.isVisible = isOffered && isPlace && !App.CS?.InCSMap;
  }

  // ---- writing -------------------------------------------------------------------------------------------------------

  private get hasSpoken(): boolean {
    return OneFlagData.it().getCurTypeFlag(OneFlag.ChatTip) === '1';
  }

  /** Who has never said anything is offered a few words. */
  private offerPhrases(): boolean {
    const isShy = !this.hasSpoken && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1039);
    this.view.showTipUI.isOn = isShy;
    if (isShy) this.own(ChatTipCell.on(this.view.chatTipCell, () => this.hidePhrases()));
    return isShy;
  }

  private hidePhrases(): void {
    this.view.showTipUI.isOn = false;
    this.tellEmpty();
  }

  setTextStr(text: string): void {
    this.writing.text = text;
  }

  private send(): void {
    const { text } = this.writing;
    if (!text || !this.maySay()) return;
    const place = this.page === Page.AllWorld ? null : typedPlace(text);
    if (place) {
      if (ChatMgr.it().tellPlace(place, this.page === Page.World)) this.onSpoken(text);
    } else {
      const channel = this.m_type;
      ChannelMgr.it().checkText(text, () => {
        if (ChatMgr.it().sendChat(text, channel)) this.onSpoken(text);
      });
    }
  }

  private maySay(): boolean {
    if (this.page === Page.World && !maySpeakToWorld()) return false;
    if (!this.maySend() || this.page === Page.Private) return false;
    const isMaster = App.P.getUserData()?.GM === 1;
    if (!isMaster && !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1039, true)) return false;
    const mayJoin = this.page !== Page.Guild || App.F.getHasFamily();
    if (!mayJoin) tell(NO_ALLIANCE);
    return mayJoin;
  }

  /** His words are on their way. While the host checked them, he may have left. */
  private onSpoken(text: string): void {
    if (this.isClosed) return;
    this.writing.onSent(text);
    if (!this.hasSpoken && this.view.showTipUI.isOn)
      OneFlagData.it().requireOneFlagData(OneFlag.ChatTip, '1');
    this.hidePhrases();
  }

  // ---- the end -------------------------------------------------------------------------------------------------------

  protected override unregEvent(): void {
    for (const channel of this.clickTabData) ChatData.it().initChatTypeNum(channel);
    ChatData.it().upMainChatNum();
  }
}

const ownChannel = (): ChatData['mainChatType'] =>
  App.F.getHasFamily() ? ConstChatType.Type_3_Guild : ConstChatType.Type_0_World;

const unreadPrivately = (): number => Object.keys(App.P.getChatToChatWait() ?? {}).length;
