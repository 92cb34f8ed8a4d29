import './ExperienceMgr';
import './TaskMgr';
import './TaskPlotData';
