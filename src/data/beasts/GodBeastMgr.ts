// Divine beasts hatch, eat and stand at the altar.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { Meal } from '#data/beasts/meals';
import { manager } from '#data/manager';
import { e } from '#types/events';

export const GodBeastMgr = manager(
  'GodBeastMgr',
  {
    S2C_GodBeast({ GodBeast }) {
      if (!GodBeast) return;
      App.P.getGodBeastData().updateData(GodBeast);
      CGame.dispatchEvent(e.e29004, null, []);
    },
    S2C_GodBeastBuild({ Ret, Item = [] }) {
      if (Ret !== 1) return;
      App.P.getGodBeastData().updateItems(Item);
      CGame.dispatchEvent(e.e29002);
    },
    S2C_GodBeastHatch({ Ret, Obj, ViewId = 0 }) {
      if (Ret !== 1) return;
      App.P.getGodBeastData().updateGodBeastObjInfo(Obj);
      App.P.getGodBeastData().updateViewInfo(ViewId);
      CGame.dispatchEvent(e.e29004, null, []);
      CGame.dispatchEvent(e.e29003);
    },
    S2C_GodBeastHatchFast({ Ret, Obj }) {
      if (Ret !== 1) return;
      App.P.getGodBeastData().updateGodBeastObjInfo(Obj);
      CGame.dispatchEvent(e.e29004, null, []);
    },
    S2C_GodBeastEat({ Ret, Obj, CritArr = [] }) {
      if (Ret !== 1) return;
      App.P.getGodBeastData().updateGodBeastObjInfo(Obj);
      CGame.dispatchEvent(e.e29004, Obj ?? null, CritArr);
    },
    S2C_GodBeastSkillUse({ Ret }) {
      if (Ret === 1) CGame.dispatchEvent(e.e29007);
    },
    S2C_GodBeastView({ Ret, ViewId = 0 }) {
      if (Ret !== 1) return;
      App.P.getGodBeastData().updateViewInfo(ViewId);
      CGame.dispatchEvent(e.e29003);
    },
  },
  {
    /** Brings what the player has of a material; `lair`: the unit on the map. */
    sendGodBeastBuild: (lair: string, material: number) =>
      Net.askAlone('C2S_GodBeastBuild', { BId: lair, Idx: material }),
    sendGodBeastHatch: (beastId: number) => Net.askAlone('C2S_GodBeastHatch', { CId: beastId }),
    sendGodBeastHatchFast: (beastId: number) => Net.askAlone('C2S_GodBeastHatchFast', { CId: beastId }),
    sendGodBeastEat: (beastId: number, meal: Meal) =>
      Net.askAlone('C2S_GodBeastEat', { CId: beastId, Type: meal }),

    /** The beast lends the player its skill for a while. */
    sendGodBeastSkillUse: (beastId: number, skillId: number) =>
      Net.askAlone('C2S_GodBeastSkillUse', { CId: beastId, SkillId: skillId }),

    /** It stands in the city from now on. */
    sendGodBeastView: (beastId: number) => Net.ask('C2S_GodBeastView', { CId: beastId }),
  },
);
