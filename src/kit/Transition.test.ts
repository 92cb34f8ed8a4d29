import { afterEach, beforeEach, expect, test } from 'vitest';
import { stepFrame } from '#engine/index';
import type { TransitionStep } from './description';
import { type Component, type KitObject, packages, type Transition } from './index';
import { addPackage, clearStage, pass, show, square } from './testing';

afterEach(clearStage);

const STEPS: TransitionStep[] = [
  { at: 0, target: 0, property: 'alpha', from: 0, to: 0 },
  { at: 0, lasts: 100, target: 0, property: 'x', to: 60, ease: 'sineOut' },
  { at: 50, target: 0, label: 'half' },
  { at: 100, lasts: 100, target: 0, property: 'x', to: 10 },
  { at: 200, target: 0, property: 'alpha', to: 1 },
  { at: 200, target: 0, label: 'end' },
];

function make(steps: TransitionStep[]): { view: Component; child: KitObject; film: Transition } {
  addPackage({ Wnd: { transitions: [{ name: 't0', steps }], children: [square({ x: 20 })] } });
  const view = packages.create('TestRes', 'Wnd') as Component;
  return { view, child: view.getChildAt(0) as KitObject, film: view.getTransition('t0') as Transition };
}

let heard: string[] = [];
const tell = (line: string) => (): void => void heard.push(line);
beforeEach(() => {
  heard = [];
});

test('plays off the stage, through its labels to exact ends, and tells its end once', () => {
  const { view, child, film } = make(STEPS);
  view.visible = false;
  film.setHook('half', tell('old'));
  film.setHook('half', tell('half'));
  film.setHook('end', tell('end'));
  film.play(function (this: unknown) {
    heard.push(`done ${this === view}`);
  }, view);
  expect([film.playing, child.alpha]).toEqual([true, 0]);
  pass(90);
  expect(heard).toEqual(['half']);
  pass(150);
  expect([heard, film.playing, child.x, child.alpha]).toEqual([['half', 'end', 'done true'], false, 10, 1]);
  pass(500);
  expect(heard.length).toBe(3);
});

test('a frame that comes late skips nothing', () => {
  const { child, film } = make(STEPS);
  film.setHook('half', () => heard.push(`half at ${child.x}`));
  film.play(tell('done'));
  stepFrame(1000);
  expect([heard, child.x]).toEqual([['half at 60', 'done'], 10]);
});

test.each([
  [1, 0, 200],
  [3, 0, 600],
  [2, 0.1, 500],
])('%i passes after %d s take %i ms', (times, delay, length) => {
  const { film } = make(STEPS);
  film.setHook('half', tell('half'));
  film.play(tell('done'), undefined, times, delay);
  pass(length - 20);
  expect(heard).not.toContain('done');
  pass(40);
  expect(heard).toEqual([...Array(times).fill('half'), 'done']);
});

test('runs without end and faster, until it is stopped: then nobody is called', () => {
  const { child, film } = make(STEPS);
  film.setHook('half', tell('half'));
  film.timeScale = 10;
  film.play(tell('done'), undefined, -1);
  pass(200);
  expect(heard.length).toBeGreaterThan(8);
  film.stop();
  const { length } = heard;
  pass(500);
  expect([heard.length, heard.includes('done'), film.playing]).toEqual([length, false, false]);
  film.play(tell('done'));
  film.stop(true);
  expect([child.x, child.alpha, heard.includes('done')]).toEqual([10, 1, false]);
});

test('backwards it ends where it begins; each play starts from the beginning and forgets who waited', () => {
  const { child, film } = make(STEPS);
  film.play(tell('first'));
  pass(150);
  film.play(tell('second'));
  expect(child.x).toBe(20);
  pass(250);
  film.playReverse(tell('back'));
  pass(50);
  expect(child.x).toBeGreaterThan(10);
  pass(200);
  expect([child.x, child.alpha, heard]).toEqual([20, 0, ['second', 'back']]);
});

test('a film without steps still ends, with the labels that code waits for', () => {
  const { film } = make([]);
  film.setHook('show', tell('show'));
  film.play(tell('done'));
  expect(heard).toEqual([]);
  pass(20);
  expect([heard, film.playing]).toEqual([['show', 'done'], false]);
});

test('a hook may stop the film, play it anew or dispose of the view', () => {
  const { view, film } = make(STEPS);
  film.setHook('half', () => {
    heard.push('half');
    if (heard.length === 1) film.play(tell('done'));
    else view.dispose();
  });
  film.setHook('end', tell('end'));
  film.play(tell('never'));
  pass(1000);
  expect(heard).toEqual(['half', 'half']);
  film.play(tell('after the end'));
  pass(1000);
  expect(heard).toEqual(['half', 'half']);
});

test('places hold on a resized window, and the component itself moves from where it stands', () => {
  addPackage({
    Wnd: {
      transitions: [
        {
          name: 't0',
          steps: [
            { at: 0, lasts: 100, target: 0, property: 'y', from: 0, to: 50 },
            { at: 0, lasts: 100, target: -1, property: 'x', from: -100, to: 0 },
          ],
        },
      ],
      children: [square({ relations: [{ target: -1, sides: ['bottom-bottom'] }] })],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  view.setXY(300, 0);
  view.height += 290;
  const film = view.getTransition('t0') as Transition;
  film.play();
  expect([view.x, view.getChildAt(0)?.y]).toEqual([200, 290]);
  pass(150);
  expect([view.x, view.getChildAt(0)?.y]).toEqual([300, 340]);
});

test('some films begin by themselves when their part is shown, and end when it goes', () => {
  addPackage({
    Wnd: {
      transitions: [{ name: 't0', auto: -1, steps: STEPS }],
      children: [square()],
    },
  });
  const view = packages.create('TestRes', 'Wnd') as Component;
  const film = view.getTransition('t0') as Transition;
  expect(film.playing).toBe(false);
  show('Wnd').addChild(view);
  pass(1000);
  expect(film.playing).toBe(true);
  view.removeFromParent();
  expect(film.playing).toBe(false);
});
