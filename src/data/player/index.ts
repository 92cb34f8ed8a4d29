import './OneFlagData';
import './Player';
import './PlayerMgr';
import './RoleInfoMgr';
