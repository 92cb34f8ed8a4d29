// UnionJiJieListCell and the parts that only it uses.
import { ComAnimotionAndImgCell, ComPlayerHeadIcon, RoundButton } from '../CommonRes';
import { area, button, component, list, pages, text } from '../form';

export const JiJieTeamCell = button('bwws2l', { headCell: ComPlayerHeadIcon, playerNameStr: text });

export const UnionJiJieTeamListCell = component('bwws2k', { list: list(JiJieTeamCell) });

export const UnionJiJieListCell = component('bwws2j', {
  jiJieType: pages(2),
  clickBg: area,
  diFangTeamListIR: UnionJiJieTeamListCell,
  woFangTeamListIR: UnionJiJieTeamListCell,
  addBtn: RoundButton,
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
  posStr: text,
  timeTypeTitle: text,
  desStr: text,
  timeTypeDes: text,
  diFangIconNameStr: text,
});
