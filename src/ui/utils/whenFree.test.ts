import { expect, test } from 'vitest';
import '#data/index';
import { journey, Step } from '#core/start/journey';
import { FightData } from '#data/battle/FightData';
import { takeLogin } from '#data/player/newRecord';
import { useWindows } from '#data/testingWindows';
import { stepFrame, stopClock } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { whenFree } from './whenFree';

useWindows();

test('what nobody has asked for comes after the battle, once, and to nobody else', () => {
  stopClock();
  journey.go(Step.Plays);
  takeLogin(sampleUser({ UserID: 7 }));
  FightData.it().isDuplicateModel = true;
  const shown: string[] = [];
  whenFree(() => shown.push('offer'));
  stepFrame(5000);
  expect(shown).toEqual([]);
  FightData.it().isDuplicateModel = false;
  for (let i = 0; i < 3; i++) stepFrame(1000);
  expect(shown).toEqual(['offer']);

  FightData.it().isDuplicateModel = true;
  whenFree(() => shown.push('late'));
  takeLogin(sampleUser({ UserID: 8 }));
  for (let i = 0; i < 3; i++) stepFrame(1000);
  expect(shown).toEqual(['offer']);
});
