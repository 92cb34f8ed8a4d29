// A fight of the alliance: both sides, the target and the time, and places that the player can take.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { ChatMgr } from '#data/chat/ChatMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { askForShield, checks } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import { citySkinOf } from '#map/data/objectTables';
import { MapMgr } from '#map/messages/MapMgr';
import {
  type GangMuster,
  MapObjType,
  type MarchData,
  MarchType,
  type Point,
  SysMsgId,
} from '#protocol/index';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { UI_FightListPlayerIcon, UI_UnionNewFightListCell } from '#ui/bindings/UnionRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import {
  countdownOf,
  hasSetOff,
  isDuel,
  isMonster,
  isOurs,
  isOwnCity,
  marchesOf,
  opponents,
  type Side,
  sidesOf,
  sideTexts,
  targetOf,
} from './fights';

const PLACE = 20648;
const HELPS_ALREADY = 20714;
const ASK_SHIELD = 20718;
const AGAIN_IN = 20880;
const PLEASE_HELP = 50534;
const SEATS = 5;
/** ms between two calls in the chat. */
const PAUSE = 10_000;

/** Pages of a seat's `ActModel`. */
const enum Seat {
  Taken = 0,
  Free = 1,
  Closed = 2,
  Call = 3,
}
interface Place {
  march: MarchData | null;
  seat: Seat;
}

const taken = (march: MarchData): Place => ({ march, seat: Seat.Taken });

/** Whose place is free depends on what the player has to do with it. */
function freeSeat(fight: GangMuster): Seat {
  if (isOwnCity(fight) && !isOurs(fight)) return Seat.Call;
  const isClosed = fight.Obj && (hasSetOff(fight) || App.F.getSelfMarch(fight) !== null);
  return isClosed ? Seat.Closed : Seat.Free;
}

export class UnionNewFightListCell extends UIComponent<UI_UnionNewFightListCell> {
  private fight: GangMuster | null = null;
  private heads!: readonly ComPlayerHeadIcon[];
  private helpSeat!: UnionFightListPlayerIcon;
  private target!: ComAnimotionAndImgCell;
  private places: Place[] = [];
  private showOwn!: ShowRows<Place>;
  private showOther!: ShowRows<Place>;
  private lastCall = -PAUSE;

  override onInit(): void {
    const { view } = this;
    this.heads = [view.leftPlayerIcon, view.rightPlayerIcon].map((icon) =>
      this.own(ComPlayerHeadIcon.on(icon)),
    );
    this.helpSeat = this.own(UnionFightListPlayerIcon.on(view.btnHelp));
    this.target = this.own(ComAnimotionAndImgCell.on(view.viewMonster));
    this.showOwn = this.rowsOf(view.lstTop, UnionFightListPlayerIcon);
    this.showOther = this.rowsOf(view.lstBottom, UnionFightListPlayerIcon);
  }

  protected override regEvent(): void {
    const { lstTop, buildPos, leftPos, rightPos, btnHelp } = this.view;
    this.listen(e.e99999, this.tick);
    lstTop.onRowClick((_, index) => this.places[index]?.march || this.takePart(), this);
    btnHelp.onClick(this.takePart, this);
    buildPos.onClick(() => this.fight && goTo(targetOf(this.fight).place), this);
    for (const [side, button] of [leftPos, rightPos].entries())
      button.onClick(() => this.fight && goTo(opponents(this.fight)[side as Side].place), this);
  }

  setMusterData(fight: GangMuster): void {
    this.fight = fight;
    const isAlone = isDuel(fight);
    this.view.AtkModel.selectedIndex = (isOurs(fight) ? 0 : 1) + (isAlone ? 0 : 2);
    if (isAlone) this.showDuel(fight);
    else this.showSides(fight);
    this.tick();
  }

  private showDuel(fight: GangMuster): void {
    const { view } = this;
    const [left, right] = opponents(fight);
    const sides = [
      [left, view.LeftType, view.leftBuildImgLoader, view.txtLeftUser, view.leftPos],
      [right, view.RightType, view.rightBuildImgLoader, view.txtRightUser, view.rightPos],
    ] as const;
    for (const [i, [{ name, picture, isPlayer, level, place }, type, thing, label, way]] of sides.entries()) {
      type.selectedIndex = isPlayer ? 0 : 1;
      this.heads[i]?.setIcon(isPlayer ? picture : '');
      this.heads[i]?.setPlayerLv(level || '');
      thing.url = isPlayer ? '' : picture;
      label.text = name;
      way.title = LMgr.Targs(PLACE, place.X, place.Y);
    }
    this.helpSeat.show({ march: null, seat: freeSeat(fight) });
  }

