// What stands in for windows in tests: it notes what the player is told and asked, and which windows open.
import { beforeEach } from 'vitest';
import { register } from '#core/registry';

function serve(name: string, instance: object): void {
  register(
    name,
    class {
      static it() {
        return instance;
      }
    },
  );
}

export function useWindows() {
  let onYes: ((ticked: boolean) => void) | null = null;
  const seen = {
    /** Texts; a question is "ask". */
    told: [] as string[],
    opened: [] as [name: string, args?: unknown][],
    awards: [] as unknown[],
    /** The waiting panel lies over the screen. */
    isCovered: false,
    /** Says yes to the last question. */
    sayYes: (ticked = false): void => onYes?.(ticked),
  };
  serve('CommonTip', {
    showLabelTip: (text: string) => seen.told.push(text),
    inform: (text: string) => seen.told.push(text),
    ask(_: string, answer: (ticked: boolean) => void) {
      seen.told.push('ask');
      onYes = answer;
    },
    showAwards: (awards: unknown) => seen.awards.push(awards),
    showPowerTip() {},
  });
  serve('UIManage', {
    showPanelByName: (name: string, args?: unknown) => void seen.opened.push([name, args]),
    showPanel: (name: string, ...args: unknown[]) => void seen.opened.push([name, args]),
    hidePanelByName() {},
    getPanelByName: () => null,
    getPanel: () => null,
    hasPanelOpen: () => false,
    isVisible: () => false,
    getUINameClass: () => class {},
    is: () => false,
    openOf: () => [],
    hideAllOf() {},
    hideAllPanel() {},
    setFullPanelVisible() {},
    showDelayPanel() {
      seen.isCovered = true;
    },
    hiddenDelayPanel() {
      seen.isCovered = false;
    },
  });
  beforeEach(() => {
    for (const list of [seen.told, seen.opened, seen.awards]) list.length = 0;
    seen.isCovered = false;
  });
  return seen;
}
