/*
 * Checks the component definitions, and the package descriptions made from them, against rules
 * that the whole UI has to keep. Before the first test, the definitions are collected and each
 * package is described once; the tests then only read these two shared values. Some tests walk all
 * real packages, also after putting them through `mirrored`; others feed it small hand-made
 * packages whose outcome can be worked out. Many gather the names of offenders and expect an empty
 * list, so that a failure says where to look.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import type { ChildDescription, PackageDescription } from '#kit/description';
import { collect } from './collect';
import type { Definition } from './form/component';
import { describePackage } from './form/describe';
import { mirrored } from './form/mirror';
import { SCREEN } from './form/style';

/** How many components of each package the game's code and the tutorial know by name. */
const KNOWN = `
  ActivityRes 146 AppointRes 7 ArenaRes 4 BagRes 8 BigWheelRes 5 ChatRes 21 CollegeRes 23 CommonRes 171
  CrossServiceRes 20 EmperorCityRes 40 EquipRes 31 ExpeditionRes 31 ExperienceRoadRes 4 FightNewRes 16 FightPVERes 6
  FightRes 12 FirstTopUpRes 8 FriendsRes 8 FunOpenRes 2 GameHallRes 21 GodBeastRes 10 GuideRes 11 HelpRes 9
  HeroRes 58 HudRes 61 LoadingRes 1 LoginRes 15 MailRes 44 MilestoneRes 10 MiningRes 13 OnlineGiftRes 5
  PlayerUpLvRes 1 PowerRes 2 RankRes 2 RoleInfoRes 29 SceneRes 139 SetRes 2 ShopRes 2 SuperShopRes 1 TaskRes 11
  TaxHallRes 1 TeamTreasureRes 11 UnionRedBagRes 10 UnionRes 124 VipRes 6 WelfareRes 19 WorldMapRes 8 YuYueRes 6`;

/**
 * Filled only when the tests run, because collecting is asynchronous. Code directly in the body of
 * `describe` would still find them undefined.
 */
let sources: Map<string, Definition[]>;
let packages: PackageDescription[];

beforeAll(async () => {
  sources = await collect();
  packages = [...sources].map(([name, definitions]) => describePackage(name, definitions));
});

/**
 * Flattens a package to pairs of a label such as `BagRes/Row.icon` and the child itself, so that
 * tests can filter by the child and report the label.
 */
const childrenOf = ({ name, components }: PackageDescription) =>
  components.flatMap((component) =>
    component.children.map((child): [string, ChildDescription] => [
      `${name}/${component.name}.${child.name}`,
      child,
    ]),
  );

/**
 * For each axis, the fields that hold place and size, and the relations that tie a child to the
 * middle or the far end.
 */
const SIDES = [
  { at: 'x', size: 'width', middle: 'center', end: 'right-right' },
  { at: 'y', size: 'height', middle: 'middle', end: 'bottom-bottom' },
] as const;

/** Whether a child lies on a picture when the screen is so much larger than drawn. */
const liesOn = (picture: ChildDescription, child: ChildDescription, more: number): boolean =>
  SIDES.every(({ at, size, middle, end }) => {
    // Where a child begins and ends on one axis once its parent has grown by `more`. Drawn at 100
    // with a size of 50 and grown by 250, it spans 100 to 150 without relations, 225 to 275 when
    // held to the middle, 350 to 400 when held to the far end, and 100 to 400 when its size
    // follows.
    const span = ({ relations = [], ...one }: ChildDescription) => {
      const holds = relations.flatMap(({ sides }) => sides);
      const from = one[at] + (holds.includes(end) ? more : holds.includes(middle) ? more / 2 : 0);
      return { from, to: from + (one[size] ?? 0) + (holds.includes(size) ? more : 0) };
    };
    const [ground, part] = [span(picture), span(child)];
    // Touching edges still count as lying on the picture.
    return part.from >= ground.from && part.to <= ground.to;
  });

