// A ruler's city: the player's own, an ally's, or one to scout and attack.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FriendData } from '#data/friends/FriendData';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { checks, march } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { wars } from '#map/data/wars';
import { MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { CMapIndex } from '#types/map';
import { UI_WorldPlayerInfo } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { type Action, BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';
import { showRuler } from './showRuler';

/**
 * Sorts a city into own, ally's or stranger's at each redraw and builds the matching set of
 * buttons. A war between servers overrides alliances: nobody counts as an ally there, the own city
 * gets a set of its own, and others offer just the first two of the usual actions. Marches pass
 * their checks before plan opens the army choice, while friendship and blocking go straight to
 * FriendsMgr or a window. The events e56000 and e56003 redraw the card, so that button texts are
 * chosen anew.
 */
const IS_PROTECTED = { attack: 20716, scout: 20717 } as const;
const HELPS_ALREADY = 20714;

export class WorldPlayerInfoPanel extends ObjectCard<UI_WorldPlayerInfo> {
  static {
    this.register(UI_WorldPlayerInfo, { name: 'WorldPlayerInfoPanel' });
  }

  private head!: ComPlayerHeadIcon;

  protected override prepare(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.comInfo.playerIcon));
  }

  protected override regEvent(): void {
    super.regEvent();
    for (const event of [e.e56000, e.e56003] as const) this.listen(event, this.syncDisplay);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    showRuler(comInfo, this.head, unit);
    const { DefCount } = comInfo.defCount;
    // Keeps the page within those that exist: with 5 pages a cityDefine of 7 gives page 4, and a
    // negative one gives page 0.
    DefCount.selectedIndex = Math.max(0, Math.min(DefCount.pageCount - 1, unit.cityDefine));
    const isOwn = unit.userID === App.P.getUserId();
    // In a war between servers everybody fights for himself.
    const isWar = wars.IsInCrossServiceSucffleMap && CMapData.it().IsInCSMap;
    // Both conditions on gangId are needed: without the first, two rulers without an alliance
    // would match as 0 and 0.
    const isAlly = !isWar && unit.gangId > 0 && unit.gangId === App.P.getGangId();
    // On only for a stranger's city outside a war between servers.
    comInfo.ActModel.isOn = !isWar && !isOwn && !isAlly;
    if (isOwn) this.showActions(...(isWar ? this.ownWarActions() : this.ownActions()));
    else if (isWar) this.showActions(...this.otherActions(unit).slice(0, 2));
    else this.showActions(...(isAlly ? this.allyActions(unit) : this.otherActions(unit)));
  }

  private ownWarActions(): Action[] {
    return [
      [BLUE, 21769, this.opens('CSScuffleArmyListPanel')],
      [BLUE, 21770, this.opens('HospitalPanel')],
    ];
  }

  private ownActions(): Action[] {
    const goHome = (): void => {
      // With no map at hand the change of scene is skipped, and the card closes all the same.
      CGame.map?.ChangeSceneView(CMapIndex.CITY_MAP);
      this.hiddenSelf();
    };
    return [
      [BLUE, 20407, goHome],
      [BLUE, 20408, this.opens('RoleInfoWnd', [1], true)],
      [YELLOW, 20409, this.opens('RoleInfoWnd', [0])],
    ];
  }

  private allyActions(unit: WorldMapUnitData): (Action | null)[] {
    // No masterInfo reads as 0, meaning no captor. The button for the rescue is also left out when
    // the captor is the player himself, who has nobody to fight for it.
    const captor = unit.masterInfo?.UId ?? 0;
    const isHeld = captor > 0 && captor !== App.P.getUserId();
    const rescue = (): void =>
      march(unit, [checks.hasTroops, checks.hasSlot, checks.mayFight], () =>
        this.plan(Kind.TYPE_44_CaptureGangBattle, unit),
      );
    const needed = [
      checks.hasTroops,
      checks.isFirst(MarchType.Help, HELPS_ALREADY),
      checks.hasSlot,
      checks.mayFight,
    ];
    // The friendship entry is asked not to close the card, unlike in otherActions. The null keeps
    // the place of the rescue in the list when there is nobody to free the city from.
    return [
      this.friendship(unit, false),
      [BLUE, 20411, () => march(unit, needed, () => this.plan(Kind.Type_4_Help, unit))],
      isHeld ? [BLUE, 21380, rescue] : null,
    ];
  }

  private otherActions(unit: WorldMapUnitData): Action[] {
    // Read once per draw, so the text of the button and the number sent always agree: a blocked
    // ruler gives 51103 and sends 1, another gives 20405 and sends 0.
    const isBlocked = FriendData.it().isBlackFriend(String(unit.userID));
    const block = (): void => FriendsMgr.it().C2SBlackList(unit.userID, isBlocked ? 1 : 0);
    // Shared by the attack and the rally; scouting builds its own check because it has a different
    // message.
    const isOpen = checks.isOpenTo(IS_PROTECTED.attack);
    const storm = (): void =>
      this.attack(unit, [checks.hasTroops, isOpen, checks.hasSlot], () =>
        this.plan(Kind.Type_8_WorldBattlePlayerCity),
      );
    const callRally = this.rally(
      Kind.Type_11_StartArmyGroup,
      ...[checks.hasTroops, checks.hasAlliance, checks.hasSlot, isOpen, checks.leadsNoRally()],
    );
    // The order matters: draw cuts this list with slice(0, 2) in a war between servers, which
    // leaves scouting and the attack. A fourth value ties an entry to an alliance, the rally to
    // the player's and the alliance window to the target's.
    return [
      [BLUE, 20400, () => this.scout(unit, checks.hasSlot, checks.isOpenTo(IS_PROTECTED.scout))],
      [RED, 20401, storm],
      [RED, 20402, callRally, App.P.getGangId() > 0],
      this.friendship(unit, true),
      [YELLOW, 20404, this.opens('CheckUnionBaseInfoWnd', [null, unit.gangId], true), unit.gangId > 0],
      [YELLOW, isBlocked ? 51103 : 20405, block],
    ];
  }

  /**
   * Offers to end a friendship or to ask for one, by the friend list at the time of drawing. The
   * list is searched with the id as a string, whereas the requests take it as it is.
   */
  private friendship({ userID }: WorldMapUnitData, closes: boolean): Action {
    const end = (): void => {
      FriendsMgr.it().sendC2S_FriendDel(userID);
      if (closes) this.hiddenSelf();
    };
    return FriendData.it().isFriend(String(userID))
      ? [RED, 30078, end]
      : [YELLOW, 30077, this.opens('FriendsApplyWnd', [userID], closes)];
  }
}
