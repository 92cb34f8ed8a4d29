// People and beasts in lists.
import { COLOR, component, drawing, FILL, list, pages, picture, row, stack, text } from '../form';
import { ComAttrCell_5 } from './attributeRows';
import { ComGodBestIcon, ComHeroIconSmall } from './heroIcons';
import { ArmyTypeIcon } from './labels';
import { ComPlayerHeadIcon } from './playerIcons';
import { lines, OFF_ON, strip } from './strips';

/**
 * Composes list cells for heroes, players and beasts out of ready icons, and lays marks over them
 * by page. The hero row wraps its strip in a stack so that the golden outline can cover the whole
 * row without taking touches. The team cells nest: note inside head, head inside named head, so
 * code reaches a note through headCell and then showDes.
 */
export const ComHeroRentCell = component(
  'pwfxou',
  {
    isSelected: OFF_ON,
    attrList: list(ComAttrCell_5),
    headIcon: ComPlayerHeadIcon,
    heroIcon: ComHeroIconSmall,
    playerName: text,
    rentNum: text,
  },
  (m) =>
    stack(
      strip(
        220,
        // His name is wider than he is, and stands below him.
        stack({ w: 114, h: 162 }, m.heroIcon({ right: 0, top: 0 })),
        lines(
          row(
            { gap: 10 },
            m.headIcon({ w: 72, h: 72 }),
            lines(m.playerName({ style: 'heading', size: 24 }), m.rentNum({ style: 'small' })),
          ),
          m.attrList({ h: 130, gap: 0 }),
        ),
      ),
      drawing({
        ...FILL,
        fillAlpha: 0,
        line: 5,
        lineColor: COLOR.gold,
        radius: 10,
        untouchable: true,
        show: m.isSelected('on'),
      }),
    ),
);

/** What a member is doing, in the colour of its page. */
export const TeamTaskNote = component('tn0te1', { showType: pages('asks', 'done'), desStr: text }, (m) =>
  stack(
    { w: 120, h: 30 },
    picture('CommonRes/footing')(FILL),
    m.desStr({ style: 'light', size: 22, at: 'center', ...FILL, left: 4, right: 4 }),
  ),
);

/**
 * Leader and me are pages of one set, so a player who is both gets one mark, that of the page
 * chosen. The head is 110 wide and starts at 5, 10; the frame of 120 at 0, 5 therefore surrounds
 * it by 5 on every side.
 */
export const TeamTaskHeadCell = component(
  'qkmmvm',
  {
    iconState: pages('member', 'leader', 'me'),
    showDesCell: OFF_ON,
    playerIcon: ComPlayerHeadIcon,
    showDes: TeamTaskNote,
  },
  (m) =>
    stack(
      { w: 120, h: 124 },
      m.playerIcon({ left: 5, top: 10 }),
      picture('CommonRes/medal1')({ w: 44, h: 44, left: -4, top: -4, show: m.iconState('leader') }),
      picture('CommonRes/selected')({ left: 0, top: 5, w: 120, h: 120, show: m.iconState('me') }),
      m.showDes({ bottom: 0, show: m.showDesCell('on') }),
    ),
);

/**
 * The head cell ends at 124 and the name fills 126 to 180, room for two lines.
 */
export const TeamTaskHeadNameCell = component('oo88ms', { headCell: TeamTaskHeadCell, nameStr: text }, (m) =>
  stack(
    { w: 120, h: 180 },
    m.headCell({ top: 0 }),
    m.nameStr({ style: 'small', at: 'center', lines: 2, left: 0, right: 0, top: 126, h: 54 }),
  ),
);

/**
 * The tick comes after the icon so that it lies over it.
 */
export const GodBeastSelectCell = component('hkpkd1', { IsView: OFF_ON, iconGodBeast: ComGodBestIcon }, (m) =>
  stack(
    { w: 150, h: 176 },
    m.iconGodBeast,
    picture('CommonRes/checkOn')({ w: 36, h: 36, right: 2, top: 2, show: m.IsView('on') }),
  ),
);

/**
 * Each icon has its own armyType to set. Between them the text gets 230 - 2 * 52 - 2 * 8 = 110.
 */
export const ComKeZhiCell = component(
  'tjo0kl',
  { desStr: text, leftIcon: ArmyTypeIcon, rightIcon: ArmyTypeIcon },
  (m) => row({ w: 230, h: 56, gap: 8 }, m.leftIcon, m.desStr({ at: 'center', grow: true }), m.rightIcon),
);
