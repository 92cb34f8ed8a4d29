// The languages of the client, the one in use, and its texts by key.
import { AFTools, resources } from '#engine/index';
import { App } from '../hub/App';
import { CMath } from '../runtime/CMath';
import { DeviceText, LocalStorageMgr } from '../storage/LocalStorageMgr';
import { Table } from '../tables/Table';
import { loadOwnTexts, type OwnTexts } from './ownTexts';

export interface Language {
  id: number;
  title: string;
  /** Names the language's files. */
  exName: string;
  isRTL: boolean;
  isENGNumber: boolean;
}

/** The languages that a channel offers. */
export interface ChannelLanguages {
  name: string;
  default: number;
  list: number[];
}

interface Settings {
  DefaultLanagage?: number;
  DefaultLanguageList?: number[];
  LanguageList?: [id?: number, title?: string, exName?: string, isRTL?: number, isENGNumber?: number][];
  ChannelLanguages?: ChannelLanguages[];
}

/** What browsers call our languages: they choose the shapes of shared characters by it. */
const PAGE_LANGUAGES: Record<string, string> = { cn: 'zh-Hans', tw: 'zh-Hant', en: 'en', jp: 'ja', ar: 'ar' };

const languages = new Map<number, Language>();
const channels = new Map<string, ChannelLanguages>();
let current = 0;
let offered: number[] = [];

export const GameMultilingual = {
  /** Reads "Multilingual_json" and takes the language that was chosen on this device. */
  initConfig({ DefaultLanguageList = [], LanguageList = [], ChannelLanguages = [] }: Settings): void {
    offered = DefaultLanguageList;
    for (const [id, title = '', exName = '', isRTL, isENGNumber] of LanguageList) {
      const index = Number(id) || 0;
      languages.set(index, { id: index, title, exName, isRTL: isRTL === 1, isENGNumber: isENGNumber === 1 });
    }
    for (const channel of ChannelLanguages) channels.set(channel.name, channel);
    current = Number(LocalStorageMgr.it().get(DeviceText.DEFAULT_LANGUAGE));
    const language = languages.get(current);
    if (!language) return;
    AFTools.textRTL = App.isRTFModel = language.isRTL;
    CMath.IsEnNumber = language.isENGNumber;
    if (globalThis.document) document.documentElement.lang = PAGE_LANGUAGES[language.exName] ?? '';
  },

  /** Our own texts in this language, else in the first. */
  loadOwnTexts: (): Promise<OwnTexts> => loadOwnTexts(languages.get(current)?.exName ?? ''),

  /** The bundle of the language's texts. */
  getCurrentConfigPath(): string {
    const own = `Language_${languages.get(current)?.exName}_cfg`;
    return resources.has(own) ? own : 'Language_cn_cfg';
  },

  /** Index of the language's own pictures and packages; empty when it isn't in the list. */
  getCurrentResConfigPath(): string {
    const name = languages.get(current)?.exName;
    return name ? `language_${name}.res.json` : '';
  },

  /** Takes the texts of the language's table, and lays them over our own. */
  initLanguageData(table: string, ownTexts: OwnTexts = {}): void {
    App.texts = new Map(Object.entries(ownTexts));
    const { byId } = new Table<{ Key: string; Value: string }>(table);
    for (const { Key, Value } of Object.values(byId)) App.texts.set(Key, Value);
  },

  getKey: (key: string | number): string => App.getKey(key),

  getChannelLanguageData: (name: string): ChannelLanguages | null => channels.get(name) ?? null,

  getDataByID: (id: number): Language | null => languages.get(id) ?? null,

  /** What the language choice offers: the channel's list, else the default one. */
  getLanguageList(channelName = ''): Language[] {
    const ids = channels.get(channelName)?.list ?? offered;
    return ids.flatMap((id) => languages.get(id) ?? []);
  },

  getCurrentLanguageIdx: (): number => current,
};
