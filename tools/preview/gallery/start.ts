// Brings what widgets rely on: the game's tables and texts, and a player.

import { Global } from '#core/config/Global';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { loadPacked } from '#core/resources/neededFiles';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import { resources } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';

import '#data/index';
import '#features/bag/index';
import '#ui/common/windows';
import '#ui/framework/UIManage';
import '#ui/utils/UIUtils';

const load = <T>(key: string): Promise<T> => new Promise((done) => loadPacked<T>(key, done));
const settings = (key: string): Promise<object> =>
  new Promise((done) => resources.load(key, (data) => done((data as object) ?? {})));

export async function startGame(language: number): Promise<void> {
  LocalStorageMgr.it().set(DeviceText.DEFAULT_LANGUAGE, `${language}`);
  GameMultilingual.initConfig(await settings('Multilingual_json'));
  const { data = '' } = await load<{ data?: string }>(GameMultilingual.getCurrentConfigPath());
  GameMultilingual.initLanguageData(data);
  Object.assign(csvMgr.txt, await load<Record<string, string>>('game_cfg'));
  Global.it().setData((await settings('Global_json')) as never);
  LMgr.init();
  takeLogin(sampleUser({}, Math.floor(Date.now() / 1000)));
}
