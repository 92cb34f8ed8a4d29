// The same package for languages that run from right to left: every layout is its own mirror image. Texts need
// nothing: the engine draws them from the right.
import type {
  ChildDescription,
  ComponentDescription,
  PackageDescription,
  RankDescription,
  RelationDescription,
  TransitionStep,
} from '#kit/description';

type Sides = RelationDescription['sides'];

const FLIPPED = { left: 'right', right: 'left', up: 'up', down: 'down' } as const;
/** Pictures that point to a side, or leave room for words on one. */
const POINTING = ['CommonRes/arrow', 'ArenaRes/ground'];
/** What hangs over maps, which aren't mirrored either, and what runs to the right for everybody. */
const ON_MAPS = [
  'FightNewRes/ArmyFlag',
  'FightNewRes/BarComLeft',
  'FightNewRes/BarComRight',
  'FightNewRes/FightInfoTitle',
  'FightPVERes/ArmyFlag',
  'FightPVERes/BarComLeft',
  'FightPVERes/BarComRight',
  'FightPVERes/FightPVEWnd',
  'MiningRes/MiningGameWnd',
  'UnionRes/HuntingMonster',
];
/** What already says how a child follows its parent's width. */
const HELD: Sides = ['width', 'center', 'right-right'];

export function mirrored(description: PackageDescription): PackageDescription {
  return {
    ...description,
    components: description.components.map((one) =>
      ON_MAPS.includes(`${description.name}/${one.name}`) ? withTextsInPlace(one) : mirroredComponent(one),
    ),
  };
}

const OTHER_SIDE = { left: 'right', center: 'center', right: undefined } as const;

/** The engine would draw them at the other end of their room. */
function withTextsInPlace(component: ComponentDescription): ComponentDescription {
  const children = component.children.map((child) =>
    child.kind === 'text'
      ? { ...child, text: { ...child.text, align: OTHER_SIDE[child.text?.align ?? 'left'] } }
      : child,
  );
  return { ...component, children };
}

/** What is pushed to the side under a window holds on to its first edge, and is mirrored in all of its width. */
function mirroredContent(children: readonly ChildDescription[], width: number): ChildDescription[] {
  const room = children.reduce((most, child) => Math.max(most, child.x + (child.width ?? 0)), width);
  return children.map(({ relations, ...child }) => {
    const { relations: _, ...placed } = mirroredChild(child, room);
    return relations ? { ...placed, relations } : placed;
  });
}

function mirroredComponent(component: ComponentDescription): ComponentDescription {
  const { width, children, transitions, ranks, bar } = component;
  const slides = component.overflow === 'scroll' && component.scroll !== 'y';
  return {
    ...component,
    ...(/progressBar|slider/.test(component.kind) && {
      bar: { ...bar, fill: FLIPPED[bar?.fill ?? 'right'] },
    }),
    children: slides
      ? mirroredContent(children, width)
      : children.map((child) => mirroredChild(child, width)),
    ...(ranks && { ranks: ranks.map((rank) => mirroredRank(rank, width)) }),
    ...(transitions && {
      transitions: transitions.map((transition) => ({
        ...transition,
        steps: transition.steps.map((step) =>
          mirroredStep(step, width - (children[step.target]?.width ?? width)),
        ),
      })),
    }),
  };
}

const OTHER_END = {
  start: 'end',
  end: 'start',
  center: 'center',
  between: 'between',
  grow: 'grow',
} as const;

function mirroredRank(rank: RankDescription, width: number): RankDescription {
  if (rank.side === 'y') return rank;
  return {
    ...rank,
    at: width - rank.at - rank.size,
    justify: OTHER_END[rank.justify],
    parts: rank.parts
      .toReversed()
      .map((part) => ({ ...part, ...(part.holds && { holds: part.holds.map((hold) => OTHER_END[hold]) }) })),
  };
}

function mirroredChild(child: ChildDescription, room: number): ChildDescription {
  const { width = 0, pages, rotation, scale: [across, down] = [1, 1] } = child;
  // A group is where its members are: if it held to an edge, too, they would be moved twice.
  const relations = child.kind === 'group' ? [] : mirroredRelations(child.relations);
  const { relations: _, ...rest } = child;
  return {
    ...rest,
    x: room - child.x - width,
    ...(rotation && { rotation: -rotation }),
    ...((child.loader?.turns || POINTING.includes(child.picture?.src ?? '')) && {
      scale: [-across, down],
      pivot: [0.5, 0.5],
    }),
    ...(relations.length > 0 && { relations }),
    ...(pages && {
      pages: pages.map((page) => {
        if (!page.xy) return page;
        const widthOn = (index: string) => page.size?.[Number(index)]?.[0] ?? width;
        const places = Object.entries(page.xy).map(([i, [x, y]]) => [i, [room - x - widthOn(i), y]]);
        return { ...page, xy: Object.fromEntries(places) };
      }),
    }),
  };
}

/** What stayed at the left edge is now held at the right one, and the other way round. */
function mirroredRelations(relations: RelationDescription[] = []): RelationDescription[] {
  const toParent = relations.find(({ target }) => target === -1)?.sides ?? [];
  const others = relations.filter(({ target }) => target !== -1);
  const sides: Sides = toParent.filter((side) => side !== 'right-right');
  if (!toParent.some((side) => HELD.includes(side))) sides.unshift('right-right');
  return [...(sides.length > 0 ? [{ target: -1, sides }] : []), ...others];
}

function mirroredStep(step: TransitionStep, room: number): TransitionStep {
  if (step.property !== 'x') return step;
  const flip = (x?: number) => (x === undefined ? undefined : room - x);
  return { ...step, from: flip(step.from), to: flip(step.to) };
}
