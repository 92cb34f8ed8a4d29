// Battles and everything around them.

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
