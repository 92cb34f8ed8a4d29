// The war hall: the city's defence, who marches to help, and saved teams.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { FAILED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { type BattleInfo, PlanFor, type Point, type SetTeamObj } from '#protocol/index';
import { e } from '#types/events';
import { EmperorData } from '../emperor/EmperorData';
import { manager } from '../manager';
import { tell, toast } from '../tell';
import { AutoBattData } from './AutoBattData';
import { autoBattles } from './autoBattles';
import { askCapacity } from './capacity';
import { FightData } from './FightData';
import { awaitSendOff, closeSentPlan, sendOff } from './sentPlan';

/** One number, or one for each of the heroes. */
const sumOf = (troops: number | readonly number[]): number =>
  typeof troops === 'number' ? troops : troops.reduce((sum, each) => sum + each, 0);

const REFUSED = 20556;
const CANNOT_SAVE = 10206;
const ALLIES_FIGHTS = ['UnionNewFightListWnd', 'UnionNewFightInfoPanel'];

/** The window waits until the server has let the army go. */
const sentOff =
  (request: string) =>
  ({ Ret }: { readonly Ret?: number }): void => {
    if (Ret === 1) closeSentPlan(request);
    else tell(REFUSED);
  };

const tellDefence = (): void =>
  CGame.dispatchEvent(e.e26005, [App.P.getWarHall().getPlanInfo() ?? { GodId: 0 }]);

/** The defence is again what it was. */
function takeBack(choice: 'Info' | 'GodIds'): void {
  App.P.getWarHall().takeBack(choice);
  tellDefence();
  tell(FAILED);
}

/** The emperor can forbid a player to fight. */
function whenAllowed(send: () => void): void {
  if (EmperorData.it().isFightState(true)) send();
}

