// What the servers say is spare: fields that are 0 or empty are left out, at any depth.

/** Those that say something then: no defence left, no monsters any more, a free draw, a friend whom nobody has helped. */
const TELLING = new Set(['Def', 'Monster', 'FlagMap', 'TarInfo']);
/** Its names that are missing keep their value. */
const WHOLE = 'S2C_Attr';

export const sparse = <Message extends object>(name: string, message: Message): Message =>
  name === WHOLE ? message : (spare(message) as Message);

/** Places in lists stay. */
function spare(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(spare);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, field]) => [name, spare(field)] as const);
  return Object.fromEntries(fields.filter(([name, field]) => TELLING.has(name) || !isNothing(field)));
}

const isNothing = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0);
