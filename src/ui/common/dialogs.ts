// The windows that the login needs, too: what can go wrong on the way in is told with them.

import './dialogs/CommonDelayPanel';
import './CommonTip';
import './dialogs/ComNetErrorPanel';
import './dialogs/TipPanel';
import './dialogs/WaitingSign';
