// Lessons point at parts of windows by the names of the layout.
import { beforeEach, expect, test } from 'vitest';
import { addPackage, clearStage, part, show } from '#kit/testing';
import { findButtonCentre } from './buttonSearch';

beforeEach(clearStage);

test('a button is found by the layout’s names, also in a part that code has named after itself', () => {
  addPackage({
    Button: { width: 40, height: 20 },
    Page: { children: [part('Button', { name: 'btnOk', x: 10 })] },
    Wnd: {
      children: [part('Page', { name: 'comLevel', x: 100 }), part('Page', { name: 'comStar', x: 300 })],
    },
  });
  const window = show('Wnd');
  for (const page of window.children) page.name = 'Taken';
  expect(findButtonCentre(window, 'comStar#btnOk')?.x).toBe(330);
  expect(findButtonCentre(window, 'btnOk')?.x).toBe(130);
  expect(findButtonCentre(window, 'comSkill#btnOk')).toBeNull();
  // Nobody is pointed at what isn't seen.
  for (const page of window.children) page.visible = false;
  expect(findButtonCentre(window, 'btnOk')).toBeNull();
});
