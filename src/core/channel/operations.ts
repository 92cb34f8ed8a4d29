// The way from the channel manager to the host. All calls take it: what the host doesn't know does nothing.
import { GameConfig } from '../config/GameConfig';
import { Host } from './Host';
import { ChannelSwitches } from './switches';

/** Calls that every build makes. */
const ALWAYS = [
  'JumpKeFu',
  'openSDKSetAc',
  'closeWxGameAc',
  'choosePicture',
  'isShareAd',
  'getOrderExtension',
  'refusesPayment',
  'report',
  'EventData',
] as const;

/** Calls of builds that log in and pay through their channel. */
const WITH_SDK = [
  'startGame',
  'createRole',
  'RoleLevelUp',
  'RoleVipUp',
  'cityLevelUp',
  'renamed',
  'getWxUserInfoAc',
  'isShouQuanAc',
  'JumpBindAccount',
  'ChangeLanguageAC',
  'SendToDesktop',
  'pay',
  'checkText',
  'setMinGameFPSAc',
  'setValidLevel',
  'setMinGameVibrateLong',
] as const;

class Router extends ChannelSwitches {
  /** Put here before the start, where there is more than a page. */
  host = new Host();
  private readonly noHost = new Host();

  /** The host, in builds that log in and pay through their channel. */
  get sdk(): Host {
    return GameConfig.useSdk() ? this.host : this.noHost;
  }
}

type Operation = (typeof ALWAYS)[number] | (typeof WITH_SDK)[number];
type Methods = Record<string, (this: Router, ...args: never[]) => unknown>;

function route(names: readonly Operation[], hostOf: (channel: Router) => Host): void {
  for (const name of names) {
    (Router.prototype as unknown as Methods)[name] = function (...args) {
      const host = hostOf(this) as unknown as Record<string, (...args: never[]) => unknown>;
      return host[name]?.(...args);
    };
  }
}

route(ALWAYS, (channel) => channel.host);
route(WITH_SDK, (channel) => channel.sdk);

export const ChannelOperations = Router as new () => Router & Pick<Host, Operation>;
