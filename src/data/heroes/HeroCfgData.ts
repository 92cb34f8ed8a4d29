// The table of heroes by id and by quality.
import { register } from '#core/registry';
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';
import { MOST_STARS } from '#data/heroes/stars';
import { storeOf } from '../stores';

/**
 * Answers from two views worked out of table Hero: rows by id, and groups by quality, each with
 * its rows and the stars they can have together. Both lookups give undefined for what the table
 * lacks.
 */
interface Quality {
  /** Of all its heroes together. */
  starNum: number;
  heroData: Record<string, Row<'Hero'>>;
}

const heroes = fromTable('Hero', {} as Readonly<Record<string, Row<'Hero'>>>, ({ byId }) => byId);

const qualities = fromTable('Hero', {} as Record<string, Quality>, ({ byId }) => {
  const found: Record<string, Quality> = {};
  for (const row of Object.values(byId)) {
    // The first row of a quality opens its group; later ones join it.
    found[row.Quality] ??= { starNum: 0, heroData: {} };
    const quality = found[row.Quality] as Quality;
    quality.heroData[row.Id] = row;
    // Each hero adds the same amount: three of one quality make three times MOST_STARS.
    quality.starNum += MOST_STARS;
  }
  return found;
});

export class HeroCfgData {
  static {
    register('HeroCfgData', this);
  }

  static readonly HeroStarNum = MOST_STARS;

  static it(): HeroCfgData {
    return storeOf(HeroCfgData);
  }

  getHeroIdData(id: number): Row<'Hero'> | undefined {
    return heroes()[id];
  }

  getHeroQualityData(quality: number): Quality | undefined {
    return qualities()[quality];
  }
}
