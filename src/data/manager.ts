// Makes a feature's manager: the one place that sends its requests and takes its replies and pushes.
//
//   export const TaxHallMgr = manager(
//     'TaxHallMgr',
//     { S2C_Tax({ Ret, Gold = 0 }) { … } },
//     { levy: () => Net.ask('C2S_Tax', {}) },
//   );
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { type MessageManager, registerManager } from '#core/net/managers';
import type { Fitting } from '#core/registry';

export function manager<Name extends string, Requests extends Fitting<Name>>(
  name: Name,
  handlers: Handlers<ServerMessages>,
  requests: Requests,
): { it(): Requests & MessageManager } {
  const instance = Object.assign(requests, { registerMsg: () => CGame.msg.onAll(handlers) });
  const Manager = class {
    static it = () => instance;
  };
  registerManager<string>(name, Manager);
  return Manager;
}

/** What a manager does about one topic; a large one has a file for each. */
export interface Topic {
  handlers: Handlers<ServerMessages>;
  requests: object;
}

type Requests<Topics extends readonly Topic[]> = Topics extends readonly [
  infer First extends Topic,
  ...infer Rest extends Topic[],
]
  ? First['requests'] & Requests<Rest>
  : unknown;

export function managerOf<const Topics extends readonly Topic[]>(name: string, ...topics: Topics) {
  const handlers: Handlers<ServerMessages> = Object.assign({}, ...topics.map((topic) => topic.handlers));
  const requests = Object.assign({}, ...topics.map((topic) => topic.requests)) as Requests<Topics> & object;
  return manager(name, handlers, requests);
}
