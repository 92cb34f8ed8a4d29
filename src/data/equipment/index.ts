// The workshop: equipment and its messages.
import './EquipData';
import './EquipMgr';
