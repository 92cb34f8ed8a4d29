// Shared windows, opened as features open them.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type Lot, lotsOf } from '#data/alliance/auctionLots';
import { root } from '#kit/index';
import { type ItemPair, MapObjType } from '#protocol/index';
import { ItemId } from '#protocol/samples/items';
import { ItemActionModel, ItemUseExtendType, ResBoxType } from '#types/cdef/items';
import { TalentChangeType } from '#types/cdef/screens';
import { AuctionKind } from '#ui/common/auctions/auctions';
import { CommonTip, ItemTipType, TipType } from '#ui/common/CommonTip';
import { TipsRedBagView } from '#ui/common/effects/TipsRedBagView';
import { Board } from './Board';
import { lotsForSale } from './rows';

/**
 * Pairs of item and amount. The order matters, because several openers cut their awards from the
 * front: one, three or five of them. The amount of Food, twelve digits long, shows how a cell
 * copes with big numbers.
 */
const AWARDS: ItemPair[] = [
  [ItemId.GoldenSummons, 1],
  [180102, 3],
  [ItemId.Jade, 1500],
  [ItemId.LegendFragment, 20],
  [ItemId.SpeedUp5Min, 5],
  [ItemId.GildedChest, 2],
  [ItemId.Food, 999_999_999_999],
  [ItemId.ExpeditionSoldier, 1],
  [ItemId.DragonMail, 1],
  [ItemId.Truce8H, 4],
];

/**
 * Gives the first matching row, or undefined if the table has none. newTroops then passes on NaN,
 * since Number(undefined) is NaN.
 */
const troops = (kind: number, level: number) => csvMgr.getDataArr('Arms', { Type: kind, Level: level })[0];

/**
 * Takes the entry at index 1, the second one, whatever the name says. The cast checks nothing, so
 * lotsOf has to yield at least two lots. Each call builds the lots afresh and sets the auction's
 * times again.
 */
const firstLot = (): Lot => lotsOf(lotsForSale()).all[1] as Lot;

