// A message of the chat: who says it and a bubble. Others stand on one side, the player himself on the other. Each kind of
// message has a cell of its own that fills the bubble.
import { App } from '#core/hub/App';
import { ChatData } from '#data/chat/ChatData';
import { getSortContentStr } from '#data/chat/contents';
import { getPlayerHeadUrl } from '#data/items/names';
import type { Component, Controller, Loader } from '#kit/index';
import { type ChatInfo, ConstChatType } from '#protocol/index';
import type { UI_LeftChatNameCell, UI_RightChatNameCell } from '#ui/bindings/ChatRes';
import type { UI_ComPlayerHeadIcon } from '#ui/bindings/CommonRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { LeftChatNameCell, type NameLine, RightChatNameCell } from './nameLines';

/** What the views of all kinds have. */
export type MessageView = Component & {
  stateControl: Controller;
  ownTalkBg: Loader;
  othersTalkBg: Loader;
  ownNameCell: UI_RightChatNameCell;
  otherNameCell: UI_LeftChatNameCell;
  btnOwerIcon: UI_ComPlayerHeadIcon;
  btnOtherIcon: UI_ComPlayerHeadIcon;
};

export abstract class KindCell<V extends MessageView = MessageView> extends UIComponent<V> {
  protected m_id = '';
  protected m_type = ConstChatType.Type_1_System;
  protected m_chatInfo: ChatInfo | null = null;
  private heads!: { own: ComPlayerHeadIcon; other: ComPlayerHeadIcon };
  private names!: { own: RightChatNameCell; other: LeftChatNameCell };

  override onInit(): void {
    const { btnOwerIcon, btnOtherIcon, ownNameCell, otherNameCell } = this.view;
    this.heads = {
      own: this.own(ComPlayerHeadIcon.on(btnOwerIcon)),
      other: this.own(ComPlayerHeadIcon.on(btnOtherIcon)),
    };
    this.names = {
      own: this.own(RightChatNameCell.on(ownNameCell)),
      other: this.own(LeftChatNameCell.on(otherNameCell)),
    };
  }

  protected override regEvent(): void {
    for (const head of Object.values(this.heads)) head.setCB(this.onBtnChatInfo, this);
    for (const bubble of [this.view.ownTalkBg, this.view.othersTalkBg]) bubble.onClick(this.onBgAc, this);
  }

  setData(type: ConstChatType, id: string): void {
    this.m_type = type;
    this.m_id = id;
    this.syncDisplay();
  }

  syncDisplay(): void {
    const message = ChatData.it().getChatTypeIdByData(this.m_id, this.m_type);
    if (!message) {
      App.log('chatinfo=null');
      return;
    }
    this.m_chatInfo = message;
    this.view.stateControl.isOn = this.isOwn;
    const head = this.side(this.heads.own, this.heads.other);
    head.setIcon(getPlayerHeadUrl(message.HeadId));
    head.setVipLv(message.Vip ?? 0);
    this.side<NameLine>(this.names.own, this.names.other).upData(message, this.m_type);
    this.draw(message, getSortContentStr(message));
  }

  /** Fills the bubble of the side that shows. */
  protected abstract draw(message: ChatInfo, text: string): void;

  protected get isOwn(): boolean {
    return this.m_chatInfo?.UserId === App.P.getUserId();
  }

  /** Which of two parts the message shows. */
  protected side<Part>(own: Part, other: Part): Part {
    return this.isOwn ? own : other;
  }

  getViewHeight(): number {
    return this.view.height;
  }

  /** Who speaks from another world can't be looked at. */
  protected onBtnChatInfo(): void {
    const isNear = this.m_type !== ConstChatType.Type_2_Service;
    if (this.m_chatInfo?.UserId && !this.isOwn && isNear) App.U.showUserInfoPanel(this.m_chatInfo.UserId);
  }

  /** The bubble was tapped. */
  protected onBgAc(): void {}
}
