// "Power: 5", with the colon of the player's language; "Power:" where its value stands in a text of its own.
import { LMgr } from './LMgr';

const LABEL_AND_VALUE = 50118;

export const labelled = (label: string, value: string | number = ''): string =>
  LMgr.Targs(LABEL_AND_VALUE, label, value).trimEnd();
