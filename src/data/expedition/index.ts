import './ExpeditionMgr';
