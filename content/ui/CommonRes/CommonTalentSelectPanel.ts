// CommonTalentSelectPanel.
import { component, group, mask, pages, text } from '../form';
import { BtnTalentActive, ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComPlayerTalentIcon } from './heroIcons';
import { CMTitleLabel } from './labels';

export const CommonTalentSelectPanel = component('etwryil', {
  PageIdx: pages(2),
  ActType: pages(3),
  bgMask: mask,
  comPanel: CommonWindow,
  titleCell: CMTitleLabel,
  btnActive: BtnTalentActive,
  btnOK: ButtonBig,
  btnModel_7: ComPlayerTalentIcon,
  btnModel_6: ComPlayerTalentIcon,
  btnModel_5: ComPlayerTalentIcon,
  btnModel_4: ComPlayerTalentIcon,
  btnModel_3: ComPlayerTalentIcon,
  btnModel_2: ComPlayerTalentIcon,
  btnModel_1: ComPlayerTalentIcon,
  pageGroup: group,
  txtTitle: text,
});
