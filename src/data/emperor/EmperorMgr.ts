// Messages of the emperor's city.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import type { BattleInfo, Flag, ItemPair } from '#protocol/index';
import type { Field } from '#types/eventArgs';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { closeSentPlan, sendOff } from '../battle/sentPlan';
import { manager } from '../manager';
import { inform, tell } from '../tell';
import { EXILE, mentioned, wholeHours } from './chronicle';
import { EmperorData } from './EmperorData';

const ISSUED = 55019;
const NAME_REFUSED = 54184;

const LOSS = 54985;
const LOSS_WITH_TAG = 54986;
const GAIN = 55012;
const EXILED = 55018;
const NOT_ISSUED = 54944;
const NOT_EXILED = 'court.exile.failed';
const TROUBLE_FAILED = 'court.trouble.failed';

type Exile = Field<'S2C_EmperorCityHitFly', 'Src'>;

const askAgain = () => Net.ask('C2S_EmperorCityInfo', {});

function tellDecree(id: number): void {
  const row = csvMgr.getCsvData('EmperorCityGCZL')?.[id];
  if (row) tell(ISSUED, LMgr.TC(row.Name));
}

/** What came of making trouble alone; what many pay for has a bar instead. */
function tellTrouble(id: number, loss: number): void {
  const row = csvMgr.getCsvData('EmperorCityDLPH')?.[id];
  if (row?.Type !== 1) return;
  const [tag, name] = [App.P.getGangCode(), App.P.getName()];
  if (loss > 0) {
    if (tag) tell(LOSS_WITH_TAG, playerText(tag), playerText(name), loss);
    else tell(LOSS, playerText(name), loss);
    return;
  }
  const buff = csvMgr.getCsvData('PlayerBuff')?.[row?.BuffID ?? ''];
  if (buff) tell(GAIN, mentioned(tag, name), LMgr.TC(buff.Desc), wholeHours(buff.KeepTime));
}

function tellExile({ GCode, UName, Pos }: Partial<Exile> = {}): void {
  const office = csvMgr.getCsvData('EmperorCityPos')?.[Pos ?? 0]?.Name;
  if (UName !== undefined) inform(EXILED, office ? LMgr.TC(office) : '', mentioned(GCode, UName));
}

/** A window that has done its work closes; else the player hears why not. */
const closing =
  (window: string, failed: TextKey, refused = failed) =>
  ({ Ret }: { Ret?: number }): void => {
    if (Ret === 1) CGame.ui.hidePanelByName(window);
    else tell(Ret === 2 ? refused : failed);
  };

