// How many soldiers the player has, and where they are.
import { CommonWindow } from '../CommonRes';
import { column, component, dialog, FILL, mask, picture, place, row, stack, text } from '../form';

/**
 * Shows the player's soldiers as totals for the whole army, then again in three cells, one for
 * each kind. The window and ComSubArmyInfo use the same names for their counts, so the same figure
 * can be filled in alike at both levels.
 */
const line = { size: 22 } as const;

/**
 * comSpace is a small anchor for something placed by code: at 93 with a width of 10 its middle is
 * 98, half of 196, so it is centred over the well.
 */
export const ComSubArmyInfo = component(
  'hdc1f7',
  { comSpace: place, txtTotal: text, txtFree: text, txtBuildng: text, txtHospital: text, txtWork: text },
  (m) =>
    stack(
      { w: 196, h: 350 },
      picture('CommonRes/row')(FILL),
      picture('CommonRes/well')({ left: 12, right: 12, top: 12, h: 150 }),
      m.comSpace({ w: 10, h: 10, left: 93, top: 112, scale: 1.5 }),
      column(
        { left: 14, right: 10, top: 170, bottom: 14, gap: 2 },
        m.txtTotal({ style: 'heading', size: 22 }),
        m.txtFree(line),
        m.txtBuildng(line),
        m.txtWork(line),
        m.txtHospital(line),
      ),
    ),
);

/**
 * The three cells take 588 together, and the rest of the row is shared out between them.
 */
export const RoleArmyInfoPanel = component(
  'hdc1f6',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    armyType0: ComSubArmyInfo,
    armyType1: ComSubArmyInfo,
    armyType2: ComSubArmyInfo,
    txtInfo_1: text,
    txtTotal: text,
    txtFree: text,
    txtBuildng: text,
    txtHospital: text,
    txtWork: text,
    txtInfo_2: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      m.txtInfo_1({ style: 'heading', size: 24, at: 'center' }),
      m.txtTotal({ style: 'heading', at: 'center' }),
      row({ gap: 12 }, m.txtFree({ grow: true, w: 200 }), m.txtWork({ grow: true, w: 200 })),
      row({ gap: 12 }, m.txtBuildng({ grow: true, w: 200 }), m.txtHospital({ grow: true, w: 200 })),
      m.txtInfo_2({ style: 'heading', size: 24, at: 'center' }),
      row({ justify: 'between' }, m.armyType0, m.armyType1, m.armyType2),
    ),
);
