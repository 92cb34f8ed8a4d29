// The main screen.
import { HudResBinder } from '#ui/bindings/HudRes';

import './create/CreateBuildOneKeyPanel';
import './HUDBannerWnd';
import './HudWnd';

HudResBinder.bindAll();
