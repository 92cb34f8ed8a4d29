// TaskWnd and the parts that only it uses.
import {
  ButtonBig,
  ButtonSmall,
  CMTitleLabel,
  ComAwardIcon,
  ComItemIcon,
  CommGreenBar,
  CommonFullScreenWnd,
  line,
  TabButton,
} from '../CommonRes';
import { COLOR, component, list, pages, text } from '../form';

export const PlotTaskAttrText = component(
  'dsv68d',
  { isNext: pages('now', 'next'), desStr: text },
  ({ isNext, desStr }) =>
    line({ w: 300 }, desStr({ grow: true, by: isNext.changes({ color: { 1: COLOR.jade } }) })),
);

export const PlotTaskInfoCell = component('lo1gzb', {
  isNext: pages(2),
  curNameStr: text,
  nextNameStr: text,
  desStr: text,
  contentStr: text,
  attrList: list(PlotTaskAttrText),
});

export const PlotAwardCell = component('yqybn5', {
  getState: pages(3),
  titleDes: text,
  desStr: text,
  txtInfo_1: text,
  list: list(ComItemIcon),
  getBtn: ButtonBig,
});

export const TaskPlotInfo = component('wnvgkj', {
  isMax: pages(2),
  IsFullComplete: pages(2),
  titleCell_0: CMTitleLabel,
  plotTaskInfoCell_0: PlotTaskInfoCell,
  plotTaskInfoCell_1: PlotTaskInfoCell,
  titleCell_1: CMTitleLabel,
  taskList: list(PlotAwardCell),
  zjList: list(ComAwardIcon),
  zjGetBtn: ButtonSmall,
  txtTip: text,
});

export const TaskCell = component('nc6y8i', {
  BtnControl: pages(3),
  BgControl: pages(2),
  CornerControl: pages(2),
  txtName: text,
  lstReward: list(ComAwardIcon),
  btnReceive: ButtonSmall,
  btnGoto: ButtonSmall,
});

export const TaskThreadPage = component('l3purz', { lstThread: list(TaskCell) });

export const TaskDailyPage = component('rm6o47', {
  boxBar: CommGreenBar,
  lbTaskNum: text,
  txtTaskNum: text,
  lstTask: list(TaskCell),
});

export const TaskWnd = component('ao7k0u', {
  PageIndex: pages(3),
  comFull: CommonFullScreenWnd,
  subPlotInfo: TaskPlotInfo,
  subThreadPage: TaskThreadPage,
  subDailyPage: TaskDailyPage,
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
});
