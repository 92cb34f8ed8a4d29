// What the server says about troops: the camps' supply, the drill grounds, the hospital.
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { tell } from '#data/tell';
import { RefreshType } from '#types/cdef/index';
import { e } from '#types/events';
import { CMapData } from '../data/CMapData';

const SUCCESS = 1;
const NOBODY_OUTSIDE = 'ground.nobody';

const city = () => CMapData.it();

/** The panel may redraw again, whatever the answer was. */
function free(lock: RefreshType, event: e.e20030 | e.e20054 | e.e20060): void {
  CGame.ui.hiddenDelayPanel();
  city().setRefreshLockedFlag(lock, false);
  CGame.dispatchEvent(event);
}

export const troopReplies: Handlers<ServerMessages> = {
  S2C_ArmVal({ ArmVal }) {
    city().initArmyBuildInfo(ArmVal);
    CGame.dispatchEvent(e.e20030);
  },

  S2C_ArmMakeEx({ Ret, BId = '', Id = '' }) {
    const camp = city().getCityUnitByID(BId);
    if (camp) city().deleteFirstBuildMessage(camp.buildType);
    if (Ret !== SUCCESS) {
      CGame.dispatchEvent(e.e20030);
      return;
    }
    CGame.dispatchEvent(e.e20019, Id);
    CGame.dispatchEvent(e.e20028, BId);
  },

  S2C_ArmFastEx: () => free(RefreshType.ARMY_FAST_ONE_KEY, e.e20030),

  // ---- drill grounds ---------------------------------------------------------------------------------------------

  S2C_SquareObjUp({ List = [] }) {
    city().updateSchoolYard(List);
    CGame.dispatchEvent(e.e20075);
  },

  S2C_SquareObjDel({ CIds = [] }) {
    city().deleteSchoolYard(CIds);
    CGame.dispatchEvent(e.e20075);
  },

  S2C_SquareIn({ Ret }) {
    if (Ret === SUCCESS) CGame.dispatchEvent(e.e20053);
    else tell(NOBODY_OUTSIDE);
  },

  S2C_SquareOut: () => free(RefreshType.SCHOOL_SQUARE_OUT, e.e20054),

  S2C_SquareMerge({ Ret }) {
    if (Ret === SUCCESS) CGame.dispatchEvent(e.e20056);
  },

  S2C_SquareDel({ Ret }) {
    if (Ret === SUCCESS) CGame.dispatchEvent(e.e20054);
  },

  // ---- hospital --------------------------------------------------------------------------------------------------

  S2C_Hospital({ Hospital }) {
    city().updateHospitalInfo(Hospital);
    CGame.dispatchEvent(e.e20060);
  },

  S2C_HospitalDel({ Ids = [] }) {
    city().delHospital(Ids);
    CGame.dispatchEvent(e.e20060);
  },

  S2C_HospitalHurt({ Ret, Id = '' }) {
    city().releaseUnit(Id);
    // All beds are taken: there he sees it, and can help.
    if (Ret !== SUCCESS && city().getCityUnitByID(Id)?.IsHurt) CGame.ui.showPanel('HospitalPanel');
    CGame.dispatchEvent(e.e20060);
  },

  S2C_HospitalUnlock: () => CGame.dispatchEvent(e.e20060),
  S2C_HospitalRepair: () => free(RefreshType.HOSPITAL_REPAIR, e.e20060),
  S2C_HospitalFast: () => free(RefreshType.HOSPITAL_FAST_ONE_KEY, e.e20060),
};
