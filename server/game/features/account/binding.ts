// A visitor takes his game along to an account of the app store's.
import { channelAccount, fits } from '../../../login/accounts';
import type { Answers } from '../../answers';
import type { Services } from '../index';

const enum Ret {
  OK = 1,
  NoAccount = 2,
  PassError = 3,
  Taken = 5,
}

/**
 * The first check that fails decides the answer: an unknown visitor, then a wrong password, then a
 * channel account that already exists. Only past all three is the visitor bound, so a refusal
 * changes nothing.
 */
export const answers = ({ accounts }: Services): Answers => ({
  C2S_YKBindSDK(_, { ChanName, ChanID, YName, Pass }) {
    const visitor = accounts.find(YName);
    if (!visitor) return { Ret: Ret.NoAccount };
    if (!fits(visitor, Pass)) return { Ret: Ret.PassError };
    const name = channelAccount(ChanName, `data=${ChanID}`);
    if (accounts.find(name)) return { Ret: Ret.Taken };
    accounts.bind(visitor, name);
    return { Ret: Ret.OK };
  },
});
