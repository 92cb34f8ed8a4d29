import './RechargeMgr';
