// The UI packages and their ids, in the order in which their view classes are made known at start. Servers and other
// programs know these by them; a new folder gets its id from its name.
import { readdirSync } from 'node:fs';

const KNOWN = {
  CommonRes: 'lpv0d3ya',
  YuYueRes: 'yrqx0nt0',
  MilestoneRes: 'zjlk5lpp',
  LoginRes: 'lt47f8cy',
  LoadingRes: 'l42qtpjk',
  HudRes: 'lufjqrer',
  SceneRes: 'lordlb6p',
  FightRes: '5ubpnazz',
  CollegeRes: 'vxx0ci1k',
  MailRes: 'c5z0xal4',
  RoleInfoRes: '2fibpw1g',
  GuideRes: 'wrwvjp7k',
  ChatRes: 'ho6k0evq',
  TaxHallRes: '8cpkixkv',
  ShopRes: 'j3h0rufr',
  MiningRes: 'zc3bedbs',
  TaskRes: 'q4tsk7re',
  HeroRes: 'sgvaio93',
  AppointRes: 'yv436mzb',
  HelpRes: 'eswa1ugw',
  GodBeastRes: '0ld1uw5v',
  GameHallRes: '0ixrtbws',
  BagRes: 'zowvj51y',
  PowerRes: '5xewmkvj',
  RankRes: 'jcy1y0cx',
  VipRes: 'eva04x7q',
  UnionRes: '080h8lot',
  FirstTopUpRes: 'hgxrrmvg',
  WelfareRes: 'l30gzurh',
  FunOpenRes: 'hlou39fv',
  FriendsRes: 'qe3ahivd',
  ActivityRes: 'tmpy545x',
  SetRes: '7m80997q',
  EmperorCityRes: 'n9rsk98y',
  WorldMapRes: 'c2ebvn1c',
  PlayerUpLvRes: '2e52eu5t',
  RedPackHouseRes: 'r5pkh0us',
  FightNewRes: 'ivq34j81',
  ExpeditionRes: 'm30l1pkl',
  ArenaRes: 'eamib6mg',
  UnionRedBagRes: '2bn71vrr',
  TeamTreasureRes: 'l8fsfvdl',
  OnlineGiftRes: 'bfsee7a3',
  ChooseServerListRes: 'ch8srv1s',
  SuperShopRes: 'sp3shp9r',
  FightPVERes: 'q5a6cfh5',
  EquipRes: 'gz474c2x',
  CrossServiceRes: 'w7utay12',
  BigWheelRes: '7ioigpm8',
  ExperienceRoadRes: 'd3iydvj3',
  CheckVersionRes: 'ck2vrs6n',
};

/** Eight letters and digits that follow from a name. */
export function idFrom(name: string): string {
  let hash = 0x811c9dc5;
  for (const letter of name) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 0x01000193) >>> 0;
  return `n${hash.toString(36).padStart(7, '0')}`;
}

const fresh = readdirSync(import.meta.dirname).filter((name) => name.endsWith('Res') && !(name in KNOWN));

export const PACKAGES: Readonly<Record<string, string>> = {
  ...KNOWN,
  ...Object.fromEntries(fresh.map((name) => [name, idFrom(name)])),
};
