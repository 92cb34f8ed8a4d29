// Small games.
import type { GameMemoryCardWnd } from './GameMemoryCardWnd';
import type {
  GameHallRankAwardViewPanel,
  GameHallRankListPanel,
  GameMemoryCardAwardViewPanel,
} from './rankWindows';

import './GameMemoryCardWnd';
import './rankWindows';

/**
 * Adds these windows to the framework's interface under their class names. The bare imports are
 * needed as well: type imports vanish at run time and would register nothing.
 */
declare module '#ui/framework/UIWindow' {
  interface Windows {
    GameHallRankAwardViewPanel: GameHallRankAwardViewPanel;
    GameHallRankListPanel: GameHallRankListPanel;
    GameMemoryCardAwardViewPanel: GameMemoryCardAwardViewPanel;
    GameMemoryCardWnd: GameMemoryCardWnd;
  }
}
