// What the window costs in which an army chooses from 500 pieces of equipment.
import '#data/index';
import '#ui/utils/UIUtils';
import '#ui/framework/UIManage';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { EquipWearWnd } from '#features/equipment/EquipWearWnd';
import { advancedUser } from '#protocol/samples/advanced';
import { madeTables } from '../content/sets';
import type { BenchRow } from './row';
import { measureWindow, startWindows } from './windows';

const PIECES = 500;
/** A helmet of the infantry. */
const HELMET = 211_002;

function fill(): void {
  useTables(madeTables() as never);
  const piece = { AId: { 0: { CId: 1, Val: 240 } }, As: {}, SId: 1, SLv: 1, SJd: 1, Lock: 0, Power: 390 };
  const Bags = Object.fromEntries(
    Array.from({ length: PIECES }, (_, i) => [i + 1, { ProData: [HELMET, 1], Bind: 0, EData: { ...piece } }]),
  );
  takeLogin({ ...advancedUser(), Bags } as never);
}

export default {
  async run(): Promise<BenchRow[]> {
    await startWindows('CommonRes', 'EquipRes');
    fill();
    return measureWindow(
      `${PIECES} pieces of equipment`,
      () => new EquipWearWnd(),
      ({ view }) => view.lstEquip,
    );
  },
};
