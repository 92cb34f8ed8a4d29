import './UnionBuyRedBagMgr';
