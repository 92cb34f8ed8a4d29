// A private message.
import { App } from '#core/hub/App';
import { inItsDirection, onOneLine } from '#core/language/playerText';
import { getPlayerHeadUrl } from '#data/items/names';
import type { ChatToChatLog } from '#protocol/index';
import type { UI_ChatPTCell } from '#ui/bindings/ChatRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import type { Bubble } from './Bubble';
import { bubblesOf, heightOf } from './ChatPTCell';
import { LeftChatNameCell, type NameLine, RightChatNameCell } from './nameLines';

interface Side {
  head: ComPlayerHeadIcon;
  name: NameLine;
  bubble: Bubble;
}

export class PrivateChatCell extends UIComponent<UI_ChatPTCell> {
  private m_chatInfo: ChatToChatLog | null = null;
  private sides!: { own: Side; other: Side };

  override onInit(): void {
    const { btnOwerIcon, btnOtherIcon, ownNameCell, otherNameCell } = this.view;
    const { own, other } = bubblesOf(this.view);
    const headOn = (icon: typeof btnOwerIcon): ComPlayerHeadIcon => this.own(ComPlayerHeadIcon.on(icon));
    this.sides = {
      own: { head: headOn(btnOwerIcon), name: this.own(RightChatNameCell.on(ownNameCell)), bubble: own },
      other: {
        head: headOn(btnOtherIcon),
        name: this.own(LeftChatNameCell.on(otherNameCell)),
        bubble: other,
      },
    };
    this.sides.other.head.setCB(() => App.U.showUserInfoPanel(this.m_chatInfo?.SendUser.Userid ?? 0), this);
  }

  setData(message: ChatToChatLog): void {
    const { SendUser, Txt } = message;
    this.m_chatInfo = message;
    const isOwn = SendUser.Userid === App.P.getUserId();
    this.view.stateControl.isOn = isOwn;
    const { head, name, bubble } = isOwn ? this.sides.own : this.sides.other;
    head.setIcon(getPlayerHeadUrl(SendUser.Head));
    head.setVipLv(SendUser.Vip);
    name.upData_2(message);
    this.view.height = heightOf(this.view, bubble.show(inItsDirection(onOneLine(Txt)), false));
  }
}
