// A button that is held down repeats, and stops when the finger leaves, whatever happens in between.
import { expect, test } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { stage } from '#engine/index';
import { e } from '#types/events';
import { touchBegin, touchEnd } from '../../engine/stage/touches';
import { addPackage, show, square } from '../../kit/testing';
import { SceneFastMenu } from './SceneFastMenu';

function makeButton() {
  addPackage({ Menu: { children: [square()] } });
  const button = SceneFastMenu.on(show('Menu') as never);
  const calls: number[] = [];
  let tick = 0;
  const pass = (ticks: number): void => {
    for (const end = tick + ticks; tick < end; ) {
      tick++;
      CGame.dispatchEvent(e.e97777);
    }
  };
  return { button, calls, pass, act: () => void calls.push(tick) };
}

test.each([
  [30, [20, 26, 31, 35, 38, 41, 44]],
  [60, [20, 31, 41]],
])('at %i frames a second it repeats faster and faster', (rate, expected) => {
  stage.frameRate = rate;
  const { button, calls, pass, act } = makeButton();
  button.setTouchFunc(act);
  touchBegin(1, 50, 50);
  pass(45);
  expect(calls).toEqual(expected);
  touchEnd(1, 50, 50);
  pass(50);
  expect(calls).toEqual(expected);
  button.onDestroy();
});

test('a finger that is lifted while the button is laid out again has left', () => {
  const { button, calls, pass, act } = makeButton();
  button.setTouchFunc(act);
  touchBegin(1, 50, 50);
  pass(25);
  button.setTouchFunc(null);
  touchEnd(1, 300, 300);
  button.setTouchFunc(act);
  pass(100);
  expect(calls).toHaveLength(1);

  touchBegin(1, 50, 50);
  button.setTouchFunc(null);
  button.setTouchFunc(act);
  pass(21);
  expect(calls, 'a press under way goes on').toHaveLength(2);
  touchEnd(1, 50, 50);
  button.onDestroy();
});
