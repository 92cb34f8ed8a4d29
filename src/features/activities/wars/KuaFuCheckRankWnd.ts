// The ranks of a contest of servers and what they win. Nobody has a place yet: servers don't tell of them.
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { allianceRanks, playerRanks, rulerPrizes } from '#data/activities/ranks';
import { UI_KuaFuCheckRankWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { PrizeList } from '../contests/PrizeWnd';
import { RankList } from '../parts/ranks';

/**
 * Opens a window with a rank list and a prize list for one contest. The prizes found for switchId
 * decide whether it speaks of players or of alliances, and that choice sets the title, the first
 * tab and the kind of ranks.
 */
const PLAYERS = 55202;
const ALLIANCES = 50032;
const MEDALS = 3;
/**
 * Stands in for a contest's own settings when the rank rows are built.
 */
const LISTED = { RankShowUsers: 10, RankActUsers: 10 } as const;

export class KuaFuCheckRankWnd extends UIWindow<UI_KuaFuCheckRankWnd> {
  static {
    this.register(UI_KuaFuCheckRankWnd, { closedBy: ['closeBtn'] });
  }

  override onInit(page = 0, switchId = ''): void {
    const { awardList, myRankCell, list, desStr, tabType } = this.view;
    const forAlliances = rulerPrizes(switchId, false);
    // A contest with at least one alliance prize counts as one of alliances.
    const isOfAlliances = forAlliances.length > 0;
    const title = isOfAlliances ? ALLIANCES : PLAYERS;
    this.frame.setTitle(LMgr.TN(title));
    this.captions({ btnType_0: title, btnType_1: 30123, closeBtn: OK });
    desStr.text = LMgr.Targs(53841, MEDALS);
    // The ranking is null, so the rows are built from LISTED alone.
    this.own(RankList.on(awardList, myRankCell)).show(
      isOfAlliances ? allianceRanks(LISTED, null) : playerRanks(LISTED, null, 0),
    );
    this.own(PrizeList.on(list)).show([...rulerPrizes(switchId, true), ...forAlliances]);
    tabType.selectedIndex = page;
  }
}
