// Armies in a city of the realm, or on their way there.
import { ButtonSmall, ComAwardIcon, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, loader, mask, pages, picture, stack, text } from '../form';

/**
 * One size for the row's three buttons, two of which share a place.
 */
const BUTTON = { w: 144, h: 60 } as const;

/** An army opens to show what it consists of; a title stands over its group. Code says how high the row is. */
export const CityArmyInfoCell = component(
  'vletdb',
  {
    ActModel: pages('closed', 'open', 'title'),
    StateModel: pages('unknown', 'marching', 'here'),
    Position: pages('none', 'holder', 'leader'),
    ShowActButton: pages('none', 'recall', 'sendHome'),
    bgCom: loader,
    playerIcon: ComPlayerHeadIcon,
    timeBar: CommGreenBar,
    btnRepat: ButtonSmall,
    btnReturn: ButtonSmall,
    btnArmyInfo: ButtonSmall,
    txtTitle_2: text,
    txtTitle_3: text,
    lstArms: list(ComAwardIcon),
    txtName: text,
    txtTime: text,
    txtAmount: text,
    txtTitle: text,
  },
  (m) => {
    // For what shows on an army's row, closed or open, but not on a group's title. Pieces that
    // also depend on another state can't spread this and repeat the condition in a list.
    const army = { show: m.ActModel('closed', 'open') } as const;
    // The reverse of the above: only the heading of a group.
    const title = { show: m.ActModel('title') } as const;
    // Recall and send home lie on the same spot, since ShowActButton picks one of them or neither.
    // They end at 12 + 60 = 72, just above btnArmyInfo at 78.
    const order = { ...BUTTON, right: 16, top: 12 } as const;
    // Text column between face and buttons: it ends at 132 + 250 = 382, and the buttons start at
    // 572 - 16 - 144 = 412.
    const line = { left: 132, w: 250 } as const;
    // The bar and txtTime share the place at top 90: 'marching' shows the bar, 'here' the text,
    // 'unknown' neither. lstArms starts at 156, below the default height of 150, so an open row
    // must be made at least 156 + 190 = 346 high to hold it.
    return stack(
      { w: 572, h: 150 },
      picture('CommonRes/row')({ ...FILL, ...army }),
      m.bgCom({ ...FILL, ...army }),
      m.txtTitle({ style: 'light', size: 26, left: 20, right: 20, top: 10, h: 34, ...title }),
      m.playerIcon({ left: 22, top: 12, w: 92, h: 92, ...army }),
      m.txtName({ style: 'heading', size: 24, ...line, top: 16, h: 32, ...army }),
      m.txtAmount({ style: 'small', ...line, top: 50, h: 28, ...army }),
      m.timeBar({ ...line, top: 90, h: 28, show: [m.ActModel('closed', 'open'), m.StateModel('marching')] }),
      m.txtTime({
        style: 'small',
        ...line,
        top: 90,
        show: [m.ActModel('closed', 'open'), m.StateModel('here')],
      }),
      m.txtTitle_2({ w: 1, h: 1, left: 0, top: 0, hidden: true }),
      m.txtTitle_3({
        style: 'small',
        size: 22,
        at: 'center',
        left: 8,
        top: 104,
        w: 120,
        h: 28,
        show: [m.ActModel('closed', 'open'), m.Position('holder', 'leader')],
      }),
      m.btnReturn({
        ...order,
        purpose: 'danger',
        show: [m.ActModel('closed', 'open'), m.ShowActButton('recall')],
      }),
      m.btnRepat({
        ...order,
        purpose: 'danger',
        show: [m.ActModel('closed', 'open'), m.ShowActButton('sendHome')],
      }),
      m.btnArmyInfo({ ...BUTTON, right: 16, top: 78, ...army }),
      m.lstArms({
        left: 20,
        right: 20,
        top: 156,
        h: 190,
        layout: 'grid',
        columns: 4,
        gap: 36,
        rowGap: 16,
        selection: 'none',
        rowsAt: 'center',
        show: m.ActModel('open'),
      }),
    );
  },
);

/**
 * Armies and group titles are rows of the same list, told apart by each cell's ActModel. An empty
 * list shows the text of the given key.
 */
export const WorldCityArmyInfoPane = component(
  'p1epot',
  { comPanel: CommonWindow, lstPlayer: list(CityArmyInfoCell) },
  (m) =>
    dialog(
      { h: 940, frame: m.comPanel, behind: mask() },
      listPanel(m.lstPlayer, { empty: '@world.alliance.empty', selection: 'none' }),
    ),
);
