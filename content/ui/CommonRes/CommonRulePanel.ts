// The rules of a feature.
import { component, dialog, loader, pages } from '../form';
import { CloseButton } from './buttons';
import { CommonWindow } from './frames';
import { ComText } from './labels';

export const CommonRulePanel = component(
  'a01an3',
  {
    RuleType: pages(2),
    closeBtn: CloseButton,
    comText: ComText,
    comWindow: CommonWindow,
    imgLoader: loader,
  },

  (m) =>
    dialog(
      { h: 960, frame: m.comWindow },
      m.imgLoader({ h: 220, w: 590, show: m.RuleType(0) }),
      m.comText({ grow: true, align: 'fill', w: 590, h: 200 }),
      m.closeBtn({ align: 'center' }),
    ),
);
