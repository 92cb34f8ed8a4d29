// What stands in an empty field until the player types: the layout shows it on page 1 of a controller.
import type { Controller, InputText } from '#kit/index';

export function placeholder(field: InputText, shown: Controller): () => void {
  const sync = (): void => {
    shown.isOn = field.text === '';
  };
  field.onFocusIn(() => {
    shown.isOn = false;
  });
  field.onChange(sync);
  field.onFocusOut(sync);
  sync();
  return sync;
}
