// The alliance's fights: rallies, attacks on its members and buildings, and what was fought before.
import { ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import {
  actions,
  type Box,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  type Part,
  pages,
  picture,
  stack,
  text,
} from '../form';
import { FightListPlayerIcon } from './shared';

const SEATS = { layout: 'row', gap: 6, h: 72, w: 384 } as const;

/** A side: who it is, and the heads of those who march or guard. */
const side = (name: Part, seats: Part): Box => column({ w: 384, gap: 2 }, name, seats);

export const UnionNewFightListCell = component(
  'iqm8mf',
  {
    /** Who attacks. */
    AtkModel: pages('we', 'they'),
    /** What the target is. */
    DefType: pages('player', 'thing'),
    rightPlayerIcon: ComPlayerHeadIcon,
    buildBigImage: loader,
    txtBuildName: text,
    buildPos: ButtonSmall,
    lstTop: list(FightListPlayerIcon),
    lstBottom: list(FightListPlayerIcon),
    txtTopUser: text,
    txtBottomUser: text,
    txtLastTime: text,
  },
  (m) =>
    stack(
      { w: 650, h: 288 },
      picture('CommonRes/row')(FILL),
      stack(
        { left: 14, right: 14, top: 12, h: 40 },
        picture('CommonRes/ribbon')({ ...FILL, show: m.AtkModel('we') }),
        picture('CommonRes/ribbonBlue')({ ...FILL, show: m.AtkModel('they') }),
        m.txtLastTime({ style: 'number', at: 'center', ...FILL }),
      ),
      column(
        { left: 24, top: 58, gap: GAP.tight },
        side(m.txtTopUser({ style: 'heading', size: 24 }), m.lstTop(SEATS)),
        side(m.txtBottomUser({ style: 'heading', size: 24 }), m.lstBottom(SEATS)),
      ),
      column(
        { right: 22, top: 58, w: 200, gap: GAP.tight },
        stack(
          { h: 112 },
          m.rightPlayerIcon({ w: 104, h: 104, show: m.DefType('player') }),
          m.buildBigImage({ w: 160, h: 108, show: m.DefType('thing') }),
        ),
        m.txtBuildName({ style: 'small', at: 'center' }),
        m.buildPos({ align: 'center', w: 180, h: 60 }),
      ),
    ),
);

export const UnionNewFightListWnd = component(
  'iqm8m6',
  {
    hasAny: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    btnRecord: ButtonSmall,
    lstInfo: list(UnionNewFightListCell),
    txtNone: text,
  },
  (m) =>
    fullScreen(
      m.comWindow,
      listPanel(m.lstInfo, {}, emptyText(m.txtNone, m.hasAny('no'))),
      actions(m.btnRecord({ w: 240 })),
    ),
);
