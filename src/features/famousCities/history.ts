// The alliance's history with the famous cities, line by line: what it lost with them, and who was given what.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getItemName } from '#data/items/names';
import type { GangFCLoss, GangFCSplit, Received } from '#protocol/index';

/**
 * Turns records of what was lost and what was shared out into a formatted time and a finished
 * sentence. The two formatters work alone and keep no state: both give missing fields a default
 * and fill a numbered text, whose arguments go in by position.
 */
export interface MCRecordData {
  strTime: string;
  strDesc: string;
}

const LOST = 20806;
const GIVEN = 20807;

export function formatByLossData(loss: Received<GangFCLoss>): MCRecordData {
  const { Time = 0, CId = 0, UName = '', Num = 0, ItemId = 0 } = loss;
  const city = csvMgr.getDataById('FamousCity', CId);
  const [x, y] = listCell<number>(city?.Pos);
  const strTime = CGame.time.formatDataString(Time);
  // A city the table lacks, or a position short of two numbers, keeps its time but gets an empty
  // description. Comparing with undefined lets a coordinate of 0 pass.
  if (!city || x === undefined || y === undefined) return { strTime, strDesc: '' };
  const item = getItemName(ItemId, true);
  return { strTime, strDesc: LMgr.Targs(LOST, LMgr.TC(city.Name), x, y, playerText(UName), Num, item) };
}

export function formatBySplitData(share: Received<GangFCSplit>): MCRecordData {
  const { Time = 0, UName = '', TName = '', Num = 0, ItemId = 0 } = share;
  const item = getItemName(ItemId, true);
  return {
    strTime: CGame.time.formatDataString(Time),
    strDesc: LMgr.Targs(GIVEN, playerText(UName), Num, item, playerText(TName)),
  };
}
