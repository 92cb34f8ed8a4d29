// The windows of the login, by name.

import './LoadingWindow';
import './LoginSwitchLanguageWnd';
import './LoginTipWnd';
import './LoginWindow';
import './NoticWnd';
