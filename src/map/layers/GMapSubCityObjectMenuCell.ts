// The menu over one building of the board.
import { register } from '#core/registry';
import { createView } from '#kit/index';
import { UI_SceneCityTileMenu } from '#ui/bindings/SceneRes';
import { SceneCityObjectMenu } from '../objects/SceneCityObjectMenu';
import { VisitMenu } from '../objects/VisitMenu';
import { MenuCell } from './MenuCell';

export class GMapSubCityObjectMenuCell extends MenuCell {
  static {
    register('GMapSubCityObjectMenuCell', this);
  }

  /** A full city has one over each building: they leave it visible. */
  protected override readonly size = 0.84;

  constructor(
    /** The city is another player's. */
    private readonly isVisitModel = false,
  ) {
    super('', isVisitModel);
  }

  protected makeMenu(): SceneCityObjectMenu | VisitMenu | null {
    const view = createView(UI_SceneCityTileMenu);
    if (!view) return null;
    return this.isVisitModel ? VisitMenu.on(view) : SceneCityObjectMenu.on(view);
  }
}
