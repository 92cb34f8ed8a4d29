// A private conversation in the chat's list: with whom, and what was said last.
import { App } from '#core/hub/App';
import { inItsDirection, onOneLine } from '#core/language/playerText';
import { DateUtils } from '#core/time/DateUtils';
import { getPlayerHeadUrl } from '#data/items/names';
import type { ChatToChatLog, ChatToChatUser } from '#protocol/index';
import type { UI_privateCell } from '#ui/bindings/ChatRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';

export interface Conversation {
  itemData: readonly ChatToChatLog[];
  /** The other player. */
  sendUserId: number;
  chooseState: boolean;
}

/** Who talks with the player, as he was called last. */
export function partnerOf({ itemData }: Conversation): ChatToChatUser | null {
  const self = App.P.getUserId();
  const users = itemData.flatMap(({ SendUser, ReceUser }) => [SendUser, ReceUser]);
  return users.findLast(({ Userid }) => Userid !== self) ?? null;
}

export class privateCell extends UIComponent<UI_privateCell> {
  private head!: ComPlayerHeadIcon;
  private conversation: Conversation | null = null;

  override onInit(onTap: (one: Conversation) => void, onTick: (one: Conversation) => void): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.userIcon));
    this.view.clickBg.onClick(() => this.conversation && onTap(this.conversation), this);
    this.view.gouXuanBtn.onClick(() => this.conversation && onTick(this.conversation), this);
  }

  setData(conversation: Conversation): void {
    const { view } = this;
    const partner = partnerOf(conversation);
    const last = conversation.itemData.at(-1);
    this.conversation = conversation;
    this.head.setIcon(getPlayerHeadUrl(partner?.Head));
    view.userNameLabel.text = onOneLine(partner?.Name ?? '');
    view.userLvLabel.text = inItsDirection(onOneLine(last?.Txt ?? ''));
    view.timeLabel.text = last ? DateUtils.it().getFormatBySecond(last.ChatTime, 2) : '';
    view.ShowRedDot.isOn = (App.P.getChatToChatWait()?.[conversation.sendUserId] ?? 0) > 0;
    view.gouXuanBtn.selected = conversation.chooseState;
  }
}