describe('the UI packages', () => {
  it('have every component that code knows', () => {
    for (const [, name, count] of KNOWN.matchAll(/(\w+) (\d+)/g)) {
      // A package that isn't found counts as having no components, which fails as every number in
      // the table is at least 1. More components than listed are fine.
      const found = packages.find((one) => one.name === name)?.components ?? [];
      expect(found.length, name).toBeGreaterThanOrEqual(Number(count));
    }
  });

  it('give every component an id of its own', () => {
    for (const { name, components } of packages) {
      const ids = components.map(({ id }) => id);
      // A set drops duplicates, so its size falls short as soon as two components share an id. Ids
      // are compared only within their package.
      expect(new Set(ids).size, name).toBe(ids.length);
      expect(
        ids.filter((id) => !/^[a-z0-9]{5,9}$/.test(id)),
        name,
      ).toEqual([]);
    }
  });

  it('place every member once', () => {
    // A member may be missing from the layout or stand in it twice; both are reported, as only a
    // count of exactly 1 passes. Transitions count as placed too.
    const faults = [...sources.values()].flat().flatMap(({ url, members, laidOut }) => {
      const placed = [...laidOut.children, ...laidOut.transitions].map(({ name }) => name);
      return Object.entries(members)
        .filter(([, { member }]) => member.kind !== 'controller' && member.kind !== 'same')
        .filter(([name]) => placed.filter((other) => other === name).length !== 1)
        .map(([name]) => `${url}.${name}`);
    });
    expect(faults).toEqual([]);
  });

  it('take parts only of CommonRes, which is loaded with each of them', () => {
    for (const { name, components } of packages) {
      const sources = JSON.stringify(components).matchAll(/"(?:src|row|url)":"(?:ui:\/\/)?(\w+Res)\//g);
      const others = new Set([...sources].map(([, other]) => other));
      expect(
        [...others].filter((other) => other !== name && other !== 'CommonRes'),
        name,
      ).toEqual([]);
    }
  });

  it('leave nothing without a size', () => {
    // A missing width or height counts as 0 and so is reported as well.
    const flat = packages
      .flatMap(childrenOf)
      .filter(([, { kind, width = 0, height = 0 }]) => kind !== 'group' && (width <= 0 || height <= 0));
    expect(flat.map(([name]) => name)).toEqual([]);
  });

  it('keep on a picture what stands on it, however wide or long the screen is', () => {
    const screens = packages.flatMap(({ components }) =>
      components.filter(({ width, height }) => width === SCREEN.w && height === SCREEN.h),
    );
    const lost = screens.flatMap(({ name, children }) => {
      const parts = children.filter(({ kind }) => kind !== 'group');
      // Only siblings earlier in the list can be the ground of a part. A pair is lost if it fits
      // as drawn but no longer with 250 more on both axes: on a fixed picture from 0 to 200, a
      // button at 150 held to the right edge moves to 400.
      return parts.flatMap((part, place) =>
        parts
          .slice(0, place)
          .filter((one) => one.kind === 'picture' && liesOn(one, part, 0) && !liesOn(one, part, 250))
          .map((one) => `${name}: ${part.name ?? part.picture?.src} leaves ${one.picture?.src}`),
      );
    });
    // The number of screens is checked too, since a filter that matches nothing would also give an
    // empty list.
    expect([screens.length > 100, lost]).toEqual([true, []]);
  });

  it('have arrows that point the other way in the mirror', () => {
    const arrow = (rotation: number): ChildDescription => ({
      kind: 'picture',
      picture: { src: 'CommonRes/arrow' },
      x: 0,
      y: 0,
      rotation,
    });
    const children = [arrow(0), arrow(90)];
    const component = {
      id: 'row',
      name: 'Row',
      kind: 'component' as const,
      width: 100,
      height: 40,
      children,
    };
    const [row] = mirrored({ id: 'test', name: 'TestRes', pictures: {}, components: [component] }).components;
    // A flip reverses the sense of a turn, so 90 has to become -90 for a turned arrow to keep
    // pointing up or down.
    expect(row?.children).toMatchObject([{ scale: [-1, 1] }, { scale: [-1, 1], rotation: -90 }]);
  });

  it('stay as they are over battles, with the names beside the heads', () => {
    // A plain mirror would move this text to 100 - 0 - 60 = 40; here it has to stay at 0.
    const name = { kind: 'text' as const, x: 0, y: 0, width: 60 };
    const component = { id: 'w', name: 'FightPVEWnd', kind: 'component' as const, width: 100, height: 40 };
    const battle = {
      id: 'test',
      name: 'FightPVERes',
      pictures: {},
      components: [{ ...component, children: [name] }],
    };
    // Arabic begins at the right end of its room.
    expect(mirrored(battle).components[0]?.children).toMatchObject([{ x: 0, text: { align: 'right' } }]);
  });

  it('can be pushed to the side from one end to the other, also in the mirror', () => {
    const sliding = packages
      .flatMap((one) => mirrored(one).components)
      .filter(({ overflow, scroll }) => overflow === 'scroll' && scroll !== 'y');
    // What begins left of 0 would lie outside the range that can be scrolled to.
    const lost = sliding.flatMap(({ name, children }) => (children.some(({ x }) => x < 0) ? name : []));
    expect([sliding.length > 0, lost]).toEqual([true, []]);
  });

  it('leave it to the members of a group to follow an edge, also in the mirror', () => {
    const groups = packages.flatMap(childrenOf).filter(([, { kind }]) => kind === 'group');
    const mirroredGroups = packages
      .map(mirrored)
      .flatMap(childrenOf)
      .filter(([, { kind }]) => kind === 'group');
    expect(groups.length).toBeGreaterThan(20);
    expect([...groups, ...mirroredGroups].filter(([, { relations }]) => relations)).toEqual([]);
  });

  it('leave signs at the beginning of their words when a hidden neighbour makes room', () => {
    const rank = { side: 'x', at: 0, size: 100, gap: 0, justify: 'start' } as const;
    const parts = [
      { children: [0, 1], size: 60, grows: true as const, holds: ['start' as const, 'grow' as const] },
      { children: [2], size: 40 },
    ];
    const row = { id: 'w', name: 'Row', kind: 'component' as const, width: 100, height: 40, children: [] };
    const description = {
      id: 'test',
      name: 'TestRes',
      pictures: {},
      components: [{ ...row, ranks: [{ ...rank, parts }] }],
    };
    // The parts swap places and `start` turns into `end`, while `grow` and the order of children
    // within a part stay.
    expect(mirrored(description).components[0]?.ranks?.[0]?.parts).toMatchObject([
      { children: [2] },
      { children: [0, 1], holds: ['end', 'grow'] },
    ]);
  });

  it('are the same again when mirrored twice', () => {
    for (const one of packages) {
      const twice = childrenOf(mirrored(mirrored(one)));
      // Labels are compared along with the values, so the order of the children has to survive as
      // well.
      expect(twice.map(([name, { x, relations }]) => [name, x, relations])).toEqual(
        childrenOf(one).map(([name, { x, relations }]) => [name, x, relations]),
      );
    }
  });
});
