// The workshop's messages: making, wearing and improving equipment, and the smiths' research.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { ArmType, EquipCollegeTree } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';
import { EquipData } from './EquipData';

const STAR_FAILED = 21622;
const TRAINING_FAILED = 21625;

/** What the smiths gain by it is told with it, or follows. */
const NOTHING_LEARNED: EquipCollegeTree = { UsePoint: 0 };

/**
 * The first group handles the servers' replies, the second sends requests. Handlers that change
 * EquipData do so before they dispatch, so that listeners read the new state. In the replies that
 * carry it, a Ret of 1 means success.
 */
export const EquipMgr = manager(
  'EquipMgr',
  {
    S2C_EquipMould({ Ret, TalentVal = 0, TalentPoint = 0, Items = [] }) {
      if (Ret !== 1) return;
      // These are new totals and not gains, so they replace what is held; a field missing from the
      // reply is written as 0.
      EquipData.it().updateTalentInfo(TalentVal, TalentPoint);
      CGame.dispatchEvent(e.e37001, Items);
    },
    S2C_EquipMake({ Ret, TalentVal = 0, TalentPoint = 0, Id = '', TalentAdd = 0 }) {
      if (Ret !== 1) return;
      EquipData.it().updateTalentInfo(TalentVal, TalentPoint);
      // The window needs a piece to show, so a reply without an Id skips it but still updates the
      // talent and sends the event.
      if (Id) CGame.ui.showPanel('ComEquipGetNewPanel', Id, TalentAdd);
      CGame.dispatchEvent(e.e37010);
    },
    S2C_EquipStone({ Ret, Items }) {
      if (Ret !== 1) return;
      showAwards(Items);
      CGame.dispatchEvent(e.e37004);
    },
    S2C_EquipSplit({ Ret, Items }) {
      // No event goes out here; the shown awards are all that this handler does.
      if (Ret === 1) showAwards(Items);
    },

    S2C_EquipWear({ Ret, Arm = 0, Slot = 0, Id = '', Power = 0 }) {
      if (Ret !== 1) return;
      // The power is the one the server sent for the slot; it is stored and not worked out here.
      EquipData.it().updateSlotEquip(Arm, Slot, Id, Power);
      CGame.dispatchEvent(e.e37016, Id);
    },
    S2C_EquipSlotEnhance({ Ret, Arm = 0, Slot = 0, Enhance = 0, EnhanceExp = 0 }) {
      if (Ret !== 1) return;
      // Level and experience are stored as they come. They are the slot's new state, so nothing is
      // added to the old values.
      EquipData.it().updateSlotLevel(Arm, Slot, Enhance, EnhanceExp);
      CGame.dispatchEvent(e.e37015);
    },
    S2C_EquipSlotStar({ Ret, Arm = 0, Slot = 0, Star = 0 }) {
      // A failed attempt leaves the stars alone and tells the player so.
      if (Ret === 1) EquipData.it().updateSlotStar(Arm, Slot, Star);
      else tell(STAR_FAILED);
      // Sent after a failure too, so listeners to e37015 cannot take it as proof that the slot has
      // improved.
      CGame.dispatchEvent(e.e37015);
    },
    S2C_EquipSkillLv({ Ret, Id = '' }) {
      // There is no return here: the event below follows a failed training as well as a successful
      // one.
      if (Ret !== 1) tell(TRAINING_FAILED);
      CGame.dispatchEvent(e.e37014, Id);
    },
    S2C_EquipSkillLook({ Ret, Id = '' }) {
      if (Ret !== 1) return;
      CGame.ui.showPanel('ComEquipAppraiseSuccessPanel', Id);
      CGame.dispatchEvent(e.e37013, Id);
    },
    S2C_EquipLock({ Ret, Id = '' }) {
      // Nothing is stored for a lock, and listeners get just the Id, so they must look up the
      // piece's new state themselves.
      if (Ret === 1) CGame.dispatchEvent(e.e37012, Id);
    },

    S2C_EquipCollegeLearn({ Ret, Obj, UsePoint = 0 }) {
      if (Ret !== 1) return;
      EquipData.it().updateCollegeInfo(Obj);
      // The node and the spent points are kept apart in EquipData. Both must be written before the
      // event, or a listener would see the new level with the old number of free points.
      EquipData.it().updateUsePoint(UsePoint);
      // A reply without a node still updates the points, but has no place to announce.
      if (Obj?.UIType) CGame.dispatchEvent(e.e37002, Obj.UIType);
    },
    S2C_EquipCollegeReset({ Ret, Tree }) {
      if (Ret !== 1) return;
      // Fields of the reply win over the defaults. With no Tree at all, UsePoint is 0 and the
      // missing List clears the learned nodes; without the defaults the spent points would become
      // undefined. Attributes stay until a Tree with Attr or S2C_EquipCollegeAttr brings new ones.
      EquipData.it().syncEquipCollegeTree({ ...NOTHING_LEARNED, ...Tree });
      CGame.dispatchEvent(e.e37003);
    },
    // This message has no Ret to check. The default matters, because syncEquipCollegeAttr ignores
    // undefined: a message without Attr thus sets all attributes back instead of keeping the old
    // ones.
    S2C_EquipCollegeAttr({ Attr = { StoneLock: 0 } }) {
      EquipData.it().syncEquipCollegeAttr(Attr);
      CGame.dispatchEvent(e.e37018);
    },
  },
  {
    sendEquipMouldMake: (CId: number) => Net.askAlone('C2S_EquipMould', { CId }),
    sendEquipArtifaceMake: (CId: number, CIds: number[]) => Net.askAlone('C2S_EquipMake', { CId, CIds }),
    sendEquipStoneMake: (Type: number, Nums: number[]) => Net.askAlone('C2S_EquipStone', { Type, Nums }),
    /** `id` is "" to take off what the slot holds. */
    sendEquipAtrifaceWear: (Id: string, Arm: ArmType, Slot: number) =>
      Net.askAlone('C2S_EquipWear', { Id, Arm, Slot }),
    sendEquipSlotEnhance: (Arm: ArmType, Slot: number) => Net.askAlone('C2S_EquipSlotEnhance', { Arm, Slot }),
    sendEquipSlotStar: (Arm: ArmType, Slot: number) => Net.askAlone('C2S_EquipSlotStar', { Arm, Slot }),
    /** `TId`: the piece that is used up. */
    sendEquipAtrifaceSkillFoster: (Id: string, TId: string) => Net.askAlone('C2S_EquipSkillLv', { Id, TId }),
    sendEquipAtrifaceSkillLook: (Id: string) => Net.askAlone('C2S_EquipSkillLook', { Id }),
    sendEquipAtrifaceSplitOnce: (Id: string) => Net.askAlone('C2S_EquipSplit', { Ids: [Id] }),
    // The same message as for a single piece, so both replies end in S2C_EquipSplit above.
    sendEquipAtrifaceSplitList: (Ids: string[]) => Net.ask('C2S_EquipSplit', { Ids }),
    sendEquipAtrifaceLocked: (Id: string, isLocked: boolean) =>
      Net.askAlone('C2S_EquipLock', { Id, Lock: isLocked ? 1 : 0 }),
    /** All levels at once, or the next one. */
    sendEquipCollegeLearn: (CId: number, isAll: boolean) =>
      Net.askAlone('C2S_EquipCollegeLearn', { CId, Type: isAll ? 1 : 2 }),
    // Clears nothing by itself; the learned nodes stay until the reply arrives.
    sendEquipCollegeReset: () => Net.ask('C2S_EquipCollegeReset', {}),
  },
);
