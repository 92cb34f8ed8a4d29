// What a UI package says of its components: the file that the client loads under the package's name.
import type { Room } from './spread';

/** Letters and digits; together with the item's id the address "ui://" + package id + item id. */
export interface PackageDescription {
  id: string;
  name: string;
  components: ComponentDescription[];
  /** Pictures of the package's atlases by item name: [atlas, x, y, width, height, nine-slice grid…]. */
  pictures: Record<string, PictureDescription>;
}

export interface PictureDescription {
  id: string;
  /** Number of the atlas: resource `Package_atlasN`, its frames keyed by picture name. */
  atlas: number;
  /** x, y, width, height in picture pixels. */
  grid?: [number, number, number, number];
}

export type ComponentKind = 'component' | 'label' | 'button' | 'progressBar' | 'slider';

export interface ComponentDescription {
  id: string;
  name: string;
  kind: ComponentKind;
  width: number;
  height: number;
  /** Share of the size. */
  pivot?: [number, number];
  opaque?: boolean;
  overflow?: 'hidden' | 'scroll';
  scroll?: 'x' | 'y' | 'both';
  controllers?: ControllerDescription[];
  children: ChildDescription[];
  transitions?: TransitionDescription[];
  ranks?: RankDescription[];
  /** Places of children that may stand below the component, such as the name of an icon: lists keep room for them. */
  hanging?: number[];
  /** Name of the child that shows what a tap costs. */
  price?: string;
  /** Name of the child whose height the component's height follows. */
  followHeight?: string;
  /** Children of a button can follow its own controller `selected` (pages 0 and 1), which no layout declares. */
  button?: { mode: 'plain' | 'check' | 'radio'; downScale?: number; silent?: true };
  bar?: {
    fill: 'left' | 'right' | 'up' | 'down';
    max?: number;
    value?: number;
    title?: 'percent' | 'value' | 'both' | 'none';
  };
}

export interface ControllerDescription {
  name: string;
  /** Page names; a page's index is its place. */
  pages: string[];
  start?: number;
}

export interface ChildDescription {
  kind: 'component' | 'picture' | 'drawing' | 'text' | 'richText' | 'input' | 'loader' | 'list' | 'group';
  /**
   * Named children, and only they, are bound as members of the view. `title` and `icon` of a button, label, bar
   * or slider, `bar` (what fills) of a bar or slider and `knob` of a slider are the kind's own parts: found by
   * name, not bound.
   */
  name?: string;
  x: number;
  y: number;
  width?: number;
  height?: number;
  scale?: [number, number];
  rotation?: number;
  alpha?: number;
  pivot?: [number, number];
  visible?: false;
  touchable?: false;
  grayed?: true;
  /** Place in `children` of the group that this child belongs to. */
  group?: number;
  relations?: RelationDescription[];
  /** What a component or list lies on, where it isn't what its parent lies on. */
  liesOn?: Ground;
  pages?: PageDescription[];
  /** Name of the list in whose place the child is seen while it has no rows. */
  whileEmpty?: string;
  /** What the kind needs besides: see the types below. A component without it is an empty one, for engine objects. */
  component?: NestedDescription;
  picture?: { src: string; color?: number };
  drawing?: {
    shape: 'rect' | 'ellipse';
    fill?: number;
    fillAlpha?: number;
    line?: number;
    lineColor?: number;
    radius?: number;
  };
  text?: TextDescription;
  loader?: {
    url?: string;
    fill?: 'none' | 'scale' | 'width' | 'height' | 'cover';
    align?: 'left' | 'center' | 'right';
    verticalAlign?: 'top' | 'middle' | 'bottom';
    /** Its mirror image shows the picture turned round. */
    turns?: boolean;
  };
  list?: ListDescription;
}

/** Light paper or something dark. */
export type Ground = 'paper' | 'night';

