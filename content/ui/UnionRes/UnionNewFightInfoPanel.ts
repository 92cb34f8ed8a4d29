// One fight of the alliance: both sides, the armies of its own, and what the player can do.
import { ButtonSmall, ComAwardIcon, CommonWindow, CommProgressBar, ComPlayerHeadIcon } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { armies, FIGHT, fight, WHO } from './fights';

/**
 * Shows a fight in three parts: the two sides on top, a list of the armies taking part, and a row
 * of buttons. In an army's cell the progress bar and the text for a stopped army share one place,
 * 126 by 84, and IsStop picks between them. The title and icons of its troops belong to IsOpen;
 * they start at 128 and end at 316, below the 132 that the closed cell measures. The button to act
 * on an army appears on the commanded page alone.
 */
export const FightInfoPlayerCell = component(
  'se6smn',
  {
    bgMask: picture('CommonRes/row'),
    txtTitle: text,
    IsOpen: pages('no', 'yes'),
    IsStop: pages('no', 'yes'),
    ActModel: pages('shown', 'commanded'),
    headCell: ComPlayerHeadIcon,
    probar: CommProgressBar,
    paiQianBtn: ButtonSmall,
    lstArms: list(ComAwardIcon),
    txtName: text,
    txtCount: text,
    desStr: text,
  },
  (m) =>
    stack(
      { w: 640, h: 132 },
      m.bgMask(FILL),
      m.headCell({ left: 18, top: 18, w: 92, h: 92 }),
      m.txtName({ style: 'heading', left: 126, top: 18, w: 330 }),
      m.txtCount({ style: 'small', left: 126, top: 54, w: 330 }),
      m.probar({ left: 126, top: 84, w: 330, show: m.IsStop('no') }),
      m.desStr({ style: 'small', left: 126, top: 84, w: 330, show: m.IsStop('yes') }),
      m.paiQianBtn({ right: 18, top: 32, purpose: 'danger', show: m.ActModel('commanded') }),
      m.txtTitle({ style: 'heading', size: 24, left: 24, top: 128, w: 590, show: m.IsOpen('yes') }),
      m.lstArms({
        left: 24,
        right: 24,
        top: 166,
        h: 150,
        layout: 'grid',
        columns: 5,
        gap: 6,
        rowGap: 30,
        selection: 'none',
        show: m.IsOpen('yes'),
      }),
    ),
);

/**
 * The spread of FIGHT brings the fields that fight reads from m, among them txtTopUser, txtTopDesc
 * and lstTop, which aren't declared here. One block of armies is passed to it, as the armies of
 * the alliance have the larger list below. Of the 736 in width, the margins of 36 leave 664, and
 * the list's own 8 at each side leave 648, enough for cells of 640.
 */
export const UnionNewFightInfoPanel = component(
  'se6smm',
  {
    ...FIGHT,
    AtkType: WHO,
    DefType: WHO,
    ButtonModel: pages(8),
    ShowDesc: pages('armies', 'nobody'),
    bgMask: mask,
    comWindow: CommonWindow,
    /** Only armies attack from a window of their own. */
    atkImgLoader: loader,
    buildImgLoader: loader,
    lstMarch: list(FightInfoPlayerCell),
    txtTotalArms: text,
    txtDesc: text,
    btnAdd: ButtonSmall,
    btnReturn: ButtonSmall,
    btnDelete: ButtonSmall,
    btnAddSpeed: ButtonSmall,
    btnHelpMsg: spare(ButtonSmall),
    btnHelp: spare(ButtonSmall),
  },
  (m) =>
    dialog(
      {
        w: 736,
        h: 1180,
        frame: m.comWindow,
        behind: m.bgMask,
        inside: { left: 36, right: 36, top: 92, bottom: 44 },
      },
      fight(
        m,
        picture('CommonRes/row')(FILL),
        [m.AtkType, m.atkImgLoader],
        [m.DefType, m.buildImgLoader],
        [armies(m.ShowDesc, m.txtTopUser, m.txtTopDesc, m.lstTop)],
      ),
      row(
        { h: 34 },
        m.txtDesc({ style: 'heading', grow: true }),
        m.txtTotalArms({ style: 'small', w: 300, at: 'right' }),
      ),
      listPanel(m.lstMarch, { left: 8, right: 8 }),
      row(
        { gap: GAP.near, justify: 'center', h: 76 },
        m.btnReturn,
        m.btnDelete({ purpose: 'danger' }),
        m.btnAddSpeed({ purpose: 'pay' }),
        m.btnAdd({ purpose: 'main' }),
      ),
    ),
);
