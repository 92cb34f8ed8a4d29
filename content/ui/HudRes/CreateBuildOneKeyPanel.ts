// CreateBuildOneKeyPanel: puts up several houses at once.
import { ButtonBig, ComCostIcon, CommonWindow, GroupSlider } from '../CommonRes';
import { component, dialog, loader, mask, pages, row, strip, text } from '../form';

/**
 * Asks how many houses to build at once, with a slider for the number and a row of up to four
 * prices above the build button. Each price is an icon and a text that show under the same
 * condition, so the two must be changed together. At full count the row needs 4 * 36 + 4 * 96 + 7
 * * 6 = 570.
 */
const price = { style: 'number', size: 22, w: 96 } as const;
const sign = { w: 36, h: 36 } as const;

/**
 * A price shows on its own page of ResCount and on the later ones: on page three, the first three
 * pairs show and the fourth does not. The first pair has no condition, so the panel expects at
 * least one price.
 */
export const CreateBuildOneKeyPanel = component(
  'p35c1g2',
  {
    ResCount: pages('one', 'two', 'three', 'four'),
    bgMask: mask,
    comPanel: CommonWindow,
    numBar: GroupSlider,
    btnBuild: ButtonBig,
    resIcon1: ComCostIcon,
    resIcon2: ComCostIcon,
    resIcon3: ComCostIcon,
    resIcon4: ComCostIcon,
    txtCost1: text,
    txtCost2: text,
    txtCost3: text,
    txtCost4: text,
    imgLoader: loader,
    txtName: text,
    txtDesc: text,
    desStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      strip(
        { w: 602, h: 176, picture: m.imgLoader({ w: 170, h: 150 }), title: m.txtName },
        m.txtDesc({ style: 'small', lines: 2 }),
      ),
      m.desStr({ style: 'small', at: 'center' }),
      m.numBar({ align: 'center' }),
      row(
        { h: 44, gap: 6, justify: 'center' },
        m.resIcon1(sign),
        m.txtCost1(price),
        m.resIcon2({ ...sign, show: m.ResCount('two', 'three', 'four') }),
        m.txtCost2({ ...price, show: m.ResCount('two', 'three', 'four') }),
        m.resIcon3({ ...sign, show: m.ResCount('three', 'four') }),
        m.txtCost3({ ...price, show: m.ResCount('three', 'four') }),
        m.resIcon4({ ...sign, show: m.ResCount('four') }),
        m.txtCost4({ ...price, show: m.ResCount('four') }),
      ),
      m.btnBuild({ align: 'center' }),
    ),
);
