// Who walks the expedition's road, and the sparks where soldiers of its camp strike.
import { ball, type Solid } from '../figures/solids';
import { cavalryIn } from './cavalry';
import type { Unit } from './Unit';

const { view, actions } = cavalryIn(
  { coat: 'purple', armour: 'gold', plume: 'red' },
  { skin: 'white', mane: 'stone', cloth: 'purple' },
);

/** A captain on a white horse. */
export const captain: Unit = { view, actions: { run: actions.run, stand: actions.stand } as Unit['actions'] };

const SPARKS = 7;
function sparks(time: number): Solid[] {
  const far = 6 + 26 * Math.sqrt(time);
  const size = 4.5 * (1 - time) + 0.6;
  return Array.from({ length: SPARKS }, (_, i) => {
    const angle = (i / SPARKS) * 2 * Math.PI + 0.4;
    return ball(
      [Math.cos(angle) * far, 26 + Math.sin(angle) * far * 0.8, 10],
      [size, size, size],
      i % 2 ? 'gold' : 'white',
      { shine: 1 },
    );
  });
}

/** The unit with what is seen where it strikes. */
export const striking = (unit: Unit): Unit => ({
  ...unit,
  actions: { ...unit.actions, hit: { frames: 5, pose: sparks } },
});
