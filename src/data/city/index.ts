import './TaxHallMgr';
