// What the generated view classes of `src/ui/bindings/` are made of. They hold no code: only the names and types of a
// component's members, and its address.
import { register } from '#core/registry';
import {
  Button,
  Component,
  createView,
  Label,
  ProgressBar,
  packages,
  Slider,
  type ViewClass,
} from '#kit/index';

interface ViewStatics {
  readonly URL: string;
  readonly PACKAGE: string;
  readonly COMPONENT: string;
  /** A new view, or null while its package isn't there. */
  createInstance<T extends Component>(this: ViewClass<T>): T | null;
}

export const ComponentView = Component as typeof Component & ViewStatics;
export const ButtonView = Button as typeof Button & ViewStatics;
export const LabelView = Label as typeof Label & ViewStatics;
export const ProgressBarView = ProgressBar as typeof ProgressBar & ViewStatics;
export const SliderView = Slider as typeof Slider & ViewStatics;

function createInstance<T extends Component>(this: ViewClass<T>): T | null {
  return createView(this);
}

export interface Binder {
  readonly name: string;
  /** Called by each view class of the package as it is defined: from then on the kit makes the component from it. */
  add(cls: new () => Component, component: string, id: string): void;
}

export function binderOf(name: string, packageId: string): Binder {
  return {
    name,
    add(cls, component, id) {
      const url = `ui://${packageId}${id}`;
      Object.assign(cls, { URL: url, PACKAGE: name, COMPONENT: component, createInstance });
      register(`${name}.UI_${component}`, cls);
      packages.register(url, cls);
    },
  };
}
