// The alliance's fights: rallies, attacks on its members and buildings, and what was fought before.
import { ButtonSmall, ComAnimotionAndImgCell, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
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
  row,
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
    /** Armies of one side face the other one, or many fight over something. */
    AtkModel: pages('we', 'they', 'weTogether', 'theyTogether'),
    LeftType: pages('player', 'thing'),
    RightType: pages('player', 'thing'),
    leftPlayerIcon: ComPlayerHeadIcon,
    rightPlayerIcon: ComPlayerHeadIcon,
    leftBuildImgLoader: loader,
    rightBuildImgLoader: loader,
    txtLeftUser: text,
    txtRightUser: text,
    leftPos: ButtonSmall,
    rightPos: ButtonSmall,
    btnHelp: FightListPlayerIcon,
    viewMonster: ComAnimotionAndImgCell,
    txtBuildName: text,
    buildPos: ButtonSmall,
    lstTop: list(FightListPlayerIcon),
    lstBottom: list(FightListPlayerIcon),
    txtTopUser: text,
    txtBottomUser: text,
    txtLastTime: text,
  },
  (m) => {
    const name = { style: 'heading', size: 22, at: 'center', lines: 2, middle: true } as const;
    const head = { w: 88, h: 88 } as const;
    const way = { align: 'center', w: 180, h: 60 } as const;
    return stack(
      { w: 650, h: 288 },
      picture('CommonRes/row')(FILL),
      stack(
        { left: 14, right: 14, top: 12, h: 40 },
        picture('CommonRes/ribbon')({ ...FILL, show: m.AtkModel('we', 'weTogether') }),
        picture('CommonRes/ribbonBlue')({ ...FILL, show: m.AtkModel('they', 'theyTogether') }),
        m.txtLastTime({ style: 'number', at: 'center', ...FILL }),
      ),
      row(
        { left: 24, right: 24, top: 58, gap: GAP.tight, show: m.AtkModel('we', 'they') },
        column(
          { w: 250, gap: GAP.tight },
          stack(
            { h: 90 },
            m.leftPlayerIcon({ ...head, show: m.LeftType('player') }),
            m.leftBuildImgLoader({ w: 140, h: 90, show: m.LeftType('thing') }),
          ),
          m.txtLeftUser(name),
          m.leftPos(way),
        ),
        column(
          { grow: true, gap: GAP.near, justify: 'center' },
          picture('CommonRes/army0')({ w: 44, h: 44, align: 'center' }),
          m.btnHelp({ align: 'center', show: m.AtkModel('they') }),
        ),
        column(
          { w: 250, gap: GAP.tight },
          stack(
            { h: 90 },
            m.rightPlayerIcon({ ...head, show: m.RightType('player') }),
            m.rightBuildImgLoader({ w: 140, h: 90, show: m.RightType('thing') }),
          ),
          m.txtRightUser(name),
          m.rightPos(way),
        ),
      ),
      row(
        { left: 24, right: 22, top: 58, gap: GAP.near, show: m.AtkModel('weTogether', 'theyTogether') },
        column(
          { w: 384, gap: GAP.tight },
          side(m.txtTopUser({ style: 'heading', size: 24 }), m.lstTop(SEATS)),
          side(m.txtBottomUser({ style: 'heading', size: 24 }), m.lstBottom(SEATS)),
        ),
        column(
          { grow: true, gap: GAP.tight },
          stack({ h: 112 }, m.viewMonster({ w: 160, h: 160 })),
          m.txtBuildName({ style: 'small', at: 'center' }),
          m.buildPos(way),
        ),
      ),
    );
  },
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