export interface NestedDescription {
  /** "ui://Package/Component" or the address by ids. */
  src: string;
  title?: string;
  icon?: string;
  selected?: true;
  /** Start pages of the nested instance's controllers. */
  controllers?: Record<string, number>;
  /** What is inside is made when a page first shows the instance. Only for code that waits for that, too. */
  late?: true;
  /** A button tied to a page of the parent's controller. */
  tab?: { controller: string; page: number };
}

export interface TextDescription {
  text?: string;
  font?: string;
  size?: number;
  color?: number;
  bold?: true;
  stroke?: number;
  strokeColor?: number;
  lineSpacing?: number;
  /** Has an outline in the dark and is written in ink on paper, wherever its component stands. */
  anyGround?: true;
  align?: 'center' | 'right';
  verticalAlign?: 'middle' | 'bottom';
  /** "shrink" fits the text into its place, on as many lines as it holds. */
  autoSize?: 'none' | 'both' | 'height' | 'shrink';
  markup?: true;
  prompt?: string;
  maxChars?: number;
  restrict?: string;
  password?: true;
  /** An input of several lines. */
  multiline?: true;
}

export interface ListDescription {
  /** Address of the row component. */
  row?: string;
  layout: 'column' | 'row' | 'grid' | 'flow';
  columns?: number;
  rowGap?: number;
  columnGap?: number;
  align?: 'center' | 'right';
  scroll?: 'x' | 'y';
  /** "single" if absent: tapped rows look selected, one at a time. */
  selection?: 'none' | 'single';
}

/** Ties an edge or size to the parent (target -1) or to a sibling (its place in `children`). */
export interface RelationDescription {
  target: number;
  sides: (
    | 'left-left'
    | 'left-center'
    | 'left-right'
    | 'center'
    | 'right-right'
    | 'right-left'
    | 'top-top'
    | 'top-middle'
    | 'top-bottom'
    | 'middle'
    | 'bottom-bottom'
    | 'bottom-top'
    | 'width'
    | 'height'
  )[];
}

/** Things beside (x) or below each other (y) that close up when one of them is hidden. Children by their places. */
export interface RankDescription extends Room {
  side: 'x' | 'y';
  parts: RankPart[];
  /** What stands around them and becomes smaller with them. */
  frame?: number[];
}

export interface RankPart {
  children: number[];
  size: number;
  grows?: true;
  /** What children do when the part grows, where it isn't a single one that grows with it. */
  holds?: Hold[];
  /** The rank inside, by its place among the component's: the part is as large as that is at the moment. */
  inner?: number;
  /** Texts take only the room that they fill, and what scrolls that of its content. */
  holdsOnly?: 'texts' | 'scrolled';
}

/** How something follows the room around it: it stays, keeps its distance from the middle or the far edge, or grows. */
export type Hold = 'start' | 'center' | 'end' | 'grow';

/** What a controller's pages change of a child: a value per page index; other pages keep the child's own. */
export interface PageDescription {
  controller: string;
  visible?: number[];
  xy?: Record<number, [number, number]>;
  size?: Record<number, [number, number]>;
  color?: Record<number, number>;
  text?: Record<number, string>;
  icon?: Record<number, string>;
  alpha?: Record<number, number>;
  grayed?: number[];
}

export interface TransitionDescription {
  name: string;
  /** Starts by itself when its component is shown, with this many passes (-1 endless). */
  auto?: number;
  steps: TransitionStep[];
}

export interface TransitionStep {
  /** ms from the start. */
  at: number;
  /** ms; absent: set at once. */
  lasts?: number;
  /** Place in `children`; -1 is the component itself. */
  target: number;
  property?:
    | 'x'
    | 'y'
    | 'scaleX'
    | 'scaleY'
    | 'alpha'
    | 'rotation'
    | 'width'
    | 'height'
    | 'visible'
    | 'color';
  from?: number;
  to?: number;
  ease?: 'linear' | 'sineOut' | 'cubicIn' | 'cubicOut' | 'circIn';
  /** A point at which code can hook in. */
  label?: string;
}
