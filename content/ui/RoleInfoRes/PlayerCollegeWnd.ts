// PlayerCollegeWnd and the parts that only it uses.
import {
  BtnTalentActive,
  ButtonSmall,
  ComCostIcon,
  CommonFullScreenWnd,
  ComPlayerTalentIcon,
} from '../CommonRes';
import { button, component, group, list, pages, text } from '../form';
import { PlayerCollegeIcon } from './shared';

export const BtnPlayerCollegeType = button('rv9u2d', { Type: pages(4), txtName: text });

export const BtnPlayerCollegeReset = button('rv9u2f', { iconCost: ComCostIcon, txtInfo: text });

export const PlayerCollegeCell = component('rv9u2b', {
  ShowSkill: pages(2),
  LineModel: pages(2),
  collegeIcon: PlayerCollegeIcon,
});

export const PlayerCollegeWnd = component('rv9u28', {
  PageIndex: pages(3),
  CollegeType: pages(2),
  IsActive: pages(2),
  ShowExchangeTip: pages(2),
  comPanel: CommonFullScreenWnd,
  BtnEdit: ButtonSmall,
  btnModel_1: ComPlayerTalentIcon,
  btnModel_2: ComPlayerTalentIcon,
  btnModel_3: ComPlayerTalentIcon,
  btnModel_4: ComPlayerTalentIcon,
  btnModel_5: ComPlayerTalentIcon,
  btnModel_6: ComPlayerTalentIcon,
  btnModel_7: ComPlayerTalentIcon,
  pageGroup: group,
  btnType1: BtnPlayerCollegeType,
  btnType2: BtnPlayerCollegeType,
  btnType3: BtnPlayerCollegeType,
  typeGroup: group,
  btnCurrent: ComPlayerTalentIcon,
  btnActive: BtnTalentActive,
  btnReset: BtnPlayerCollegeReset,
  lstColleges: list(PlayerCollegeCell),
  txtDesInfo: text,
  txtCurName: text,
  txtInfo_1: text,
  txtInfo_2: text,
  txtLastPoint: text,
  txtExchangeTip: text,
});
