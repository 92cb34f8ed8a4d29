// Makes the maps known.
import { SceneResBinder } from '#ui/bindings/SceneRes';

import './CMapManage';
import './data/CMapData';
import './data/CSMapData';
import './data/NewUserCityMapData';
import './messages/CSMapMgr';
import './messages/MapMgr';

SceneResBinder.bindAll();
