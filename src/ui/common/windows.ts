// The windows of this folder, by name.
import type { ComCheckAwardWnd, ComCheckAwardWnd_2, ComCheckJinDuWnd } from './awardPreviews';
import type { ComMoviePanel } from './ComMoviePanel';
import type { CommonGetRewardPanel } from './CommonGetRewardPanel';
import type { ComNetErrorPanel } from './ComNetErrorPanel';
import type { TipAwardPanel } from './TipAwardPanel';
import type { TipItemPanel } from './TipItemPanel';
import type { TipPanel } from './TipPanel';

import './awardPreviews';
import './CommonDelayPanel';
import './CommonGetRewardPanel';
import './ComMoviePanel';
import './ComNetErrorPanel';
import './CommonTip';
import './TipAwardPanel';
import './TipItemPanel';
import './TipPanel';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    ComCheckAwardWnd: ComCheckAwardWnd;
    ComCheckAwardWnd_2: ComCheckAwardWnd_2;
    ComCheckJinDuWnd: ComCheckJinDuWnd;
    ComMoviePanel: ComMoviePanel;
    ComNetErrorPanel: ComNetErrorPanel;
    CommonGetRewardPanel: CommonGetRewardPanel;
    TipAwardPanel: TipAwardPanel;
    TipItemPanel: TipItemPanel;
    TipPanel: TipPanel;
  }
}
