// The windows of settings, by name.
import { SetResBinder } from '#ui/bindings/SetRes';

import './DisplaySetWnd';
import './SoundSetWnd';

SetResBinder.bindAll();
