// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change } from '../testingMessages';

const beast = { CId: 1, Type: 0, Lv: 4, Exp: 0, Time: 0, FreeNum: 0, HighNum: 0, CritNum: 0 };

export const changes: readonly Change[] = [
  [
    'S2C_GodBeast',
    { GodBeast: { State: 1, Lock: 1, ViewId: 1, List: { 1: beast } } },
    () => [App.P.getGodBeastData().IsComplete, App.P.getGodBeastData().getData(1)?.Lv],
    [true, 4],
    [e.e29001, e.e29004],
  ],
  [
    'S2C_GodBeastHatchFast',
    { Ret: 1, Obj: beast },
    () => App.P.getGodBeastData().getData(1)?.Lv,
    4,
    [e.e29004],
  ],
  ['S2C_GodBeastEat', { Ret: 1, Obj: beast }, () => App.P.getGodBeastData().getData(1)?.Lv, 4, [e.e29004]],
  [
    'S2C_GodBeastHatch',
    { Ret: 1, Obj: beast, ViewId: 1 },
    () => App.P.getGodBeastData().viewId,
    1,
    [e.e29004, e.e29003],
  ],
];
