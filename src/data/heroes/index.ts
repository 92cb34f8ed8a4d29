import './HeroCfgData';
import './HeroLookData';
import './HeroMgr';
import './HeroTJData';
