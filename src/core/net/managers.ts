// Managers send a feature's requests and take its messages. Each puts itself on the list, where it's defined:
// `static { registerManager('BagMgr', this); }`.
import { type AnyClass, type Fitting, register } from '../registry';
import { attempt } from '../runtime/attempt';

export interface MessageManager {
  registerMsg(): void;
}

type Manager<Service = unknown> = AnyClass & { it(): Service & MessageManager };

const managers = new Set<Manager>();

export function registerManager<Name extends string>(name: Name, cls: Manager<Fitting<Name>>): void {
  register<string>(name, cls);
  managers.add(cls);
}

/** Who has come by now hears from now on; asking again adds nothing. */
export function hearMessages(): void {
  for (const manager of managers) attempt(() => manager.it().registerMsg());
}
