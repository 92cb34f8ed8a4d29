// Reminders of the chat platform: the player is asked once on each server for each kind.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { type Platform, platform } from '#core/channel/platform';
import { Global } from '#core/config/Global';
import { service } from '#core/hub/services';
import { register } from '#core/registry';
import { storeOf } from '../stores';

type Request = Parameters<Platform['requestSubscribeMessage']>[0];

/** What the player wants to be reminded of; one variant of the game adds 100. */
export const enum Reminder {
  Infantry = 0,
  Cavalry = 1,
  Archers = 2,
  Taxes = 3,
  Battles = 4,
  TroopGifts = 5,
}

/** By server and kind. It outlives a login, so that nobody is asked twice. */
const asked = new Set<string>();

export class MinGameRemindData {
  static {
    register('MinGameRemindData', this);
  }

  static it(): MinGameRemindData {
    return storeOf(MinGameRemindData);
  }

  /** The platform's template. */
  getRemindData(kind: number): string | undefined {
    return ChannelMgr.it().isWxGameAc() ? Global.it().getWxGameReMindId()[kind] : undefined;
  }

  requestSubscribeMessage(request: Request): void {
    if (!this.getRemindData(request.remindType)) return;
    const key = `${service('LoginMgr')?.getServerInfo()?.Id}/${request.remindType}`;
    if (asked.has(key)) return;
    asked.add(key);
    void platform.requestSubscribeMessage(request);
  }
}
