import './FamilyData';
import './UnionMgr';
import './UnionTaskData';
