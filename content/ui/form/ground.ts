// Finds out what components and lists lie on, so that names in them can be read there.
import type { ChildDescription, Ground } from '#kit/description';

const GROUNDS: Readonly<Record<string, Ground>> = {
  'CommonRes/panel': 'paper',
  'CommonRes/sheet': 'paper',
  'CommonRes/row': 'paper',
  'ui://CommonRes/CommonWindow': 'paper',
  'ui://CommonRes/CommonTabWindow': 'paper',
  'ui://CommonRes/CommonFullScreenWnd': 'paper',
  'CommonRes/nightPanel': 'night',
  'CommonRes/rowDark': 'night',
  'CommonRes/dark': 'night',
  'CommonRes/shade': 'night',
};

export function onGround(children: ChildDescription[]): ChildDescription[] {
  return children.map((child, place) => {
    if (child.kind !== 'component' && child.kind !== 'list') return child;
    const below = children.findLast(
      (other, i) =>
        i < place && groundOf(other) !== undefined && covers(other, child) && areShownTogether(other, child),
    );
    const liesOn = below && groundOf(below);
    return liesOn ? { ...child, liesOn } : child;
  });
}

const groundOf = ({ picture, component }: ChildDescription): Ground | undefined =>
  GROUNDS[picture?.src ?? component?.src ?? ''];

/** On some page of each controller that both follow. */
const areShownTogether = (one: ChildDescription, other: ChildDescription): boolean =>
  (one.pages ?? []).every(({ controller, visible }) => {
    const others = other.pages?.find((pages) => pages.controller === controller)?.visible;
    return !visible || !others || visible.some((page) => others.includes(page));
  });

/** Whether the middle of the other lies on it. */
function covers({ x, y, width = 0, height = 0 }: ChildDescription, other: ChildDescription): boolean {
  const [middle, centre] = [other.x + (other.width ?? 0) / 2, other.y + (other.height ?? 0) / 2];
  return middle >= x && middle <= x + width && centre >= y && centre <= y + height;
}
