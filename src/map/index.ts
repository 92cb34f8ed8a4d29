// Makes the maps known.

import './CMapManage';
import './data/CMapData';
import './data/CSMapData';
import './data/NewUserCityMapData';
import './messages/CSMapMgr';
import './messages/MapMgr';
