// Lays a component out by rule from its members, so that it is orderly and usable until someone lays it out by hand.
import { measure } from './arrange';
import { type Box, column, FILL, type FlowOptions, type Part, type Place, row, stack } from './box';
import type { ComponentPiece, Definition } from './component';
import { type AnyPiece, group, named, type PagesPiece } from './pages';
import { field, picture } from './pictures';
import type { Piece } from './piece';
import { GAP, SCREEN, type TEXT } from './style';
import { type TextOptions, text } from './texts';

/**
 * Decides where a member goes in the layout. Each item has exactly one role, so the layouts can
 * collect by role without placing an item twice.
 */
type Role =
  | 'mask'
  | 'area'
  | 'field'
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
  | 'page';

/** Names tell what a member is for where its kind doesn't. */
const NAMES = {
  window: /(?:Wnd|Panel|Dialog|Window)$/,
  picture: /(?:Icon|Item|Head|Box|Star|Flag|Card|Tile|Ball)(?:Small|Cell)?(?:_\d)?$/,
  frame: /^(?:Common(?:Window|FullScreenWnd|TabWindow)|VersionPanel)$/,
  back: /^(?:load|img|com|bg|black|spr)\w*B(?:g|ack)|^bg(?:Loader|ExLoader|Image)?$|^ad(?:Loader|Image)$|Bg(?:_?\d)?$/,
  /** What darkens the map behind a window; other masks belong to menus that code opens. */
  mask: /^(?:bgMask|sprMask|maskBg|maskObj)$/,
  tab: /^(?:btnPage|tButton|tabBtn_|btnType_?|maxTab_|tab_)/,
  tabGroup: /^(?:groupTab|tabGroup|groupPage|menuGroup|pageGroup)$/,
  tabPages: /^(?:PageIndex|tabType|PageType|Page|uiType|scienceType)$/,
  emptyText: /^(?:no(?:Data|Date|Tip|Mail|ne)|doData)/,
  emptyPage: /^(?:IsNone|NoData|ShowNone|NoRankFlag)$/,
  dotPage: /^ShowRed(?:Dot|Hot|hot)$/,
};

/**
 * Width of a row in px, also the width at which its icons and buttons wrap and the assumed size of
 * a list whose row is unknown.
 */
const ROW = 640;
const DIALOG = 690;

/** Whatever the kind of a member takes. */
interface Options extends Place {
  /**
   * Lets one call shape serve every kind of member, at the price that misspelt options aren't
   * caught by the type check.
   */
  [option: string]: unknown;
}

/**
 * A member that takes up room, with the size it has when placed without options.
 */
interface Item {
  name: string;
  role: Role;
  place: Piece<Options>;
  w: number;
  h: number;
}

/** Members by their role. */
class Parts {
  readonly items: Item[] = [];
  readonly groups: string[] = [];
  readonly movies: Part[] = [];
  private readonly controllers = new Map<string, PagesPiece>();

  /**
   * Sorts members by kind and keeps their order, which later decides which page a box belongs to.
   * A member that is the same as another is dropped, since it has no box of its own.
   */
  constructor(members: Record<string, AnyPiece>) {
    for (const [name, member] of Object.entries(members)) {
      const { kind } = member.member;
      if (kind === 'controller') this.controllers.set(name, member as PagesPiece);
      else if (kind === 'group') this.groups.push(name);
      else if (kind === 'transition') this.movies.push(member as unknown as () => Box);
      else if (kind !== 'same') this.items.push(itemOf(name, member as Piece));
    }
  }

  /**
   * The result follows the order of the members, not the order of the roles asked for.
   */
  of(...roles: Role[]): Item[] {
    return this.items.filter(({ role }) => roles.includes(role));
  }

  /**
   * The first controller whose name fits and that has at least `pages` pages; with the default of
   * 0 the name alone decides.
   */
  controller(pattern: RegExp, pages = 0): PagesPiece | undefined {
    const found = [...this.controllers].find(
      ([name, { member }]) =>
        pattern.test(name) && member.kind === 'controller' && member.pages.length >= pages,
    );
    return found?.[1];
  }

