// The windows of settings, by name.

import './DisplaySetWnd';
import './SoundSetWnd';
