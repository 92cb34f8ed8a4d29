/*
 * Pins down that famousSeats picks title and countdown by the same rule when the war's phase and
 * the city's differ. The city stays in Battle throughout while the war goes through three phases,
 * and the text keys of both are compared in one assertion.
 */
import { expect, test, vi } from 'vitest';
import '#data/index';
import { LMgr } from '#core/language/LMgr';
import { MCCityInfo } from '#data/famousCities/MCCityInfo';
import { MCData } from '#data/famousCities/MCData';
import { FamousCityState as Phase } from '#protocol/index';
import { famousSeats } from './famousSeats';

const [PEACE, WAR, UNDER_SIEGE] = [20755, 20756, 21712];
const [REGISTRATION_ENDS, WAR_ENDS, SIEGE_ENDS] = [20782, 20783, 21713];

test.each([
  ['which hasn’t told its new phase yet', Phase.Apply, PEACE, REGISTRATION_ENDS],
  ['in which cities are fought for', Phase.Battle, WAR, WAR_ENDS],
  ['that is over', Phase.Reward, UNDER_SIEGE, SIEGE_ENDS],
])(
  'a city that is fought for says one thing in its title and countdown, in a war %s',
  (_, phase, title, text) => {
    const war = MCData.it();
    // Sets the phase on the shared MCData, the same object that famousSeats reads.
    war.syncActivityState(phase, 100, 0);
    vi.spyOn(war, 'getCityInfoByID').mockReturnValue(new MCCityInfo({ CId: 1, State: Phase.Battle }, true));
    vi.spyOn(LMgr, 'TN').mockReturnValue('');
    const seat = famousSeats({ opens: () => null } as never).of({ cfgID: 1 } as never);
    expect([seat?.title, seat?.countdown()?.text]).toEqual([title, text]);
  },
);
