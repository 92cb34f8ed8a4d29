import './GuideMgr';
