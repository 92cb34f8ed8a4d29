import './AutoBattData';
import './FightMgr';
