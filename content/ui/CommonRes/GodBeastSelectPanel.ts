// Which divine beast goes along.
import { column, component, dialog, FILL, list, loader, picture, place, row, stack, text } from '../form';
import { GodBeastAttribLine } from './attributeRows';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { GodBeastSelectCell } from './peopleRows';

/**
 * Shows the beast in view on the left, with its name, a picture and a spot for its figure, its
 * attributes on the right, and a row of beasts to pick from below. The spot comSpace is 2 by 2, a
 * point to hang a figure on and not a frame that bounds it. Both lists have selection none, so the
 * row of beasts doesn't itself keep which one is chosen.
 */
export const GodBeastSelectPanel = component(
  'ehnp4y',
  {
    btnOK: ButtonBig,
    comPanel: CommonWindow,
    comSpace: place,
    desStr: text,
    imgName: loader,
    lstAttrib: list(GodBeastAttribLine),
    lstGodBeast: list(GodBeastSelectCell),
    txtName: text,
  },
  (m) =>
    dialog(
      { h: 860, frame: m.comPanel },
      row(
        { grow: true, gap: 16 },
        stack(
          { w: 270, h: 420 },
          picture('CommonRes/nightPanel')(FILL),
          m.txtName({ style: 'number', size: 24, at: 'center', left: 10, right: 10, top: 16 }),
          m.imgName({ w: 84, h: 84, top: 60 }),
          m.comSpace({ w: 2, h: 2, top: 272 }),
        ),
        stack(
          { grow: true, w: 100, h: 420 },
          picture('CommonRes/row')(FILL),
          column(
            { ...FILL, left: 16, right: 16, top: 16, bottom: 16, gap: 8 },
            m.desStr({ style: 'heading', size: 24 }),
            m.lstAttrib({ grow: true, gap: 2, selection: 'none' }),
          ),
        ),
      ),
      m.lstGodBeast({ layout: 'row', h: 176, gap: 8, rowsAt: 'center', selection: 'none' }),
      m.btnOK({ align: 'center' }),
    ),
);