export const FightMgr = manager(
  'FightMgr',
  {
    ...autoBattles,
    S2C_PlanNum({ Ret, CIds = [], Num = 0, Sec = 0, Flag = 0 }) {
      if (Flag === PlanFor.Window) FightData.it().countAnswer();
      if (Ret !== 1) {
        if (Flag === PlanFor.Window) CGame.dispatchEvent(e.e26014);
        return;
      }
      if (Flag === PlanFor.AutoMonster) {
        AutoBattData.it().updateAutoGroupMarchNum(Num);
        CGame.dispatchEvent(e.e10027);
        return;
      }
      if (Flag === PlanFor.AutoMonsterCom) {
        AutoBattData.it().updateAutoMonsterMarchNum(Num);
        CGame.dispatchEvent(e.e10031);
        return;
      }
      FightData.it().setPlanNumArr(CIds, Num);
      CGame.dispatchEvent(e.e20035, Sec);
      CGame.dispatchEvent(e.e26001);
    },
    S2C_ExpeditionMarchNum({ Ret, CIds = [], Num = [] }) {
      FightData.it().countAnswer();
      if (Ret !== 1) return CGame.dispatchEvent(e.e26014);
      FightData.it().setPlanNumArr(CIds, sumOf(Num));
      CGame.dispatchEvent(e.e26001);
    },

    S2C_WarHallPlan({ Ret, Info = { GodId: 0 } }) {
      if (Ret !== 1) return takeBack('Info');
      App.P.getWarHall().updatePlanInfo(Info);
      tellDefence();
    },
    S2C_WarHallGod({ Ret, GodIds = [] }) {
      if (Ret !== 1) return takeBack('GodIds');
      App.P.getWarHall().updateGodBeastInfo(GodIds);
      tellDefence();
    },
    S2C_WarHallGoList({ Ret, List }) {
      if (Ret === 1) App.P.getWarHall().updateGoList(List);
      CGame.dispatchEvent(e.e26006);
    },
    S2C_WarHallReturn({ Ret, March }) {
      if (Ret !== 1 || !March) return;
      App.P.getWarHall().removeGoList(March);
      CGame.dispatchEvent(e.e26006);
    },
    S2C_WarHallGoRecord({ Ret, Records }) {
      if (Ret !== 1) return;
      App.P.getWarHall().updateRecordList(Records);
      CGame.dispatchEvent(e.e26008);
    },

    S2C_WarHallGo({ Ret }) {
      sentOff('C2S_WarHallGo')({ Ret });
      if (Ret === 1) for (const name of ALLIES_FIGHTS) CGame.ui.hidePanelByName(name);
    },
    S2C_WarHallGoNum(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e26007, reply);
    },
    S2C_WarHallGoUp: () => CGame.dispatchEvent(e.e26009),

    S2C_WMDarkFortress: sentOff('C2S_WMDarkFortress'),
    S2C_WMRuins: sentOff('C2S_WMRuins'),
    S2C_WMTreasure: sentOff('C2S_WMTreasure'),

    S2C_ArenaSetBattle({ Ret, ArenaArmInfo }) {
      if (Ret !== 1 || !ArenaArmInfo) return tell(CANNOT_SAVE);
      App.P.setArenaArmInfo(ArenaArmInfo);
      service('ArenaMgr')?.C2SArenaGSR();
      closeSentPlan('C2S_ArenaSetBattle');
    },

    S2C_SetTeam({ Ret, Idx = 0, Obj }) {
      if (Ret !== 1 || !Obj) return toast(App.P.getWarHall().lackOf(Idx) || LMgr.TN(FAILED));
      App.P.getWarHall().updateTeamInfo(Idx, Obj);
      const editor = CGame.ui.getPanel('FightTeamPlanWnd');
      // Another team may be edited by now.
      if (editor?.isInited && editor.team === Idx) editor.hiddenSelf();
      CGame.dispatchEvent(e.e26011, Idx);
    },
    S2C_SetTeamRename({ Ret, Idx = 0, Name = '' }) {
      if (Ret !== 1) return tell(FAILED);
      App.P.getWarHall().updateTeamName(Idx, Name);
      CGame.dispatchEvent(e.e26011, Idx);
    },
  },
  {
    /** How many troops the heroes can lead, and how long they march; without a goal X and Y are -1. */
    sendPlanNum: (CIds: number[], GodId: number, Pos: Point, Flag = PlanFor.Window) =>
      askCapacity(CIds, GodId, Flag, Pos),
    sendC2SExpeditionMarchNum: (CIds: number[]) => Net.askEach('C2S_ExpeditionMarchNum', { CIds }),

    C2SWarHallPlan: (Info: BattleInfo) => Net.askEach('C2S_WarHallPlan', { Info }),
    C2SWarHallGod: (GodIds: number[]) => Net.askEach('C2S_WarHallGod', { GodIds }),
    C2SWarHallGoList: () => Net.ask('C2S_WarHallGoList', {}),
    /** Answers don't tell whose hall they mean: the last one counts, so each question goes out. */
    C2SWarHallGoNum: (Pos: Point) => Net.askEach('C2S_WarHallGoNum', { Pos }),
    C2SWarHallGo: (Pos: Point, Info: BattleInfo) =>
      whenAllowed(() => sendOff('C2S_WarHallGo', { Pos, Info })),
    C2SWarHallGoRecord: () => Net.ask('C2S_WarHallGoRecord', {}),
    C2SWarHallReturn: (Id: string) => Net.ask('C2S_WarHallReturn', { Id }),
    sendC2SWMDarkFortress: (X: number, Y: number, Info: BattleInfo) =>
      whenAllowed(() => sendOff('C2S_WMDarkFortress', { Pos: { X, Y }, Info })),
    C2SWMTreasure: (X: number, Y: number, Info: BattleInfo) =>
      whenAllowed(() => sendOff('C2S_WMTreasure', { Pos: { X, Y }, Info })),
    sendC2SArenaSetBattle: (Info: BattleInfo, power: number) =>
      awaitSendOff('C2S_ArenaSetBattle', Net.ask('C2S_ArenaSetBattle', { Info, ArenaRankV: power })),

    C2SSetTeam: (Idx: number, Obj: SetTeamObj) => Net.ask('C2S_SetTeam', { Idx, Obj }),
    C2SSetTeamRename: (Idx: number, Name: string) => Net.ask('C2S_SetTeamRename', { Idx, Name }),
  },
);
