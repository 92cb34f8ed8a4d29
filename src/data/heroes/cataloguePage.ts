import { HeroQuality, HeroTJ_TagType } from '#protocol/records/hero';

/** The page of the catalogue on which heroes of a quality stand. */
export function cataloguePage(quality = 0): HeroTJ_TagType {
  if (quality === HeroQuality._4) return HeroTJ_TagType._1;
  return quality === HeroQuality._3 ? HeroTJ_TagType._2 : HeroTJ_TagType._3;
}
