// Invites friends and allies into the team, or shares an invitation with the whole alliance.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  input,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  strip,
  text,
} from '../form';

/**
 * Builds a window with a search line, a list of players and a line for sharing, and the cell which
 * that list repeats. In the cell a button and a text share one place of 160 by 64 at the end of
 * the strip; joinTeam decides only about the text, as the button has no condition. In the window,
 * ShowPrompt does the same for the hint in the search line, and the list brings its own text for
 * having no entries.
 */
export const TeamTaskInviteListCell = component(
  'sqqnnk',
  {
    joinTeam: pages('no', 'yes'),
    btn: ButtonSmall,
    powerStr: text,
    nameStr: text,
    joinTeamStr: text,
    playerIcon: ComPlayerHeadIcon,
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 126,
        picture: m.playerIcon({ w: 96, h: 96 }),
        title: m.nameStr,
        end: stack(
          { w: 160, h: 64 },
          m.btn({ w: 160, purpose: 'main' }),
          m.joinTeamStr({
            style: 'small',
            at: 'center',
            lines: 2,
            middle: true,
            ...FILL,
            show: m.joinTeam('yes'),
          }),
        ),
      },
      m.powerStr({ size: 22 }),
    ),
);

/**
 * The hint and the input have the same margins of 16, so the hint stands where typing begins. The
 * input comes later in the stack and lies over the hint, so the order matters for touches.
 * ShowPrompt has to follow what is typed, or the hint stays visible behind the words.
 */
export const TeamTaskInviteListWnd = component(
  'sqqnnj',
  {
    ShowPrompt: pages('typed', 'empty'),
    bgMask: mask,
    comWindow: CommonWindow,
    searchBtn: ButtonSmall,
    list: list(TeamTaskInviteListCell),
    desStr_1: text,
    searchStr: input,
    desStr: text,
    noDateStr: text,
    shareBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 1040, frame: m.comWindow, behind: m.bgMask },
      row(
        { gap: GAP.near, h: 64 },
        stack(
          { grow: true, h: 60 },
          picture('CommonRes/input')(FILL),
          m.desStr_1({ style: 'small', ...FILL, left: 16, right: 16, show: m.ShowPrompt('empty') }),
          m.searchStr({ ...FILL, left: 16, right: 16 }),
        ),
        m.searchBtn({ w: 150 }),
      ),
      listPanel(m.list, { selection: 'none' }, emptyText(m.noDateStr)),
      row(
        { gap: GAP.near, h: 68 },
        m.desStr({ style: 'small', lines: 2, middle: true, grow: true }),
        m.shareBtn({ w: 230, purpose: 'other' }),
      ),
    ),
);
