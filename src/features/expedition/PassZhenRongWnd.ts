// With whom a ranked player has come so far.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { GameReplies, PVPBattleArm, PVPBattleHero, RankData, Received } from '#protocol/index';
import { e } from '#types/events';
import { UI_PassZhenRongWnd } from '#ui/bindings/ExpeditionRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CHeroIcon } from '#ui/common/icons/CHeroIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { LineUpOf } from './lineUps';

/**
 * Shows the heroes and troops of one ranked player. The head and names come at once from the rank
 * entry passed in; the line-up is requested by user id and fills the two lists when e54011 brings
 * it. The answer is also kept, so that the window with the details can be opened from it without
 * asking again here.
 */
const LABELS = { desStr_1: 52540, desStr_2: 52541, checkInfoBtn: 52542, checkAttrBtn: 52512 } as const;
const ALLIANCE = 52533;
const NONE = 20564;

export class PassZhenRongWnd extends UIWindow<UI_PassZhenRongWnd> {
  static {
    this.register(UI_PassZhenRongWnd, { title: 52539 });
  }

  private userId = 0;
  /**
   * Null until an answer has been accepted; inspect then hands it on whole.
   */
  private lineUp: Received<GameReplies['S2C_ExpeditionRankQuery']> | null = null;
  private showHeroes!: ShowRows<PVPBattleHero>;
  private showTroops!: ShowRows<PVPBattleArm>;

  override onInit(userId: number, { H, N, I = 0, G = 0, J = '' }: RankData): void {
    this.userId = userId;
    const { view } = this;
    this.captions(LABELS);
    const head = this.own(ComPlayerHeadIcon.on(view.userIcon));
    head.setIcon(getPlayerHeadUrl(H));
    head.setVipLv(I);
    view.playerNameStr.text = N;
    // Without a G above 0 the entry counts as having no alliance, whatever J holds.
    view.gangNameStr.text = G > 0 ? LMgr.Targs(ALLIANCE, playerText(J), playerText(N)) : LMgr.TN(NONE);
    this.showHeroes = this.rowsOf(view.heroList, CHeroIcon, (icon, { Id, Star, Lv }: PVPBattleHero) =>
      icon.setData(Id, { checkOwn: false, star: Star, level: Lv }),
    );
    const look = { name: true, amount: true };
    this.showTroops = this.rowsOf(
      view.armsList,
      CAwardIcon,
      (icon, { Arm: { CId, Num = 0 } }: PVPBattleArm) => icon.setArmyInfo(CId, Num),
      look,
    );
    // Sent last, since the handler of the answer needs showHeroes and showTroops, which are made
    // above.
    ExpeditionMgr.it().C2SExpeditionRankQuery(userId);
  }

  protected override regEvent(): void {
    this.view.checkInfoBtn.onClick(() => App.U.showUserInfoPanel(this.userId), this);
    this.view.checkAttrBtn.onClick(this.inspect, this);
    this.listen(e.e54011, (lineUp) => {
      // That of whom the player looked at before may come late.
      if ((lineUp.Info?.Base?.UId ?? this.userId) !== this.userId) return;
      // An answer without a UId also gets here, because the check puts the requested id in its
      // place. Missing heroes or troops are shown as empty lists.
      this.lineUp = lineUp;
      this.showHeroes(lineUp.Info?.Hero ?? []);
      this.showTroops(lineUp.Info?.Plan ?? []);
    });
  }

  /** There is nothing to look at until the answer has come. */
  private inspect(): void {
    const { lineUp } = this;
    // Stricter than the handler of e54011: an answer without a UId fills the lists but opens no
    // details.
    if (!lineUp?.Info?.Base?.UId) return;
    CGame.ui.showPanel('ExpeditionCheckFightInfoWnd', LineUpOf.checkType_rankPlayer, { rankQuery: lineUp });
  }
}
