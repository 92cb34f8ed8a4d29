// Parts that several windows of WelfareRes use.
import { ButtonBig, ComAwardIcon, line } from '../CommonRes';
import { component, list, pages, text } from '../form';

export const RechCell = component('e2mh7', {
  isGet: pages(4),
  getBtn: ButtonBig,
  rewardList: list(ComAwardIcon),
  strLabel1: text,
  strLabel2: text,
  hitLabel1: text,
  strLabel3: text,
  strLabel4: text,
});

export const WeekDesCell = component('gpwu19', { desStr: text }, ({ desStr }) =>
  line({}, desStr({ grow: true })),
);
