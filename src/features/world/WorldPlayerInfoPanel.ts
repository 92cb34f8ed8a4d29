// A ruler's city: the player's own, an ally's, or one to scout and attack.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { FriendData } from '#data/friends/FriendData';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import { MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ButtonColor } from '#types/cdef/index';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { UI_WorldPlayerInfo } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/ComPlayerHeadIcon';
import { askForShield, checks, march, say } from './marchChecks';
import { setButton } from './setButton';
import { WorldPopup } from './WorldPopup';

/**
 * Fills the card of a ruler's city and offers up to six deeds, chosen by how its owner stands to
 * the player. Each `draw` builds `actions` anew, and a deed's index in it is also the index of its
 * button. The tap handlers are bound once and look the deed up when tapped, so a redraw changes
 * what a button does without binding again. Deeds that send an army or a scout pass through
 * `march` and its checks before a window opens or a request is sent.
 */
const POWER = 10133;
const ALLIANCE = 10134;
const NONE = 20564;
const PLACE = 20435;

const IS_PROTECTED = { attack: 20716, scout: 20717 } as const;
const ENDS_SHIELD = { attack: 20718, scout: 20719 } as const;
const HELP_ON_ITS_WAY = 20714;
const LEADS_RALLY = 20720;

const {
  BTN_COLOR_RED: RED,
  BTN_COLOR_YELLOW: YELLOW,
  BTN_COLOR_BLUE: BLUE,
} = {
  BTN_COLOR_RED: ButtonColor.BTN_COLOR_RED,
  BTN_COLOR_YELLOW: ButtonColor.BTN_COLOR_YELLOW,
  BTN_COLOR_BLUE: ButtonColor.BTN_COLOR_BLUE,
};

/** A button of the card: its look, and what a tap does. */
type Action = readonly [color: ButtonColor, title: number, act: () => unknown, isOpen?: boolean];

export class WorldPlayerInfoPanel extends WorldPopup<UI_WorldPlayerInfo> {
  static {
    register('WorldPlayerInfoPanel', this);
  }

  private head!: ComPlayerHeadIcon;
  /**
   * A null keeps its place empty, so that the buttons after it don't move up. Places beyond the
   * end of the list are hidden in the same way.
   */
  private actions: readonly (Action | null)[] = [];

  constructor() {
    super(UI_WorldPlayerInfo);
  }

