// What a player meets behind the login screen; it loads while he logs in. Windows of features are known by name, and load
// when the first of their folder opens, but for what the folder's `index.ts` imports.
import features from 'virtual:features';
import '#data/index';
import '#hosts/Sharing';
import '#ui/common/windows';
import { announce } from '#ui/framework/LateWindow';
import '#ui/utils/UIUtils';

import.meta.glob(['./{map,hud,battle}/index.ts', './features/**/index.ts'], { eager: true });

for (const feature of features) announce(feature);
