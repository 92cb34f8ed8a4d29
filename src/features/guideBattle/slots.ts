// Where groups stand at the beginning, whom those of a place fight, and where they march.
import { App } from '#core/hub/App';
import { ArmType } from '#protocol/index';
import type { UI_FightNewReportWnd } from '#ui/bindings/FightNewRes';
import type { Place } from './GuideFightNewUtils';

/** The places that a kind of troops takes, in this order. */
const CAVALRY = [10, 11, 2, 3, 4, 6, 1, 5, 8, 7, 9];
const OTHERS = [1, 2, 3, 5, 4, 6, 10, 11, 8, 7, 9];
export const placesFor = (type: number): readonly number[] => (type === ArmType.Cavalry ? CAVALRY : OTHERS);

/** Reinforcements come to these, whoever stands there. */
export const LATE_PLACES = [5, 4, 6, 1, 2, 3];

const FIRST_LINE = [1, 2, 3, 10, 11];
export const isFirstLine = (slot: number): boolean => FIRST_LINE.includes(slot);

/** By lane: who stands in it, and the enemies that they look for, the nearest first. */
const LANES: readonly { lane: number; slots: readonly number[]; enemies: readonly number[] }[] = [
  { lane: 1, slots: [1, 5, 8], enemies: [1, 5, 8, 2, 3, 4, 6, 10, 11, 7, 9] },
  { lane: 2, slots: [2, 4, 7], enemies: [2, 4, 7, 1, 10, 3, 5, 6, 11, 8, 9] },
  { lane: 3, slots: [3, 6, 9], enemies: [3, 6, 9, 1, 11, 2, 5, 4, 10, 8, 7] },
  { lane: 10, slots: [10], enemies: [10, 2, 4, 1, 5, 7, 3, 6, 8, 11, 9] },
  { lane: 11, slots: [11], enemies: [11, 3, 6, 1, 5, 9, 2, 4, 8, 10, 7] },
];
const laneOf = (slot: number) => LANES.find(({ slots }) => slots.includes(slot));

/** The enemy's place towards which those of a place march. */
export const goalOf = (slot: number): number => laneOf(slot)?.lane ?? slot;
export const enemiesOf = (slot: number): readonly number[] => laneOf(slot)?.enemies ?? [];

// ---- where that is -----------------------------------------------------------------------------------------------------

export type PlaceOf = (slot: number, isAttacker: boolean) => Place;

/** The layout has a mark for each; where it is mirrored, the battle isn't. */
export const placesIn =
  (view: UI_FightNewReportWnd): PlaceOf =>
  (slot, isAttacker) => {
    const mark = view.getChild(`${isAttacker ? 'atk' : 'def'}RoleBase_${slot}`);
    const { x = 0, y = 0, width = 0 } = mark ?? {};
    return { x: App.isRTFModel ? view.width - x - width : x, y };
  };
