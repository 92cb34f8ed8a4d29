import './FightMgr';
