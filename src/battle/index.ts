// Battles and everything around them.
import { FightPVEResBinder } from '#ui/bindings/FightPVERes';

import './BattleMgr';

FightPVEResBinder.bindAll();
