// Issues a decree, or says why it can't be issued.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { AT_PLAYERS } from '#data/emperor/chronicle';
import type { EmperorCityGCZL, Flag } from '#protocol/index';
import { tell, toast } from '../tell';
import type { EmperorData } from './EmperorData';
import type { Decree } from './tables';

const RUNS_ALREADY = 54990;
const SWAP = 54991;
const EXCHANGED_OUT = 54992;

/** `MinType` */
const BLACK_MARKET = 4;
/** Window for choosing a player, opened for a decree. */
const CHOOSE_TARGET = 5;

/**
 * The mode tells a first request from the second one that follows the choice of a player; it
 * decides whether a target is sent and whether a prompt or a window may open.
 */
export const enum DecreeMode {
  Direct = 1,
  /** After a target was chosen. */
  Aimed = 2,
}

const send = (GCZL: number, Do: Flag, TUid = 0) => Net.askAlone('C2S_EmperorCityGCZL', { GCZL, Do, TUid });

/**
 * Finds the first id in the decree's limits whose mischief has a Time that is not yet past; a Time
 * equal to now still blocks. An id without an entry counts as -1 and so blocks nothing. The decree
 * is held back even if the table has no text to show for it.
 */
function forbidden(city: EmperorData, { sortLimitData }: Decree): boolean {
  const mischief = city.getDLServerData();
  const now = CGame.time.serverTime;
  const by = [...sortLimitData].find((id) => (mischief[id]?.Time ?? -1) >= now);
  const text = by !== undefined && csvMgr.getCsvData('EmperorCityDLPH')?.[by]?.TipDes;
  if (text) toast(LMgr.TC(text));
  return by !== undefined;
}

/** Another of its type is there already. True: nothing more happens. */
function yields(held: EmperorCityGCZL, decree: Decree, isFunding: boolean, mode: DecreeMode): boolean {
  // These two states stop a further decree of the type, even the very same one. In other states
  // the checks below decide.
  if (held.State === 1 || held.State === 2) {
    tell(RUNS_ALREADY);
    return true;
  }
  const id = decree.cfg.Id;
  // The swap concerns funding of a type 1 decree while a different one is held. The same decree,
  // another type or another Do goes on to the caller's own checks.
  if (held.Id === id || decree.cfg.Type !== 1 || !isFunding) return false;
  if (mode === DecreeMode.Direct) {
    const old = csvMgr.getCsvData('EmperorCityGCZL')?.[held.Id]?.Name ?? '';
    const question = LMgr.Targs(SWAP, LMgr.TC(old), LMgr.TC(decree.cfg.Name));
    // Handed to the prompt and not sent here; issueDecree itself ends either way, because true is
    // returned below.
    const swap = () => Net.ask('C2S_EmperorCityGCZLSwap', { OldGCZL: held.Id, NewGCZL: id });
    service('CommonTip')?.ask(question, swap);
  }
  return true;
}

export function issueDecree(
  city: EmperorData,
  decree: Decree,
  Do: Flag,
  mode: DecreeMode,
  target: number,
): void {
  const { cfg, sortPos } = decree;
  const office = city.getJobPlayerIdData(App.P.getUserId());
  // The office is tested first, since forbidden may show a toast, which a player without the right
  // office is not to see.
  if (!office || !sortPos.has(office.Pos) || forbidden(city, decree)) return;
  const held = city.getGCZLData(cfg.Type);
  if (held && yields(held, decree, Do === 0, mode)) return;

  const [id, type, kind] = [cfg.Id, cfg.Type, cfg.MinType];
  // Without city data Money becomes -1, so even a decree that costs 0 counts as unpaid.
  const { Money = -1, Dui = 0 } = city.getEmperorCityData() ?? {};
  const isPaid = Money >= cfg.Money;
  // Funding is open if nothing of the type is held, or while the held one still gathers: with ZC 1
  // and State 0, 300 of 500 is open and 500 of 500 is full. A different type 1 decree never gets
  // this far when funding, as yields has returned true.
  const isOpen = !held || (cfg.ZC === 1 && held.State === 0 && held.Money < held.MaxMoney);
  const poor = (): void => console.warn('国库钱不够不能颁布');

  if (kind === BLACK_MARKET) {
    if (Dui >= Global.it().getOtherUseToCashNum()) tell(EXCHANGED_OUT);
    else if (!isPaid) poor();
    else if (mode === DecreeMode.Direct) Net.ask('C2S_EmperorCityGCZLOtherUse', { GCZL: 0, HSJY: id });
  } else if (type === 1 && Do === 0) {
    // Funding does not look at the city's Money, unlike the branches below. A target left over
    // from a Direct call is sent as 0.
    if (isOpen) send(id, Do, mode === DecreeMode.Aimed ? target : 0);
    else console.warn('筹集已经满了');
  } else if (!isPaid) poor();
  else if (type !== 1 && mode === DecreeMode.Direct && AT_PLAYERS.includes(kind))
    CGame.ui.showPanel('EmperorUserSelectWnd', CHOOSE_TARGET, id);
  else send(id, Do, mode === DecreeMode.Aimed ? target : 0);
}
