// The arena's messages.
import './ArenaMgr';
