// Lays a component out by rule from its members, so that it is orderly and usable until someone lays it out by hand.
import { type Arranged, measure } from './arrange';
import { type Box, column, FILL, type Part, type Place, row, stack } from './box';
import type { ComponentPiece, Definition } from './component';
import {
  type AnyPiece,
  drawing,
  group,
  named,
  type PagesPiece,
  type Piece,
  piece,
  type TextOptions,
  text,
} from './piece';
import { COLOR, GAP, SCREEN, type TEXT } from './style';

type Role =
  | 'mask'
  | 'frame'
  | 'back'
  | 'close'
  | 'tab'
  | 'list'
  | 'button'
  | 'dot'
  | 'text'
  | 'bar'
  | 'icon'
  | 'page'
  | 'effect';

const WINDOW = /(?:Wnd|Panel|Dialog|Window)$/;
const PICTURE = /(?:Icon|Item|Head|Box|Star|Flag|Card|Tile|Ball)(?:Small|Cell)?(?:_\d)?$/;
const BACKGROUND =
  /^(?:load|img|com|bg|black|spr)\w*B(?:g|ack)|^bg(?:Loader|ExLoader|Image)?$|^ad(?:Loader|Image)$|Bg(?:_?\d)?$/;
const TAB = /^(?:btnPage|tButton|tabBtn_|btnType_?|maxTab_|tab_)/;
const TAB_GROUP = /^(?:groupTab|tabGroup|groupPage|menuGroup|pageGroup)$/;
const TAB_PAGES = /^(?:PageIndex|tabType|PageType|Page|uiType|scienceType)$/;
const FRAMES = ['CommonWindow', 'CommonFullScreenWnd', 'CommonTabWindow', 'VersionPanel'];
const EMPTY_TEXT = /^(?:no(?:Data|Date|Tip|Mail|ne)|doData)/;
const EMPTY_PAGE = /^(?:IsNone|NoData|ShowNone|NoRankFlag)$/;

interface Item {
  name: string;
  role: Role;
  piece: Piece;
  w: number;
  h: number;
}

/** Members by their role, and what their controllers seem to do. */
class Parts {
  readonly items: Item[] = [];
  readonly controllers = new Map<string, PagesPiece>();
  readonly groups: string[] = [];

  constructor(members: Record<string, AnyPiece>) {
    for (const [name, member] of Object.entries(members)) {
      const { kind } = member.member;
      if (kind === 'controller') this.controllers.set(name, member as PagesPiece);
      else if (kind === 'group') this.groups.push(name);
      else if (kind !== 'transition' && kind !== 'same') this.items.push(itemOf(name, member as Piece));
    }
  }

  of(...roles: Role[]): Item[] {
    return this.items.filter(({ role }) => roles.includes(role));
  }

  page(pattern: RegExp, ...pages: number[]) {
    const found = [...this.controllers].find(([name]) => pattern.test(name));
    return found && { show: found[1](...pages) };
  }
}

function itemOf(name: string, member: Piece): Item {
  const size = measure(member());
  return { name, piece: member, role: roleOf(name, member, size), ...size };
}

function roleOf(name: string, { member }: Piece, { w, h }: { w: number; h: number }): Role {
  const of = 'of' in member ? member.of : undefined;
  if (of && FRAMES.includes(of.name)) return 'frame';
  if (/mask/i.test(name)) return 'mask';
  if (/^(?:btn)?close/i.test(name)) return 'close';
  if (member.kind === 'list') return 'list';
  if (member.kind === 'text' || member.kind === 'richText' || member.kind === 'input') return 'text';
  if (TAB.test(name)) return 'tab';
  if (/^redDot|RedDot$/.test(name)) return 'dot';
  if (!of && BACKGROUND.test(name)) return 'back';
  if (!of && member.kind === 'component') return 'effect';
  if (of?.kind === 'progressBar' || of?.kind === 'slider') return 'bar';
  if (of?.kind === 'button' && w > 1.4 * h) return 'button';
  return h > 220 ? 'page' : w > 320 ? 'bar' : 'icon';
}

export function defaultLayout(definition: Definition, members: Record<string, AnyPiece>): Box {
  const parts = new Parts(members);
  const box = rootOf(definition, parts);
  const movies = Object.values(members).filter(
    ({ member }) => member.kind === 'transition',
  ) as unknown as (() => Box)[];
  return stack({ w: measure(box).w, h: measure(box).h }, box, ...movies);
}

