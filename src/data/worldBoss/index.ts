// The world boss.
import './DragonComingData';
import './DragonComingMgr';
