// A team that does tasks: its box, its five places, and what the chosen member works on.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComDesCell,
  ComPlayerHeadIcon,
  ComRedDot,
  RuleButton,
  TeamTaskHeadCell,
} from '../CommonRes';
import {
  area,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  GAP,
  group,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  spare,
  stack,
  text,
} from '../form';
import { poster } from './poster';

export const TeamTaskPlayerTaskCell = component(
  'sqqnnp',
  {
    isTask: pages('task', 'note'),
    isMyTask: pages('mine', 'others'),
    newFlag: pages('no', 'yes'),
    powerStr: text,
    nameStr: text,
    playerIcon: ComPlayerHeadIcon,
    allJinDuStr: text,
    dayNumStr: text,
    noDateStr: text,
    jumpBtn: ButtonBig,
    awardList: list(ComAwardIcon),
    titleDes: text,
    delBtn: ButtonSmall,
    taskGroup: group,
  },
  (m) =>
    stack(
      { w: 694, h: 490 },
      picture('CommonRes/sheet')(FILL),
      column(
        { ...FILL, left: 22, right: 22, top: 18, bottom: 20, gap: GAP.near },
        row(
          { h: 110, gap: GAP.near },
          m.playerIcon,
          column(
            { grow: true, gap: GAP.tight, justify: 'center' },
            m.nameStr({ style: 'heading', size: 26 }),
            m.powerStr({ size: 22 }),
          ),
          column(
            { w: 250, gap: GAP.tight, justify: 'center' },
            m.dayNumStr({ style: 'small', at: 'right' }),
            m.allJinDuStr({ style: 'small', at: 'right' }),
          ),
        ),
        stack(
          { grow: true },
          picture('CommonRes/row')(FILL),
          m.noDateStr({
            style: 'heading',
            size: 26,
            lines: 3,
            at: 'center',
            middle: true,
            ...FILL,
            left: 40,
            right: 40,
            show: m.isTask('note'),
          }),
          m.taskGroup(
            column(
              { ...FILL, left: 20, right: 20, top: 12, bottom: 14, gap: GAP.near, show: m.isTask('task') },
              row(
                { gap: GAP.near, h: 40 },
                m.titleDes({ style: 'heading', size: 24, grow: true }),
                ComRedDot({ align: 'center', show: m.newFlag('yes') }),
              ),
              row(
                { grow: true, gap: GAP.near },
                m.awardList({ grow: true, layout: 'row', gap: 10, selection: 'none' }),
                column(
                  { w: 180, gap: GAP.near, justify: 'center' },
                  m.jumpBtn({ w: 180, h: 68 }),
                  m.delBtn({ w: 180, purpose: 'other', title: '@task.team.drop' }),
                ),
              ),
            ),
          ),
        ),
      ),
    ),
);

const HEAD = 120;
const PLACES = [0, 1, 2, 3, 4];

