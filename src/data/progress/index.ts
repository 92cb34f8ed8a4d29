import './FunOpenMgr';
import './FunUnlock';
