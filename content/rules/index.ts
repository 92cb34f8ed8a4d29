// Tables of what the player does besides building: tasks, shops, ways, talents.
import { ATTRIBUTE_KEYS } from '../../src/data/attributes/attributes';
import { activityTables } from './activities';
import { allianceTables } from './alliance';
import { boxTables } from './boxes';
import { buffTables } from './buffs';
import { cityTaskTables } from './cityTasks';
import { courtTables } from './court';
import { gameTables } from './games';
import { invitationTables } from './invitations';
import { jumpTables } from './jumps';
import { milestoneBuffs, milestoneTables } from './milestones';
import { partTables } from './parts';
import { rechargeTables } from './recharge';
import { restTables } from './rest';
import { roadTables } from './road';
import { ruinsTables } from './ruinsProbe';
import { shareTables } from './shares';
import { shopTables } from './shops';
import { talentTables } from './talents';
import { chapterGains, taskTables } from './tasks';
import { todayTables } from './today';
import { vipLevels } from './vip';
import { bossTables } from './worldBoss';

/**
 * Gathers the tables of all the rule modules into one object, keyed by table name. Most are spread
 * in as they are; tables to which several modules contribute are joined by hand at the end. `Row`
 * is only the loose shape that each table is checked against.
 */
type Row = Record<string, string | number | readonly unknown[] | undefined>;

/** Names the columns that no row of ours needs. */
const NO_GAINS = { Id: 0, ...Object.fromEntries(ATTRIBUTE_KEYS.map((key) => [key, 0])) };

/**
 * With spreads, the later of two equal keys wins, so `Item` of the court would push out that of
 * the buffs. The joined lists therefore have to stay below all the spreads, and a module that
 * begins to add rows to a shared table must be named there too. `satisfies` checks the rows but
 * keeps the exact type of each table.
 */
export const ruleTables = {
  ...taskTables,
  ...roadTables,
  ...shopTables,
  ...jumpTables,
  ...talentTables,
  ...restTables,
  ...buffTables,
  ...invitationTables,
  ...shareTables,
  ...gameTables,
  ...rechargeTables,
  ...activityTables,
  ...allianceTables,
  ...boxTables,
  ...cityTaskTables,
  ...courtTables,
  ...milestoneTables,
  ...bossTables,
  ...todayTables,
  ...ruinsTables,
  Vip: vipLevels,
  Attribute: [NO_GAINS, ...talentTables.Attribute, ...courtTables.Attribute, ...chapterGains],
  Item: [...buffTables.Item, ...courtTables.Item, ...partTables.Item],
  MergeItem: [...shopTables.MergeItem, ...partTables.MergeItem],
  PlayerBuff: [...talentTables.PlayerBuff, ...courtTables.PlayerBuff, ...milestoneBuffs],
} satisfies Record<string, readonly Row[]>;
