/*
 * Checks that a touch hits the shown mask itself, without waiting for any picture to load.
 */
import { expect, test } from 'vitest';
import { stage } from '#engine/index';
import { MaskLoading } from './MaskLoading';

test('clouds catch touches before their pictures are there', () => {
  stage.addChild(MaskLoading.it());
  MaskLoading.it().show(null);
  expect(stage.hitTest(100, 100)).toBe(MaskLoading.it());
  MaskLoading.it().removeFromParent();
});
