// The posts of the city's buildings: which there are, and which have room for a hero.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { parseJson } from '#core/runtime/parseJson';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { counted } from '#data/counted';
import { FunOpen } from '#data/progress/FunOpen';
import { type RedPoint, redPoint } from '#data/redPoint';
import { storeOf } from '#data/stores';
import type { BuildType } from '#protocol/index';
import { FunOpenType } from '#types/features';

export interface Post {
  appointCfg: Row<'Appoint'>;
  attrNameData: readonly string[];
  /** For each slot the level of the building that opens it. */
  levelData: readonly number[];
}

/** Written as a list, or as an object by the number of the slot. */
const bySlot = (cell: string): readonly number[] => Object.assign([], parseJson(cell));

type Posts = Readonly<Record<string, Post>>;

const posts = fromTable('Appoint', {} as Posts, ({ byId }) =>
  Object.fromEntries(
    Object.values(byId).map((row): [number, Post] => [
      row.Id,
      { appointCfg: row, attrNameData: listCell(row.AttrNames), levelData: bySlot(row.Level) },
    ]),
  ),
);

const pages = fromTable('Appoint', {} as Readonly<Record<string, Posts>>, () => {
  const byPage: Record<string, Record<string, Post>> = {};
  for (const [id, post] of Object.entries(posts())) {
    const page = post.appointCfg.WRType;
    byPage[page] = { ...byPage[page], [id]: post };
  }
  return byPage;
});

export class AppointData {
  static {
    register('AppointData', this);
  }

  static it(): AppointData {
    return storeOf(AppointData);
  }

  getAppointIdData(id: BuildType): Post | undefined {
    return posts()[id];
  }

  getAllAppointIdData(): Posts {
    return posts();
  }

  getAppointTypeData(page: number): Posts {
    return pages()[page] ?? {};
  }

  getAllAppointTypeData(): Readonly<Record<string, Posts>> {
    return pages();
  }

  /** By post: how many heroes could take it. */
  getRPData(): Readonly<Record<string, RedPoint>> {
    return FunOpen.it().IsFunOpen(FunOpenType.TYPE_1012) ? this.emptySlots() : {};
  }

  getAppointMainCityTypeValue(type: BuildType): boolean {
    return this.getRPData()[type]?.redState ?? false;
  }

  /** Open ones; none while every hero has a post. */
  private readonly emptySlots = counted(['player', 'heroes', 'city'], (): Record<string, RedPoint> => {
    const levels = App.M?.getAllBuildTypeMaxLv() ?? {};
    const appointed = App.P.getAppoints();
    const canFill = App.P.getHeroData().getHasAppointHeroState();
    return Object.fromEntries(
      Object.entries(posts()).map(([id, { levelData }]) => {
        const open = levelData.filter(
          (level, slot) => (levels[id] ?? 0) >= level && appointed[id]?.[slot] === 0,
        );
        return [id, redPoint(canFill ? open.length : 0)];
      }),
    );
  });
}
