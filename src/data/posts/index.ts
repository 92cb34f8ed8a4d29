import './AppointData';
import './AppointMgr';
