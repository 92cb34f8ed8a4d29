// What a skill does; stands beside it.
import { component, mask, stack } from '../form';
import { CommonHeroSkillDescCell } from './notes';

export const CommonHeroSkillDescPanel = component(
  'crdc3y',
  {
    skillTipCell: CommonHeroSkillDescCell,
    sprMask: mask,
  },

  (m) => stack({ w: 750, h: 1334 }, m.sprMask({ fillAlpha: 0 }), m.skillTipCell),
);
