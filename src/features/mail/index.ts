// The windows of mails, by name.
import { MailResBinder } from '#ui/bindings/MailRes';
import type { MailMainWnd } from './MailMainWnd';

import './MailMainWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    MailMainWnd: MailMainWnd;
  }
}

MailResBinder.bindAll();
