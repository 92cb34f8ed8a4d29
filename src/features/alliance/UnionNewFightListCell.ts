// A fight of the alliance in the list of all, and places in it that the player can take.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { callForHelp } from '#data/chat/callForHelp';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { askForShield, checks } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { type GangMuster, MapObjType, MarchType, type Point } from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { FunOpenType } from '#types/features';
import type { UI_UnionNewFightListCell } from '#ui/bindings/UnionRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { FightCard } from './FightCard';
import { FightSeats, placesOf, Seat, UnionFightListPlayerIcon } from './FightSeats';
import { hasSetOff, isOurs, isOwnCity, marchesOf, sidesOf, sideTexts, targetOf } from './fights';

const HELPS_ALREADY = 20714;
const ASK_SHIELD = 20718;
const AGAIN_IN = 20880;
/** ms between two calls in the chat. */
const PAUSE = 10_000;

/** Whose place is free depends on what the player has to do with it. */
function freeSeat(fight: GangMuster): Seat {
  // His own city is under attack by others: the free place calls for help instead of letting him
  // join.
  if (isOwnCity(fight) && !isOurs(fight)) return Seat.Call;
  // He can't step in once the fight has set off or when he has an army in it already. A fight
  // without `Obj` is never closed by this.
  const isClosed = fight.Obj && (hasSetOff(fight) || App.F.getSelfMarch(fight) !== null);
  return isClosed ? Seat.Closed : Seat.Free;
}

/**
 * `setMusterData` stores the fight and draws the card and both sides. A click on the help button
 * or on a place not yet taken ends in `takePart`, which picks one of three ways: a call in the
 * chat, the window of the rally, or sending an army to defend.
 */
export class UnionNewFightListCell extends UIComponent<UI_UnionNewFightListCell> {
  private fight: GangMuster | null = null;
  private card!: FightCard;
  private helpSeat!: UnionFightListPlayerIcon;
  private ownSide!: FightSeats;
  private otherSide!: FightSeats;
  /**
   * One pause before zero, so the first call never has to wait: even at `now()` 0 the time left is
   * 10000 - (0 + 10000) = 0.
   */
  private lastCall = -PAUSE;

  override onInit(): void {
    const { view } = this;
    this.card = this.own(
      new FightCard(view, [
        [view.LeftType, view.leftBuildImgLoader],
        [view.RightType, view.rightBuildImgLoader],
      ]),
    );
    this.helpSeat = this.own(UnionFightListPlayerIcon.on(view.btnHelp));
    this.ownSide = this.own(
      new FightSeats({
        isEmpty: view.ShowTopDesc,
        seats: view.lstTop,
        leader: view.txtTopUser,
        nobody: view.txtTopDesc,
      }),
    );
    this.otherSide = this.own(
      new FightSeats({
        isEmpty: view.ShowBottomDesc,
        seats: view.lstBottom,
        leader: view.txtBottomUser,
        nobody: view.txtBottomDesc,
      }),
    );
  }

  protected override regEvent(): void {
    const { lstTop, btnHelp } = this.view;
    // A place that is taken ends the expression here; any other counts as a wish to take part.
    lstTop.onRowClick((seat) => seat.ActModel.selectedIndex === Seat.Taken || this.takePart(), this);
    btnHelp.onClick(this.takePart, this);
  }

  setMusterData(fight: GangMuster): void {
    this.fight = fight;
    const { own, other } = sidesOf(fight);
    const texts = sideTexts(fight);
    // Worked out once for the help button and the own side, so both offer the same thing.
    const seat = freeSeat(fight);
    this.card.show(fight);
    this.helpSeat.show({ march: null, seat });
    this.ownSide.show(texts.own, placesOf(own, seat));
    // No kind of free place is passed for the other side, since he can't join it.
    this.otherSide.show(texts.other, placesOf(other));
  }

  // ---- what the player can do --------------------------------------------------------------------------------------

  private takePart(): void {
    const { fight } = this;
    if (!fight) return;
    const [leader] = marchesOf(fight).attack;
    // His own city comes first, so an attack on it leads to a call in the chat before anything
    // else is considered. Next come rallies led by his alliance, and what remains is a target to
    // defend.
    if (isOwnCity(fight)) this.call(targetOf(fight).place);
    else if (fight.Obj && leader?.GangId === App.P.getGangId())
      CGame.ui.showPanel('UnionNewFightInfoPanel', fight);
    else help(fight);
  }

  /**
   * `lastCall` moves on only when `callForHelp` reports success, so a call that didn't go out
   * starts no pause.
   */
  private call({ X, Y }: Point): void {
    const left = PAUSE - (now() - this.lastCall);
    const [leader] = this.fight ? marchesOf(this.fight).attack : [];
    // Rounded up to whole seconds: 3.2 s after a call 6800 ms are left and he reads 7, and the
    // last 300 ms still read 1 rather than 0.
    if (left > 0) tell(AGAIN_IN, Math.ceil(left / 1000));
    else if (leader && callForHelp('attacked', [X, Y], leader.GangCode, leader.UName)) this.lastCall = now();
  }
}

/** The player's army joins those who defend. */
function help({ Tar }: GangMuster): void {
  if (!Tar) return;
  const map = CMapData.it();
  const { X, Y } = Tar.Pos;
  // One army of his on the way to this spot is enough, whether it helps a player or an alliance
  // building.
  const helps = [MarchType.Help, MarchType.GangBuild].some((type) => map.getSelfMarchByPos(X, Y, type));
  if (helps) {
    tell(HELPS_ALREADY);
    return;
  }
  // Evaluated from left to right, and the first that fails skips the rest.
  if (!checks.hasTroops() || !checks.hasSlot() || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true))
    return;
  // These two kinds of target need another type of battle plan than a player who is helped.
  const isBuilding = Tar.Type === MapObjType.GangLand || Tar.Type === MapObjType.GangPagoda;
  const kind = isBuilding ? ConstFightOpenType.TYPE_33_GangBuildBattle : ConstFightOpenType.Type_4_Help;
  askForShield(ASK_SHIELD, () => {
    // `mayFight` is checked only when the question about the shield lets him go on, just before
    // the plan opens.
    if (checks.mayFight()) CGame.ui.showPanel('FightNewPlanWnd', kind, map.createWorldMapData(Tar));
  });
}
