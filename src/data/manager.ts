// Makes a feature's manager: the one place that sends its requests and takes its replies and pushes.
//
//   export const TaxHallMgr = manager(
//     'TaxHallMgr',
//     { S2C_Tax({ Ret, Gold = 0 }) { … } },
//     { levy: () => Net.sendMsg('C2S_Tax', {}) },
//   );
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import type { MessageManager } from '#core/net/Net';
import { register } from '#core/registry';

export function manager<Requests extends object>(
  name: string,
  handlers: Handlers<ServerMessages>,
  requests: Requests,
): { it(): Requests & MessageManager } {
  const instance = Object.assign(requests, { registerMsg: () => CGame.msg.onAll(handlers) });
  const Manager = class {
    static it = () => instance;
  };
  register(name, Manager);
  return Manager;
}
