// The main screen.
import { HudResBinder } from '#ui/bindings/HudRes';

import './HUDBannerWnd';
import './HudWnd';

HudResBinder.bindAll();
