// What two players write each other.
import { ButtonBig, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import { component, fullScreen, group, input, list, listPanel, loader, pages, text } from '../form';
import { LeftChatNameCell, message, RightChatNameCell, SPEAKER } from './shared';
import { writing } from './writing';

/** The bubble takes the size of its text. */
const words = { left: 20, top: 14, w: 480, autoSize: 'height' } as const;

/**
 * Both sides use the same words options: 20 at the left and 480 of text leave 20 free at the right
 * of the 520 wide bubble. With a height of 56, message() makes the cell max(100, 48 + 56 + 6) =
 * 110 high.
 */
export const ChatPTCell = component(
  'js5a1n',
  {
    stateControl: SPEAKER,
    ownTalkBg: loader,
    othersTalkBg: loader,
    ownNameCell: RightChatNameCell,
    otherNameCell: LeftChatNameCell,
    lbOwn: text,
    lbOthers: text,
    btnOtherIcon: ComPlayerHeadIcon,
    btnOwerIcon: ComPlayerHeadIcon,
  },
  (m) => message(m, { w: 520, h: 56 }, [m.lbOthers(words)], [m.lbOwn(words)]),
);

export const FriendPrivateChatWnd = component(
  'fdocb',
  {
    ShowPrompt: pages('no', 'yes'),
    comFull: CommonFullScreenWnd,
    chatList: list(ChatPTCell),
    btnSend: ButtonBig,
    desStr: text,
    txtInput: input,
    grpSend: group,
  },
  (m) =>
    fullScreen(
      m.comFull,
      listPanel(m.chatList, { gap: 6, empty: '@chat.first' }),
      m.grpSend(writing(m.txtInput, m.desStr, m.ShowPrompt('yes'), m.btnSend)),
    ),
);
