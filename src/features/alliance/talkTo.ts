// Opens the private chat with a member.
import { CGame } from '#core/hub/CGame';
import type { GangMember } from '#protocol/index';

export function talkTo({ MemberId, MemberName }: GangMember): void {
  CGame.ui.showPanel('FriendPrivateChatWnd', MemberId, MemberName);
}
