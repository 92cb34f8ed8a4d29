// Brings windows before anybody taps, while no other file is on its way: those that the player has opened last, and what
// the first days need.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import { resources } from '#engine/index';
import { e } from '#types/events';
import { lateOf } from './LateWindow';

const FIRST_DAYS = ['TaskWnd', 'BuildUpgradePanel', 'HeroPubWnd', 'HeroMainWnd', 'BagWnd', 'MailMainWnd'];
const REMEMBERED = 8;

const owner = {};

function lastOpened(): string[] {
  const names = LocalStorageMgr.it().getSetting<unknown>(PlayerSetting.LAST_WINDOWS, App.P.getUserId());
  return Array.isArray(names) ? names.map(String) : [];
}

function remember(name: string): void {
  const names = lastOpened();
  if (!lateOf(name) || names[0] === name) return;
  const latest = [name, ...names.filter((other) => other !== name)].slice(0, REMEMBERED);
  LocalStorageMgr.it().setSetting(PlayerSetting.LAST_WINDOWS, App.P.getUserId(), latest);
}

/** What can't be had is asked for again when the window opens. */
function bring(name: string): void {
  const window = lateOf(name);
  if (!window) return;
  for (const key of resources.groupKeys(window.packageName)) resources.loadLast(key);
  resources.loadLast(window.packageName, () => window.load().catch(console.warn));
}

export function bringWindowsAhead(): void {
  CGame.event.on(e.e21001, remember, owner);
  for (const name of new Set([...lastOpened(), ...FIRST_DAYS])) bring(name);
}
