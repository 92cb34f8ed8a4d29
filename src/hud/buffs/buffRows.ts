// Everything that strengthens the player, by where it comes from.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { MCData } from '#data/famousCities/MCData';
import { wars } from '#map/data/wars';
import type { TextKey } from '#ui/bindings/texts';
import { attributeRows } from '#ui/utils/attributeRows';

/**
 * One line of the window, either a section's heading or something in it. HUDBuffLine treats an
 * absent `endTime` and 0 alike: no countdown.
 */
export interface BuffRow {
  text: string;
  isHeading?: true;
  /** Seconds of the server's clock; absent: it stays. */
  endTime?: number;
}

const WAR_RULES = 21792;
const ALLIANCE_HELPS = 21811;
/** `UIType` of what is won in wars between servers. */
const WAR = 4;

/**
 * 0 means that no end is set, so it is never ahead, and the clock isn't asked for it.
 */
const isAhead = (time: number): boolean => time > 0 && CGame.time.getLastSec(time) > 0;

/** A line for each value of a set. */
const linesOf = (set: AttributeData, endTime = 0, factor = 1): BuffRow[] =>
  attributeRows.getGains(set, factor).map((text) => ({ text, endTime }));

/**
 * Each call fills a new set, so nothing adds up between two sources by accident. Ids come from
 * tables as numbers or as text, hence the conversion.
 */
const setOf = (id: number | string): AttributeData => new AttributeData().formatFromConfigID(Number(id));

/** What a war between servers gives everybody, and what the player has won in it. */
function war(): BuffRow[] {
  const own = (csvMgr.getCsvDataArray('PlayerBuff') ?? []).flatMap((row) => {
    // The kind is checked first, so the store is asked only for rows of the war. Whatever the
    // player hasn't won gives no line.
    const won = row.UIType === WAR && App.P.getPlayerSkillData().getPlayerBuffByID(row.Id);
    return won ? linesOf(setOf(row.AttrId), won.KeepTime) : [];
  });
  // One text holds all the rules, a rule on each of its lines; split up, they become rows of their
  // own without a countdown.
  const rules = LMgr.TN(WAR_RULES).split('\n');
  return [...rules.map((text) => ({ text })), ...own];
}

function famousCities(): BuffRow[] {
  const { buffEndTime } = MCData.it();
  // All cities share a single end time, so once it has passed none of them is listed.
  if (!isAhead(buffEndTime)) return [];
  return MCData.it()
    .getSelfOccutyCityList()
    .flatMap((id) => {
      const city = csvMgr.getDataById('FamousCity', id);
      // The city's name goes before its gains as an ordinary row and has no time; the gains below
      // it carry the common end.
      return city ? [{ text: LMgr.TC(city.Name) }, ...linesOf(setOf(city.AttrId), buffEndTime)] : [];
    });
}

/**
 * `Num` multiplies the gains: an entry with 3 shows a single set of lines at three times the
 * value. The end time 0 leaves them without a countdown.
 */
const towns = (): BuffRow[] =>
  App.F.getGangBuffTowenList().flatMap(({ SupplyId, Num }) => {
    const attribute = Global.it().getWorldResTownMemberAttribId(SupplyId);
    return attribute > 0 ? linesOf(setOf(attribute), 0, Num) : [];
  });

/**
 * The end is looked up for every kind of city buff and the filter then drops those that aren't
 * running, so the rows keep the table's order.
 */
const cityBuffs = (): BuffRow[] =>
  (csvMgr.getCsvDataArray('CityBuff') ?? [])
    .map(({ Id, Title }) => ({ text: LMgr.TC(Title), endTime: App.P.getCityBuffEndTimeByType(Id) }))
    .filter(({ endTime }) => isAhead(endTime));

function skills(): BuffRow[] {
  const store = App.P.getPlayerSkillData();
  return (csvMgr.getCsvDataArray('PlayerCollege') ?? []).flatMap(({ PlayerBuff }) => {
    // A buff that the player doesn't have counts as ended at 0, and the check below leaves it out.
    const endTime = store.getPlayerBuffByID(PlayerBuff)?.KeepTime ?? 0;
    const row = csvMgr.getDataById('PlayerBuff', PlayerBuff);
    return row && isAhead(endTime) ? linesOf(setOf(row.AttrId), endTime) : [];
  });
}

/** Skins that end together are added up. */
function skins(): BuffRow[] {
  // Keyed by end time, with one running sum for each. Two skins that end at 0, one of them worn,
  // give one set: what wearing adds for the first, and what owning adds for both.
  const sums = new Map<number, AttributeData>();
  for (const { CId, State, EndTime } of Object.values(App.P.getCastleInfo())) {
    const row = csvMgr.getDataById('Castle', CId);
    // Left before a sum is made, so a skin missing from the table can't leave an empty set behind.
    if (!row) continue;
    const sum = sums.get(EndTime) ?? new AttributeData();
    sums.set(EndTime, sum);
    // Wearing adds to owning and doesn't replace it: the worn skin counts with both of its sets.
    if (State === 1) sum.addAttr(row.WearAttrId);
    sum.addAttr(row.HasAttrId);
  }
  // Earliest end first; 0 sorts before all real times, so skins without an end stand at the top.
  return [...sums].sort(([a], [b]) => a - b).flatMap(([endTime, sum]) => linesOf(sum, endTime));
}

const isMember = (): boolean => App.P.getGangId() > 0;

/**
 * The order here is the order in the window. Without the third entry a section is always shown;
 * with it, the whole section vanishes when the answer is no, heading included.
 */
const SECTIONS: [title: TextKey, rows: () => BuffRow[], isShown?: () => boolean][] = [
  [21786, war, () => wars.IsInCrossServiceSucffleMap],
  [21734, famousCities],
  [21812, () => [{ text: LMgr.TN(ALLIANCE_HELPS) }], isMember],
  [21806, towns, isMember],
  [21738, cityBuffs],
  [21739, skills],
  [51626, skins],
];
const NONE = 21736;

export const buffRows = (): BuffRow[] =>
  SECTIONS.filter(([, , isShown]) => isShown?.() ?? true).flatMap(([title, rows]) => {
    // A section that is shown but has nothing to tell still keeps its heading, with one line
    // saying so below it.
    const found = rows();
    return [
      { text: LMgr.TN(title), isHeading: true },
      ...(found.length > 0 ? found : [{ text: LMgr.TN(NONE) }]),
    ];
  });
