// All the player's troops at a glance, while he fights between servers.
import { ComArmyIcon, CommonWindow } from '../CommonRes';
import { column, component, dialog, FILL, list, loader, mask, picture, row, stack, text } from '../form';

/**
 * Nests four components: a row for one army, a group with a list of such rows, a scrolling list of
 * three groups, and the window around it with the totals. Each outer one declares the inner one as
 * a part, so the ids and part names are what code holds on to. All three inner ones are 600 wide
 * and must change together.
 */
export const ScuffleArmyInfo = component(
  'jxebm',
  { armyIcon: ComArmyIcon, txtFree: text, txtHospital: text, txtWork: text, txtArmyName: text },
  ({ armyIcon, txtFree, txtHospital, txtWork, txtArmyName }) =>
    stack(
      { w: 600, h: 130 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 14, gap: 14 },
        armyIcon(),
        column(
          { grow: true, gap: 4, justify: 'center' },
          txtArmyName({ style: 'heading', size: 26, lines: 1 }),
          row({ gap: 8 }, txtFree({ grow: true }), txtWork({ grow: true })),
          txtHospital(),
        ),
      ),
    ),
);

/** One kind of troops; code makes it as high as its list. */
export const ScuffleArmyGroup = component(
  'jxebo',
  { bgArmy: loader, lstArms: list(ScuffleArmyInfo), txtArmyName: text },
  ({ bgArmy, lstArms, txtArmyName }) =>
    stack(
      { w: 600, h: 180 },
      picture('CommonRes/ribbon')({ left: 0, right: 0, top: 0, h: 44 }),
      bgArmy({ left: 12, top: 4, w: 36, h: 36 }),
      txtArmyName({ style: 'number', left: 56, right: 12, top: 0, h: 44 }),
      lstArms({ left: 0, w: 600, top: 50, h: 130 }),
    ),
);

/**
 * Groups start 185 apart and are 180 high, which leaves a gap of 5. These tops are only a start: a
 * group made higher than 185 reaches into the next one unless that is moved down too. Scrolling is
 * for the case that the groups outgrow the height.
 */
export const ScuffleArmyList = component(
  'jxebn',
  { infoType0: ScuffleArmyGroup, infoType1: ScuffleArmyGroup, infoType2: ScuffleArmyGroup },
  ({ infoType0, infoType1, infoType2 }) =>
    stack(
      { w: 600, h: 700 },
      infoType0({ left: 0, top: 0 }),
      infoType1({ left: 0, top: 185 }),
      infoType2({ left: 0, top: 370 }),
    ),
  { overflow: 'scroll', scroll: 'y' },
);

export const CSScuffleArmyLiboaryPanel = component(
  'jxebl',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    armyInfo: ScuffleArmyList,
    txtTotal: text,
    txtFree: text,
    txtHospital: text,
    txtWork: text,
  },
  (m) => {
    // One look for all four totals; as each grows alike, the two in a row share its width.
    const sum = { style: 'heading', size: 24, grow: true } as const;
    return dialog(
      { h: 980, frame: m.comWindow, behind: m.bgMask(FILL) },
      row({ h: 36 }, m.txtTotal(sum), m.txtFree(sum)),
      row({ h: 36 }, m.txtWork(sum), m.txtHospital(sum)),
      m.armyInfo({ grow: true }),
    );
  },
);
