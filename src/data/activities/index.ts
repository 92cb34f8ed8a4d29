import './ActivityMgr';
import './OnlineGiftMgr';
import './QZBLData';
import './ReferrerMgr';
import './RuinsActivityMgr';
import './ZQWZData';
