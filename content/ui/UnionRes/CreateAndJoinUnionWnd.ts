// How one becomes a member: alliances to choose from, and founding one's own.
import { ButtonSmall, CommonWindow, ComUnionIcon, EMoneyButton, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  emptyText,
  FILL,
  field,
  GAP,
  group,
  input,
  list,
  listPanel,
  mask,
  pages,
  row,
  spare,
  stack,
  strip,
  tabs,
  text,
} from '../form';
import { FORM, formParts } from './fields';

/**
 * Puts joining and founding into one window and switches between them with a single controller.
 * The first half offers a search line and a list of JoinUnionCell rows; the second takes its form
 * from the parts and layout shared through FORM and formParts. In a row, joinTypeChange decides
 * which of two buttons fills the same place at the end, so page 'asks' shows joinBtn and page
 * 'joins' shows hasJoinBtn. The pages carry the state, and the layout only reads them.
 */
export const JoinUnionCell = component(
  'lhku1',
  {
    joinTypeChange: pages('asks', 'joins'),
    iconIR: ComUnionIcon,
    joinBtn: ButtonSmall,
    hasJoinBtn: ButtonSmall,
    unionNameStr: text,
    powerStr: text,
    limiteStr: text,
    limiteValueStr: spare(text),
    numberStr: text,
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 138,
        title: m.unionNameStr,
        picture: m.iconIR({ w: 84, h: 84 }),
        end: stack(
          { w: 130, h: 66 },
          m.joinBtn({ ...FILL, show: m.joinTypeChange('asks') }),
          m.hasJoinBtn({ ...FILL, purpose: 'yes', show: m.joinTypeChange('joins') }),
        ),
      },
      row(
        { gap: GAP.tight },
        m.powerStr({ style: 'small', w: 132 }),
        m.numberStr({ style: 'small', grow: true }),
      ),
      m.limiteStr({ style: 'small' }),
    ),
);

/**
 * Shared by the prompt and the input so that both cover the same rectangle. In the box 56 high,
 * the insets of 6 leave 44.
 */
const SEARCHED = { ...FILL, left: 16, right: 16, top: 6, bottom: 6 } as const;

/**
 * The window's parts include everything in FORM, because formParts(m) looks for those parts on m.
 * A part added here under a name that FORM already uses would replace or be replaced, depending on
 * which stands later.
 */
export const CreateAndJoinUnionWnd = component(
  'lhku0',
  {
    ShowPrompt: pages('no', 'yes'),
    desStr_0: spare(text),
    editPrompt: text,
    unionChooseType: pages('join', 'found'),
    createUnionCost: pages('free', 'paid'),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    createTabBtn: TabButton,
    joinTabbtn: TabButton,
    tabGroup: group,
    searchBtn: ButtonSmall,
    checkEdit: input,
    noDataStr: text,
    joinList: list(JoinUnionCell),
    joinGroup: group,
    ...FORM,
    createCostBtn: EMoneyButton,
    createNoCostBtn: ButtonSmall,
    desStr: text,
    createGroup: group,
  },
  (m) => {
    // Both conditions read the same controller, so exactly one half is visible at a time. The tab
    // buttons are passed in page order, 'join' first and 'found' second.
    const [join, create] = [m.unionChooseType('join'), m.unionChooseType('found')];
    // The fixed height of 1000 gives the growing stack its room, and both halves fill that same
    // stack, so changing tabs does not resize the window. The prompt is untouchable because it
    // covers the input and would otherwise take the tap meant for it. The two founding buttons
    // also share one box of 220 by 76, and createUnionCost picks between them.
    return dialog(
      { h: 1000, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.unionChooseType, m.joinTabbtn, m.createTabBtn)),
      stack(
        { grow: true },
        m.joinGroup(
          column(
            { ...FILL, gap: GAP.near, show: join },
            row(
              { gap: GAP.near, h: 66 },
              stack(
                { grow: true, h: 56 },
                field(FILL),
                m.editPrompt({
                  ...SEARCHED,
                  style: 'small',
                  middle: true,
                  untouchable: true,
                  show: m.ShowPrompt('yes'),
                } as const),
                m.checkEdit({ ...SEARCHED, maxChars: 8 }),
              ),
              m.searchBtn({ title: '@23130' }),
            ),
            listPanel(m.joinList, {}, emptyText(m.noDataStr, m.hasAny('no'))),
          ),
        ),
        m.createGroup(
          column(
            { ...FILL, gap: GAP.near, show: create },
            ...formParts(m),
            m.desStr({ style: 'small', lines: 3, at: 'center', h: 84 }),
            actions(
              stack(
                { w: 220, h: 76 },
                m.createCostBtn({ ...FILL, show: m.createUnionCost('paid') }),
                m.createNoCostBtn({ ...FILL, purpose: 'main', show: m.createUnionCost('free') }),
              ),
            ),
          ),
        ),
      ),
    );
  },
);
