// What the events of the world's overview carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e19001]: [marks: Field<'S2C_BigMapQuery', 'List'>];
    [e.e19002]: Tile;
    [e.e19003]: [lands: Field<'S2C_BMGangQuery', 'List'>];
  }
}
