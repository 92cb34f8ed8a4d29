import './CollegeMgr';
import './TaxHallMgr';
