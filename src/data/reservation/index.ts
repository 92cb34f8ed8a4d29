import './YuYueMgr';
