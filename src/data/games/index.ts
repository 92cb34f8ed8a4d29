// Games of the game hall, and the mine.
import './MiningMgr';
import './MiniGameData';
import './MiniGameMgr';