  /**
   * Without such a controller the place stays empty, so the part is shown on all pages.
   */
  shownOn(pattern: RegExp, page: number): Place {
    const controller = this.controller(pattern);
    return controller ? { show: controller(page) } : {};
  }
}

function itemOf(name: string, member: Piece): Item {
  const size = measure(member());
  return { name, place: member as Piece<Options>, role: roleOf(name, member, size), ...size };
}

/**
 * The first rule that fits wins, so their order matters: a drawing called `bgMask` is a mask and
 * not a field, and a list called `tab_1` stays a list.
 */
function roleOf(name: string, { member }: Piece, { w, h }: { w: number; h: number }): Role {
  const of = 'of' in member ? member.of : undefined;
  if (of && NAMES.frame.test(of.name)) return 'frame';
  if (/mask/i.test(name)) return 'mask';
  // A drawing with a height is taken as the frame of an input; one without is a mere area for
  // taps.
  if (member.kind === 'drawing') return h > 0 ? 'field' : 'area';
  if (/^(?:btn)?close/i.test(name)) return 'close';
  if (member.kind === 'list') return 'list';
  if (member.kind === 'text' || member.kind === 'richText' || member.kind === 'input') return 'text';
  if (NAMES.tab.test(name)) return 'tab';
  if (of?.name === 'ComRedDot') return 'dot';
  if (!of && (NAMES.back.test(name) || member.kind === 'component')) return 'back';
  if (of?.kind === 'progressBar' || of?.kind === 'slider') return 'bar';
  // A button counts as one only when it is clearly wide: 170 by 66 passes, as 170 > 92.4, while 80
  // by 80 goes on to the next line and becomes an icon.
  if (of?.kind === 'button' && w > 1.4 * h) return 'button';
  return h > 220 ? 'page' : w > 320 ? 'bar' : 'icon';
}

/**
 * Only plain components need a shape; the other kinds have a layout under their own name.
 * Transitions are added in an outer stack of the same size, so they don't change the measure.
 */
export function defaultLayout({ kind, name }: Definition, members: Record<string, AnyPiece>): Box {
  const parts = new Parts(members);
  const box = layouts[kind === 'component' ? shapeOf(name, parts) : kind](parts);
  return stack(measure(box), box, ...parts.movies);
}

/**
 * Checked from the clearest sign to the weakest. `HeadItem` with an icon and two texts is a
 * picture; a third text or a list makes it a row.
 */
function shapeOf(name: string, parts: Parts): 'window' | 'picture' | 'row' | 'empty' {
  if (parts.items.length === 0) return 'empty';
  const isOverMap = parts.of('mask').length > 0 && parts.of('page').length > 0;
  if (NAMES.window.test(name) || parts.of('frame', 'tab').length > 0 || isOverMap) return 'window';
  const simple = parts.of('list', 'page', 'button', 'bar', 'tab').length === 0;
  const few = parts.of('text').length <= 2 && parts.of('icon', 'back').length > 0;
  return simple && few && NAMES.picture.test(name) ? 'picture' : 'row';
}

/**
 * `shapeOf` and the kinds other than `component` both look up here, so their names must be keys of
 * this table.
 */
const layouts = {
  window: windowLayout,
  row: rowLayout,
  /** Pages without anything to show on them yet. */
  empty: () => stack({ w: 48, h: 48 }),
  picture: (parts: Parts) => pictureLayout(parts, 110),
  button: buttonLayout,
  label: (parts: Parts) =>
    stack({ w: 300, h: 44 }, caption({ style: 'heading', at: 'center', ...FILL }), ...extras(parts)),
  progressBar: barLayout,
  slider: barLayout,
} satisfies Record<string, (parts: Parts) => Box>;

/**
 * The text gets the name `title` even if no member is called that, since a button or label fills
 * this part itself.
 */
const caption = (options: TextOptions): Box => named(text, 'title')(options);

// ---- small things ----------------------------------------------------------------------------------------------

function barLayout(parts: Parts): Box {
  const texts = parts
    .of('text')
    .map(({ place }) => place({ style: 'light', size: 22, at: 'center', ...FILL }));
  const fill = named(picture('CommonRes/barGreen'), 'bar');
  // Leaves a border of 4 px, so the fill is 352 by 24 inside the 360 by 32 background.
  const inside = { left: 4, right: 4, top: 4, bottom: 4 };
  return stack({ w: 360, h: 32 }, picture('CommonRes/barBack')(FILL), fill(inside), ...texts);
}

