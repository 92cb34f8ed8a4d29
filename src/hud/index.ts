// The main screen.

import './alerts/FSAttackInfoPanel';
import './alerts/FSAttackListWnd';
import './auto/AutoBattleMonsterSetPanel';
import './auto/AutoBattleSetPanel';
import './buffs/HUDBuffPanel';
import './create/CreateBuildOneKeyPanel';
import './HUDBannerWnd';
import './HUDMorePanel';
import './HudWnd';
