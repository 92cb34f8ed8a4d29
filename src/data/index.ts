// Makes the player, his stores and their managers known.
import './alliance/FamilyData';
import './bag/BagMgr';
import './player/Player';
import './player/PlayerMgr';
import './progress/FunOpenMgr';
import './start/GameStart';