/**
 * A button that holds more than a picture and a text is laid out like a row. With pictures it
 * becomes a square with the title at its bottom, and otherwise a plain button with the title in
 * the middle.
 */
function buttonLayout(parts: Parts): Box {
  if (parts.of('text').length > 1 || parts.of('list', 'button', 'bar', 'page').length > 0)
    return rowLayout(parts);
  if (parts.of('icon', 'back').length > 0) {
    return pictureLayout(parts, 100, caption({ style: 'light', at: 'center', left: 0, right: 0, bottom: 4 }));
  }
  // `left` and `right` must come after `FILL` to replace its edges; the title then has 146 of the
  // 170 px.
  const title = caption({ style: 'button', size: 24, at: 'center', ...FILL, left: 12, right: 12 });
  return stack({ w: 170, h: 66 }, picture('CommonRes/button2')(FILL), title, ...extras(parts));
}

/** Pictures over each other, texts at the edges, a red dot in the corner. */
function pictureLayout(parts: Parts, side: number, title?: Part): Box {
  const pictures = [...parts.of('back', 'icon').map(({ place }) => place(FILL)), ...areas(parts)];
  return stack({ w: side, h: side }, ...pictures, ...(title ? [title] : []), ...extras(parts));
}

function extras(parts: Parts): Part[] {
  const texts = parts.of('text').map(({ place }, i) => {
    // Texts go in turn to the bottom and the top, 26 px further in with each pair: bottom 0, top
    // 0, bottom 26, top 26.
    const line = 26 * (i >> 1);
    return place({
      style: 'light',
      size: 22,
      at: 'center',
      left: 0,
      right: 0,
      ...(i % 2 ? { top: line } : { bottom: line }),
    });
  });
  return [...texts, ...corner(parts)];
}

/** Red dots and the button that closes. */
const corner = (parts: Parts): Part[] => [
  ...parts.of('dot').map(({ place }) => place({ right: -6, top: -6, ...parts.shownOn(NAMES.dotPage, 1) })),
  ...parts.of('close').map(({ place }) => place({ right: 8, top: 8 })),
];

const backs = (parts: Parts): Part[] => parts.of('back').map(({ place }) => place(FILL));

/** What only takes taps lies behind; in rows that is what a mask is for. */
const areas = (parts: Parts): Part[] =>
  parts.of('area', 'mask').map(({ place }) => place({ ...FILL, fillAlpha: 0 }));

/**
 * A mask whose name isn't in `NAMES.mask` is placed but hidden: `bgMask` shows, `menuMask`
 * doesn't. Areas without "mask" in their name stay visible.
 */
const masks = (parts: Parts): Part[] =>
  parts
    .of('mask', 'area')
    .map(({ name, place }) =>
      place({ ...FILL, ...(/mask/i.test(name) && !NAMES.mask.test(name) && { hidden: true }) }),
    );

// ---- rows and windows ------------------------------------------------------------------------------------------

/** A strip of parchment: pictures at the left, texts in the middle, buttons at the right, the rest below. */
function rowLayout(parts: Parts): Box {
  // Up to two icons or buttons stand in the head beside the texts. From three on they would
  // squeeze the texts, so they wrap in lines of their own below.
  const icons = parts.of('icon');
  const buttons = parts.of('button');
  const head = row(
    { gap: GAP.near },
    ...(icons.length <= 2 ? places(icons) : []),
    column({ grow: true, gap: GAP.tight }, ...textRows(parts)),
    ...(buttons.length <= 2 ? buttonColumn(buttons) : []),
  );
  const body = column(
    { gap: GAP.near, justify: 'center' },
    head,
    ...(icons.length > 2 ? lines(places(icons), ROW) : []),
    ...middle(parts, 'row'),
    ...(buttons.length > 2 ? lines(places(buttons), ROW) : []),
    ...emptyGroups(parts),
  );
  const { h } = measure(body);
  const inside = { ...FILL, left: 16, right: 16, top: 12, bottom: 12 };
  const back = picture('CommonRes/row')(FILL);
  // The 24 are the 12 px kept free above and below. A body of 100 gives 124, one of 40 gives the
  // least height of 76.
  const height = Math.max(76, h + 24);
  return stack(
    { w: ROW, h: height },
    back,
    ...backs(parts),
    ...areas(parts),
    within(body, inside),
    ...corner(parts),
  );
}

