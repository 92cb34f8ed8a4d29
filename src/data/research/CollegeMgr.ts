// Research begins, ends and changes the armies' parts.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { ArmType, CollegeObj } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { e } from '#types/events';
import { manager } from '../manager';
import { tell } from '../tell';

const REACHED = 20318;
const BEGUN = 20319;
const REFUSED = 20320;

export const CollegeMgr = manager(
  'CollegeMgr',
  {
    S2C_College({ CollegeObj: line }) {
      if (!line) return;
      // Stored first, since listeners of the event get only the type and have to read the line
      // from App.C.
      App.C.setData(line);
      CGame.dispatchEvent(e.e25001, line.Type);
    },

    S2C_CollegeLevel({ Ret, CollegeObj: line }) {
      // `take` also stores the line and tells the player; its result narrows `line`, so the code
      // below may use it unchecked.
      if (!take(Ret, line)) return;
      if (line.Type === CollegeType.TYPE_13) {
        // Runs when App.C already holds the new line, and before the event that announces it.
        Global.it().setAddQueueData();
        CGame.dispatchEvent(e.e10000);
      }
      CGame.dispatchEvent(e.e25001, line.Type);
      CGame.dispatchEvent(e.e25004, line.Type);
    },

    S2C_ArmEnhance({ Ret, CollegeObj: line }) {
      if (!take(Ret, line)) return;
      // A line without an end time is finished. One that has just begun or was merely shortened
      // still has a Time and skips this event.
      if (!line.Time) CGame.dispatchEvent(e.e25004, line.Type);
      CGame.dispatchEvent(e.e25001, line.Type);
      CGame.dispatchEvent(e.e20046);
    },

    S2C_ArmPart({ Ret, Flag = 0, Slot = 0, CId = 0 }) {
      if (Ret !== 1) return;
      // Flag is the army, as in sendExchangePart. A missing CId becomes 0, which empties the slot.
      App.C.updatePart(Flag, Slot, CId);
      CGame.dispatchEvent(e.e25002, Flag, Slot, CId);
    },

    S2C_CollegeMaxNum: ({ MaxNum = 0 }) => App.C.updateMaxNum(MaxNum),
  },
  {
    /** Those of the city are there at once. */
    sendColleteUpByItem: (CId: number) => Net.askAlone('C2S_CollegeLevel', { CId, Type: 0 }),
    sendColleteUpByEMoney: (CId: number) => Net.askAlone('C2S_CollegeLevel', { CId, Type: 1 }),
    /** Weapons take time, which items and cash shorten. */
    sendArmyCollegeUpgradeByItem: (CId: number) => enhance(CId, Way.Start),
    sendArmyCollegeUpgradeByEMoney: (CId: number) => enhance(CId, Way.FinishWithCash),
    sendArmyCollegeSpeedUpByItem: (CId: number, index: number, amount: number) =>
      enhance(CId, Way.HurryWithItems, index, amount),
    sendArmyCollegeSpeedUpByEMoney: (CId: number) => enhance(CId, Way.HurryWithCash),
    /** `itemId` 0 takes out what the slot holds. */
    sendExchangePart: (army: ArmType, slot: number, itemId: number) =>
      Net.askAlone('C2S_ArmPart', { CId: itemId, Flag: army, Slot: slot }),
  },
);

/**
 * The numbers go to the server as `Type` of C2S_ArmEnhance, so they can't be renumbered here
 * alone.
 */
const enum Way {
  Start = 0,
  FinishWithCash = 1,
  HurryWithItems = 2,
  HurryWithCash = 3,
}

/**
 * Conf and Num matter for HurryWithItems, the one way that passes them; the others send 0.
 */
const enhance = (CId: number, Type: Way, Conf = 0, Num = 0): boolean =>
  Net.askAlone('C2S_ArmEnhance', { CId, Type, Conf, Num });

/** Writes the line and tells what happened. */
function take(ret: number | undefined, line: CollegeObj | undefined): line is CollegeObj {
  // A yes without a line is handled like a refusal, as there would be nothing to store.
  if (ret !== 1 || !line) {
    tell(REFUSED);
    return false;
  }
  App.C.setData(line);
  const row = csvMgr.getDataById('College', line.CId);
  // Without a row only the notice is dropped. The line is stored by then, and the result stays
  // true so that the callers' events still go out.
  if (row) {
    const name = LMgr.TC(row.Name);
    if (line.Time) tell(BEGUN, name);
    else tell(REACHED, name, row.Level);
  }
  return true;
}
