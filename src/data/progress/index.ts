import './FunOpenMgr';
