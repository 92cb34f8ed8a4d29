// Makes the player, his stores and their managers known.
import './alliance/FamilyData';
import './alliance/UnionTaskData';
import './bag/BagMgr';
import './heroes/index';
import './player/Player';
import './player/PlayerMgr';
import './progress/FunOpenMgr';
import './start/GameStart';
import './tasks/TaskPlotData';
