// Makes the maps known.
import './CMapManage';
import './data/CMapData';
