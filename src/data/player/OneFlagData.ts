// What happens only once to each player: flags that the server keeps as texts, and points on his way that some channels
// want to hear of.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { parseJson } from '#core/runtime/parseJson';
import { storeOf } from '../stores';

export const enum OneFlag {
  /** "1" once the chat has introduced itself. */
  ChatTip = 1001,
  /** "1" once the player has seen the world map. */
  WorldMap = 1002,
  /** Levels that were reported: an object of the levels. */
  CityLevels = 1003,
  RoleLevels = 1004,
  /** "1" once he has looked at the first recharge. */
  FirstRecharge = 1005,
  /** "1" once the game is on his desktop. */
  Desktop = 1006,
}

const APPS = ['zarazerAdadura', 'deraderEDI'];
const PORTAL = 'vuzevazA5';
/** Among the events that apps pass on. */
const WAY_POINT = 12;

export class OneFlagData {
  static {
    register('OneFlagData', this);
  }

  static it(): OneFlagData {
    return storeOf(OneFlagData);
  }

  /** Empty while it isn't set. */
  getCurTypeFlag(flag: OneFlag): string {
    return App.P.getOneFlag()[flag] ?? '';
  }

  /** It holds once the server has answered. */
  requireOneFlagData(flag: OneFlag, value: string): void {
    Net.ask('C2S_OneFlag', { Key: String(flag), Val: value });
  }

  requireMainLv(): void {
    const levels = Global.it().getMaiDianDataMainLvData();
    this.reportLevels(OneFlag.CityLevels, levels, App.P.getMainCityLev(), 'castle_level');
  }

  requirePlayerLv(): void {
    const levels = Global.it().getMaiDianDataPlayerData();
    this.reportLevels(OneFlag.RoleLevels, levels, App.P.getRoleLev(), 'role_level');
  }

  /** Those that have been reached since the last report. */
  private reportLevels(flag: OneFlag, levels: readonly number[], reached: number, name: string): void {
    if (!isFollowed()) return;
    const known = parseJson(this.getCurTypeFlag(flag));
    const reported: Record<string, unknown> = typeof known === 'object' && known ? { ...known } : {};
    const fresh = levels.filter((level) => level <= reached && !(level in reported)).sort((a, b) => a - b);
    for (const level of fresh) {
      reported[level] = true;
      report(`game_${name}`, `_${level}`, { [name]: String(level) }, false);
    }
    if (fresh.length > 0) this.requireOneFlagData(flag, JSON.stringify(reported));
  }

  clickFirstTopUpBtn(): void {
    if (!isFollowed() || this.getCurTypeFlag(OneFlag.FirstRecharge) === '1') return;
    report('game_first_recharge', '', {}, true);
    this.requireOneFlagData(OneFlag.FirstRecharge, '1');
  }
}

const isFollowed = (): boolean => [...APPS, PORTAL].includes(ChannelMgr.it().agent);

/** Apps hear who it was only where `tellsRole` is set; the portal always does. */
function report(name: string, ending: string, parameters: object, tellsRole: boolean): void {
  const role = String(App.P.getUserId());
  const channel = ChannelMgr.it();
  if (channel.agent === PORTAL)
    channel.EventData({ eventType: `${name}_web${ending}`, eventParams: { role_id: role, ...parameters } });
  else {
    const listData = tellsRole ? [{ keyName: 'role_id', keyValue: role }] : [];
    channel.report({ type: WAY_POINT, eventName: `${name}_app${ending}`, listData });
  }
}
