// EmperorMainWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  ComCostIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  strip,
  TabButton,
} from '../CommonRes';
import { component, group, list, loader, pages, text } from '../form';
import {
  EmperorHeadCell,
  EmperorResCell_2,
  EmperorResSmall,
  EmperorSkillIcon,
  EmperorUserIcon,
} from './shared';

export const InteriorRecordCell = component('iw0sv7', { txtDesc: text, txtTime: text }, (m) =>
  strip(
    92,
    m.txtTime({ style: 'small', w: 130 }),
    m.txtDesc({ lines: 2, middle: true, grow: true, markup: true }),
  ),
);

export const EmperorSubInfoPage = component('nthjh', {
  costCell_2: ComCostIcon,
  loadBg: loader,
  guoKeBtn: ButtonSmall,
  donationRankBtn: ButtonSmall,
  headIcon: EmperorUserIcon,
  jumpBtn: ButtonSmall,
  donationBtn: ButtonSmall,
  damageBtn: ButtonSmall,
  editBtn: ButtonSmall,
  desStr_1: text,
  txtDesc: text,
  desStr_0: text,
  myMoneyDes: text,
  myMoney: text,
  guoKeMoney: text,
  list: list(InteriorRecordCell),
  nationStr: text,
});

export const EmperorSkillLineCell = component('gt2sxv', {
  showProgressBar: pages(2),
  desStr: text,
  progressBar: CommGreenBar,
  skillCell: EmperorSkillIcon,
  skillDes: text,
  skillName: text,
});

export const EmperorSubSkillPage = component('pryj11', {
  tabType: pages(2),
  baseGuoCe: pages(2),
  loadBg: loader,
  loadBg_2: loader,
  loadBg_3: loader,
  allotBtn: ButtonSmall,
  headCell: EmperorHeadCell,
  list: list(EmperorSkillLineCell),
  proclaimBtn: ButtonSmall,
  useBtn: ButtonBig,
  costCell: EmperorResSmall,
  progressBar: CommGreenBar,
  skillCell: EmperorSkillIcon,
  skillName: text,
  skillDes: text,
  progressBarDes: text,
  desStr_1: text,
  baseGuoCeGroup: group,
  desStr_0: text,
  playerName: text,
  gangName: text,
  allMoney: text,
  desStr_2: text,
  tabBtn_1: TabButton,
  tabBtn_0: TabButton,
});

export const EmperorResRecordCell = component('mynper', {
  desStr: text,
  recost_0: EmperorResSmall,
  recost_1: EmperorResSmall,
  recost_2: EmperorResSmall,
  recost_3: EmperorResSmall,
});

export const EmperorSubResPage = component('w5xr8u', {
  resIcon1: EmperorResCell_2,
  resIcon2: EmperorResCell_2,
  resIcon3: EmperorResCell_2,
  resIcon4: EmperorResCell_2,
  desStr: text,
  recordBtn: ButtonSmall,
  lstRecord: list(EmperorResRecordCell),
});

export const EmperorMainWnd = component('n2hzos', {
  PageIndex: pages(3),
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  comPanel: CommonFullScreenWnd,
  subInfoPage: EmperorSubInfoPage,
  subResPage: EmperorSubResPage,
  subSkillPage: EmperorSubSkillPage,
});
