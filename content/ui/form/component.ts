// A component of a UI package: its id, its members and its layout. View class, binder entry and package
// description are all made from this.
import type {
  ChildDescription,
  ComponentDescription,
  ComponentKind,
  NestedDescription,
} from '#kit/description';
import { idFrom } from '../packages';
import { type Arranged, arrange } from './arrange';
import { type Box, type PageSet, stack } from './box';
import { defaultLayout } from './defaultLayout';
import { type AnyPiece, named, type PagesPiece, pages } from './pages';
import { loader } from './pictures';
import { isSpare, type Look, leaf, type Piece, piece } from './piece';
import { colourFor, member, type Purpose } from './purposes';
import { text, type Words } from './texts';

export type Members = Record<string, AnyPiece>;
type Pages<M extends Members> = { [K in keyof M]: M[K] extends PagesPiece ? K : never }[keyof M];

export type Settings = Partial<
  Pick<
    ComponentDescription,
    'opaque' | 'overflow' | 'scroll' | 'followHeight' | 'button' | 'bar' | 'pivot' | 'price'
  >
>;

/** What a component can be told where it is used. */
export interface InstanceOptions<Controller extends string = string> extends Look {
  title?: Words;
  icon?: string;
  selected?: true;
  /** Start pages of its controllers. */
  start?: Partial<Record<Controller, number>>;
  /** What a button is for, which decides its colour; most say it by their names. */
  purpose?: Purpose;
  /** What is inside is made when a page first shows it, and code waits for that, too. */
  late?: true;
  /** Switches to this page when tapped, and looks selected on it. */
  tab?: PageSet;
}

export interface ComponentPiece<Controller extends string = string>
  extends Piece<InstanceOptions<Controller>> {
  readonly definition: Definition;
}

type Layout<M extends Members> = (members: M) => Box;

export class Definition {
  /** Set when its package is read. */
  package = '';
  name = '';
  packageId = '';
  private arranged?: Arranged;

  constructor(
    readonly kind: ComponentKind,
    private readonly ownId: string | undefined,
    readonly members: Members,
    private readonly layout: Layout<Members> | undefined,
    readonly settings: Settings,
  ) {}

  get url(): string {
    if (!this.name) {
      const members = Object.keys(this.members).join(', ');
      throw new Error(`Export component ${this.ownId ?? ''} (${members}): it stands in others.`);
    }
    return `ui://${this.package}/${this.name}`;
  }

  get id(): string {
    return this.ownId ?? idFrom(this.url);
  }

  /** Nobody has laid it out yet. */
  get isByRule(): boolean {
    return this.layout === undefined && Object.keys(this.members).length > 0;
  }

  /** Laid out on first use. */
  get laidOut(): Arranged {
    if (!this.arranged) {
      const members = Object.fromEntries(
        Object.entries(this.members).map(([name, piece]) => [name, member(piece, name)]),
      );
      const arranged = arrange(this.layout ? this.layout(members) : defaultLayout(this, members));
      this.arranged = { ...arranged, children: [...arranged.children, ...this.spares()] };
    }
    return this.arranged;
  }

  private spares(): ChildDescription[] {
    const spares = Object.entries(this.members).flatMap(([name, look]) =>
      isSpare(look) ? [named(look, name)({ left: 0, top: 0, w: 1, h: 1, hidden: true })] : [],
    );
    return arrange(stack({ w: 1, h: 1 }, ...spares)).children;
  }
}

type Parts<M extends Members> = [members?: M, layout?: (members: M) => Box, settings?: Settings];

/** With members only, the layout is made from them by rule. */
interface Make {
  <const M extends Members>(...parts: Parts<M>): ComponentPiece<Extract<Pages<M>, string>>;
  /** By this id servers and other programs know it. */
  <const M extends Members>(id: string, ...parts: Parts<M>): ComponentPiece<Extract<Pages<M>, string>>;
}

const maker = (kind: ComponentKind) =>
  ((...given: [string, ...Parts<Members>] | Parts<Members>) => {
    const [id, ...parts] = typeof given[0] === 'string' ? given : [undefined, ...given];
    const [members = {}, layout, settings = {}] = parts as Parts<Members>;
    return pieceOf(new Definition(kind, id as string | undefined, members, layout, settings));
  }) as unknown as Make;

function pieceOf(definition: Definition): ComponentPiece {
  const of = { kind: 'component', of: definition } as const;
  const place = piece<InstanceOptions>(of, (options) => {
    const { title, icon, selected, purpose, start: pages, late, tab, ...look } = options;
    const start = purpose ? { ...colourFor(purpose, of), ...pages } : pages;
    const nested: NestedDescription = {
      src: definition.url,
      ...(title !== undefined && { title }),
      ...(icon !== undefined && { icon }),
      ...(selected && { selected }),
      ...(start && { controllers: start as Record<string, number> }),
      ...(late && { late }),
      ...(tab && { tab: { controller: tab.controller, page: tab.pages[0] ?? 0 } }),
    };
    const { w, h, hanging } = definition.laidOut;
    const isButton = definition.kind === 'button';
    const scrolls = definition.settings.overflow === 'scroll';
    return leaf(
      'component',
      look,
      { component: nested },
      { width: w, height: h, isButton, hangs: hanging.length > 0, scrolls },
    );
  });
  return Object.assign(place, { definition });
}

export const component = maker('component');
export const button = maker('button');
export const label = maker('label');
export const bar = maker('progressBar');
export const slider = maker('slider');

type OwnPart = 'title' | 'icon' | 'bar' | 'knob';

/** A part that a button, label, bar or slider drives itself: `own('bar', picture('CommonRes/barGold'))`. */
export const own = <P extends Piece>(part: OwnPart, look: P): P => named(look, part);

export const title = own('title', text);
export const icon = own('icon', loader);

/** Whether the button is selected: `picture('CommonRes/tabOn')({ show: selected('yes') })`. */
export const selected = named(pages('no', 'yes'), 'selected');
