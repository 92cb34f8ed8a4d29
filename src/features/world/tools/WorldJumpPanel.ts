// Goes to a place of the world map by its two numbers.
import type { InputText } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { UI_WorldJumpPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';

const ACROSS = 23213;
const DOWN = 23214;
const GO = 23212;

/** What is no number counts as 0. */
const within = (text: string, most: number): number =>
  Math.min(Math.max(Math.floor(Number(text)) || 0, 0), most);

export class WorldJumpPanel extends UIWindow<UI_WorldJumpPanel> {
  static {
    this.register(UI_WorldJumpPanel, { title: 20414, closedBy: ['bgMask'] });
  }

  override onInit(x = 0, y = 0): void {
    const { view } = this;
    this.captions({ txtInfo_1: ACROSS, txtInfo_2: DOWN, btnJump: GO });
    view.txtPosX.text = x;
    view.txtPosY.text = y;
  }

  protected override regEvent(): void {
    const { txtPosX, txtPosY, btnJump } = this.view;
    txtPosX.onChange(() => keepWithin(txtPosX, CMapData.it().getMapRow()), this);
    txtPosY.onChange(() => keepWithin(txtPosY, CMapData.it().getMapCol()), this);
    btnJump.onClick(this.jump, this);
  }

  private jump(): void {
    const { txtPosX, txtPosY } = this.view;
    const model = CMapData.it();
    // The list counts as one for another place, so that the view goes there.
    model.upateSearchPos(0, 0);
    MapMgr.it().sendWorldMapInfo(
      within(txtPosX.text, model.getMapRow()),
      within(txtPosY.text, model.getMapCol()),
    );
    this.hiddenSelf();
  }
}

/** An empty field stays empty until the next digit comes. */
function keepWithin(field: InputText, most: number): void {
  const text = field.text && String(within(field.text, most));
  if (text !== field.text) field.text = text;
}
