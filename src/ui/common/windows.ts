// The windows of this folder, by name.
import type { ComMoviePanel } from './ComMoviePanel';
import type { ComNetErrorPanel } from './ComNetErrorPanel';
import type { TipPanel } from './TipPanel';

import './CommonDelayPanel';
import './ComMoviePanel';
import './ComNetErrorPanel';
import './CommonTip';
import './TipPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComMoviePanel: ComMoviePanel;
    ComNetErrorPanel: ComNetErrorPanel;
    TipPanel: TipPanel;
  }
}
