// A building with its name and level.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { ConstUI } from '#types/ConstUI';
import type { UI_BuildIcon } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Fills a small building picture with name and level from the building's table row, while the name
 * is shown or hidden separately.
 */
const NAME = 'build.nameLevel';
/** Tiles that a small building covers at most. */
const SMALL = 4;

export class BuildIcon extends UIComponent<UI_BuildIcon> {
  static {
    register('BuildIcon', this);
  }

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  setData(buildId: number): void {
    const row = csvMgr.getDataById('Build', buildId);
    // An unknown id leaves whatever was shown before.
    if (!row) return;
    const { view } = this;
    view.imgLoader.url = ConstUI.getBuildResPath(row.MapResId);
    view.txtName.text = LMgr.Targs(NAME, LMgr.TC(row.Name), row.Level);
    // A size of 4 is still small, 5 is not; a missing picture row counts as 0 and so as small.
    view.BuildSize.isOn = (csvMgr.getDataById('MapRes', row.MapResId)?.Size ?? 0) > SMALL;
  }
}