export const TeamTaskActivityCell = component(
  'sqqnni',
  {
    isTeam: pages('no', 'yes'),
    choosePlayerIndex: pages(5),
    checkTipIcon: pages('off', 'on'),
    loadBg: loader,
    loadTitle: loader,
    loadNoTeamBg: loader,
    loadNoTeam: loader,
    btnRule: RuleButton,
    desStr: text,
    timeDes: text,
    timeDes_2: text,
    loadBoxTopBg: loader,
    loadBoxTop: loader,
    loadBoxBg: loader,
    loadBox: loader,
    createTeamBtn: ButtonSmall,
    btnBg: spare(loader),
    manegeBtn: ButtonSmall,
    playerList: list(TeamTaskHeadCell),
    addAwardIcon: loader,
    clickAddAwardIcon: area,
    checkPlayerCell: TeamTaskPlayerTaskCell,
    chooseIcon_0: spare(loader),
    curNumStr: text,
    awarAddStr: text,
    loadJinDuBg: loader,
    checkAwardIcon: loader,
    jinDuStr: text,
    tipBgMask: mask,
    checkDesIR: ComDesCell,
    checkAward: CMTitleLabel,
    clickCheckAward: area,
  },
  (m) => {
    const alone = stack(
      { ...FILL, show: m.isTeam('no') },
      picture('CommonRes/nightPanel')(FILL),
      m.loadNoTeamBg({ left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
      column(
        { ...FILL, left: 40, right: 40, top: 36, bottom: 40, gap: GAP.far, justify: 'between' },
        m.loadNoTeam({ w: 120, h: 120, align: 'center' }),
        stack(
          { h: 300, w: 300, align: 'center' },
          m.loadBoxBg(FILL),
          m.loadBox({ w: 200, h: 200 }),
          m.clickCheckAward(FILL),
        ),
        m.checkAward({ w: 300, align: 'center' }),
        stack(
          { h: 116 },
          picture('CommonRes/dark')(FILL),
          m.desStr({
            style: 'light',
            size: 26,
            lines: 3,
            at: 'center',
            middle: true,
            ...FILL,
            left: 20,
            right: 20,
          }),
        ),
        m.createTeamBtn({ w: 300, align: 'center', purpose: 'main' }),
      ),
    );
    const box = stack(
      { h: 200 },
      picture('CommonRes/nightPanel')(FILL),
      row(
        { ...FILL, left: 24, right: 24, top: 16, bottom: 16, gap: GAP.far },
        stack(
          { w: 160, h: 160 },
          m.loadBoxTopBg(FILL),
          m.loadBoxTop({ w: 116, h: 116 }),
          m.checkAwardIcon({ w: 44, h: 44, right: 4, bottom: 4, url: 'ui://CommonRes/help' }),
        ),
        column(
          { grow: true, gap: GAP.near, justify: 'center' },
          stack(
            { h: 44 },
            m.loadJinDuBg(FILL),
            m.jinDuStr({ style: 'number', size: 26, ...FILL, left: 14, right: 14 }),
          ),
          row(
            { gap: GAP.near, h: 64 },
            text({ text: '@20754', style: 'light', size: 24, at: 'right', w: 100 }),
            m.awarAddStr({ style: 'number', size: 26, w: 72 }),
            stack(
              { w: 64, h: 64 },
              m.addAwardIcon({ w: 44, h: 44, url: 'ui://CommonRes/help' }),
              m.clickAddAwardIcon(FILL),
            ),
          ),
        ),
        column(
          { w: 190, gap: GAP.near, justify: 'center' },
          m.curNumStr({ style: 'light', at: 'center' }),
          m.manegeBtn({ w: 190, purpose: 'other' }),
        ),
      ),
    );
    const places = stack(
      { h: 146 },
      m.playerList({ left: 15, right: 15, top: 0, h: 126, layout: 'row', gap: 16, selection: 'none' }),
      ...PLACES.map((i) =>
        drawing({
          left: 15 + i * (HEAD + 16) + 10,
          bottom: 4,
          w: HEAD - 20,
          h: 8,
          radius: 4,
          fill: COLOR.gold,
          line: 2,
          lineColor: COLOR.ink,
          show: m.choosePlayerIndex(i),
        }),
      ),
    );
    return stack(
      { w: 750, h: 1334 },
      sheetPage(
        poster(
          { h: 216, picture: m.loadBg, sign: m.loadTitle, rules: m.btnRule },
          m.timeDes({ style: 'light' }),
          m.timeDes_2({ style: 'number' }),
        ),
        stack(
          { grow: true },
          alone,
          column(
            { ...FILL, gap: GAP.near, show: m.isTeam('yes') },
            box,
            places,
            m.checkPlayerCell({ align: 'center' }),
          ),
        ),
      ),
      m.tipBgMask({ ...FILL, show: m.checkTipIcon('on') }),
      m.checkDesIR({ top: 560, show: m.checkTipIcon('on') }),
    );
  },
);
