// Raises a hero or a skill by many levels at once.
import { ButtonBig, ComItemIcon, CommonWindow, GroupSlider } from '../CommonRes';
import { button, component, dialog, list, mask, pages, picture, row, stack, strip, text } from '../form';

/**
 * Builds the dialog that spends items to raise levels: a slider, a list of items and a pair of
 * buttons. Each entry of lstItems is a HeroItemUseLine, which is itself a button, so the whole
 * line takes the tap. The list keeps no selected line.
 */
export const HeroItemUseLine = button(
  'f1qojh',
  { itemIcon: ComItemIcon, txtName: text, txtAmount: text },
  (m) =>
    strip({
      w: 560,
      h: 124,
      picture: m.itemIcon,
      title: m.txtName,
      end: m.txtAmount({ style: 'heading', at: 'right', w: 110 }),
    }),
);

/**
 * The height is fixed at 900 and only the stack grows, so a new part outside it takes its room
 * from the list. Inside, the list starts at 48 to leave the top for desStr, which begins at 10 and
 * has room for one line of size 22.
 */
export const HeroUpgradeLevelPanel = component(
  'j1bb2f',
  {
    UpgradeModel: pages('full', 'open'),
    bgMask: mask,
    comPanel: CommonWindow,
    barLevel: GroupSlider,
    btnCancel: ButtonBig,
    btnOK: ButtonBig,
    lstItems: list(HeroItemUseLine),
    desStr: text,
    txtInfo: text,
    txtExDesc: text,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comPanel, behind: m.bgMask },
      m.txtInfo({ style: 'heading', size: 26, at: 'center', lines: 2, middle: true }),
      m.barLevel({ align: 'center' }),
      m.txtExDesc({ style: 'small', size: 22, at: 'center' }),
      stack(
        { grow: true },
        picture('CommonRes/well')({ left: 0, right: 0, top: 0, bottom: 0 }),
        m.desStr({ style: 'heading', size: 22, at: 'center', left: 20, right: 20, top: 10 }),
        m.lstItems({ left: 16, right: 16, top: 48, bottom: 12, rowsAt: 'center', selection: 'none' }),
      ),
      row({ h: 80, gap: 30, justify: 'center' }, m.btnCancel(), m.btnOK()),
    ),
);
