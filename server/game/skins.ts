// Skins of the city and of marches: what they add, and their end.

import type { CastleInfo } from '#protocol/records/city';
import { SKIN_OFFERS, SkinKind, skinTables } from '../../content/city/skins';
import type { Push } from './answers';
import { type Attributes, addTo, giveBonus } from './bonuses';
import { setPower } from './city/standing';
import { now, type Player } from './players';
import { cityOf } from './world/land';

const { Castle, Attribute } = skinTables;
const POWER = 400;

export function countSkins(player: Player, push?: Push): void {
  // Added up from nothing each time, so it has to run after any change to `CastleInfos`. A worn
  // skin gives its `WearAttrId` on top of its `HasAttrId`; a row that isn't found adds nothing.
  const gives: Attributes = {};
  const owned = Object.values(player.user.CastleInfos);
  for (const { CId, State } of owned) {
    const skin = Castle.find(({ Id }) => Id === CId);
    const rows = [skin?.HasAttrId, State === 1 ? skin?.WearAttrId : 0];
    for (const row of rows) addTo(gives, Attribute.find(({ Id }) => Id === row) ?? {});
  }
  giveBonus(player, 'skins', gives, push);
  // Worn or not, each skin counts: three make 1200.
  setPower(player, { Castle: owned.length * POWER }, push);
}

const offerOf = (id: number) => SKIN_OFFERS.find((offer) => offer.id === id);

/** Not what the player owns for good. */
export function canGain({ user }: Player, offerId: number): boolean {
  const offer = offerOf(offerId);
  // An `EndTime` of 0 means for good. A skin he lacks has none, and one for a while has a later
  // time, so both pass.
  return offer !== undefined && user.CastleInfos[offer.skin]?.EndTime !== 0;
}

/** What he has for a while lasts longer then. */
export function gainSkin(player: Player, offerId: number, push: Push, amount = 1): CastleInfo {
  const { skin = 0, lasts = 0 } = offerOf(offerId) ?? {};
  const { State = 0, EndTime = 0 } = player.user.CastleInfos[skin] ?? {};
  // At 1000, a skin that ends at 1600 and gets 300 twice lasts until 2200. One for good would get
  // an end here, so ask `canGain` first.
  const info = { CId: skin, State, EndTime: lasts > 0 ? Math.max(now(), EndTime) + lasts * amount : 0 };
  player.user.CastleInfos[skin] = info;
  countSkins(player, push);
  return info;
}

/** 0 takes off what is worn of that kind. All who pass by the city see it. */
export function wear(player: Player, kind: SkinKind, id: number, push?: Push): void {
  const { user } = player;
  user.Castle[kind === SkinKind.City ? 'CId' : 'MCId'] = id;
  const worn = [user.Castle.CId, user.Castle.MCId];
  // Checked against both kinds, so what was worn before loses its mark while the other kind keeps
  // its own. Bonuses aren't counted here.
  for (const info of Object.values(user.CastleInfos)) info.State = worn.includes(info.CId) ? 1 : 0;
  push?.('S2C_Castle', { Castle: user.Castle });
  push?.all('S2C_WMObjUp', { List: [cityOf(player)] });
}

/** Those whose time is over go. */
export function endSkins(player: Player, push?: Push): void {
  // Gathered before the loop, which deletes from the same record. Skins for good have 0 and stay.
  const ended = Object.values(player.user.CastleInfos).filter(
    ({ EndTime }) => EndTime > 0 && EndTime <= now(),
  );
  for (const CastleInfo of ended) {
    const skin = Castle.find(({ Id }) => Id === CastleInfo.CId);
    // Taken off while it is still listed, so that its `State` is 0 when the player is told.
    if (CastleInfo.State === 1 && skin) wear(player, skin.SkinType, 0, push);
    delete player.user.CastleInfos[CastleInfo.CId];
    push?.('S2C_NotiyCastle', { State: 2, CastleInfo });
  }
  // Once for all of them, after the last is gone.
  if (ended.length > 0) countSkins(player, push);
}
