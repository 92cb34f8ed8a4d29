// Finds services of higher layers by their registered names at call time. While a service doesn't exist yet (its
// feature's code is still loading) there is none, and callers go on: `service('BagMgr')?.…`.
import { classOf } from '../registry';
import type { Ports } from './ports';

type Single = { it(): object };

export function service<Name extends keyof Ports>(name: Name): Ports[Name] | null {
  const found = classOf(name) as unknown as Single | null;
  return (found?.it() as Ports[Name] | undefined) ?? null;
}
