import './RankMgr';