  private showSides(fight: GangMuster): void {
    const { view } = this;
    const { own, other } = sidesOf(fight);
    const { name, place } = targetOf(fight);
    const texts = sideTexts(fight);
    view.txtTopUser.text = texts.own;
    view.txtBottomUser.text = texts.other;
    view.txtBuildName.text = name;
    view.buildPos.title = LMgr.Targs(PLACE, place.X, place.Y);
    this.showTarget(fight);
    this.places = [...own.slice(0, SEATS - 1).map(taken), { march: null, seat: freeSeat(fight) }];
    this.showOwn(this.places);
    this.showOther(other.slice(0, SEATS).map(taken));
  }

  /** Monsters move; a ruler's city wears its skin. */
  private showTarget(fight: GangMuster): void {
    const { Tar } = fight;
    if (Tar && isMonster(Tar)) this.target.setData(Tar.Type, Tar.CId);
    else if (Tar?.Type === MapObjType.Player)
      this.target.setData_3(citySkinOf(Tar.Castle ?? 0, Tar.MLv ?? 1));
    else this.target.setData_3(targetOf(fight).picture);
  }

  private tick(): void {
    if (!this.fight) return;
    const { text, end } = countdownOf(this.fight);
    const left = Math.max(0, end - CGame.time.serverTime);
    this.view.txtLastTime.text = end > 0 ? LMgr.Targs(text, CGame.time.formatSec(left)) : '';
  }

  // ---- what the player can do --------------------------------------------------------------------------------------

  private takePart(): void {
    const { fight } = this;
    if (!fight) return;
    const [leader] = marchesOf(fight).attack;
    if (isOwnCity(fight)) this.callForHelp(targetOf(fight).place);
    else if (fight.Obj && leader?.GangId === App.P.getGangId())
      CGame.ui.showPanel('UnionNewFightInfoPanel', fight);
    else help(fight);
  }

  private callForHelp({ X, Y }: Point): void {
    const left = PAUSE - (now() - this.lastCall);
    const [leader] = this.fight ? marchesOf(this.fight).attack : [];
    if (left > 0) tell(AGAIN_IN, Math.ceil(left / 1000));
    else if (leader) {
      const who = [String(leader.GangCode), leader.UName];
      const isSent = ChatMgr.it().C2SChatShare(SysMsgId.GangXY, [
        ...[`${X}`, `${Y}`, String(PLEASE_HELP)],
        ...who,
      ]);
      if (isSent) this.lastCall = now();
    }
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    for (const loader of [this.view.leftBuildImgLoader, this.view.rightBuildImgLoader]) loader.url = '';
  }
}

export function goTo({ X, Y }: Point): void {
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
  CGame.ui.hideAllPanel();
  MapMgr.it().sendWorldMapInfo(X, Y, true);
}

/** The player's army joins those who defend. */
function help({ Tar }: GangMuster): void {
  if (!Tar) return;
  const map = CMapData.it();
  const { X, Y } = Tar.Pos;
  const helps = [MarchType.Help, MarchType.GangBuild].some((type) => map.getSelfMarchByPos(X, Y, type));
  if (helps) {
    tell(HELPS_ALREADY);
    return;
  }
  if (!checks.hasTroops() || !checks.hasSlot() || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true))
    return;
  const isBuilding = Tar.Type === MapObjType.GangLand || Tar.Type === MapObjType.GangPagoda;
  const kind = isBuilding ? ConstFightOpenType.TYPE_33_GangBuildBattle : ConstFightOpenType.Type_4_Help;
  askForShield(ASK_SHIELD, () => {
    if (checks.mayFight()) CGame.ui.showPanel('FightNewPlanWnd', kind, map.createWorldMapData(Tar));
  });
}

class UnionFightListPlayerIcon extends UIComponent<UI_FightListPlayerIcon> {
  show({ march, seat }: Place): void {
    this.viewName = march ? 'taken' : 'free';
    this.view.ActModel.selectedIndex = seat;
    this.view.imgLoader.url = march ? getPlayerHeadUrl(march.UHead) : '';
  }

  protected override onDestroyChildren(): void {
    this.view.imgLoader.url = '';
  }
}
