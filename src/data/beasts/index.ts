import './GodBeastMgr';
