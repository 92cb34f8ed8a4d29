// A research with its name, picture and level: the player's own of a kind, or a certain level.
import { App } from '#core/hub/App';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import type { Component, Loader, TextView } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';
import { researchRow } from './step';

type View = Component & { txtName: TextView; txtLevel: TextView };

export abstract class ResearchIcon<V extends View> extends UIComponent<V> {
  protected type = 0;

  protected abstract get picture(): Loader;

  /** The player's own of this kind. */
  setType(type: number): void {
    this.type = type;
  }

  getType(): number {
    return this.type;
  }

  /** This level, whatever the player has reached. */
  setData(id: number | string): void {
    this.type = 0;
    this.draw(researchRow(id));
  }

  protected draw(row: Row<'College'> | null): void {
    if (!row) return;
    this.view.txtName.text = LMgr.TC(row.Name);
    this.view.txtLevel.text = LMgr.Targs(LV_SHORT, row.Level);
    this.picture.url = row.Icon;
  }

  /** What the player has reached of this kind. */
  protected reached(): Row<'College'> | null {
    return App.C.getConfigByType(this.type);
  }

  protected override onDestroyChildren(): void {
    this.picture.url = '';
  }
}
