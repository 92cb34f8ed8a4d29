// Brings what widgets rely on: the game's tables and texts, and a player.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { loadPacked } from '#core/resources/neededFiles';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { resources } from '#engine/index';
import { TokenType } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { ItemId } from '#protocol/samples/items';
import { sampleBag, sampleTokens } from '#protocol/samples/user';

import '#data/index';
import '#features/bag/BagWnd';
import '#ui/common/dialogs';
import '#ui/common/windows';
import '#ui/framework/UIManage';
import '#ui/utils/UIUtils';

/**
 * Turns the callback into a promise that has no way to reject: if the callback is not called,
 * startGame waits on.
 */
const load = <T>(key: string): Promise<T> => new Promise((done) => loadPacked<T>(key, done));
/**
 * Settings that come back as null or undefined become an empty object, so the callers need no
 * check of their own.
 */
const settings = (key: string): Promise<object> =>
  new Promise((done) => resources.load(key, (data) => done((data as object) ?? {})));

/**
 * Each step is awaited before the next, and the player comes last, after texts and tables.
 */
export async function startGame(language: number): Promise<void> {
  LocalStorageMgr.it().set(DeviceText.DEFAULT_LANGUAGE, `${language}`);
  GameMultilingual.initConfig(await settings('Multilingual_json'));
  // The path is asked for only once the configuration is in. A file without `data` counts as an
  // empty text.
  const { data = '' } = await load<{ data?: string }>(GameMultilingual.getCurrentConfigPath());
  GameMultilingual.initLanguageData(data);
  // Merges into the object that is already there: other keys stay, equal ones are overwritten.
  Object.assign(csvMgr.txt, await load<Record<string, string>>('game_cfg'));
  Global.it().setData((await settings('Global_json')) as never);
  LMgr.init();
  const now = Math.floor(Date.now() / 1000);
  // Several windows of the gallery open on these items, for instance 180101 for composing and
  // selling, so taking one out changes what they show.
  const Bags = sampleBag({
    [ItemId.SpeedUp5Min]: 20,
    [ItemId.RevivingTea]: 6,
    [ItemId.CasketOfChoice]: 3,
    [ItemId.TimberChest]: 12,
    [ItemId.GoldChest]: 1,
    [ItemId.Truce8H]: 1,
    180101: 14,
    [ItemId.ExpeditionSoldier]: 40,
  });
  const Tokens = sampleTokens({
    [TokenType.Gold]: 120_000,
    [TokenType.BindGold]: 35_000,
    [TokenType.Cash]: 2500,
    [TokenType.Wood]: 800,
  });
  // One `now`, in whole seconds, serves both the stamina and the record, so the two cannot differ.
  takeLogin(advancedUser({ Bags, Tokens, Strength: { Value: 40, Max: 100, Time: now } }, now));
  App.P.initBaseData();
}
