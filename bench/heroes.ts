// What the window of all heroes costs with 200 of them: to open it, and to scroll its list.
import '#data/index';
import '#ui/utils/UIUtils';
import '#ui/framework/UIManage';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { HeroMainWnd } from '#features/heroes/HeroMainWnd';
import { type HeroObj, HeroState } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { madeTables } from '../content/sets';
import type { BenchRow } from './row';
import { measureWindow, startWindows } from './windows';

const HEROES = 200;
const OWNED = 150;
const FIRST = 1001;

/** The game's own heroes, many times over. */
function fill(): void {
  const made = madeTables();
  const heroes = made.Hero ?? [];
  const many = Array.from({ length: HEROES }, (_, i) => ({ ...heroes[i % heroes.length], Id: FIRST + i }));
  useTables({ ...made, Hero: many } as never);
  const List = many.slice(0, OWNED).map(
    ({ Id }, i): HeroObj => ({
      Id,
      Lv: 1 + (i % 60),
      Exp: 0,
      Star: i % 20,
      Power: 100 * i,
      Appoint: 0,
      State: HeroState.Standby,
      Attr: [i, i, i],
      Skills: [{ Id: 190003, Lv: 1, Exp: 0 }],
    }),
  );
  const user = advancedUser();
  takeLogin({ ...user, Hero: { ...user.Hero, List } });
}

export default {
  async run(): Promise<BenchRow[]> {
    await startWindows('CommonRes', 'HeroRes');
    fill();
    return measureWindow(
      `${HEROES} heroes`,
      () => new HeroMainWnd(),
      ({ view }) => view.lstHero,
    );
  },
};
