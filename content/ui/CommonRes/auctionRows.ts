// What is sold by auction.
import {
  type Box,
  COLOR,
  column,
  component,
  FILL,
  group,
  list,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ComItemIcon } from './itemIcons';
import { ComCostIcon } from './labels';
import { BtnCostIcon_3 } from './priceButtons';
import { RuleButton } from './signs';
import { lines, strip } from './strips';
import { SecondTabButton, SubPageLightButton } from './tabs';

export const ComAuctionListCell = component(
  'gi1n7n',
  {
    auctionState: pages(6),
    btnState: pages('both', 'buy', 'bid', 'nothing', 'over'),
    hideTime: pages('sold', 'running'),
    buyPlayerName: text,
    desStr: text,
    itemCell: ComItemIcon,
    jingPaiBtn: BtnCostIcon_3,
    loadAuctionIcon: loader,
    moneyStr: text,
    nameStr: text,
    timeStr: text,
    yiKouJiaBtn: BtnCostIcon_3,
  },
  (m) =>
    strip(
      186,
      column(
        { w: 130, gap: 4, justify: 'center' },
        m.itemCell({ align: 'center' }),
        m.timeStr({ style: 'small', lines: 2, at: 'center', show: m.hideTime('running') }),
      ),
      lines(
        row(
          { gap: 8 },
          m.nameStr({ style: 'heading', size: 24, lines: 2, middle: true, h: 60, grow: true }),
          m.loadAuctionIcon({ w: 40, h: 40, show: m.auctionState(1, 2, 3, 4, 5) }),
        ),
        m.buyPlayerName({ style: 'small' }),
        row(
          { gap: 8, show: m.hideTime('sold') },
          m.desStr({ style: 'small', w: 90 }),
          m.moneyStr({ style: 'heading', size: 24, grow: true }),
        ),
      ),
      column(
        { gap: 6, justify: 'center' },
        m.yiKouJiaBtn({ w: 190, h: 74, show: m.btnState('both', 'buy') }),
        m.jingPaiBtn({ w: 190, h: 74, show: m.btnState('both', 'bid') }),
      ),
    ),
);

export const ComAuctionCell = component(
  'f27n14ykd',
  {
    auctionType: pages('alliance', 'world'),
    tabType: pages('lots', 'mine', 'share'),
    loadBg: loader,
    loadTitle: loader,
    loadTitle_2: loader,
    loadTitle_3: loader,
    costIcon_3: ComCostIcon,
    ruleBtn: RuleButton,
    tabList: list(SecondTabButton),
    allList: list(ComAuctionListCell),
    minTabList: list(SubPageLightButton),
    myAuctionList: list(ComAuctionListCell),
    loadBox: loader,
    costIcon_1: ComCostIcon,
    costIcon_2: ComCostIcon,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    allMoneyStr: text,
    addMoneyStr: text,
    loadTip: loader,
    desStr_4: text,
    getGroup: group,
    rebateGroup: group,
    noDateStr: text,
    noDateStr_2: text,
    cashValue: text,
    timeStr: text,
  },
  (m) => {
    const sum = (label: Part, coin: Part, amount: Part): Box =>
      row({ gap: 12, h: 56, justify: 'center' }, label, coin, amount);
    const big = { style: 'heading', size: 30, w: 200 } as const;
    return stack(
      { w: 750, h: 1210 },
      m.loadBg({ left: 0, right: 0, top: 0, h: 170 }),
      m.loadTitle({ w: 260, h: 150, top: 10 }),
      m.loadTitle_3({ w: 260, h: 150, top: 10 }),
      m.timeStr({ style: 'light', size: 24, left: 24, w: 240, top: 120 }),
      m.ruleBtn({ right: 20, top: 16 }),
      column(
        { left: 28, right: 28, top: 182, bottom: 16, gap: 10 },
        m.tabList({ layout: 'row', h: 66, rowsAt: 'center', selection: 'single' }),
        row(
          { gap: 8, h: 40, justify: 'center', show: m.tabType('lots', 'mine') },
          m.desStr_4({ at: 'right', grow: true }),
          m.costIcon_3({ w: 34, h: 34, start: { Type: 2 } }),
          m.cashValue({ style: 'heading', size: 26, grow: true }),
        ),
        stack(
          { grow: true, h: 400 },
          m.allList({ ...FILL, rowsAt: 'center', gap: 8, selection: 'none', show: m.tabType('lots') }),
          m.minTabList({
            layout: 'row',
            left: 0,
            right: 0,
            top: 0,
            h: 66,
            rowsAt: 'center',
            show: m.tabType('mine'),
          }),
          m.myAuctionList({
            ...FILL,
            top: 76,
            rowsAt: 'center',
            gap: 8,
            selection: 'none',
            show: m.tabType('mine'),
          }),
          stack(
            { ...FILL, show: m.tabType('lots') },
            m.noDateStr_2({ size: 26, lines: 2, at: 'center', middle: true, ...FILL }),
          ),
          stack(
            { ...FILL, show: m.tabType('mine') },
            m.noDateStr({ size: 26, lines: 2, at: 'center', middle: true, ...FILL }),
          ),
          stack(
            { left: 20, right: 20, top: 20, h: 560, show: m.tabType('share') },
            picture('CommonRes/sheet')(FILL),
            m.loadTitle_2({ w: 260, h: 60, top: 24 }),
            m.loadBox({ w: 150, h: 150, top: 70 }),
            m.loadTip({ w: 44, h: 44, top: 30, right: 30 }),
            m.rebateGroup(
              column(
                { left: 40, right: 40, top: 250, h: 130, gap: 10 },
                sum(
                  m.desStr_1({ at: 'right', w: 220 }),
                  m.costIcon_1({ w: 40, h: 40, start: { Type: 2 } }),
                  m.allMoneyStr(big),
                ),
                sum(
                  m.desStr_2({ at: 'right', w: 220 }),
                  m.costIcon_2({ w: 40, h: 40, start: { Type: 2 } }),
                  m.addMoneyStr({ ...big, color: COLOR.jade }),
                ),
              ),
            ),
            m.getGroup(m.desStr_3({ lines: 3, at: 'center', left: 40, right: 40, top: 420, h: 100 })),
          ),
        ),
      ),
    );
  },
);
