import './Player';
import './PlayerMgr';
