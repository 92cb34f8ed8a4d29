// Invites the player to move his city: next to his alliance, once and free, or to where an officer wants it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { countMoveCityCostData } from '#data/items/travelItems';
import { FunOpen } from '#data/progress/FunOpen';
import { MapMgr } from '#map/messages/MapMgr';
import { MoveCityType } from '#protocol/index';
import { CityMove } from '#types/cdef/social';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_MoveCityWnd } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows one of two offers to move the city and sends the player's answer. `kind` picks the texts,
 * the page and the request. Closing and moving both pass through `answer`, which reports that the
 * question was put. After a free move the window stays open until the event for it arrives; then
 * `hasMoved` turns the same button into one that closes.
 */
const MOVE = 50805;
const NEXT_TO_ALLIANCE = [54249, 54250] as const;
const INVITED = [54168, 50803] as const;

export class MoveCityWnd extends UIWindow<UI_MoveCityWnd> {
  static {
    this.register(UI_MoveCityWnd, { title: 50804 });
  }

  private kind = CityMove.NextToAlliance;

  override onInit(kind: CityMove): void {
    const { view } = this;
    this.kind = kind;
    // Closing by the frame counts as a refusal, so it has to pass through `answer` as well.
    this.frame.setCloseFunction(this.refuse, this);
    view.moveType.selectedIndex = kind;
    view.moveBtn.title = view.costBtn.title = LMgr.TN(MOVE);
    if (kind === CityMove.Invited) this.showInvitation();
    else this.show(NEXT_TO_ALLIANCE, App.F.getFamilyMengBaseData()?.HeadId ?? '');
  }

  protected override regEvent(): void {
    this.view.moveBtn.onClick(this.move, this);
    this.view.costBtn.onClick(this.move, this);
    this.listen(e.e21001, this.giveWay);
    this.listen(e.e21002, this.giveWay);
    // The event for a finished move; `showMoved` checks the player's record itself before it
    // changes the texts.
    this.listen(e.e57004, this.showMoved);
  }

  /** Rewards are seen first. */
  private giveWay(): void {
    // Runs on both events, so the window hides while the reward panel is there and returns once it
    // is gone.
    this.visible = CGame.ui.getPanel('CommonGetRewardPanel') === null;
  }

  private show([title, text]: readonly [title: TextKey, text: TextKey], head: string, name = ''): void {
    const { titleStr, desStr, headIR } = this.view;
    titleStr.text = LMgr.TN(title);
    desStr.text = LMgr.Targs(text, playerText(name));
    // An empty head is handed on as it is, and no address is built from it.
    this.own(ComPlayerHeadIcon.on(headIR)).setIcon(head && getPlayerHeadUrl(head));
  }

  /** Nothing is left to answer: the button closes the window. */
  private showMoved(): void {
    if (!this.hasMoved) return;
    const { desStr, moveBtn } = this.view;
    desStr.text = LMgr.TN('cityMoves.done');
    moveBtn.title = LMgr.TN(OK);
  }

  private get hasMoved(): boolean {
    // Holds for the free move alone. An invitation can't reach this state, so its button keeps its
    // meaning.
    return this.kind === CityMove.NextToAlliance && App.P.getGangInfo()?.MoveCityOne === 1;
  }

  private showInvitation(): void {
    const invitation = App.P.getGangInfo()?.MoveCity;
    // With no invitation on record the texts and the price stay unset, and `move` later finds no
    // place to go to.
    if (!invitation) return;
    this.show(INVITED, invitation.Head, invitation.Name);
    const { costBtn } = this.view;
    costBtn.txtCost.text = 1;
    App.U.setCommonCostInfo(costBtn.costCom, countMoveCityCostData(MoveCityType.Gang));
  }

  // ---- answers -----------------------------------------------------------------------------------------------------

  /** Nobody is asked twice. */
  private answer(): void {
    if (this.kind === CityMove.Invited) UnionMgr.it().C2SWMMoveCityNo();
    else if (App.P.getGangInfo()?.MoveCityOneFlag === 0) UnionMgr.it().C2SGangMoveCityOneFlag(1);
  }

  private refuse(): void {
    this.answer();
    this.hiddenSelf();
  }

  private move(): void {
    // The second use of the button, after `showMoved` has renamed it.
    if (this.hasMoved) {
      this.hiddenSelf();
      return;
    }
    // Taken before `answer`, which reports the invitation as dealt with, so the target no longer
    // depends on the record afterwards.
    const place = App.P.getGangInfo()?.MoveCity?.Pos;
    this.answer();
    // Comes after `answer`: the question counts as answered even if the feature isn't open yet.
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
    if (this.kind === CityMove.NextToAlliance) UnionMgr.it().C2SGangMoveCityOne();
    else if (place) {
      // For an invitation the map is requested around the given place, with the other windows out
      // of the way. No request to move is sent from here.
      CGame.ui.hideAllPanel();
      MapMgr.it().sendWorldMapInfo(place.X, place.Y, false);
    }
  }
}
