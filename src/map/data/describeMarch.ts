// What one of the player's marches is doing, in words.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { getResTypeName } from '#data/items/names';
import { ArrowType, MarchType } from '#protocol/index';
import type { OwnMarch } from '#types/records';
import type { TextKey } from '#ui/bindings/texts';

const RETURNS = 20426;
const GATHERS = 20421;
const GOES_TO_GATHER = 20420;
const LEADS_RALLY = 20651;
const WAITS_IN_RALLY = 20445;
const RALLY_MARCHES = 20657;
const GOES_TO_RALLY = 20441;
const BRINGS = 54231;
const FETCHES = 54232;

/**
 * A type without an entry gives undefined, which describeMarch turns into an empty string: a
 * stopped Monster march has no words.
 */
type Texts = { readonly [Type in MarchType]?: TextKey };

/** Where it stands. */
const STAYS: Texts = {
  [MarchType.Help]: 20444,
  [MarchType.Capture]: 20444,
  [MarchType.Camp]: 20443,
  [MarchType.DarkFortress]: 20443,
  [MarchType.FamousCity]: 20443,
  [MarchType.EmperorCity]: 20443,
  [MarchType.GangBuild]: 20443,
  [MarchType.Treasure]: 53173,
  [MarchType.Ruins]: 20871,
};

/** On its way there. */
const GOES: Texts = {
  [MarchType.Monster]: 20422,
  [MarchType.Look]: 20424,
  [MarchType.Player]: 20423,
  [MarchType.Help]: 20440,
  [MarchType.Capture]: 20440,
  [MarchType.Ruins]: 20869,
  [MarchType.Camp]: 20442,
  [MarchType.FamousCity]: 20786,
  [MarchType.Treasure]: 53172,
  [MarchType.EmperorCity]: 54916,
  [MarchType.DarkFortress]: 52216,
  [MarchType.DragonComing]: 20962,
  [MarchType.GangBuild]: 21182,
  [MarchType.Probe]: 21872,
};

/** What it gathers; known once it has arrived. */
function resourceOf({ type, collectInfo }: OwnMarch): string {
  if (!collectInfo) return '';
  // Only GangIron looks in GangBuild. For other types this is false and for a missing row
  // undefined, and both fall through to WorldMapResource with the same CId.
  const ofAlliance = type === MarchType.GangIron && csvMgr.getDataById('GangBuild', collectInfo.CId);
  const resource = ofAlliance
    ? ofAlliance.SubType
    : csvMgr.getDataById('WorldMapResource', collectInfo.CId)?.Type;
  return getResTypeName(resource ?? 0);
}

export function describeMarch(march: OwnMarch): string {
  const { type, arrow } = march;
  // Tested before the type, so every returning march reads the same, and rallyText never sees this
  // arrow.
  if (arrow === ArrowType.Return) return LMgr.TN(RETURNS);
  const stays = arrow === ArrowType.Stop;
  if (type === MarchType.Collection || type === MarchType.GangIron)
    return LMgr.Targs(stays ? GATHERS : GOES_TO_GATHER, resourceOf(march));
  // Muster has no entry in either table, because its text also depends on whose march it is.
  const text = type === MarchType.Muster ? rallyText(march) : (stays ? STAYS : GOES)[type];
  if (text) return LMgr.TN(text);
  // GangBag has no entry either, so it ends up here: on its way gangBagT picks the text, while
  // standing still it gets an empty string.
  return type === MarchType.GangBag && !stays ? LMgr.TN(march.gangBagT === 1 ? BRINGS : FETCHES) : '';
}

/**
 * Once stopped, the march whose objID equals teamMasterMarchID is the leading one. Any arrow other
 * than Stop and MusterGo counts as heading for the rally.
 */
function rallyText({ arrow, objID, teamMasterMarchID }: OwnMarch): TextKey {
  if (arrow === ArrowType.Stop) return objID === teamMasterMarchID ? LEADS_RALLY : WAITS_IN_RALLY;
  return arrow === ArrowType.MusterGo ? RALLY_MARCHES : GOES_TO_RALLY;
}
