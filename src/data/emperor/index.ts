// The emperor's city.
import './EmperorData';
import './EmperorMgr';
