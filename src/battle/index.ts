// Battles and everything around them.
import { FightNewResBinder } from '#ui/bindings/FightNewRes';
import { FightPVEResBinder } from '#ui/bindings/FightPVERes';
import { FightResBinder } from '#ui/bindings/FightRes';

import './BattleMgr';
import './choose/FightHeroSelectPanel';
import './choose/FightNewRentHeroChooseWnd';
import './hall/FightHallRecordPanel';
import './hall/FightHallWnd';
import './hall/FightTeamReNamePanel';
import './plan/FightNewPlanWnd';
import './rally/CommonFightGroupPlanWnd';
import './results/FightDefeatWnd';
import './results/FightVictoryWnd';
import './screen/FightPVEWnd';

for (const binder of [FightNewResBinder, FightPVEResBinder, FightResBinder]) binder.bindAll();
