// Heroes, small and large, and the divine beasts.
import { UI_ComGodBestIcon, UI_ComHeroIcon, UI_ComHeroIconSmall } from '#ui/bindings/CommonRes';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComGodBeastIcon } from '#ui/common/icons/ComGodBeastIcon';
import { Board } from './Board';
import { make } from './make';

/**
 * Builds one page with small hero icons, hero cards and beasts. Each helper wraps a fresh view,
 * gives it its data and returns the view, which the page hangs in loops under three headings.
 */
const HEROES = [1001, 1006, 1007, 1010, 1013, 1016, 1019, 1021, 1022, 1024];

/**
 * The three show flags are set before setData, so they already stand when the data arrives.
 */
function small(id: number, level: number, star: number): UI_ComHeroIconSmall {
  const made = CHeroItemIcon.on(make(UI_ComHeroIconSmall));
  made.isShowName = made.isShowLevel = made.isShowType = true;
  made.setData(id, false, level, star);
  return made.view;
}

function card(id: number): UI_ComHeroIcon {
  const made = CHeroIcon.on(make(UI_ComHeroIcon));
  made.setData(id);
  return made.view;
}

function beast(id: number, isUnlocked: boolean): UI_ComGodBestIcon {
  const made = ComGodBeastIcon.on(make(UI_ComGodBestIcon));
  made.setData(id, isUnlocked);
  return made.view;
}

export const heroes: Record<string, () => Board> = {
  heroes() {
    const board = new Board().heading('Small');
    // Level and star grow with the place in the list: the first hero gets level 1 and star 0, the
    // tenth 1 + 9 * 12 = 109 and 18. The 36 keeps room below for the names.
    for (const [place, id] of HEROES.entries()) board.add(small(id, 1 + place * 12, place * 2), '', 36);
    board.heading('Cards: owned, and still to be called');
    for (const id of [1001, 1006, 1019, 1024]) board.add(card(id));
    board.heading('Beasts');
    // Beasts 1 to 4 are passed as unlocked, 5 and 6 as locked.
    for (const id of [1, 2, 3, 4, 5, 6]) board.add(beast(id, id < 5));
    return board;
  },
};
