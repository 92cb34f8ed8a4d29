import './ChatMgr';
