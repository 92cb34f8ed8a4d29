// Which event the main screen counts down.
import { afterEach, expect, test, vi } from 'vitest';
import '#data/index';
import { EmperorData } from '#data/emperor/EmperorData';
import { takeLogin } from '#data/player/newRecord';
import { wars } from '#map/data/wars';
import { sampleUser } from '#protocol/samples/user';
import { currentEvent } from './currentEvent';

// The spies sit on the shared EmperorData instance and on wars, so they are taken off after each
// test; otherwise a faked throne would leak into the next one.
afterEach(() => void vi.restoreAllMocks());

test('a war for the throne that is only announced leaves the place to the war between servers', () => {
  takeLogin(sampleUser());
  const throne = vi.spyOn(EmperorData.it(), 'emperorOpenActivity', 'get');
  throne.mockReturnValue({ isOpen: false, endTime: 900, cityType: 0 });
  // The throne has an end time here but isn't open, and the end time alone must not make it count
  // as running.
  expect(currentEvent()).toBeUndefined();
  vi.spyOn(wars, 'getCurrentCSActivity').mockReturnValue({ Base: { CId: 3 } } as never);
  expect(currentEvent()?.kind).toBe(5);
  // Both run from here on, and the throne wins because the table of events is asked before the war
  // between servers.
  throne.mockReturnValue({ isOpen: true, endTime: 900, cityType: 0 });
  expect(currentEvent()?.kind).toBe(4);
});