  protected override prepare(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.comInfo.playerIcon));
  }

  private get buttons() {
    const { btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6 } = this.view.comInfo;
    return [btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6];
  }

  protected override regEvent(): void {
    super.regEvent();
    // `unit` is read first because `actions` outlives the object: it still holds the deeds of the
    // last draw when the city is gone.
    for (const [place, button] of this.buttons.entries())
      button.onClick(() => this.unit && this.actions[place]?.[2](), this);
    this.listen(e.e56000, this.syncDisplay);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const isOwn = unit.userID === App.P.getUserId();
    comInfo.txtUserName.text = unit.userName;
    comInfo.txtForce.text = LMgr.Targs(POWER, CMath.numToString(unit.userPower));
    comInfo.txtGuild.text = LMgr.Targs(ALLIANCE, unit.gangName || LMgr.TN(NONE));
    comInfo.txtPos.text = LMgr.Targs(PLACE, unit.xTile, unit.yTile);
    const { DefCount } = comInfo.defCount;
    // Kept within the pages there are: with four pages a `cityDefine` of 7 selects page 3, and -1
    // selects page 0.
    DefCount.selectedIndex = Math.max(0, Math.min(DefCount.pageCount - 1, unit.cityDefine));
    this.head.setIcon(isOwn ? App.P.getHeadUrl() : getPlayerHeadUrl(unit.faceUrl));
    this.head.setPlayerLv(unit.userLev);
    // Without the first test two rulers who both have no alliance would count as allies, since 0
    // equals 0.
    const isAlly = unit.gangId > 0 && unit.gangId === App.P.getGangId();
    comInfo.ActModel.isOn = !isOwn && !isAlly;
    // The own city must be asked for first: a player in an alliance shares its id with himself, so
    // `isAlly` is true for his own city too.
    this.actions = isOwn ? this.ownActions() : isAlly ? this.allyActions(unit) : this.otherActions(unit);
    for (const [place, button] of this.buttons.entries()) {
      const action = this.actions[place];
      button.visible = Boolean(action);
      if (!action) continue;
      setButton(button, action[0], action[1]);
      // Set at each draw, because the same button may have been disabled for an earlier deed. A
      // deed without a fourth item is open.
      button.enabled = action[3] ?? true;
    }
  }

  private ownActions(): Action[] {
    const profile = (page: number) => () => CGame.ui.showPanelByName('RoleInfoWnd', [page]);
    return [
      [BLUE, 20407, this.thenClose(() => CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP))],
      [BLUE, 20408, this.thenClose(profile(1))],
      [YELLOW, 20409, profile(0)],
    ];
  }

  private allyActions(unit: WorldMapUnitData): (Action | null)[] {
    const captor = unit.masterInfo?.UId ?? 0;
    // A captor of 0 means that nobody holds the city. One held by the player himself gets no
    // rescue button either.
    const isHeld = captor > 0 && captor !== App.P.getUserId();
    const rescue = (): void =>
      march(unit, [checks.hasTroops, checks.mayFight], () => this.plan(Kind.TYPE_44_CaptureGangBattle, unit));
    return [
      this.friendship(unit),
      [BLUE, 20411, () => this.reinforce(unit)],
      isHeld ? [BLUE, 21380, rescue] : null,
    ];
  }

  private otherActions(unit: WorldMapUnitData): Action[] {
    // Read once for each draw, so the title and the number sent agree: title 51103 goes with 1,
    // title 20405 with 0. Both stay as they are until the next draw.
    const isBlocked = FriendData.it().isBlackFriend(String(unit.userID));
    const block = (): void => FriendsMgr.it().C2SBlackList(unit.userID, isBlocked ? 1 : 0);
    const showAlliance = (): unknown =>
      CGame.ui.showPanelByName('CheckUnionBaseInfoWnd', [null, unit.gangId]);
    return [
      [BLUE, 20400, () => this.scout(unit)],
      [RED, 20401, () => this.attack(unit)],
      [RED, 20402, () => this.rally(unit), App.P.getGangId() > 0],
      this.friendship(unit),
      [YELLOW, 20404, this.thenClose(showAlliance), unit.gangId > 0],
      [YELLOW, isBlocked ? 51103 : 20405, block],
    ];
  }

  /**
   * Used for allies and strangers alike, though at different places of the list. A friend is
   * removed at once by the tap, while anybody else first gets a window for the application.
   */
  private friendship({ userID }: WorldMapUnitData): Action {
    return FriendData.it().isFriend(String(userID))
      ? [RED, 30078, () => FriendsMgr.it().sendC2S_FriendDel(userID)]
      : [YELLOW, 30077, () => CGame.ui.showPanelByName('FriendsApplyWnd', [userID])];
  }

  /**
   * Only wraps the deed: nothing runs until the tap, and the card is hidden after the deed has
   * been done.
   */
  private thenClose(act: () => unknown): () => void {
    return () => {
      act();
      this.hiddenSelf();
    };
  }

  /**
   * `target` is `unknown`, so the compiler doesn't check it against `kind`: a rescue and a
   * reinforcement hand over the unit, an attack its `objId`. A new caller has to match what the
   * window reads for that kind.
   */
  private plan(kind: Kind, target: unknown): void {
    CGame.ui.showPanelByName('FightNewPlanWnd', [kind, target]);
    this.hiddenSelf();
  }

  // ---- marches ---------------------------------------------------------------------------------------------------

  private scout(unit: WorldMapUnitData): void {
    const look = this.thenClose(() => MapMgr.it().sendWorldLook(unit.xTile, unit.yTile));
    // The checks come in two rounds. Slot and protection are looked at before the question about
    // the shield, and `mayFight` only after it, in the inner `march`.
    march(unit, [checks.hasSlot, checks.isOpenTo(IS_PROTECTED.scout)], () =>
      askForShield(ENDS_SHIELD.scout, () => march(unit, [checks.mayFight], look)),
    );
  }

  private attack(unit: WorldMapUnitData): void {
    const plan = (): void => this.plan(Kind.Type_8_WorldBattlePlayerCity, unit.objId);
    march(unit, [checks.hasTroops, checks.isOpenTo(IS_PROTECTED.attack), checks.hasSlot], () =>
      askForShield(ENDS_SHIELD.attack, () => march(unit, [checks.mayFight], plan)),
    );
  }

  private reinforce(unit: WorldMapUnitData): void {
    // With no such army on its way the comparison is true and `say` isn't called; otherwise the
    // result of `say` becomes the result of the check.
    const isFirst = (): boolean =>
      CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.Help) === null ||
      say(HELP_ON_ITS_WAY);
    march(unit, [checks.hasTroops, isFirst, checks.hasSlot, checks.mayFight], () =>
      this.plan(Kind.Type_4_Help, unit),
    );
  }

  private rally(unit: WorldMapUnitData): void {
    const isFirst = (): boolean =>
      CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.Muster) === null || say(LEADS_RALLY);
    const needed = [checks.hasTroops, checks.hasAlliance, checks.hasSlot];
    march(unit, [...needed, checks.isOpenTo(IS_PROTECTED.attack), isFirst], () =>
      askForShield(ENDS_SHIELD.attack, () => {
        // A rally has a window of its own and doesn't go through `plan`, so it has to hide the
        // card itself.
        CGame.ui.showPanelByName('CommonFightGroupPlanWnd', [Kind.Type_11_StartArmyGroup, unit.objId]);
        this.hiddenSelf();
      }),
    );
  }
}
