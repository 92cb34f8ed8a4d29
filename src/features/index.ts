// Makes the windows of all features known.
import { BagResBinder } from '#ui/bindings/BagRes';

import '#hosts/Sharing';
import './bag/windows';
import './recharge/RechargeMgr';

BagResBinder.bindAll();
