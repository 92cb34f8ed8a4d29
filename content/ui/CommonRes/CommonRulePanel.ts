// The rules of a feature.
import { component, dialog, FILL, loader, mask, pages, stack } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComText } from './labels';

export const CommonRulePanel = component(
  'a01an3',
  {
    RuleType: pages('picture', 'text'),
    closeBtn: ButtonBig,
    comText: ComText,
    comWindow: CommonWindow,
    imgLoader: loader,
  },

  (m) =>
    dialog(
      { h: 960, frame: m.comWindow, behind: mask() },
      stack(
        { grow: true, h: 600 },
        m.imgLoader({ top: 0, left: 0, right: 0, h: 220, show: m.RuleType('picture') }),
        m.comText({ ...FILL, by: m.RuleType.changes({ xy: { 0: [74, 515] }, size: { 0: [602, 480] } }) }),
      ),
      m.closeBtn({ align: 'center' }),
    ),
);
