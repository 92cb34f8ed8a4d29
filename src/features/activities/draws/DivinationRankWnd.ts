// Who has finished the most rounds of the oracle. The first places stay free until somebody has enough of them.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { oracleOf } from '#data/activities/oracle';
import { placesOf } from '#data/activities/oraclePlaces';
import type { Ranked } from '#data/activities/ranks';
import type { RankData } from '#protocol/index';
import { e } from '#types/events';
import { UI_DivinationRankWnd } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { RankList } from '../parts/ranks';

const ROUNDS = 56009;
const FREE = 56010;

const roundsText = (rounds: number): string => LMgr.Targs(ROUNDS, CMath.numToString(rounds));

/**
 * Opens with rows made from an empty ranking, asks for the real one once it's up, and draws again
 * when the event brings it. show serves both cases, so it must cope with an empty list.
 */
export class DivinationRankWnd extends UIWindow<UI_DivinationRankWnd> {
  static {
    this.register(UI_DivinationRankWnd, { title: 23468 });
  }

  private entry!: Entry;
  private ranks!: RankList;

  override onInit(entry: Entry): void {
    const { lstRank, myRankCell, noDataStr } = this.view;
    this.entry = entry;
    this.captions({ checkBtn: 56008, noDataStr: 23088 });
    this.ranks = this.own(RankList.on(lstRank, myRankCell));
    this.show([]);
    // show([]) may just have turned this text on. Before an answer has come it would be a false
    // statement, so it's hidden until the next show decides.
    noDataStr.visible = false;
  }

  protected override regEvent(): void {
    // The event carries the ranking itself, which goes straight into show.
    this.listen(e.e32016, this.show);
    this.view.checkBtn.onClick(() => CGame.ui.showPanel('DivinationCheckAwardWnd', this.entry), this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    ActivityMgr.it().C2SActivityStarRank(this.entry.cfg.Id);
  }

  private show(ranked: readonly RankData[]): void {
    const least = Global.it().getDivinationLimitLun();
    const places = placesOf(ranked, least);
    // The index gives the rank, so a gap keeps its number: if the third entry is missing, the row
    // still says 3 and names the rounds needed to take it.
    const rows = places.map((entry, i): Ranked => {
      const place = { place: i + 1, placeText: `${i + 1}` };
      if (!entry) return { ...place, name: LMgr.Targs(FREE, least), score: '' };
      const { H, N, I, V } = entry;
      return { ...place, head: H, name: N, vip: I, score: roundsText(V) };
    });
    // rows and places have the same order, so an index found in one fits the other. For a player
    // who isn't listed findIndex gives -1, rows[-1] is undefined, and the row built from his own
    // data below is used instead.
    const own = rows[places.findIndex((entry) => entry?.U === App.P.getUserId())];
    // The rounds come from the player's own progress here, because the ranking has no entry for
    // him.
    const unranked = {
      place: -1,
      placeText: LMgr.TN(UNRANKED),
      score: roundsText(oracleOf(this.entry.cfg).rounds),
    };
    const self = { head: App.P.getHeadUrl(), name: App.P.getName(), vip: App.P.getVip() };
    this.ranks.show({ rows, own: own ?? { ...self, ...unranked } });
    this.view.noDataStr.visible = rows.length === 0;
  }
}
