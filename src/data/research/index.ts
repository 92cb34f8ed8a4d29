import './CollegeMgr';
