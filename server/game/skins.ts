// Skins of the city and of marches: what they add, and their end.
import { SkinKind, skinTables } from '../../content/city/skins';
import type { Push } from './answers';
import { type Attributes, addTo, giveBonus } from './bonuses';
import { setPower } from './city/standing';
import { now, type Player } from './players';
import { cityOf } from './world/land';

const { Castle, Attribute } = skinTables;
const POWER = 400;

export function countSkins(player: Player, push?: Push): void {
  const gives: Attributes = {};
  const owned = Object.values(player.user.CastleInfos);
  for (const { CId, State } of owned) {
    const skin = Castle.find(({ Id }) => Id === CId);
    const rows = [skin?.HasAttrId, State === 1 ? skin?.WearAttrId : 0];
    for (const row of rows) addTo(gives, Attribute.find(({ Id }) => Id === row) ?? {});
  }
  giveBonus(player, 'skins', gives, push);
  setPower(player, { Castle: owned.length * POWER }, push);
}

/** 0 takes off what is worn of that kind. All who pass by the city see it. */
export function wear(player: Player, kind: SkinKind, id: number, push?: Push): void {
  const { user } = player;
  user.Castle[kind === SkinKind.City ? 'CId' : 'MCId'] = id;
  const worn = [user.Castle.CId, user.Castle.MCId];
  for (const info of Object.values(user.CastleInfos)) info.State = worn.includes(info.CId) ? 1 : 0;
  push?.('S2C_Castle', { Castle: user.Castle });
  push?.all('S2C_WMObjUp', { List: [cityOf(player)] });
}

/** Those whose time is over go. */
export function endSkins(player: Player, push?: Push): void {
  const ended = Object.values(player.user.CastleInfos).filter(
    ({ EndTime }) => EndTime > 0 && EndTime <= now(),
  );
  for (const CastleInfo of ended) {
    const skin = Castle.find(({ Id }) => Id === CastleInfo.CId);
    if (CastleInfo.State === 1 && skin) wear(player, skin.SkinType, 0, push);
    delete player.user.CastleInfos[CastleInfo.CId];
    push?.('S2C_NotiyCastle', { State: 2, CastleInfo });
  }
  if (ended.length > 0) countSkins(player, push);
}
