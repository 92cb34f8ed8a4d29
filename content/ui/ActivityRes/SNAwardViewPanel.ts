// What the trial at the ruins brings: for points, and for ranks.
import { ButtonBig, ComAwardIcon, CommonWindow, laurel, TabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  strip,
  tabs,
  text,
} from '../form';

export const SNPlayerTaskCell = component(
  'mt74ia',
  {
    IsSuccess: pages('no', 'yes'),
    awrdIcon: ComAwardIcon,
    txtPlayerScore: text,
    txtGangScore: text,
    txtTitle: text,
  },
  (m) =>
    strip(
      {
        w: 572,
        h: 140,
        picture: m.awrdIcon(),
        title: m.txtTitle,
        end: stack({ w: 56, h: 56 }, picture('CommonRes/checkOn')({ ...FILL, show: m.IsSuccess('yes') })),
      },
      m.txtPlayerScore({ style: 'small' }),
      m.txtGangScore({ style: 'small' }),
    ),
);

export const SNRankAwardCell = component(
  'mt74ic',
  {
    RankType: pages('others', 'first', 'second', 'third'),
    awardIcon: ComAwardIcon,
    txtItemName: text,
    txtRank: text,
  },
  (m) =>
    strip({
      w: 572,
      h: 140,
      title: m.txtItemName,
      end: m.awardIcon(),
      picture: stack(
        { w: 96, h: 76 },
        laurel(m.RankType),
        m.txtRank({ style: 'number', size: 28, at: 'center', ...FILL, show: m.RankType('others') }),
      ),
    }),
);

export const SNAwardViewPanel = component(
  'o16qhh',
  {
    ActState: pages('quiet', 'open'),
    PageType: pages('goals', 'players', 'alliances'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnOK: ButtonBig,
    desStr_0: text,
    btnPage3: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupPage: group,
    lstPlayerTask: list(SNPlayerTaskCell),
    lstRankAward: list(SNRankAwardCell),
    txtMyScore: text,
    txtMyRank: text,
    txtGangRank: text,
    txtGangScore: text,
  },
  (m) => {
    const fact = { style: 'small', w: 290 } as const;
    return dialog(
      { h: 1080, frame: m.comWindow, behind: m.bgMask },
      m.groupPage(tabs(m.PageType, m.btnPage1, m.btnPage2, m.btnPage3)),
      m.desStr_0({ style: 'small', at: 'center', lines: 2, middle: true }),
      stack(
        { grow: true },
        column({ ...FILL, show: m.PageType('goals') }, listPanel(m.lstPlayerTask, { selection: 'none' })),
        column(
          { ...FILL, show: m.PageType('players', 'alliances') },
          listPanel(m.lstRankAward, { selection: 'none' }),
        ),
      ),
      column(
        { h: 70, gap: GAP.tight, show: m.ActState('open') },
        row({ gap: GAP.near }, m.txtMyScore(fact), m.txtGangScore(fact)),
        row({ gap: GAP.near }, m.txtMyRank(fact), m.txtGangRank(fact)),
      ),
      actions(m.btnOK),
    );
  },
);
