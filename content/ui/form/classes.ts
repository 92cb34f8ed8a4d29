// Writes the typed view classes of a package.
import type { Definition } from './component';
import type { AnyPiece } from './pages';

/**
 * Superclass of the generated class for each kind. `satisfies` makes a kind without an entry here
 * a type error, while the values stay plain strings.
 */
const BASES = {
  component: 'ComponentView',
  button: 'ButtonView',
  label: 'LabelView',
  progressBar: 'ProgressBarView',
  slider: 'SliderView',
} satisfies Record<Definition['kind'], string>;

const TYPES = {
  component: 'Component',
  picture: 'Picture',
  drawing: 'Drawing',
  text: 'TextView',
  richText: 'RichText',
  input: 'InputText',
  loader: 'Loader',
  list: 'List',
  group: 'Group',
  controller: 'Controller',
  transition: 'Transition',
} as const;

/**
 * The body is made first, because the import lines are found by searching its text.
 */
export function viewClasses(name: string, id: string, definitions: Definition[]): string {
  const classes = definitions.map(viewClass);
  const body = classes.join('\n');
  // Finds types by how they stand in the generated text: after a colon or after `extends`. The
  // `\b` keeps `Component` from matching inside `ComponentView`.
  const used = (names: readonly string[]) =>
    names.filter((type) => new RegExp(`(?:: |extends )${type}\\b`).test(body)).sort();
  const types = used(Object.values(TYPES));
  // Views of other packages appear as `: Other.UI_X` or `List<Other.UI_X>`. They are imported as
  // types, which vanish at run time, so packages may refer to each other in a circle.
  const packages = [...new Set([...body.matchAll(/(?:: |<)(\w+)\.UI_/g)].map(([, other]) => other))].sort();
  return [
    `// View classes of ${name}, made from content/ui/${name} by \`npm run content\`.`,
    ...(types.length > 0 ? [`import type { ${types.join(', ')} } from '#kit/index';`] : []),
    `import { ${['binderOf', ...used(Object.values(BASES))].join(', ')} } from '#ui/framework/viewClasses';`,
    ...packages.map((other) => `import type * as ${other} from './${other}';`),
    '',
    `export const ${name}Binder = binderOf('${name}', '${id}');`,
    '',
    body,
  ].join('\n');
}

function viewClass(definition: Definition): string {
  const { kind, name, id, members } = definition;
  const fields = Object.entries(members).map(
    ([field, piece]) => `  ${fieldOf(field, piece.member, definition)}\n`,
  );
  return [
    `export class UI_${name} extends ${BASES[kind]} {\n`,
    `  static { ${definition.package}Binder.add(this, '${name}', '${id}'); }\n`,
    ...fields,
    '}\n',
  ].join('');
}

/**
 * `declare` states a type and emits no property. A member that is the same as another becomes a
 * getter: `b` as `a` gives `get b() { return this.a; }`.
 */
function fieldOf(name: string, member: AnyPiece['member'], owner: Definition): string {
  if (member.kind !== 'same') return `declare ${name}: ${typeOf(member, owner)};`;
  const other = owner.members[member.as]?.member;
  // An alias must point to a real member; an alias of an alias is refused too.
  if (!other || other.kind === 'same')
    throw new Error(`${owner.url}: ${name} is the same as a member that isn't there.`);
  return `get ${name}(): ${typeOf(other, owner)} { return this.${member.as}; }`;
}

/**
 * A list with a known row gives `List<UI_Cell>`, a nested component gives its own view class, and
 * the rest falls back to the plain type of its kind.
 */
function typeOf(member: Exclude<AnyPiece['member'], { kind: 'same' }>, owner: Definition): string {
  if ('row' in member && member.row) return `List<${viewOf(member.row, owner)}>`;
  const of = 'of' in member ? member.of : undefined;
  return of ? viewOf(of, owner) : TYPES[member.kind];
}

const viewOf = (definition: Definition, owner: Definition): string =>
  definition.package === owner.package
    ? `UI_${definition.name}`
    : `${definition.package}.UI_${definition.name}`;

/** Makes all view classes known, in the order of the packages. */
export function bindingIndex(packages: string[]): string {
  return [
    '// All view classes, made by `npm run content`.',
    ...packages.map((name) => `import { ${name}Binder } from './${name}';`),
    '',
    `export const binders = [${packages.map((name) => `${name}Binder`).join(', ')}];`,
    '',
  ].join('\n');
}
