// Turns the components of a package into the description that the client loads.
import type {
  ComponentDescription,
  ControllerDescription,
  PackageDescription,
  PictureDescription,
} from '#kit/description';
import { packagePictures } from '../../art';
import { PACKAGES } from '../packages';
import type { Definition } from './component';
import { onGround } from './ground';
import type { AnyPiece } from './pages';

/** `sheets`: the number of the sheet that each of its pictures lies in. */
export function describePackage(
  name: string,
  definitions: Definition[],
  sheets: ReadonlyMap<string, number> = new Map(),
): PackageDescription {
  const id = PACKAGES[name] ?? '';
  return { id, name, components: definitions.map(describeComponent), pictures: picturesOf(name, sheets) };
}

/**
 * Reading `laidOut` lays the component out if that hasn't been done. Optional lists are left out
 * when empty, and `settings` can't overwrite id, name or size because its type has none of them.
 */
export function describeComponent(definition: Definition): ComponentDescription {
  const { id, name, kind, settings } = definition;
  const { w, h, children, transitions, ranks, hanging } = definition.laidOut;
  const controllers = Object.entries(definition.members).flatMap(([key, { member }]) =>
    controllerOf(key, member),
  );
  return {
    id,
    name,
    kind,
    width: w,
    height: h,
    ...settings,
    ...(controllers.length > 0 && { controllers }),
    children: onGround(children),
    ...(transitions.length > 0 && { transitions }),
    ...(ranks.length > 0 && { ranks }),
    ...(hanging.length > 0 && { hanging }),
  };
}

/**
 * Returns a list so that `flatMap` drops the other members. The start is compared with undefined,
 * so a start page of 0 is still written.
 */
function controllerOf(name: string, member: AnyPiece['member']): ControllerDescription[] {
  if (member.kind !== 'controller') return [];
  return [{ name, pages: member.pages, ...(member.start !== undefined && { start: member.start }) }];
}

/**
 * Goes by the sheets, so a picture that lies in none isn't described; `packagePictures` adds just
 * the grid. Without sheets the result is empty.
 */
function picturesOf(name: string, sheets: ReadonlyMap<string, number>): Record<string, PictureDescription> {
  const pictures = packagePictures[name] ?? {};
  return Object.fromEntries(
    [...sheets].map(([picture, atlas]) => {
      const grid = pictures[picture]?.grid;
      return [picture, { id: picture, atlas, ...(grid && { grid }) }];
    }),
  );
}
