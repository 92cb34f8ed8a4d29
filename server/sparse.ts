// The servers leave out fields that are 0 or empty, at any depth: the client takes a missing one for that.

/**
 * Here it says something else: no defence left, no monsters any more, a free draw, a friend whom nobody has helped, a side
 * without merits.
 */
const TELLING = new Set([
  ...['Def', 'Monster', 'FlagMap', 'TarInfo', 'CWAtt', 'CWDef'],
  // Of these the client keeps what it has while they are missing.
  ...['AutoMonster', 'AutoMonsterCom', 'Recharge2', 'SHeroGift'],
]);
/** Names that are missing in this message keep their value. */
const WHOLE = 'S2C_Attr';

/** What goes out for a message. */
export const sparse = <Message extends object>(name: string, message: Message): Message =>
  name === WHOLE ? message : (withoutNothing(message) as Message);

/** Places in lists stay, and so does what a map holds by id: a post that is known to be free, say. */
function withoutNothing(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutNothing);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, field]) => [name, withoutNothing(field)] as const);
  return Object.fromEntries(
    fields.filter(([name, field]) => !isField(name) || TELLING.has(name) || !isNothing(field)),
  );
}

const isField = (name: string): boolean => /^[A-Z]/.test(name);

const isNothing = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0);
