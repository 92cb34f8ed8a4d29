// All answers of the game server, by feature. A new feature adds its file and its name here.
import type { Accounts } from '../../login/accounts';
import type { Answers } from '../answers';
import type { Players } from '../players';
import { bag } from './bag';
import { binding } from './binding';
import { cityStart } from './cityStart';
import { entry } from './entry';
import { recharge } from './recharge';
import { sharing } from './sharing';
import { state } from './state';

export { welcome } from './entry';

export const answersOf = (players: Players, accounts: Accounts): Answers => ({
  ...binding(accounts),
  ...entry(players),
  ...state(players),
  ...bag,
  ...cityStart,
  ...recharge,
  ...sharing,
});
