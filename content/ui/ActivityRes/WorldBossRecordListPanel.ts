// Who has attacked the dragon lately.
import { CommonWindow } from '../CommonRes';
import { component, dialog, emptyText, list, listPanel, mask, text } from '../form';
import { WorldBossBattleInfoLine } from './shared';

/**
 * Shows a list of lines about attacks in a dialog of 730 by 1000 and nothing else. The lines
 * follow each other without a gap, and noDateStr is the list's text for having no entries.
 */
export const WorldBossRecordListPanel = component(
  'lv8smt',
  { bgMask: mask, comWindow: CommonWindow, lstInfo: list(WorldBossBattleInfoLine), noDateStr: text },
  (m) =>
    dialog(
      { w: 730, h: 1000, frame: m.comWindow, behind: m.bgMask() },
      listPanel(m.lstInfo, { gap: 0, selection: 'none' }, emptyText(m.noDateStr)),
    ),
);
