// A card beside an object of the world map: what it is, and what the player can do there.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { worldShareRequirtAc } from '#data/chat/sharePlace';
import type { Component, Controller, KitObject } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { e } from '#types/events';
import type { UI_ButtonSmall } from '#ui/bindings/CommonRes';
import { UIWindow } from '#ui/framework/UIWindow';

/** Between the object and its card. */
const GAP = 20;
/** The pointer's middle, from the card's edges. */
const TIP = { x: 17, y: 44 } as const;

const REMEMBER = 23235;
const SHARE = 54819;

/** Pages of the card: which of its edges points at the object. */
const enum Side {
  Below = 0,
  Above = 1,
  Left = 2,
  Right = 3,
}

export interface Pointing extends Component {
  DisplayArrow: Controller;
  pointer: KitObject;
}

export interface Card extends Pointing {
  btnCollection: UI_ButtonSmall;
  btnShare: UI_ButtonSmall;
}

export interface PopupView extends Component {
  bgMask: KitObject;
  comInfo: Card;
}

export abstract class WorldPopup<V extends PopupView> extends UIWindow<V> {
  private at = { x: 0, y: 0 };
  protected unitId = '';

  /** With the middle of the object on the stage, and its id. */
  override onInit(x: number, y: number, unitId: string): void {
    this.at = { x, y };
    this.unitId = unitId;
    this.prepare();
  }

  /** What never changes on the card. */
  protected prepare(): void {}

  protected abstract draw(unit: WorldMapUnitData): void;

  /** Null once it's gone: the card keeps what it says, and its buttons do nothing. */
  protected get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  protected override regEvent(): void {
    const { bgMask, comInfo } = this.view;
    bgMask.onClick(this.hiddenSelf, this);
    comInfo.btnCollection.title = LMgr.TN(REMEMBER);
    comInfo.btnShare.title = LMgr.TN(SHARE);
    comInfo.btnCollection.onClick(this.remember, this);
    comInfo.btnShare.onClick(this.share, this);
    this.listen(e.e20034, this.syncDisplay);
    this.listen(e.e20049, (x, y) => {
      const { unit } = this;
      if (unit && unit.xTile === x && unit.yTile === y) this.syncDisplay();
    });
  }

  private remember(): void {
    const { unit } = this;
    if (unit && !CMapData.it().checkFavoritePos(unit.xTile, unit.yTile))
      CGame.ui.showPanelByName('WorldAddFavoritesPanel', [unit.xTile, unit.yTile, unit]);
  }

  private share(): void {
    const { unit } = this;
    if (unit) worldShareRequirtAc(unit, unit.xTile, unit.yTile);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  /** Whether the card goes with its object. */
  protected readonly goesWithObject: boolean = false;

  syncDisplay(): void {
    const { unit } = this;
    if (!unit) {
      if (this.goesWithObject) this.hiddenSelf();
      return;
    }
    this.draw(unit);
    this.place();
  }

  protected place(): void {
    const { comInfo } = this.view;
    const side = placeBeside(comInfo, this.at);
    // They don't cover the object.
    const marks = [comInfo.btnCollection, comInfo.btnShare];
    for (const mark of marks) mark.y = side === Side.Below ? 0 : comInfo.height - mark.height;
  }
}

/** Beside the object where there's room: at an edge of the screen towards the middle, else above or below it. */
export function placeBeside(card: Pointing, { x, y }: { x: number; y: number }): Side {
  const { width: w, height: h } = card;
  const side = sideFor(x, y, w, h);
  card.DisplayArrow.selectedIndex = side;
  const across = { [Side.Left]: x + GAP, [Side.Right]: x - w - GAP }[side as number] ?? x - w / 2;
  const down = { [Side.Below]: y - h - GAP, [Side.Above]: y + GAP }[side as number] ?? y - h / 2;
  card.x = across;
  // Beside an object at the very top its buttons would lie outside of the screen.
  card.y = Math.min(Math.max(down - CGame.uiTopOffset, 0), CGame.uiStageHeight - h);
  point(card, side, y - CGame.uiTopOffset - card.y);
  return side;
}

function sideFor(x: number, y: number, w: number, h: number): Side {
  if (x <= 0.6 * w) return Side.Left;
  if (x >= CGame.stageWidth - 0.6 * w) return Side.Right;
  const goesBelow = y <= 1.5 * h && (y + GAP + h <= CGame.stageHeight || y < h + GAP);
  return goesBelow ? Side.Above : Side.Below;
}

/** `down`: where the object is, from the card's top. */
function point({ pointer, width, height }: Pointing, side: Side, down: number): void {
  const tips: Record<Side, readonly [x: number, y: number, turn: number]> = {
    [Side.Below]: [width / 2, height - TIP.y, 0],
    [Side.Above]: [width / 2, TIP.y, 180],
    [Side.Left]: [TIP.x, down, 90],
    [Side.Right]: [width - TIP.x, down, -90],
  };
  const [x, y, turn] = tips[side];
  pointer.x = x - pointer.width / 2;
  pointer.y = y - pointer.height / 2;
  pointer.rotation = turn;
}
