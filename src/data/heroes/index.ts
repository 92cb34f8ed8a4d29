import './AppointData';
import './AppointMgr';
import './GodBeastMgr';
import './HeroCfgData';
import './HeroLookData';
import './HeroMgr';
import './HeroTJData';
