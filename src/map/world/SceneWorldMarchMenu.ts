// What the player can do with a march on the map. It's the map's own: it lies over its layers, below the main screen.
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { tell } from '#data/tell';
import { MarchType } from '#protocol/index';
import { e } from '#types/events';
import { UI_SceneWorldMarchMenu } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIPanel } from '#ui/framework/UIPanel';
import type { WorldMarchData } from '../data/WorldMarchData';
import { worldMarches } from '../data/worldMarches';
import { recallMarch } from '../messages/recallMarch';
import { worldRequests } from '../messages/worldRequests';

const GOES_TO = 20845;
const GOES_HOME = 20846;
const IS_GONE = 20438;

/** These have no army to look at. */
const NO_ARMY: Partial<Record<MarchType, TextKey>> = { [MarchType.Look]: 20695, [MarchType.GangBag]: 54212 };

/** Pages of the buttons. */
const enum Orders {
  /** For a march that the view doesn't follow yet. */
  Offered = 1,
  /**
   * Chosen only for the player's own march that the view follows: Going is what remains when it
   * neither returns nor waits for a muster.
   */
  Going = 2,
  Returning = 3,
  Ally = 4,
  Waiting = 5,
}

/** Null for others' marches, which take no orders. */
function ordersFor(march: WorldMarchData, isFollowed: boolean): Orders | null {
  // A march counts as joined only if it's a muster whose master march the player takes part in;
  // for other types the second check isn't made.
  const isJoined =
    march.type === MarchType.Muster && worldMarches.checkInMusterMarch(march.teamMasterMarchID);
  if (!march.IsOwn && !isJoined) return null;
  // Stands before the tests below: until the view follows it, a march gets the same page whether
  // it's the player's own or an ally's.
  if (!isFollowed) return Orders.Offered;
  if (!march.IsOwn) return Orders.Ally;
  if (march.IsReturn) return Orders.Returning;
  return march.IsMusterWait ? Orders.Waiting : Orders.Going;
}

export class SceneWorldMarchMenu extends UIPanel<UI_SceneWorldMarchMenu> {
  static {
    register('SceneWorldMarchMenu', this);
  }

  private id = '';
  private isFollowed = false;
  isOpen = false;

  constructor() {
    super(UI_SceneWorldMarchMenu);
  }

  protected override regEvent(): void {
    const { btnPos, comMenu } = this.view;
    const { btnArmy, btnArmyInfo, btnStart, btnEnd, btnSpeed, btnReturn } = comMenu;
    // The handlers read the id when tapped, so one registration serves each march that the menu is
    // shown for later.
    btnArmy.onClick(() => CGame.dispatchEvent(e.e20008, this.id, true), this);
    btnArmyInfo.onClick(this.showArmy, this);
    btnStart.onClick(() => this.goTo(({ xStart, yStart }) => [xStart, yStart]), this);
    for (const button of [btnEnd, btnPos])
      button.onClick(() => this.goTo(({ xEnd, yEnd }) => [xEnd, yEnd]), this);
    btnSpeed.onClick(this.hurry, this);
    btnReturn.onClick(() => recallMarch(this.id), this);
  }

  /**
   * Looked up anew at each read, by the id that is set at that moment: callers that need its
   * fields take it once into a local and test that for null.
   */
  private get march(): WorldMarchData | null {
    return worldMarches.getWorldMarchByID(this.id);
  }

  get marchID(): string {
    return this.id;
  }

  set marchID(id: string) {
    this.id = id;
    this.syncDisplay();
  }

  /** `isFollowed`: the view goes with the march. */
  show(isFollowed: boolean): void {
    // Stored before syncDisplay(), which picks the page of buttons by it, and kept even if the
    // panel isn't inited yet.
    this.isFollowed = isFollowed;
    this.syncDisplay();
    if (!this.isInited) return;
    this.isOpen = this.isVisible = true;
    this.view.MenuVisible.isOn = true;
    // A hide still playing is stopped first, so the two animations don't run against each other.
    this.view.hideMenu.stop();
    this.view.showMenu.play();
  }

  hidden(): void {
    if (!this.isInited || !this.isOpen) return;
    // Closed at once for callers, though the panel stays visible till the animation ends; a second
    // call meanwhile returns above.
    this.isOpen = false;
    this.view.showMenu.stop();
    this.view.hideMenu.play(() => {
      this.view.MenuVisible.isOn = false;
      this.isVisible = false;
    });
  }

  setPos(x: number, y: number): void {
    if (this.isInited) this.view.setXY(x, y);
  }

  syncDisplay(): void {
    const { march } = this;
    if (!this.isInited || !march) return;
    const { txtUserName, txtPos, comMenu } = this.view;
    const { gangID, gangCode, userName, IsReturn, xEnd, yEnd } = march;
    txtUserName.text = gangID > 0 ? LMgr.Targs(TAGGED, gangCode, userName) : userName;
    txtPos.text = LMgr.Targs(IsReturn ? GOES_HOME : GOES_TO, xEnd, yEnd);
    const orders = ordersFor(march, this.isFollowed);
    // Orders begin at 1, so only null fails this test; for a march that takes no orders the page
    // stays as it was.
    if (orders) comMenu.MarchType.selectedIndex = orders;
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  private showArmy(): void {
    const { march } = this;
    if (!march) return;
    const none = NO_ARMY[march.type];
    if (none) tell(none);
    else CGame.ui.showPanel('WorldMarchInfoPanel', march.objID);
  }

  /** The view leaves the army. */
  private goTo(tileOf: (march: WorldMarchData) => [x: number, y: number]): void {
    const { march } = this;
    if (!march) return;
    // The march is already held in a local, so its tile can still be read after the listeners of
    // this event have run.
    CGame.dispatchEvent(e.e20009);
    worldRequests.sendWorldMapInfo(...tileOf(march));
  }

  private hurry(): void {
    if (this.march) CGame.ui.showPanel('WorldAddSpeedItemPanel', 0, this.id);
    else tell(IS_GONE);
  }
}
