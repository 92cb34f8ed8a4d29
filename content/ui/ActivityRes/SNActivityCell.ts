// The trial at the ruins as a page of the activities: what goes on there, and who has withstood most.
import {
  ButtonBig,
  ButtonSmall,
  ComPlayerHeadIcon,
  ComUnionIcon,
  laurel,
  RuleButton,
  TabButton,
} from '../CommonRes';
import {
  always,
  column,
  component,
  emptyText,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  loader,
  type Part,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  spare,
  stack,
  strip,
  tabs,
  text,
} from '../form';

export const SNNewFlag = component('fb2zhf', { bgLoader: loader }, (m) =>
  stack({ w: 380, h: 56 }, m.bgLoader(FILL)),
);

export const SNCityIcon = component('fb2zhe', { loadIcon: loader, desStr_0: text, desStr_1: text }, (m) =>
  column(
    { w: 620, h: 400, gap: GAP.near, justify: 'center' },
    m.loadIcon({ w: 260, h: 190, align: 'center' }),
    m.desStr_0({ style: 'title', at: 'center' }),
    m.desStr_1({ style: 'light', size: 24, lines: 4, at: 'center' }),
  ),
);

export const SNRankListCell = component(
  'o16qhg',
  {
    RankIndex: pages('others', 'first', 'second', 'third', 'own'),
    RankType: pages('player', 'alliance'),
    gangImgLoader: ComUnionIcon,
    userIcon: ComPlayerHeadIcon,
    txtRank: text,
    txtName: text,
    txtScore: text,
  },
  (m) => {
    const place = stack(
      { w: 102, h: 76 },
      laurel(m.RankIndex),
      m.txtRank({ style: 'number', size: 24, at: 'center', ...FILL }),
    );
    const portrait = stack(
      { w: 96, h: 96 },
      m.userIcon({ ...FILL, left: 5, top: 10, right: 5, show: m.RankType('player') }),
      m.gangImgLoader({ ...FILL, show: m.RankType('alliance') }),
    );
    return strip({
      w: 640,
      h: 118,
      picture: row({ gap: 14 }, place, portrait),
      title: m.txtName,
      end: m.txtScore({ style: 'heading', size: 24, at: 'right', w: 150 }),
      over: [picture('CommonRes/selected')({ ...FILL, show: m.RankIndex('own') })],
    });
  },
);

/** A heading with what it tells below it. */
const fact = (name: Part, value: Part): Part =>
  stack(
    { w: 214, h: 104 },
    picture('CommonRes/dark')(FILL),
    column({ ...FILL, top: 6, gap: GAP.tight }, name, value),
  );

const factName = { style: 'light', at: 'center' } as const;
const factValue = { style: 'number', size: 32, at: 'center' } as const;

export const SNActivityCell = component(
  'gnx4gn',
  {
    PageType: pages('trial', 'players', 'alliances'),
    ActState: pages('quiet', 'begun'),
    ShowButton: pages('out', 'begin', 'call', 'alone', 'over'),
    NoRankFlag: pages('ranked', 'nobody'),
    ActivityState: pages('before', 'open'),
    adLoader: loader,
    btnRule: RuleButton,
    newFlag: SNNewFlag,
    cityIcon: SNCityIcon,
    timeLoader: loader,
    btnView: ButtonSmall,
    btnStart: ButtonBig,
    btnHelp: ButtonSmall,
    btnPos: ButtonSmall,
    txtStep: text,
    txtLastTime: text,
    desStr_0: text,
    desStr_1: text,
    txtNextTime: text,
    desStr_3: spare(text),
    txtEndDesc: text,
    desStr_2: text,
    pageOne: group,
    btnAwardView: ButtonSmall,
    lstRank: list(SNRankListCell),
    desStr_4: text,
    selfInfo: SNRankListCell,
    pageRank: group,
    btnPage3: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupPage: group,
  },
  (m) => {
    const label = { style: 'number', size: 22, left: 76, top: 24, w: 150 } as const;
    const banner = stack(
      { h: 300 },
      m.adLoader({ ...FILL, ...SCENE }),
      m.newFlag({ left: 0, top: 12 }),
      m.timeLoader({ left: 16, top: 14, w: 50, h: 50 }),
      m.desStr_2({ ...label, show: m.ActivityState('open') }),
      always('@ruins.begins')({ ...label, show: m.ActivityState('before') }),
      m.txtLastTime({ style: 'number', size: 26, at: 'right', left: 230, top: 21, w: 116 }),
      m.btnRule({ right: 14, bottom: 14 }),
    );
    const state = row(
      {
        left: 14,
        right: 14,
        bottom: 20,
        h: 104,
        gap: GAP.near,
        justify: 'center',
        show: m.ActState('begun'),
      },
      fact(m.desStr_0(factName), m.txtStep(factValue)),
      fact(m.desStr_1(factName), m.txtNextTime(factValue)),
      fact(always('@ruins.where')(factName), m.btnPos({ w: 190, align: 'center' })),
    );
    const notice = {
      style: 'number',
      size: 26,
      at: 'center',
      lines: 2,
      middle: true,
      left: 40,
      right: 40,
      bottom: 20,
      h: 104,
    } as const;
    const trial = column(
      { ...FILL, gap: GAP.near, show: m.PageType('trial') },
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.cityIcon({ top: 40 }),
        state,
        m.txtEndDesc({ ...notice, show: m.ShowButton('over') }),
        always('@54166')({ ...notice, show: m.ShowButton('alone') }),
      ),
      row(
        { h: 88, gap: GAP.far, justify: 'center' },
        m.btnView({ w: 220 }),
        m.btnHelp({ w: 260, show: m.ShowButton('call') }),
        m.btnStart({ w: 260, purpose: 'main', show: m.ShowButton('begin') }),
      ),
    );
    const ranks = column(
      { ...FILL, gap: GAP.near, show: m.PageType('players', 'alliances') },
      listPanel(m.lstRank, { selection: 'none' }, emptyText(m.desStr_4, m.NoRankFlag('nobody'))),
      stack({ h: 118, show: m.PageType('players') }, m.selfInfo()),
      stack({ h: 68 }, m.btnAwardView({ w: 240 })),
    );
    return sheetPage(
      banner,
      m.groupPage(tabs(m.PageType, m.btnPage1, m.btnPage2, m.btnPage3)),
      stack({ grow: true }, m.pageOne(stack(FILL, trial)), m.pageRank(stack(FILL, ranks))),
    );
  },
);
