// What a player has typed, and news that need no more than a text. Places can be visited by a tap.

import { type ChatInfo, ConstChatType, SysMsgId } from '#protocol/index';
import type { UI_ChatPTCell } from '#ui/bindings/ChatRes';
import { goToTile } from '#ui/utils/links';
import { Bubble } from './Bubble';
import { KindCell } from './KindCell';

const PLACES: readonly SysMsgId[] = [
  SysMsgId.GangMPos,
  SysMsgId.GangRPos,
  SysMsgId.GangPPos,
  SysMsgId.FamousCity,
  SysMsgId.WorldXY,
  SysMsgId.RuinsProbe,
  SysMsgId.GangIron,
  SysMsgId.GangCk,
  SysMsgId.GangGand,
  SysMsgId.Empty,
  SysMsgId.GangEPos,
];
const BELOW = 5;

export class ChatPTCell extends KindCell<UI_ChatPTCell> {
  private bubbles!: { own: Bubble; other: Bubble };

  override onInit(): void {
    super.onInit();
    this.bubbles = bubblesOf(this.view);
  }

  protected draw(message: ChatInfo, text: string): void {
    const isOurs = Boolean(message.SysMsgId);
    this.view.height = heightOf(
      this.view,
      this.side(this.bubbles.own, this.bubbles.other).show(text, isOurs),
    );
  }

  protected override onBgAc(): void {
    const { SysMsgId: kind = SysMsgId.None, SysMsgArgs: [x, y] = [] } = this.m_chatInfo ?? {};
    if (this.m_type !== ConstChatType.Type_2_Service && PLACES.includes(kind)) goToTile(Number(x), Number(y));
  }
}

export const bubblesOf = (view: UI_ChatPTCell): { own: Bubble; other: Bubble } => ({
  own: new Bubble(view, view.lbOwn, view.ownTalkBg, true),
  other: new Bubble(view, view.lbOthers, view.othersTalkBg, false),
});

/** Down to the bubble's end, or the head's. */
export const heightOf = ({ btnOtherIcon }: UI_ChatPTCell, bubbleEnd: number): number =>
  Math.max(bubbleEnd, btnOtherIcon.y + btnOtherIcon.height) + BELOW;
