// Turns the components of a package into the description that the client loads.
import type { ComponentDescription, ControllerDescription, PictureDescription } from '#kit/description';
import type { Definition } from './component';
import type { AnyPiece } from './piece';

export function describeComponent(definition: Definition): ComponentDescription {
  const { id, name, kind, settings } = definition;
  const { w, h, children, transitions } = definition.laidOut;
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
    children,
    ...(transitions.length > 0 && { transitions }),
  };
}

function controllerOf(name: string, member: AnyPiece['member']): ControllerDescription[] {
  if (member.kind !== 'controller') return [];
  return [{ name, pages: member.pages, ...(member.start !== undefined && { start: member.start }) }];
}

/** Packages whose components or pictures stand in these components. */
export function neighbours(components: ComponentDescription[], own: string): string[] {
  const sources = JSON.stringify(components).matchAll(/"(?:src|row|url)":"(?:ui:\/\/)?(\w+Res)\//g);
  return [...new Set([...sources].map(([, name = '']) => name))].filter((name) => name !== own).sort();
}

export type Pictures = Record<string, PictureDescription>;
