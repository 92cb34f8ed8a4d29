/*
 * Feeds registeredIn a small made-up source and compares the whole list it returns. The three
 * classes cover a window with options, one named after its layout, and a part that registers by a
 * plain call.
 */
import { expect, test } from 'vitest';
import { registeredIn } from './registered';

test('windows are known by the name, place and package that their files say', () => {
  const file = `
import { UI_BagCell, UI_ExBagWnd } from '#ui/bindings/BagRes';
import { UI_TipPanel } from '#ui/bindings/CommonRes';
export class BagWnd extends UIWindow<UI_ExBagWnd> {
  static {
    this.register(UI_ExBagWnd, {
      name: 'BagWnd',
      title: 20301,
      closedBy: ['bgMask', 'btnOK'],
      coversMap: true,
      is: ['closedInWar', 'membersOnly'],
    });
  }
}
export class TipPanel extends Dialog {
  static {
    this.register(UI_TipPanel, { layer: 'UITips' });
  }
}
export class BagCell extends UIComponent<UI_BagCell> {
  static {
    register('BagCell', this);
  }
}`;
  // toEqual passes over undefined properties, so options that were not found need no mention here.
  // `title` and `closedBy` must not turn up.
  expect(registeredIn(file)).toEqual([
    {
      name: 'BagWnd',
      windowClass: 'BagWnd',
      packageName: 'BagRes',
      coversMap: true,
      is: ['closedInWar', 'membersOnly'],
    },
    { name: 'TipPanel', windowClass: 'TipPanel', packageName: 'CommonRes', layer: 'UITips' },
    { name: 'BagCell', windowClass: '', packageName: 'BagRes' },
  ]);
});
