// The windows of the login, by name.
import type { LoadingWindow } from './LoadingWindow';
import type { LoginSwitchLanguageWnd } from './LoginSwitchLanguageWnd';
import type { LoginTipWnd } from './LoginTipWnd';
import type { LoginWindow } from './LoginWindow';
import type { NoticWnd } from './NoticWnd';

import './LoadingWindow';
import './LoginSwitchLanguageWnd';
import './LoginTipWnd';
import './LoginWindow';
import './NoticWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    LoadingWindow: LoadingWindow;
    LoginSwitchLanguageWnd: LoginSwitchLanguageWnd;
    LoginTipWnd: LoginTipWnd;
    LoginWindow: LoginWindow;
    NoticWnd: NoticWnd;
  }
}
