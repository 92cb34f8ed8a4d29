// "Power: 5", with the colon of the player's language; "Power:" where its value stands in a text of its own.
import { LMgr } from './LMgr';

export const labelled = (label: string, value: string | number = ''): string =>
  `${label}${LMgr.TN('colon')}${value}`.trimEnd();