export const EmperorMgr = manager(
  'EmperorMgr',
  {
    S2C_EmperorCityInfo(info) {
      EmperorData.it().setCityInfo(info);
      CGame.dispatchEvent(e.e71003);
      CGame.dispatchEvent(e.e71005);
    },
    S2C_NEmperorCityUpdate: askAgain,
    S2C_EmperorCityGoList(reply) {
      if (reply.Ret !== 1) return;
      EmperorData.it().updateGoList(reply);
      CGame.dispatchEvent(e.e71007, reply);
    },
    S2C_EmperorCityGoNum(reply) {
      if (reply.Ret === 1) CGame.dispatchEvent(e.e71004, reply);
    },
    S2C_EmperorCityRecall({ Ret }) {
      if (Ret === 1) CGame.dispatchEvent(e.e71009);
      else console.warn('不能遣返');
    },
    S2C_EmperorCityMoneyRank({ Ret, UserRank = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e71001, UserRank);
      else console.warn('皇城捐献排行榜异常');
    },

    S2C_EmperorCityGo: ({ Ret }) => (Ret === 1 ? closeSentPlan('C2S_EmperorCityGo') : tell(20843)),
    S2C_EmperorCityNotice: closing('EmperorChangeNoticWnd', 54945, NAME_REFUSED),
    S2C_EmperorCityName: closing('EmperorChangeNameWnd', 54926, NAME_REFUSED),
    S2C_EmperorCitySetCur: closing('EmperorUserSelectWnd', 55010),
    S2C_EmperorCityPos: closing('EmperorUserSelectWnd', 54928),
    S2C_EmperorCityGift: closing('EmperorUserSelectWnd', 54932),
    S2C_EmperorCityDayBox: closing('EmperorUserSelectWnd', 55009),
    S2C_EmperorCityMoney({ Ret }) {
      if (Ret !== 1) tell(55006);
    },
    S2C_EmperorCityResAdd({ Ret }) {
      if (Ret !== 1) tell(54944);
    },

    S2C_EmperorCityGCZL({ Ret, Do, GCZL = 0 }) {
      if (Ret !== 1) {
        const isExile = csvMgr.getCsvData('EmperorCityGCZL')?.[GCZL]?.MinType === EXILE;
        tell(isExile ? NOT_EXILED : NOT_ISSUED);
        return;
      }
      CGame.ui.hidePanelByName('EmperorStrategyWnd');
      CGame.ui.hidePanelByName('EmperorUserSelectWnd');
      if (Do === 1) tellDecree(GCZL);
    },
    S2C_EmperorCityGCZLSwap({ Ret }) {
      if (Ret === 1) CGame.ui.hidePanelByName('EmperorStrategyWnd');
      else tell(NOT_ISSUED);
    },
    S2C_EmperorCityGCZLOtherUse({ Ret, HSJY = 0 }) {
      if (Ret !== 1) {
        tell(NOT_ISSUED);
        return;
      }
      CGame.ui.hidePanelByName('EmperorStrategyWnd');
      if (HSJY > 0) tellDecree(HSJY);
    },
    S2C_EmperorCityDLPH({ Ret, DLPH = 0, Ex = 0 }) {
      if (Ret === 1) tellTrouble(DLPH, Ex);
      else tell(TROUBLE_FAILED);
    },
    S2C_EmperorCityHitFly({ Pos, Src }) {
      if (Pos) tellExile(Src);
    },
  },
  {
    C2SEmperorCityInfo: askAgain,
    C2SEmperorCityMoney: (Money: number, GCZL: number) =>
      Net.askAlone('C2S_EmperorCityMoney', { Money, GCZL }),
    C2SEmperorCityMoneyRank: () => Net.ask('C2S_EmperorCityMoneyRank', {}),
    C2SEmperorCityGCZLOtherUse: (GCZL: number, HSJY: number) =>
      Net.askAlone('C2S_EmperorCityGCZLOtherUse', { GCZL, HSJY }),
    C2SEmperorCityDLPH: (DLPH: number, Money: number) => Net.ask('C2S_EmperorCityDLPH', { DLPH, Money }),
    C2SEmperorCityDayBox: (Res: ItemPair[], TUid: number) =>
      Net.askAlone('C2S_EmperorCityDayBox', { Res, TUid }),
    C2SEmperorCityName: (Name: string) => Net.askAlone('C2S_EmperorCityName', { Name }),
    C2SEmperorCityNotice: (Notice: string) => Net.ask('C2S_EmperorCityNotice', { Notice }),
    C2SEmperorCitySetCur: (Pos: number, TUid: number) => Net.ask('C2S_EmperorCitySetCur', { Pos, TUid }),
    C2SEmperorCityPos: (Pos: number, TUid: number, Do: Flag) =>
      Net.ask('C2S_EmperorCityPos', { Pos, TUid, Do }),
    C2SEmperorCityGift: (Gift: number, TUid: number) => Net.askAlone('C2S_EmperorCityGift', { Gift, TUid }),
    C2SEmperorCityResAdd: (Type: number) => Net.ask('C2S_EmperorCityResAdd', { Type }),
    C2SEmperorCityGo: (X: number, Y: number, Info: BattleInfo) => {
      if (EmperorData.it().getEmperorFunOpen()) sendOff('C2S_EmperorCityGo', { Pos: { X, Y }, Info });
    },
    C2SEmperorCityGoNum: (X: number, Y: number) => Net.ask('C2S_EmperorCityGoNum', { Pos: { X, Y } }),
    C2SEmperorCityGoList: (X: number, Y: number) => Net.ask('C2S_EmperorCityGoList', { Pos: { X, Y } }),
    C2SEmperorCityRecall: (Id: string) => Net.ask('C2S_EmperorCityRecall', { Id }),
  },
);
