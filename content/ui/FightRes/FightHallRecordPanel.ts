// FightHallRecordPanel and the parts that only it uses.
import { CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, group, list, mask, text } from '../form';

export const FightHallRecordCell = component('tep35n', {
  grpInfo: group,
  playerIcon: ComPlayerHeadIcon,
  txtName: text,
  txtAmount: text,
  txtTime: text,
});

export const FightHallRecordPanel = component('7lb35m', {
  bgMask: mask,
  comPanel: CommonWindow,
  lstRecord: list(FightHallRecordCell),
});
