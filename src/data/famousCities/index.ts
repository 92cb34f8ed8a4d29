// Famous cities, which alliances fight for.
import './MCData';
import './MingChenMgr';
