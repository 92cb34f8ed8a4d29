// What members of an alliance ask each other for in their chat: pieces of treasure maps, and stones of the mine.
import type { ItemPair } from '#protocol/common';
import { Item_Type } from '#protocol/records/item';
import type { ChatInfo } from '#protocol/records/social';
import { SysMsgId } from '#protocol/supplement/numbers';
import games from '../../../../content/settings/limits/games.json' with { type: 'json' };
import settings from '../../../../content/settings/limits/treasures.json' with { type: 'json' };
import { now } from '../../players';
import { tables } from '../../tables';

/** As a client has written it. */
interface Demand {
  Cost?: ItemPair[];
  isExChange?: number;
}
const [OPEN, GIVEN] = [0, 1];

export const typeOfItem = (item: number): number => tables.Item.find(({ Id }) => Id === item)?.Type ?? 0;

function read({ SysMsgArgs: [text = ''] = [] }: ChatInfo): Demand {
  try {
    return (JSON.parse(text) ?? {}) as Demand;
  } catch {
    return {};
  }
}

/** The piece that is still asked for there; 0 is none. */
export function demandedIn(line: ChatInfo): number {
  const { Cost, isExChange } = read(line);
  const piece = Number(Cost?.[0]?.[0] ?? 0);
  const isOpen =
    line.SysMsgId === SysMsgId.GangTSEx &&
    isExChange === OPEN &&
    now() - line.Time < settings.Treasure.ClaimLimitTime;
  return isOpen && typeOfItem(piece) === Item_Type.TreasureS ? piece : 0;
}

/** Nobody has exchanged the stone yet. */
export const offersStone = ({ SysMsgId: kind, SysMsgArgs = [], Time }: ChatInfo): boolean =>
  kind === SysMsgId.MiningEx && SysMsgArgs[2] === '0' && now() - Time < games.Mining.ExTimeOut;

/** Somebody may still give what is asked for there. */
export const isOpen = (line: ChatInfo): boolean => demandedIn(line) > 0 || offersStone(line);

export function grant(line: ChatInfo): void {
  line.SysMsgArgs = [JSON.stringify({ ...read(line), isExChange: GIVEN })];
}
