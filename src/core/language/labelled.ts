// "Power: 5", with the colon of the player's language.
import { LMgr } from './LMgr';

export const labelled = (label: string, value: string | number): string =>
  `${label}${LMgr.TN('colon')}${value}`;
