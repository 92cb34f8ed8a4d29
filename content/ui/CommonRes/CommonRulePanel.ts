// The rules of a feature.
import { component, dialog, loader, mask, pages } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComText } from './labels';

/**
 * Shows the rules as text, with a picture 220 high above it when RuleType is at picture. The text
 * stays on both pages and grows, and the button closes the window from below.
 */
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
      m.imgLoader({ align: 'fill', h: 220, show: m.RuleType('picture') }),
      m.comText({ align: 'fill', grow: true }),
      m.closeBtn({ align: 'center' }),
    ),
);
