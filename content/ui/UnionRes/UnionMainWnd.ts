// The home of an alliance: who it is, what is in its vault, and the way to all that its members do together.
import { LONGEST } from '../../../src/protocol/supplement/numbers';
import {
  BottomBtn,
  BtnNext_2,
  ButtonSmall,
  CommonFullScreenWnd,
  ComUnionIcon,
  FunctionBtn,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  group,
  input,
  list,
  loader,
  onSilk,
  type PageSet,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Stacks a banner with the alliance's figures, a panel that is either vault or notice, a grid of
 * function buttons and a row of bottom buttons. Two sets of pages steer the panel: clickNoticBtn
 * picks vault or notice, and hideEdit tells whether the notice is being read or written. Parts
 * that depend on both name both in their show. The helper here pairs the picture of one resource
 * with its amount and hides them together; its number is part of the picture's name, so the four
 * resources use 1, 3, 4 and 5 and not a running count.
 */
const resource = (cost: number, amount: Part, show: PageSet): Box =>
  row({ grow: true, gap: GAP.tight, show }, picture(`CommonRes/cost${cost}`)({ w: 40, h: 40 }), amount);

/** The buttons beside vault and notice. */
const SIDE = { right: 20, top: 0, bottom: 0, w: 164, gap: GAP.tight, justify: 'center' } as const;
/**
 * The picture of a resource has a fixed width of 40, so the amount grows to take what is left of
 * its half of the row.
 */
const AMOUNT = { style: 'light', size: 26, grow: true } as const;

/**
 * The parts of the panel overlap and rely on their pages to stay out of each other's way. Whatever
 * stands on the left ends at right 200 or before it, because the side buttons take 164 plus their
 * margin of 20, which leaves 16 between the two. The frame of the editor is a picture of its own:
 * it runs from 44 to 138, and the input inside it from 50 to 132, so the text keeps 6 from the
 * frame above and below and 12 at the sides.
 */
export const UnionMainWnd = component(
  '9qe1t',
  {
    clickNoticBtn: pages('vault', 'notice'),
    hideEdit: pages('reading', 'writing'),
    comWindow: CommonFullScreenWnd,
    imgBgLoader: loader,
    btnNotice: ButtonSmall,
    btnRes: ButtonSmall,
    taskBtn: BottomBtn,
    memberBtn: BottomBtn,
    setBtn: BottomBtn,
    fightBtn: BottomBtn,
    chatBtn: BottomBtn,
    bottomBtnGroup: group,
    list: list(FunctionBtn),
    unionIcon: ComUnionIcon,
    livenessBtn: ButtonSmall,
    unionNameStr: text,
    unionPlayerNameStr: text,
    powerStr: text,
    memberNumStr: text,
    livenessStr: text,
    checkImgBtn: ButtonSmall,
    noticBg: loader,
    noticDes: text,
    noticContentStr: text,
    editContentStr: input,
    nextBtn: BtnNext_2,
    editBtn: ButtonSmall,
    editPassBtn: ButtonSmall,
    editCancelBtn: ButtonSmall,
    txtResMoney: text,
    txtResFood: text,
    txtResWood: text,
    txtResIron: text,
  },
  (m) => {
    // The two switch buttons share one box of 112 by 66, and each shows on the page that the other
    // one leads to: btnNotice on the vault, btnRes on the notice. With the gap of 4 and the arrow
    // of 48 they fill the column's 164 exactly. Writing belongs to the notice: if hideEdit stood
    // at writing while the vault shows, both side columns would be hidden, and with them the
    // switch, so go back to reading before changing to the vault.
    const [vault, notice] = [m.clickNoticBtn('vault'), m.clickNoticBtn('notice')];
    return fullScreen(
      onSilk(m.comWindow),
      stack(
        { h: 250 },
        m.imgBgLoader({ ...FILL, fill: 'cover' }),
        picture('CommonRes/shade')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: GAP.near },
          m.unionIcon({ w: 132, h: 132 }),
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            m.unionNameStr({ style: 'title', size: 32 }),
            m.unionPlayerNameStr({ style: 'light', size: 24 }),
            m.powerStr({ style: 'light', size: 24 }),
            m.memberNumStr({ style: 'light', size: 24 }),
            m.livenessStr({ style: 'light', size: 24 }),
          ),
          column({ w: 164, gap: GAP.near, justify: 'center' }, m.livenessBtn, m.checkImgBtn),
        ),
      ),
      stack(
        { h: 148 },
        m.noticBg(FILL),
        picture('CommonRes/nightPanel')(FILL),
        column(
          { ...FILL, left: 22, right: 200, gap: GAP.near, justify: 'center' },
          row(
            { gap: GAP.near, show: vault },
            resource(1, m.txtResMoney(AMOUNT), vault),
            resource(3, m.txtResFood(AMOUNT), vault),
          ),
          row(
            { gap: GAP.near, show: vault },
            resource(4, m.txtResWood(AMOUNT), vault),
            resource(5, m.txtResIron(AMOUNT), vault),
          ),
        ),
        m.noticDes({ style: 'number', left: 22, top: 14, w: 330, show: notice }),
        m.noticContentStr({
          style: 'light',
          size: 24,
          lines: 3,
          left: 22,
          right: 200,
          top: 44,
          h: 94,
          show: [notice, m.hideEdit('reading')],
        }),
        picture('CommonRes/input')({
          left: 16,
          right: 200,
          top: 44,
          h: 94,
          show: [notice, m.hideEdit('writing')],
        }),
        m.editContentStr({
          maxChars: LONGEST.allianceNotice,
          lines: 3,
          left: 28,
          right: 212,
          top: 50,
          h: 82,
          show: [notice, m.hideEdit('writing')],
        }),
        column(
          { ...SIDE, show: m.hideEdit('reading') },
          row(
            { gap: 4 },
            stack(
              { w: 112, h: 66 },
              m.btnNotice({ title: '@alliance.toNotice', tab: notice, ...FILL, show: vault }),
              m.btnRes({ title: '@alliance.toVault', tab: vault, ...FILL, show: notice }),
            ),
            m.nextBtn({ w: 48, h: 48 }),
          ),
          m.editBtn({ title: '@alliance.write', show: notice }),
        ),
        column(
          { ...SIDE, show: [notice, m.hideEdit('writing')] },
          m.editPassBtn({ title: '@alliance.save', purpose: 'yes' }),
          m.editCancelBtn({ title: '@10101' }),
        ),
      ),
      m.list({ grow: true, layout: 'grid', columns: 2, gap: 12, rowGap: 8 }),
      m.bottomBtnGroup(
        row({ gap: GAP.near, justify: 'between' }, m.chatBtn, m.setBtn, m.memberBtn, m.fightBtn, m.taskBtn),
      ),
    );
  },
);
