// The windows of mails, by name.
import type { MailMainWnd } from './MailMainWnd';

import './MailMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    MailMainWnd: MailMainWnd;
  }
}
