// What the player's own attributes are made of: each source (buildings, posts, research …) adds its part.
import type { AttributeConf } from '#protocol/records/battle';
import type { Push } from './answers';
import { kept, type Player } from './players';

export type Attributes = Record<string, number>;

export function addTo(sum: Attributes, more: object, times = 1): void {
  for (const [name, value] of Object.entries(more))
    if (name !== 'Id') sum[name] = (sum[name] ?? 0) + Number(value) * times;
}

/** Takes over what a source gives now, in place of what it gave before: at first, `before`. */
export function giveBonus(
  player: Player,
  source: string,
  gives: Attributes,
  push?: Push,
  before: () => Attributes = () => ({}),
): void {
  const given = kept(player, source, before);
  const attr = player.user.Attr as Attributes;
  const changed = Object.keys({ ...given, ...gives }).filter(
    (name) => (given[name] ?? 0) !== Math.round(gives[name] ?? 0),
  );
  if (changed.length === 0) return;
  for (const name of changed) {
    const value = Math.round(gives[name] ?? 0);
    attr[name] = (attr[name] ?? 0) + value - (given[name] ?? 0);
    given[name] = value;
  }
  push?.('S2C_Attr', { Attr: player.user.Attr as AttributeConf });
}

/** The player's attributes are others now: of what these sources gave nothing is among them. */
export function forgetBonuses({ features }: Player, sources: readonly string[]): void {
  for (const source of sources) delete features[source];
}
