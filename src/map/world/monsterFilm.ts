// Monsters whose kind has a film of its own: pictures by the names "MMovie_4_001", "MMovie_4_002" …
import { csvMgr } from '#core/tables/csvMgr';
import { resources } from '#engine/index';

const MOST = 99;
/** By kind of monster. */
const films = new Map<number, readonly string[]>();

function findFilm(kind: number): string[] {
  const pictures: string[] = [];
  while (pictures.length < MOST) {
    const next = `MMovie_${kind}_${String(pictures.length + 1).padStart(3, '0')}`;
    if (!resources.has(next)) break;
    pictures.push(next);
  }
  return pictures;
}

/** Whether its figure moves: "Monster_4_001", "Monster_4_002" … */
export const hasFigure = (id: number): boolean =>
  resources.has(`Monster_${csvMgr.getDataById('WorldMapMonster', id)?.Res ?? 0}_001`);

/** Of a row of table WorldMapMonster; empty for those who are a picture or a figure. */
export function monsterFilm(id: number): readonly string[] {
  const kind = csvMgr.getDataById('WorldMapMonster', id)?.Type ?? 0;
  const film = films.get(kind) ?? findFilm(kind);
  films.set(kind, film);
  return film;
}
