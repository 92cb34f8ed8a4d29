// What a player meets behind the login screen; it loads while he logs in. Features are found by their folders: what
// stands in a folder's `index.ts` is known from the start.
import '#data/index';
import '#hosts/Sharing';
import '#ui/common/windows';
import '#ui/utils/UIUtils';

import.meta.glob(['./{map,hud,battle}/index.ts', './features/**/index.ts'], { eager: true });