/**
 * Without buttons there is no column at all, so the head has no empty part at its end.
 */
const buttonColumn = (buttons: Item[]): Part[] =>
  buttons.length > 0 ? [column({ gap: GAP.tight }, ...buttons.map(({ place }) => place({ w: 150 })))] : [];

function windowLayout(parts: Parts): Box {
  const [frame] = parts.of('frame');
  // A low frame marks a dialog, which gets a size of its own; higher frames and windows without a
  // frame fill the screen.
  const isDialog = frame !== undefined && frame.h < 1000;
  const body = column(
    { gap: GAP.near },
    ...tabs(parts),
    ...lines(places(parts.of('icon')), 620),
    ...textRows(parts),
    ...middle(parts, 'window'),
    ...lines(places(parts.of('button')), 620),
    ...emptyGroups(parts),
  );
  // The 140 make room for the 92 above and 44 below the body. A body of 500 gives 640, one of 200
  // is raised to 420 and one of 1100 is cut to 1200.
  const size = isDialog ? { w: DIALOG, h: Math.min(1200, Math.max(420, measure(body).h + 140)) } : SCREEN;
  const top = frame ? 124 : 24;
  const room = isDialog
    ? { left: 36, right: 36, top: 92, bottom: 44 }
    : { left: 28, right: 28, top, bottom: 32 };
  const content = stack(
    isDialog ? size : FILL,
    ...(frame ? [frame.place(FILL)] : []),
    within(body, room),
    ...corner(parts),
  );
  // Masks and backgrounds lie outside `content`, so they cover the whole screen even behind a
  // small dialog.
  return stack(SCREEN, ...masks(parts), ...backs(parts), content);
}

/**
 * Returns a copy, so the given box keeps its own place; edges in `room` win over those the box
 * had.
 */
const within = (box: Box, room: Place): Box => ({ ...box, place: { ...box.place, ...room } });
const places = (items: Item[]): Part[] => items.map(({ place }) => place());

/** Bars, lists and pages, which share the room that is left. */
function middle(parts: Parts, shape: 'window' | 'row'): Part[] {
  const lists = parts.of('list').map((item) => listOf(item, shape));
  // Three lists or more stand two by two: five make rows of 2, 2 and 1.
  const pairs =
    lists.length > 2 ? chunks(lists, 2).map((pair) => row({ gap: GAP.near, grow: true }, ...pair)) : lists;
  // Rows have 608 px inside their edges and dialogs 618, so a bar wider than 600 is stretched to
  // the room instead of keeping its own width.
  const strips = parts.of('bar').map(({ w, place }) => place(w > 600 ? { w: 100, align: 'fill' } : {}));
  return [...strips, ...pairs, ...pages(parts)];
}

/** Small rows stand beside each other. */
function listOf({ place }: Item, shape: 'window' | 'row'): Part {
  const { member } = place;
  // Reading `laidOut` lays out the row component first if that hasn't happened yet.
  const size = 'row' in member && member.row ? member.row.laidOut : { w: ROW, h: 100 };
  const isSmall = size.w < 300;
  // Rows under 300 px wide run sideways inside a row and wrap inside a window. A cell of 90 by 30
  // in a row gives a list 30 high; elsewhere 130 is asked for and the list grows from there.
  const layout = !isSmall ? 'column' : shape === 'row' ? 'row' : 'flow';
  return place({ layout, rowsAt: 'center', grow: true, h: shape === 'row' && isSmall ? size.h : 130 });
}

/** Pages lie over each other and a controller chooses one; without a controller they stand below each other. */
function pages(parts: Parts): Part[] {
  const all = parts.of('page');
  // A controller named like a page switch is preferred; failing that, any with enough pages for
  // all boxes will do.
  const controller = parts.controller(NAMES.tabPages) ?? parts.controller(/./, all.length);
  if (all.length < 2 || !controller) return all.map(({ h, place }) => place({ w: 100, h, align: 'fill' }));
  const boxes = all.map(({ place }, i) => place({ ...FILL, show: controller(i) }));
  // As high as the highest page but at most 600: pages of 400 and 700 give 600.
  return [stack({ grow: true, h: Math.min(600, Math.max(...all.map(({ h }) => h))) }, ...boxes)];
}

