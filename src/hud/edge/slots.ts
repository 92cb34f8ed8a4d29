// Where the icons at the right edge stand: in columns of four from the edge inwards. The shop heads the first column,
// the first recharge the second. Activities take turns in one place, gifts in another.
import { HUDMenuType as Icon } from '#types/cdef/screens';

const ROWS = 4;
const RECHARGE_SLOT = 4;

export type Turns = 'activities' | 'gifts';

const TURNS: { [Type in Icon]?: Turns } = {
  [Icon.Type_4]: 'activities',
  [Icon.Type_11]: 'activities',
  [Icon.Type_12]: 'activities',
  [Icon.Type_2]: 'activities',
  [Icon.Type_22]: 'activities',
  [Icon.Type_5]: 'activities',
  [Icon.Type_10]: 'gifts',
  [Icon.Type_19]: 'gifts',
};

export interface Placed<T> {
  column: number;
  row: number;
  /** Those that take turns there; the first is seen first. */
  icons: T[];
  turns?: Turns;
}

/** The activities' icon, where there is one, leads those that take turns with it. */
export function placeIcons<T extends { buttonType: Icon }>(icons: readonly T[]): Placed<T>[] {
  const slots: { icons: T[]; turns?: Turns }[] = [];
  const find = (type: Icon): T[] => icons.filter(({ buttonType }) => buttonType === type).slice(0, 1);
  const [shop, recharge, welfare, hub] = [Icon.Type_8, Icon.Type_14, Icon.Type_3, Icon.Type_4].map(find);
  slots[0] = { icons: shop ?? [] };
  if (recharge?.length) slots[RECHARGE_SLOT] = { icons: recharge };
  let next = 1;
  const take = (taken: T[], turns?: Turns): void => {
    if (next === RECHARGE_SLOT && slots[next]) next++;
    slots[next++] = { icons: taken, turns };
  };
  if (welfare?.length) take(welfare);
  if (hub?.length) take(hub, 'activities');
  const fixed = [...(shop ?? []), ...(recharge ?? []), ...(welfare ?? []), ...(hub ?? [])];
  for (const icon of icons) {
    if (fixed.includes(icon)) continue;
    const turns = TURNS[icon.buttonType];
    const shared = turns && slots.find((slot) => slot?.turns === turns);
    if (shared) shared.icons.push(icon);
    // Without the activities' icon there is no place for activities.
    else if (turns !== 'activities') take([icon], turns);
  }
  return inColumns(slots);
}

/** Empty places before the first icon take no room; later ones do. */
function inColumns<T>(slots: { icons: T[]; turns?: Turns }[]): Placed<T>[] {
  const placed: Placed<T>[] = [];
  let [column, row] = [0, 0];
  for (let index = 0; index < slots.length; index++) {
    const slot = slots[index];
    if (slot?.icons.length) placed.push({ column, row, ...slot });
    if ((index + 1) % ROWS === 0) {
      if (placed.length > 0) column++;
      row = 0;
    } else if (placed.length > 0) row++;
  }
  return placed;
}
