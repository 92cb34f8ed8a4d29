// Makes the player, his stores and their managers known.
import './alliance/FamilyData';
import './alliance/UnionMgr';
import './alliance/UnionTaskData';
import './bag/BagMgr';
import './chat/ChatMgr';
import './city/CollegeMgr';
import './friends/FriendsMgr';
import './heroes/index';
import './mails/MailMgr';
import './player/Player';
import './player/PlayerMgr';
import './progress/FunOpenMgr';
import './start/GameStart';
import './tasks/TaskPlotData';
