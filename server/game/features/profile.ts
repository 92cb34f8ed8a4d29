// The player's profile: name, looks, home, and the skins of his city.
import type { ItemPair } from '#protocol/common';
import { S2C_Create } from '#protocol/game/entry';
import type { UserData } from '#protocol/records/player';
import { cityTables } from '../../../content/city/tables';
import { restTables } from '../../../content/rules/rest';
import settings from '../../../content/settings/limits/player.json' with { type: 'json' };
import type { Answers, Push } from '../answers';
import { costOf } from '../city/rows';
import type { Player } from '../players';
import { pay } from '../purse';
import { checkName, nameRole } from './account/entry';
import type { Services } from './index';

const COSTS = {
  ReName: costOf(settings.Role.NameCost),
  RePlace: costOf(settings.Role.PosCost),
  ReSex: costOf(settings.Role.SexCost),
};
const CITY_SKIN = 1;

/** The first change of each is free; `user` counts them. */
function payChange(player: Player, what: keyof typeof COSTS, push: Push): boolean {
  const cost: ItemPair[] = player.user[what] === 0 ? [] : COSTS[what];
  if (!pay(player, cost, push)) return false;
  player.user[what]++;
  return true;
}

const setHead = (user: Required<UserData>, Head: string): void => {
  user.Head = Head;
  if (user.WorldMap.Obj) user.WorldMap.Obj.Head = Head;
};

export const answers = ({ players }: Services): Answers => ({
  C2S_ReName(player, { Name }, push) {
    const { user } = player;
    const name = Name.trim();
    const isFine = checkName(players, name, player.world) === S2C_Create.OK;
    const Ret = isFine && payChange(player, 'ReName', push) ? 1 : 0;
    if (Ret === 1) nameRole(player, name);
    return { Ret, Name: user.Name, ReName: user.ReName };
  },

  C2S_ReHead({ user }, { Head }) {
    setHead(user, Head);
    return { Ret: 1, Head };
  },

  C2S_RePlace(player, { Pos }, push) {
    const { user } = player;
    const Ret = payChange(player, 'RePlace', push) ? 1 : 0;
    if (Ret === 1) user.Pos = Pos;
    return { Ret, Pos: user.Pos, RePlace: user.RePlace };
  },

  C2S_Sex(player, { Sex }, push) {
    const { user } = player;
    const Ret = (Sex === 0 || Sex === 1) && payChange(player, 'ReSex', push) ? 1 : 0;
    if (Ret === 1) user.Sex = Sex;
    return { Ret, Sex: user.Sex, ReSex: user.ReSex };
  },

  C2S_ToCastle(player, { ConfId }, push) {
    const offer = restTables.CastleCost.find(({ Id }) => Id === ConfId);
    const CastleInfo = { CId: offer?.CastleId ?? 0, State: 0, EndTime: 0 } as const;
    const owned = player.user.CastleInfos;
    if (!offer || owned[offer.CastleId]) return { Ret: 0, CastleInfo };
    if (!pay(player, costOf(offer.Ok), push)) return { Ret: 2, CastleInfo };
    owned[offer.CastleId] = CastleInfo;
    return { Ret: 1, CastleInfo };
  },

  C2S_CastleState({ user }, { ConfId, State }, push) {
    const skin = cityTables.Castle.find(({ Id }) => Id === ConfId);
    if (!skin || !user.CastleInfos[ConfId]) return { Ret: 0 };
    user.Castle[skin.SkinType === CITY_SKIN ? 'CId' : 'MCId'] = State === 1 ? ConfId : 0;
    const worn = Object.values(user.Castle);
    for (const info of Object.values(user.CastleInfos)) info.State = worn.includes(info.CId) ? 1 : 0;
    push('S2C_Castle', { Castle: user.Castle });
    return { Ret: 1 };
  },
});
