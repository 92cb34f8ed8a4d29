// The expedition: its chapters and its messages.
import './ExpeditionData';
import './ExpeditionMgr';
