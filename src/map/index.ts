// Makes the maps known.
import './data/CMapData';