function rootOf({ kind, name }: Definition, parts: Parts): Box {
  if (kind === 'progressBar' || kind === 'slider') return barLayout(parts);
  if (kind === 'label') return labelLayout(parts);
  if (kind === 'button') return buttonLayout(parts);
  if (WINDOW.test(name) || parts.of('frame').length > 0) return windowLayout(parts);
  const small = parts.of('list', 'page', 'button', 'bar').length === 0 && parts.items.length <= 8;
  return small && PICTURE.test(name) ? pictureLayout(parts, 104) : cellLayout(parts);
}

// ---- small things ----------------------------------------------------------------------------------------------

const own = (name: string, options: TextOptions): Part => named(text, name)(options);

function barLayout(parts: Parts): Box {
  const fill = piece({ kind: 'drawing' }, () => drawing({ fill: COLOR.jade, radius: 10, ...FILL }));
  const texts = parts
    .of('text')
    .map(({ piece: place }) => (place as Piece<TextOptions>)({ style: 'light', at: 'center', ...FILL }));
  return stack(
    { w: 360, h: 28 },
    drawing({ fill: COLOR.night, radius: 12, ...FILL }),
    named(fill, 'bar'),
    ...texts,
  );
}

function labelLayout(parts: Parts): Box {
  return stack({ w: 300, h: 44 }, own('title', { style: 'heading', at: 'center', ...FILL }), ...rest(parts));
}

function buttonLayout(parts: Parts): Box {
  if (parts.of('icon', 'back', 'effect').length > 0)
    return pictureLayout(
      parts,
      96,
      own('title', { style: 'light', at: 'center', left: 0, right: 0, bottom: 0 }),
    );
  const back = drawing({ fill: COLOR.brown, line: 3, lineColor: COLOR.gold, radius: 14, ...FILL });
  return stack(
    { w: 176, h: 64 },
    back,
    own('title', { style: 'button', size: 24, at: 'center', ...FILL }),
    ...rest(parts),
  );
}

/** Pictures over each other, texts below, red dots in the corner. */
function pictureLayout(parts: Parts, side: number, title?: Part): Box {
  const over = (items: Item[]) => items.map(({ piece: place }) => (place as Piece<Place>)(FILL));
  return stack(
    { w: side, h: side },
    ...over(parts.of('back', 'icon', 'effect', 'mask')),
    ...(title ? [title] : []),
    ...rest(parts),
  );
}

/** What a small component has besides its main look. */
function rest(parts: Parts): Part[] {
  const texts = parts.of('text').map(({ piece: place }, i) =>
    (place as Piece<TextOptions>)({
      style: 'light',
      size: 20,
      at: 'center',
      left: 0,
      right: 0,
      ...(i % 2 ? { top: 24 * (i >> 1) } : { bottom: 24 * (i >> 1) }),
    }),
  );
  return [...texts, ...corner(parts)];
}

function corner(parts: Parts): Part[] {
  const shown = parts.page(/^ShowRed(?:Dot|Hot|hot)$/, 1);
  return parts
    .of('dot')
    .map(({ piece: place }) => (place as ComponentPiece)({ right: -8, top: -8, ...shown }));
}

// ---- rows, cells and windows ---------------------------------------------------------------------------------------

function cellLayout(parts: Parts): Box {
  const body = contentOf(parts, 650 - 2 * GAP.near);
  const { h } = measure(body);
  const back = drawing({ fill: COLOR.parchment, line: 2, lineColor: 0xc9a566, radius: 10, ...FILL });
  return stack(
    { w: 650, h: Math.max(72, h + 2 * GAP.near) },
    back,
    ...backs(parts),
    stack({ ...FILL, pad: GAP.near }, spread(body)),
    ...corner(parts),
  );
}

const spread = (box: Box): Box => ({ ...box, place: { ...box.place, ...FILL } });

const backs = (parts: Parts): Part[] =>
  parts.of('back', 'mask', 'effect').map(({ piece: place }) => (place as Piece<Place>)(FILL));

function windowLayout(parts: Parts): Box {
  const [frame] = parts.of('frame');
  const full = !frame || frame.h > 1000;
  const body = contentOf(parts, full ? 710 : 630);
  const height = full ? SCREEN.h : Math.min(1180, Math.max(380, measure(body).h + 150));
  const room = full
    ? { left: 20, right: 20, top: 130, bottom: 30 }
    : { left: 30, right: 30, top: 100, bottom: 40 };
  const inside = stack(
    full ? { ...FILL } : { w: 690, h: height },
    ...(frame ? [(frame.piece as ComponentPiece)(FILL)] : []),
    { ...body, place: { ...body.place, ...room } },
    ...parts.of('close').map(({ piece: place }) => (place as ComponentPiece)({ right: 12, top: 12 })),
    ...corner(parts),
  );
  return stack(SCREEN, ...backs(parts), inside);
}

