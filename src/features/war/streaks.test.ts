// Notices of streaks name who has won them, whichever side he's on.
import { expect, test, vi } from 'vitest';
import { LMgr } from '#core/language/LMgr';
import { CrossWar1Kill } from '#protocol/index';
import { legendOf, textOf, titleOf } from './streaks';

// Sends one kill of each side through the three functions. The mocked `Targs` drops the text's id
// and gives back its other arguments as JSON, so names and their order can be compared.
test.each([
  [CrossWar1Kill.Att, ['Ada', 12], ['Ben', 'Ada', 12], 'scuffle_112_png'],
  [CrossWar1Kill.Def, ['Ben', 12], ['Ada', 'Ben', 12], 'scuffle_212_png'],
])('side %s', (Type, hero, ended, picture) => {
  vi.spyOn(LMgr, 'Targs').mockImplementation((_, ...names) => JSON.stringify(names));
  const kill = { Type, AttN: 'Ada', DefN: 'Ben', Num: 12 };
  expect(JSON.parse(legendOf({ ...kill, Flag: 0 }).text)).toEqual(hero);
  expect(JSON.parse(textOf({ ...kill, Flag: 1 }))).toEqual(ended);
  // A streak of 30 is capped at `LEGEND`; 4 has no picture.
  expect([titleOf({ ...kill, Flag: 0, Num: 30 }), titleOf({ ...kill, Flag: 0, Num: 4 })]).toEqual([
    picture,
    '',
  ]);
});
