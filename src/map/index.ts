// Makes the maps known.
import './CMapManage';
import './data/CMapData';
import './messages/MapMgr';
