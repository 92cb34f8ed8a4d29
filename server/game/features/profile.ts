// The player's profile: name, looks, home, and the skins of his city.
import type { ItemPair } from '#protocol/common';
import { S2C_Create } from '#protocol/game/entry';
import type { GodBeastObj } from '#protocol/records/hero';
import type { UserData } from '#protocol/records/player';
import { skinTables } from '../../../content/city/skins';
import { beastTables } from '../../../content/heroes/beasts';
import settings from '../../../content/settings/limits/player.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { countBlessings } from '../buffs';
import { setPower } from '../city/standing';
import { keepPace } from '../city/supply';
import type { Done } from '../deeds';
import { now, type Player } from '../players';
import { pairsOf, pay } from '../purse';
import { canGain, countSkins, endSkins, gainSkin, wear } from '../skins';
import { tables } from '../tables';
import { cityOf } from '../world/land';
import { checkName, nameRole } from './account/entry';
import type { Services } from './index';

/**
 * The keys are also the names of the counters in the user's data, which payChange relies on.
 */
const COSTS = {
  ReName: pairsOf(settings.Role.NameCost),
  RePlace: pairsOf(settings.Role.PosCost),
  ReSex: pairsOf(settings.Role.SexCost),
};

/** The first change of each is free; `user` counts them. */
function payChange(player: Player, what: keyof typeof COSTS, push: Push): boolean {
  // A counter of 0 means that it was never changed, so the cost is an empty list.
  const cost: ItemPair[] = player.user[what] === 0 ? [] : COSTS[what];
  if (!pay(player, cost, push)) return false;
  // Counted after the payment, so a change that can't be paid doesn't use up the free one.
  player.user[what]++;
  return true;
}

/** His city bears his name and his picture. */
const showCity = (player: Player, push: Push): void => push.all('S2C_WMObjUp', { List: [cityOf(player)] });

/**
 * The picture is kept twice, and both must agree. A player may have no object on the map yet.
 */
const setHead = (user: Required<UserData>, Head: string): void => {
  user.Head = Head;
  if (user.WorldMap.Obj) user.WorldMap.Obj.Head = Head;
};

export const answers = ({ players }: Services): Answers => ({
  C2S_ReName(player, { Name }, push) {
    const { user } = player;
    const name = Name.trim();
    const isFine = checkName(players, name, player.world) === S2C_Create.OK;
    // The name is checked first, because payChange takes the cost at once and nothing here gives
    // it back.
    const Ret = isFine && payChange(player, 'ReName', push) ? 1 : 0;
    if (Ret === 1) {
      nameRole(player, name);
      // After the renaming, since cityOf reads the player as he is at that moment.
      showCity(player, push);
    }
    return { Ret, Name: user.Name, ReName: user.ReName };
  },

  C2S_ReHead(player, { Head }, push) {
    setHead(player.user, Head);
    showCity(player, push);
    return { Ret: 1, Head };
  },

  C2S_RePlace(player, { Pos }, push) {
    const { user } = player;
    // A region is known if at least one city of the tables lies in that province.
    const isKnown = tables.City.some(({ Province }) => Province === Pos);
    const Ret = isKnown && payChange(player, 'RePlace', push) ? 1 : 0;
    if (Ret === 1) user.Pos = Pos;
    return { Ret, Pos: user.Pos, RePlace: user.RePlace };
  },

  C2S_Sex(player, { Sex }, push) {
    const { user } = player;
    const Ret = (Sex === 0 || Sex === 1) && payChange(player, 'ReSex', push) ? 1 : 0;
    if (Ret === 1) user.Sex = Sex;
    return { Ret, Sex: user.Sex, ReSex: user.ReSex };
  },

  /** For a while it can be bought again and again; then it lasts longer. */
  C2S_ToCastle(player, { ConfId }, push) {
    // Here ConfId is an offer with its price, and CastleId the skin it brings; several offers may
    // bring the same one. In C2S_CastleState, ConfId is the skin itself.
    const cost = skinTables.CastleCost.find(({ Id }) => Id === ConfId);
    const CId = cost?.CastleId ?? 0;
    // What a refusal answers with: the skin as he has it, or an empty entry if he hasn't.
    const held = player.user.CastleInfos[CId] ?? { CId, State: 0, EndTime: 0 };
    if (!cost || !canGain(player, ConfId)) return { Ret: 0, CastleInfo: held };
    // Ret 2 means that he can't pay, 0 that the offer is unknown or can't be had. Whether it can
    // be had is asked before paying.
    if (!pay(player, pairsOf(cost.Ok), push)) return { Ret: 2, CastleInfo: held };
    return { Ret: 1, CastleInfo: gainSkin(player, ConfId, push) };
  },

  C2S_CastleState(player, { ConfId, State }, push) {
    const skin = skinTables.Castle.find(({ Id }) => Id === ConfId);
    if (!skin || !player.user.CastleInfos[ConfId]) return { Ret: 0 };
    // Any State but 1 takes off what is worn of this type, which is why 0 is passed.
    wear(player, skin.SkinType, State === 1 ? ConfId : 0, push);
    // The bonuses are counted after the change, so that they fit what is worn now.
    countSkins(player, push);
    return { Ret: 1 };
  },
});

/**
 * The key joins type and level as type * 1000 + level: type 3 at level 12 is 3012.
 */
const beastPower = new Map(beastTables.GodBeastLevel.map(({ Id, Power }) => [Id, Power]));
const typeOf = new Map(beastTables.GodBeast.map(({ Id, Type }) => [Id, Type]));

/** They grow in many ways. */
function countCompanions(player: Player, push: Push): void {
  const { Hero, GodBeast } = player.user;
  const heroes = Hero.List ?? [];
  // A beast whose Time is still ahead doesn't count yet. No message marks that moment, so the
  // power is counted anew after each deed.
  const beasts = Object.values(GodBeast.List ?? {}).filter(({ Time }) => Time <= now());
  // An unknown beast or level adds nothing.
  const powerOf = ({ CId, Lv }: GodBeastObj): number =>
    beastPower.get((typeOf.get(CId) ?? 0) * 1000 + Lv) ?? 0;
  setPower(
    player,
    {
      Hero: heroes.reduce((sum, { Power }) => sum + Power, 0),
      GodBeast: beasts.reduce((sum, beast) => sum + powerOf(beast), 0),
    },
    push,
  );
}

/**
 * Doesn't ask what was done, since time alone may have ended something. Skins and blessings go
 * first because they can change the attributes, and the pace of the camps depends on those.
 */
export function follow(player: Player, _: Done, push: Push): void {
  endSkins(player, push);
  countBlessings(player, push);
  keepPace(player, push);
  countCompanions(player, push);
}
