// What most cards of the world map have in common: lines that come and go, a list of spoils, and buttons for what can be
// done just now.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { askForShield, type Check, checks, march } from '#features/world/armies/marchChecks';
import type { Component, List } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import type { ItemPair } from '#protocol/index';
import type { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ButtonColor } from '#types/cdef/index';
import type { UI_ButtonSmall, UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import type { WindowName } from '#ui/framework/UIWindow';
import { CardFlow, type Line } from './CardFlow';
import { setButton } from './setButton';
import { type Card, type PopupView, WorldPopup } from './WorldPopup';

export const RED = ButtonColor.BTN_COLOR_RED;
export const YELLOW = ButtonColor.BTN_COLOR_YELLOW;
export const BLUE = ButtonColor.BTN_COLOR_BLUE;

/** What a tap does; null hides the button. */
type Act = (() => unknown) | null;
export type Action = readonly [color: ButtonColor, title: TextKey, act: Act, isOpen?: boolean];

type Buttons = { [Place in 1 | 2 | 3 | 4 | 5 | 6 as `btnAct${Place}`]?: UI_ButtonSmall };
export interface CardView extends PopupView {
  comInfo: Card & Buttons;
}

const SCOUT_ENDS_SHIELD = 20719;
const ATTACK_ENDS_SHIELD = 20718;
const SPOILS = 0.7;

export abstract class ObjectCard<V extends CardView> extends WorldPopup<V> {
  private flow!: CardFlow;
  private actions: readonly Act[] = [];

  override onInit(x: number, y: number, unitId: string): void {
    super.onInit(x, y, unitId);
    this.flow = new CardFlow(this.view.comInfo, this.lines(), [...this.buttons, ...this.otherButtons()]);
  }

  /** Those that may have nothing to say. */
  protected lines(): Line[] {
    return [];
  }

  /** Those that the card handles itself. */
  protected otherButtons(): Component[] {
    return [];
  }

  private get buttons(): UI_ButtonSmall[] {
    const { btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6 } = this.view.comInfo;
    return [btnAct1, btnAct2, btnAct3, btnAct4, btnAct5, btnAct6].filter((button) => button !== undefined);
  }

  protected override regEvent(): void {
    super.regEvent();
    for (const [place, button] of this.buttons.entries())
      button.onClick(() => this.unit && this.actions[place]?.(), this);
  }

  /** In the order of the buttons. */
  protected showActions(...actions: readonly (Action | null)[]): void {
    this.actions = actions.map((action) => action?.[2] ?? null);
    for (const [place, button] of this.buttons.entries()) {
      const action = actions[place];
      button.visible = Boolean(action?.[2]);
      if (!action) continue;
      setButton(button, action[0], action[1]);
      button.enabled = action[3] ?? true;
    }
  }

  protected override place(): void {
    this.flow.settle();
    super.place();
  }

  /** Shows what can be won; returns how to change it. */
  protected spoilsIn(list: List<UI_ComAwardIcon>): ShowRows<Readonly<ItemPair>> {
    return this.rowsOf(list, CAwardIcon, (icon, item) => {
      icon.setData(item);
      // They shrink towards the side on which the row begins.
      icon.view.setPivot(App.isRTFModel ? 1 : 0, 0);
      icon.view.setScale(SPOILS, SPOILS);
    });
  }

  // ---- what taps do ----------------------------------------------------------------------------------------------

  opens(window: WindowName, args: readonly unknown[] = [], closes = false): Act {
    return () => {
      CGame.ui.showPanelByName(window, args);
      if (closes) this.hiddenSelf();
    };
  }

  /** Who he is: the player's own window, or another's card. */
  profileOf(userId: number): Act {
    if (userId === App.P.getUserId()) return this.opens('RoleInfoWnd', [], true);
    return () => App.U.showUserInfoPanel(userId);
  }

  /** Plans an army for the target; `more` is what the kind of march needs besides. */
  plan(kind: Kind, target: unknown = this.unitId, more?: unknown): void {
    CGame.ui.showPanel('FightNewPlanWnd', kind, target, more);
    this.hiddenSelf();
  }

  /** Scouts ride at once. */
  scout(unit: WorldMapUnitData, ...needed: Check[]): void {
    const ride = (): void => {
      MapMgr.it().sendWorldLook(unit.xTile, unit.yTile);
      this.hiddenSelf();
    };
    march(unit, needed, () => askForShield(SCOUT_ENDS_SHIELD, () => march(unit, [checks.mayFight], ride)));
  }

  attack(unit: WorldMapUnitData, needed: readonly Check[], go: () => unknown): void {
    march(unit, needed, () => askForShield(ATTACK_ENDS_SHIELD, () => march(unit, [checks.mayFight], go)));
  }

  /** Null until rallies can be called. `more`: what the window needs besides the target. */
  rally(kind: Kind | readonly [kind: Kind, more: unknown], ...needed: Check[]): Act {
    const [which, ...more] = typeof kind === 'number' ? [kind] : kind;
    const call = this.opens('CommonFightGroupPlanWnd', [which, this.unitId, ...more], true);
    return (
      call &&
      (() => {
        const { unit } = this;
        if (unit) march(unit, needed, () => askForShield(ATTACK_ENDS_SHIELD, call));
      })
    );
  }

  /** Calls home, for free, the player's army that stands there. */
  recall({ xTile, yTile }: WorldMapUnitData): void {
    const own = CMapData.it().getSelfMarchByPos(xTile, yTile);
    if (!own) return;
    MapMgr.it().sendWorldMatchReturn(own.objID, 0);
    this.hiddenSelf();
  }
}
