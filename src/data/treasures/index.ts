// Treasures that friends dig for together.
import './TeamTreasureMgr';
