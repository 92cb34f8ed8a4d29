// Games of the game hall.
import './MiniGameData';
import './MiniGameMgr';