/** What each opens. */
const OPENERS: Record<string, () => unknown> = {
  rewardsOne: () => CommonTip.showGetAwardTip(AWARDS.slice(0, 1), 'Rewards'),
  rewardsThree: () => CommonTip.showGetAwardTip(AWARDS.slice(0, 3), 'Rewards'),
  // Hands over the shared array itself, where `slice` makes a copy. A window that changed it would
  // change the awards of the other openers too.
  rewardsMany: () => CommonTip.showGetAwardTip(AWARDS, 'Rewards'),
  itemTip: () =>
    CommonTip.showItemTip('Free this captive for a ransom?', ItemId.Jade, 1500, ItemTipType.ITEM_TIP_TYPE_1),
  awardList: () => CommonTip.showAwardViewTip(AWARDS, 'In this chest'),
  checkAwards: () => CGame.ui.showPanel('ComCheckAwardWnd', AWARDS, 'Rewards'),
  checkDesktop: () =>
    CGame.ui.showPanel(
      'ComCheckAwardWnd_2',
      AWARDS.slice(0, 3),
      'To the desktop',
      'Put the game on your desktop: it opens faster, and you get a gift.',
      true,
    ),
  // The text '320/500' is not derived from the two numbers, so change all three together.
  checkProgress: () =>
    CGame.ui.showPanel('ComCheckJinDuWnd', {
      titleStr: 'Jigsaw',
      minTitleStr: 'Your goal',
      desStr: 'Train 500 soldiers in the camps of your city.',
      progressBarValue: 320,
      progressBarMaxValue: 500,
      progressBarDes: '320/500',
      awardData: AWARDS.slice(0, 5),
      jumpId: 1,
    }),
  itemNote: () => CGame.ui.showPanel('TipAwardInfoPanel', ItemId.GoldenSummons),
  rules: () => CGame.ui.showPanel('ComRuleWnd', 10027),
  // Opens with the first key of the table, whatever it is, and with 0 if the table is missing or
  // empty. Keys that look like whole numbers come in ascending order, so this is then the lowest
  // id.
  buy: () =>
    CGame.ui.showPanel('CommonBuyPanel', Object.keys(csvMgr.getCsvData('NewShop') ?? {})[0] ?? 0, 20),
  buyByRecipe: () => CGame.ui.showPanel('CommonMergeBuyPanel', ItemId.GoldenSummons),
  use: () => CGame.ui.showPanel('CommonItemUsePanel', ItemId.SpeedUp5Min),
  useTruce: () => CGame.ui.showPanel('CommonItemUsePanel', ItemId.Truce8H),
  // startGame puts 14 of this item into the bag; `sell` uses the same ones.
  compose: () => CGame.ui.showPanel('CommonItemUsePanel', 180101, ItemActionModel.ITEM_GROUP),
  sell: () => CGame.ui.showPanel('CommonItemUsePanel', 180101, ItemActionModel.ITEM_SELL),
  stamina: () => CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.STRENGTH),
  choice: () => CGame.ui.showPanel('CommonItemSelectPanel', ItemId.CasketOfChoice, false),
  // The last argument is a function that the panel may call. It gives the same answer whatever it
  // is asked.
  whereToGet: () =>
    CGame.ui.showPanel('CommonAccessPanel', ItemId.Wood, 5000, () => ({
      type: 1,
      cfgID: 1,
      index: 0,
      num: 4200,
      eMoney: 84,
    })),
  nextFeatures: () => CGame.ui.showPanel('CommonFunOpenListPanel'),
  newFeatures: () => CGame.ui.showPanel('CommonFunOpenUnlockPanel', [1003, 1006, 1012, 1019]),
  beasts: () => CGame.ui.showPanel('GodBeastSelectPanel', 0, 2),
  talents: () => CGame.ui.showPanel('CommonTalentSelectPanel', TalentChangeType.Type_2_BattleTalent),
  newTroops: () => CGame.ui.showPanel('CommonNewArmyPanel', Number(troops(1, 2)?.Id)),
  newBuilding: () =>
    CGame.ui.showPanel(
      'CommonNewBuildPanel',
      MapObjType.Build,
      Number(csvMgr.getDataArr('Build', { Type: 5 })[0]?.Id),
    ),
  share: () =>
    CGame.ui.showPanel('ShareTipPanel', 'Share to get Wood × 5000 (today 1/3)', 'Notice', 8, null, null),
  // All three go to the one shared view, one right after the other, without waiting between them.
  redPackets: () => [1, 2, 3].map((RedId) => TipsRedBagView.it().showSysyRedBag({ RedId })),
  buyAtOnce: () => CGame.ui.showPanel('AuctionPriceBuyPanel', firstLot(), AuctionKind.World),
  bid: () => CGame.ui.showPanel('ComMyAuctionWnd', firstLot(), AuctionKind.World),
  buyInActivity: () =>
    CGame.ui.showPanel('CommonBuyPanel_2', ItemId.GoldenSummons, ItemId.Jade, 30, 20, 1, {
      canBuyNum: 4,
      curData: { cfg: { Id: '1' } },
    }),
  language: () => CGame.ui.showPanel('ComSwitchLanguageWnd'),
  notice: () => CGame.ui.showPanel('ComNoticWnd'),
  permission: () => CGame.ui.showPanel('ComShouQuanWnd', LMgr.TN(53839)),
  question: () =>
    CommonTip.showTip({
      text: 'Leave the alliance “Crane Banner of the Northern River”? Your donations stay with it.',
      type: TipType.TIP_TYPE_3,
    }),
  heroSkill: () => {
    const cfg = csvMgr.getDataById('Hero', 1006);
    // The cell is read as a list and its first skill taken. The default 0 applies when the list is
    // empty.
    const [skill = 0] = listCell<number>(cfg?.SkillId);
    // Stays undefined if the hero is not in the table, so the panel gets either a complete hero or
    // none.
    const shown = cfg && { cfg, heroLv: 60, heroStar: 5 };
    CGame.ui.showPanel('TipHeroSkillDescPanel', null, skill, 3, { x: 300, y: 700 }, shown);
  },
  beastSkill: () => CGame.ui.showPanel('TipGodBeastSkillPanel', 1, { x: 300, y: 700 }, 1),
  // Any entry will do here, so the first key of the table is taken. Without the table the id is
  // NaN.
  researchNote: () =>
    CGame.ui.showPanel('TipContentPanel', { x: 300, y: 700 }, 2, {
      cId: Number(Object.keys(csvMgr.getCsvData('College') ?? {})[0]),
    }),
  bubble: () =>
    CGame.ui.showPanel('ConQuestDanWnd', 'This camp is yours now: your troops can rest here.', {
      x: 360,
      y: 740,
    }),
  resources: () => CGame.ui.showPanel('CommonResourcePanel', ResBoxType.WOOD),
  resourceNote: () => CGame.ui.showPanel('CommonResourceInfoPanel', ResBoxType.WOOD),
};

/**
 * Prepares what a window needs around it, then opens it. The opener's result is ignored, which is
 * why OPENERS may return anything.
 */
function open(opener: () => unknown): void {
  const { UIMain, TweenLayer, UITips } = LayerDefine.it();
  // Has to happen on every opening, not once: showBoard in preview.ts removes all children of the
  // root, these layers included. They are added one after another, UIMain first and UITips last.
  for (const layer of [UIMain, TweenLayer, UITips]) root.addChild(layer);
  // Both flags are set by hand before the opener runs, so that code which asks for them while the
  // window opens finds them true.
  CGame.initCommonRes = CGame.initConfigRes = true;
  opener();
}

/**
 * Keeps the names and wraps each opener twice. The outer function makes a new board per call, and
 * the inner one puts off the opening until the board runs it, so importing this module opens
 * nothing.
 */
export const windows: Record<string, () => Board> = Object.fromEntries(
  Object.entries(OPENERS).map(([name, opener]) => [name, () => new Board('night', () => open(opener))]),
);
