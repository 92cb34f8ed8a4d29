// Gives a member another post.
import { ButtonSmall, CheckButton_2, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  type Box,
  component,
  dialog,
  FILL,
  GAP,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { JobNameUnionCell } from './shared';
import { who } from './who';

/**
 * Lets the player pick one of four posts for a member whose head, name and present post stand at
 * the top. Each row joins a check button to the name of a post, and the four buttons are tabs of
 * the one controller Page, so choosing one releases the others. The button at the bottom confirms
 * the choice.
 */
const choice = (check: Part, post: Part): Box =>
  stack(
    { h: 84 },
    picture('CommonRes/row')(FILL),
    row({ ...FILL, left: 24, right: 16, gap: GAP.near }, post, check),
  );
/** A tap on its name is enough. */
const NAME = { grow: true, align: 'fill' } as const;

/**
 * The number in a part's name is one more than its page and its Type: checkBtn_4 selects page 3
 * and stands beside the post of Type 3. The rows run from 3 down to 0, so button, page and Type
 * must be moved together. Page has a fifth page, 4, which belongs to none of the four buttons.
 */
export const ChooseJobUnionWnd = component(
  '9qe116',
  {
    Page: pages(5),
    bgMask: mask,
    comWindow: CommonWindow,
    changeJobBtn: ButtonSmall,
    headIR: ComPlayerHeadIcon,
    playerNameStr: text,
    curJobStr: JobNameUnionCell,
    checkBtn_1: CheckButton_2,
    checkBtn_2: CheckButton_2,
    checkBtn_3: CheckButton_2,
    checkBtn_4: CheckButton_2,
    jobIconType_1: JobNameUnionCell,
    jobIconType_2: JobNameUnionCell,
    jobIconType_3: JobNameUnionCell,
    jobIconType_4: JobNameUnionCell,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      who(
        m.headIR,
        m.playerNameStr({ style: 'heading', lines: 2, middle: true }),
        m.curJobStr({ align: 'start' }),
      ),
      choice(m.checkBtn_4({ tab: m.Page(3) }), m.jobIconType_4({ ...NAME, start: { Type: 3 } })),
      choice(m.checkBtn_3({ tab: m.Page(2) }), m.jobIconType_3({ ...NAME, start: { Type: 2 } })),
      choice(m.checkBtn_2({ tab: m.Page(1) }), m.jobIconType_2({ ...NAME, start: { Type: 1 } })),
      choice(m.checkBtn_1({ tab: m.Page(0) }), m.jobIconType_1({ ...NAME, start: { Type: 0 } })),
      actions(m.changeJobBtn({ purpose: 'main', w: 220, h: 76 })),
    ),
);
