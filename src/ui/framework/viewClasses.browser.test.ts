import { beforeAll, describe, expect, it } from 'vitest';
import { resources } from '#engine/index';
import {
  Component,
  Controller,
  Drawing,
  Group,
  InputText,
  List,
  Loader,
  type PackageDescription,
  Picture,
  packages,
  RichText,
  TextView,
  Transition,
} from '#kit/index';
import { UI_AtkListCell } from '#ui/bindings/HudRes';
import { binders } from '#ui/bindings/index';

const KINDS = {
  component: Component,
  picture: Picture,
  drawing: Drawing,
  text: TextView,
  richText: RichText,
  input: InputText,
  loader: Loader,
  list: List,
  group: Group,
};

/** Parts that buttons, labels, bars and sliders keep to themselves. */
const OWN_PARTS = ['title', 'icon', 'bar', 'knob'];

const descriptions: PackageDescription[] = [];

beforeAll(async () => {
  const files = await Promise.all(
    binders.map(
      async ({ name }) => (await fetch(`/resource/ui/${name}.json`)).json() as Promise<PackageDescription>,
    ),
  );
  for (const file of files) {
    resources.put(file.name, file);
    descriptions.push(file);
  }
});

describe('view classes', () => {
  it('make nothing while their package is missing', () => {
    expect(UI_AtkListCell.createInstance()).toBeNull();
  });

  it('make every component, with every member bound and of its kind', () => {
    for (const { name } of descriptions) packages.add(name);
    const faults: string[] = [];
    for (const { name, components } of descriptions) {
      for (const component of components) {
        const view = packages.create(name, component.name) as Component;
        const check = (member: string, Kind: abstract new (...args: never[]) => unknown): void => {
          if (component.kind !== 'component' && OWN_PARTS.includes(member)) return;
          if (!(view.member(member) instanceof Kind) || Reflect.get(view, member) !== view.member(member)) {
            faults.push(`${name}/${component.name}.${member}`);
          }
        };
        for (const controller of component.controllers ?? []) check(controller.name, Controller);
        for (const child of component.children) if (child.name) check(child.name, KINDS[child.kind]);
        for (const transition of component.transitions ?? []) check(transition.name, Transition);
        view.dispose();
      }
    }
    expect(faults).toEqual([]);
  });

  it('leave alone what the kit itself calls by a name', () => {
    const bases = {
      component: new Component(),
      button: packages.create('CommonRes', 'ButtonBig') as Component,
    };
    const taken = descriptions.flatMap(({ name, components }) =>
      components.flatMap((component) => {
        const base = component.kind === 'component' ? bases.component : bases.button;
        const names = [
          ...(component.controllers ?? []),
          ...component.children,
          ...(component.transitions ?? []),
        ];
        return names
          .map((member) => member.name ?? '')
          .filter((member) => member in base && !OWN_PARTS.includes(member) && !base.member(member))
          .map((member) => `${name}/${component.name}.${member}`);
      }),
    );
    expect(taken).toEqual([]);
  });
});
