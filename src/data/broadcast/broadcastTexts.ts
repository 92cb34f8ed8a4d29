// What the world is told, by the number of the news. Names of players and alliances come as they were written.
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { parseJson } from '#core/runtime/parseJson';
import { csvMgr } from '#core/tables/csvMgr';
import type { TextKey } from '#ui/bindings/texts';
import { itemInfo } from '../items/itemInfo';
import { getQualityString } from '../items/names';
import { MilestoneData } from '../milestones/MilestoneData';

type News = Readonly<Record<string, unknown>>;

const isObject = (value: unknown): value is News => typeof value === 'object' && value !== null;

const written = (news: News, name: string): string => {
  const value = news[name];
  return typeof value === 'string' || typeof value === 'number' ? playerText(String(value)) : '';
};

/** Members are told with their alliance. */
const withAlliance = (news: News, ofMember: TextKey, ofOther: TextKey, what: string): string => {
  const [code, name] = [written(news, 'GangCode'), written(news, 'Name')];
  return code ? LMgr.Targs(ofMember, code, name, what) : LMgr.Targs(ofOther, name, what);
};

function recruit(news: News): string {
  const hero = csvMgr.getCsvData('Hero')?.[Number(news.CId)];
  const name = hero ? getQualityString(LMgr.TC(hero.Name), hero.Quality + 1) : '';
  return withAlliance(news, 50506, 50508, name);
}

function milestone(news: News | number, id: TextKey): string | null {
  const reached = MilestoneData.it().getSortMilestoneIdData(Number(isObject(news) ? news.Id : news));
  return reached ? LMgr.Targs(id, reached.sortDes[0] ?? '') : null;
}

function gift(news: News): string {
  const pairs = Array.isArray(news.Item) ? news.Item : [];
  const items = pairs.map((pair) => {
    const [id, amount] = Array.isArray(pair) ? pair : [];
    const item = itemInfo(Number(id));
    return item ? `${LMgr.TC(item.row.Name)}*${Number(amount)}` : '';
  });
  const [code1, name1, code2, name2] = ['GangCode1', 'Name1', 'GangCode2', 'Name2'].map((name) =>
    written(news, name),
  ) as [string, string, string, string];
  const text = code1 ? (code2 ? 50547 : 50548) : code2 ? 50549 : 50550;
  const people = [code1, name1, code2, name2].filter((word, i) => i % 2 === 1 || word);
  return LMgr.Targs(text, ...people, items.join(','));
}

function conquest(news: News): string {
  const city = csvMgr.getCsvData('FamousCity')?.[Number(news.FamousCityId)];
  return city ? LMgr.Targs(21711, written(news, 'GangName'), LMgr.TC(city.Name)) : '';
}

const TEXTS: Readonly<Record<number, (news: News) => string | null>> = {
  50506: recruit,
  50540: (news) => withAlliance(news, 50541, 50540, LMgr.TC(written(news, 'Des'))),
  50542: (news) => {
    const packet = isObject(news.RedLog) ? news.RedLog : {};
    return withAlliance(news, 50543, 50542, LMgr.TC(written(packet, 'Txt')));
  },
  50547: gift,
  21711: conquest,
};

/** Null where nothing can be told. */
export function broadcastText(id: number, args: readonly string[] = []): string | null {
  if (args.length === 0) return LMgr.byNumber(id);
  const news = parseJson(args[0]);
  // They may bring the milestone's id alone.
  if (id === 50545 || id === 50546) return milestone(news as News | number, id);
  return isObject(news) ? (TEXTS[id]?.(news) ?? (id in TEXTS ? null : '')) : null;
}
