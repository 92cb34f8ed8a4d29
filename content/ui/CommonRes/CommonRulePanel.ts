// CommonRulePanel.
import { component, loader, pages } from '../form';
import { CloseButton } from './buttons';
import { CommonWindow } from './frames';
import { ComText } from './labels';

export const CommonRulePanel = component('a01an3', {
  RuleType: pages(2),
  closeBtn: CloseButton,
  comText: ComText,
  comWindow: CommonWindow,
  imgLoader: loader,
});
