// What the skill of a divine beast does; stands beside it.
import { component, mask, stack } from '../form';
import { CommonGodBeastSkillDescInfo } from './notes';

export const CommonGodBeastSkillDescPanel = component(
  'a5bq16',
  {
    bgMask: mask,
    skillTipCell: CommonGodBeastSkillDescInfo,
  },

  (m) => stack({ w: 750, h: 1334 }, m.bgMask({ fillAlpha: 0 }), m.skillTipCell),
);
