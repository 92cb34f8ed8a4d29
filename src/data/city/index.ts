import './CollegeMgr';
import './MiningMgr';
import './TaxHallMgr';
