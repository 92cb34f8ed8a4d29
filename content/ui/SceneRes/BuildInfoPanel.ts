// Tells what a building does, now and at its next level, and which troops it trains.
import { ComCostIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  stack,
  text,
} from '../form';
import { attributes, buildingPicture, stage } from './shared';

/**
 * Shows the building's picture, then two text columns side by side, one for the present level and
 * one for the next, and below them a section about troops. That section, from the divider down,
 * shows only while BuildType is 'camp'. Inside it IsMax 'yes' removes the next troop with its five
 * attributes. IsMax doesn't touch txtTitle_2, txtNext and txtNextDesc, so whoever fills the panel
 * must give them fitting words at the highest level too. The camp row needs 150, 205 and 205 with
 * two gaps of 14, 588 in all; the text columns start from 280 each with a gap of 20, so 580.
 */
export const BuildInfoPanel = component(
  'gc918q',
  {
    BuildType: pages('building', 'camp'),
    IsMax: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    imgLoader: loader,
    iconCost: ComCostIcon,
    comArmy: place,
    txtCost: text,
    txtTitle_1: text,
    txtTitle_2: text,
    txtTitle_3: text,
    txtArmyName: text,
    txtCurAttrib1: text,
    txtCurAttrib2: text,
    txtCurAttrib3: text,
    txtCurAttrib4: text,
    txtCurAttrib5: text,
    groupCurrent: group,
    txtNextArmyName: text,
    txtNextAttrib1: text,
    txtNextAttrib2: text,
    txtNextAttrib3: text,
    txtNextAttrib4: text,
    txtNextAttrib5: text,
    txtName: text,
    txtDesc: text,
    txtNextDesc: text,
    txtNext: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 14 },
      stack(
        { h: 230 },
        picture('CommonRes/well')(FILL),
        picture('CommonRes/glow')({ w: 380, h: 210 }),
        buildingPicture(m.imgLoader, 380, 210),
      ),
      row(
        { gap: 20 },
        column(
          { grow: true, w: 280, gap: 4 },
          m.txtTitle_1({ style: 'small' }),
          m.txtName({ style: 'heading', size: 25 }),
          m.txtDesc({ size: 22, lines: 4 }),
        ),
        column(
          { grow: true, w: 280, gap: 4 },
          m.txtTitle_2({ style: 'small' }),
          m.txtNext({ style: 'heading', size: 25 }),
          m.txtNextDesc({ size: 22, lines: 4 }),
        ),
      ),
      column(
        { gap: 8, show: m.BuildType('camp') },
        picture('CommonRes/divider'),
        m.txtTitle_3({ style: 'small' }),
        row(
          { gap: 14 },
          column(
            { gap: 6 },
            stage(m.comArmy, 150),
            row({ gap: 6, w: 150, justify: 'center' }, m.iconCost({ w: 34, h: 34 }), m.txtCost({ w: 80 })),
          ),
          m.groupCurrent(
            column(
              { w: 205, gap: 4 },
              m.txtArmyName({ style: 'heading', size: 23 }),
              attributes(m.txtCurAttrib1, m.txtCurAttrib2, m.txtCurAttrib3, m.txtCurAttrib4, m.txtCurAttrib5),
            ),
          ),
          column(
            { w: 205, gap: 4, show: m.IsMax('no') },
            m.txtNextArmyName({ style: 'heading', size: 23 }),
            attributes(
              m.txtNextAttrib1,
              m.txtNextAttrib2,
              m.txtNextAttrib3,
              m.txtNextAttrib4,
              m.txtNextAttrib5,
            ),
          ),
        ),
      ),
    ),
);
