// Battles and everything around them.
import { FightPVEResBinder } from '#ui/bindings/FightPVERes';
import { FightResBinder } from '#ui/bindings/FightRes';

import './BattleMgr';
import './results/FightDefeatWnd';
import './results/FightVictoryWnd';
import './screen/FightPVEWnd';

for (const binder of [FightPVEResBinder, FightResBinder]) binder.bindAll();
