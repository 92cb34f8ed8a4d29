// Tables of research, equipment and the expedition.
import { equipmentTables } from './equipment';
import { expeditionTables } from './expedition';
import { researchTables } from './research';

export const progressSets = [researchTables, equipmentTables, expeditionTables];
