import './BagMgr';