/** Tabs, icons beside texts, bars, lists and pages in the room that is left, buttons. */
function contentOf(parts: Parts, width: number): Box {
  const place = (items: Item[]): Part[] => items.map(({ piece: make }) => make());
  const pages = parts.of('page');
  const lists = parts.of('list').map(({ piece: make }) => (make as Piece<Place>)({ grow: true, h: 150 }));
  const rows = [
    tabsOf(parts),
    ...inRows(place(parts.of('icon')), width),
    ...textsOf(parts),
    ...inRows(place(parts.of('bar')), width),
    ...(lists.length > 2
      ? chunks(lists, 2).map((pair) => row({ gap: GAP.near, grow: true }, ...pair))
      : lists),
    pages.length > 0 &&
      stack({ grow: true, h: Math.min(600, Math.max(...pages.map(({ h }) => h))) }, ...pagesOf(parts, pages)),
    ...inRows(place(parts.of('button')), width),
  ].filter((box) => box !== false && box !== undefined) as Part[];
  return column({ gap: GAP.near, justify: 'center' }, ...rows, ...emptyGroups(parts));
}

function tabsOf(parts: Parts): Part | undefined {
  const tabs = parts.of('tab').sort((a, b) => a.name.localeCompare(b.name));
  if (tabs.length === 0) return undefined;
  const controller = [...parts.controllers].find(([name]) => TAB_PAGES.test(name))?.[1];
  const boxes = tabs.map(({ piece: make }, i) =>
    (make as ComponentPiece)({ grow: true, w: 80, ...(controller && { tab: controller(i) }) }),
  );
  const bar = row({ gap: GAP.tight }, ...boxes);
  const name = parts.groups.find((other) => TAB_GROUP.test(other));
  return name ? named(group, name)(bar) : bar;
}

const emptyGroups = (parts: Parts): Part[] =>
  parts.groups
    .filter((name) => !TAB_GROUP.test(name) || parts.of('tab').length === 0)
    .map((name) => named(group, name)(stack({ w: 0, h: 0 })));

/** Pages lie over each other; the tabs choose one. */
function pagesOf(parts: Parts, pages: Item[]): Part[] {
  return pages.map(({ piece: make }, i) =>
    (make as ComponentPiece)({ ...FILL, ...(pages.length > 1 && parts.page(TAB_PAGES, i)) }),
  );
}

function textsOf(parts: Parts): Part[] {
  const texts = parts.of('text').map(({ name, piece: make }) => {
    const options = EMPTY_TEXT.test(name) ? { at: 'center' as const, ...parts.page(EMPTY_PAGE, 1) } : {};
    return (make as Piece<TextOptions>)({ style: styleOf(name), w: 100, grow: true, ...options });
  });
  const columns = texts.length > 24 ? 3 : texts.length > 3 ? 2 : 1;
  return chunks(texts, columns).map((line) => row({ gap: GAP.near }, ...line));
}

function styleOf(name: string): keyof typeof TEXT {
  return /(?:title|name)/i.test(name) ? 'heading' : 'body';
}

function inRows(boxes: Part[], width: number): Part[] {
  const rows: Part[][] = [];
  let left = 0;
  for (const box of boxes) {
    const { w } = measure(typeof box === 'function' ? box() : box);
    if (w + GAP.near > left || rows.length === 0) {
      rows.push([]);
      left = width;
    }
    rows.at(-1)?.push(box);
    left -= w + GAP.near;
  }
  return rows.map((boxesOfRow) => row({ gap: GAP.near, justify: 'center' }, ...boxesOfRow));
}

function chunks<T>(items: T[], size: number): T[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, i) =>
    items.slice(i * size, (i + 1) * size),
  );
}

/** Children in the order of the members, decoration first: members listed later lie above. */
export function inMemberOrder(arranged: Arranged, members: string[]): Arranged {
  const rank = ({ name }: { name?: string }) => (name === undefined ? -1 : members.indexOf(name));
  const order = arranged.children
    .map((child, index) => ({ child, index }))
    .sort((a, b) => rank(a.child) - rank(b.child));
  const now = new Map(order.map(({ index }, place) => [index, place]));
  const children = order.map(({ child }) =>
    child.group === undefined ? child : { ...child, group: now.get(child.group) },
  );
  return { ...arranged, children };
}