function tabs(parts: Parts): Part[] {
  // The order by name decides the page: `tab_1` switches to page 0, `tab_2` to page 1. Sorting is
  // done on the filtered copy, so `parts.items` keeps its order.
  const all = parts.of('tab').sort((a, b) => a.name.localeCompare(b.name));
  if (all.length === 0) return [];
  const controller = parts.controller(NAMES.tabPages);
  const boxes = all.map(({ place }, i) =>
    (place as unknown as ComponentPiece)({ grow: true, w: 80, ...(controller && { tab: controller(i) }) }),
  );
  const bar = row({ gap: GAP.tight }, ...boxes);
  // If the component has a group for its tabs, the bar goes into it; `emptyGroups` leaves that
  // group out by the same test.
  const name = parts.groups.find((other) => NAMES.tabGroup.test(other));
  return [name ? named(group, name)(bar) : bar];
}

/** What else a group holds isn't known. */
function emptyGroups(parts: Parts): Part[] {
  // Must find the same group as `tabs`, or it would be placed twice or not at all. Without tabs
  // every group is placed, empty and without size.
  const ofTabs = parts.of('tab').length > 0 && parts.groups.find((name) => NAMES.tabGroup.test(name));
  return parts.groups
    .filter((name) => name !== ofTabs)
    .map((name) => named(group, name)(stack({ w: 0, h: 0 })));
}

function textRows(parts: Parts): Part[] {
  // Each input takes the next of these frames as its background. With three frames and two inputs,
  // the third is left for `rest` and gets a line of its own.
  const frames = parts.of('field').map(({ place }) => place({ ...FILL }));
  const texts = parts.of('text').map(({ name, place }) => {
    const isEmptyText = NAMES.emptyText.test(name);
    // False for ordinary texts, and spreading false adds nothing.
    const look = isEmptyText && { at: 'center', ...parts.shownOn(NAMES.emptyPage, 1) };
    if (place.member.kind !== 'input') return place({ style: styleOf(name), w: 100, grow: true, ...look });
    // An input without a frame member left gets a new field, so it is still seen as one.
    const frame = frames.shift() ?? field(FILL);
    return stack({ grow: true, w: 100, h: 60 }, frame, place({ ...FILL, left: 14, right: 14 }));
  });
  const onlyTexts = texts.length === parts.items.length && texts.length < 4;
  // Up to three texts that are alone share one line. Beside other items, three stand below each
  // other, 4 to 24 in two columns and more in three.
  const columns = onlyTexts || texts.length > 24 ? 3 : texts.length > 3 ? 2 : 1;
  const rest = frames.map((frame) => stack({ h: 60 }, frame));
  return [...chunks(texts, columns).map((line) => row({ gap: GAP.near }, ...line)), ...rest];
}

const styleOf = (name: string): keyof typeof TEXT => (/title|name/i.test(name) ? 'heading' : 'body');

/** As many beside each other as fit. */
function lines(boxes: Part[], width: number): Part[] {
  // Fills a row until the next box is wider than what is left. With a width of 620 and a gap of
  // 10, boxes of 200 leave 410, then 200, so a third just fits and a fourth starts a new row.
  const rows: Part[][] = [];
  let left = 0;
  for (const box of boxes) {
    const { w } = measure(typeof box === 'function' ? box() : box);
    // The second test is for a first box of width 0, which isn't wider than the 0 left and would
    // otherwise find no row.
    if (w > left || rows.length === 0) {
      rows.push([]);
      left = width;
    }
    rows.at(-1)?.push(box);
    left -= w + GAP.near;
  }
  const options: FlowOptions = { gap: GAP.near, justify: 'center' };
  return rows.map((line) => row(options, ...line));
}

/**
 * The last chunk may be shorter, and no items give no chunks.
 */
const chunks = <T>(items: T[], size: number): T[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, i) => items.slice(i * size, (i + 1) * size));
