// WorldBossActivityCell and the parts that only it uses.
import {
  ButtonSmall,
  CheckButton,
  CMTitleLabel,
  ComAwardIcon,
  ComCostIcon,
  CommGreenBar,
  ComRankCell,
  RuleButton,
  TabButton,
} from '../CommonRes';
import { button, component, group, list, loader, pages, place, text } from '../form';
import { WorldBossBattleInfoLine, WorldBossBoxCell } from './shared';

export const BtnGoWorld = button('mj9ot8', { desStr_0: text, desStr_1: text });

export const WorldBossExchangeCell = component('gs1ulf', {
  ShowTip: pages(2),
  btnExchange: ButtonSmall,
  btnSelected: CheckButton,
  iconCost: ComCostIcon,
  iconAward: ComAwardIcon,
  txtTitle: text,
  txtCount: text,
  txtCostNum: text,
});

export const WorldBossActivityCell = component('gs1ule', {
  PageType: pages(3),
  ActState: pages(2),
  ShowJump: pages(2),
  adLoader: loader,
  btnRule: RuleButton,
  bgTitleLoader: loader,
  actTitleLoader: loader,
  titleCell: CMTitleLabel,
  comSpace: place,
  lstAwards: list(ComAwardIcon),
  desStr_0: text,
  grouFree: group,
  btnViewMore: ButtonSmall,
  txtBossKArmy: text,
  desStr_1: text,
  lstInfo: list(WorldBossBattleInfoLine),
  txtTotalDamage: text,
  barDamage: CommGreenBar,
  btnBox1: WorldBossBoxCell,
  btnBox2: WorldBossBoxCell,
  btnBox3: WorldBossBoxCell,
  btnBox4: WorldBossBoxCell,
  groupBox: group,
  btnJump: BtnGoWorld,
  groupRun: group,
  btnAwardView: ButtonSmall,
  btnDamageRank: ButtonSmall,
  infoGroup: group,
  lstExchange: list(WorldBossExchangeCell),
  unionRankList: list(ComRankCell),
  noDateStr: text,
  desStr_2: text,
  txtLastTime: text,
  btnPage3: TabButton,
  btnPage2: TabButton,
  btnPage1: TabButton,
  groupPage: group,
  unionAuctionBtn: ButtonSmall,
});
