import './FamilyData';
import './UnionBuyRedBagMgr';
import './UnionMgr';
import './UnionTaskData';
