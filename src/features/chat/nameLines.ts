// The line above a bubble: who says it, and what he is.
import { App } from '#core/hub/App';
import {
  getPrivateSortNameStr,
  getPrivateSortNameStr_2,
  getSortNameStr,
  getSortNameStr_2,
} from '#data/chat/senders';
import type { TextView } from '#kit/index';
import { type ChatInfo, type ChatToChatLog, ConstChatType } from '#protocol/index';
import type { UI_LeftChatNameCell, UI_RightChatNameCell } from '#ui/bindings/ChatRes';
import { UIComponent } from '#ui/framework/UIComponent';

type View = UI_LeftChatNameCell | UI_RightChatNameCell;

const UNKNOWN = 2;
/** Around a server's name. */
const PADDING = 20;

export abstract class NameLine<V extends View = View> extends UIComponent<V> {
  abstract get lines(): readonly [name: TextView, more: TextView];

  /** Of all worlds: also from which one he is. */
  upData(message: ChatInfo, channel = ConstChatType.Type_0_World): void {
    this.show(message.Sex, getSortNameStr(message), getSortNameStr_2(message));
    const isFromAfar = channel === ConstChatType.Type_2_Service;
    const { serverTitleCell: badge, ShowServer } = this.view;
    badge.title = isFromAfar ? App.U.getServerName(message.ServerId ?? 0) : '';
    badge.Color.selectedIndex = App.U.getServerColorIndex_2(message.ServerId ?? 0);
    badge.width = isFromAfar ? (badge.titleField?.textWidth ?? 0) + PADDING : 0;
    ShowServer.isOn = isFromAfar;
  }

  /** Of a private message. */
  upData_2({ SendUser }: ChatToChatLog): void {
    const { Sex, GangCode, Name, Lv, Area } = SendUser;
    this.show(Sex, getPrivateSortNameStr(GangCode, Name), getPrivateSortNameStr_2(Lv, Area));
    this.view.ShowServer.isOn = false;
  }

  private show(sex: number | undefined, name: string, more: string): void {
    const { SexControl, loadIcon } = this.view;
    loadIcon.url = '';
    loadIcon.visible = false;
    SexControl.selectedIndex = sex === 0 || sex === 1 ? sex : UNKNOWN;
    const [first, second] = this.lines;
    first.text = name;
    second.text = more;
  }
}

export class LeftChatNameCell extends NameLine<UI_LeftChatNameCell> {
  get lines() {
    return [this.view.txtOthers, this.view.txtOthersEx] as const;
  }
}

export class RightChatNameCell extends NameLine<UI_RightChatNameCell> {
  get lines() {
    return [this.view.txtOwn, this.view.txtOwnEx] as const;
  }
}
