// A piece of the alliance's land, and how to give it up.
import { App } from '#core/hub/App';
import { ONLY_OFFICERS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { tell } from '#data/tell';
import { buildPoints } from '#map/data/buildPoints';
import type { GangLandObj } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { UI_CheckUnionBaoLeiWnd } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows one building on the alliance's land with its picture, owner and build points, and lets
 * officers demolish it. All data comes in as the `GangLandObj` given on opening, which the
 * button's handler keeps for `ask`. `ask` checks the rank, then puts the question, and the request
 * goes out on consent.
 */
const ABOUT = 54121;
const ASK = 54122;
const DEMOLISH = 54123;

export class CheckUnionBaoLeiWnd extends UIWindow<UI_CheckUnionBaoLeiWnd> {
  static {
    this.register(UI_CheckUnionBaoLeiWnd);
  }

  override onInit({ gangLangInfo: land }: { gangLangInfo: GangLandObj }): void {
    const { checkUnionBuildCell: cell, delBtn } = this.view;
    // An id unknown to the table leaves the title and the picture empty, and the rest is still
    // shown.
    const row = csvMgr.getDataById('GangBuild', land.CId);
    this.frame.setTitle(LMgr.TC(row?.Name ?? ''));
    cell.loadIcon.url = row ? ConstUI.getWorldResourceResPath(row.FResId) : '';
    cell.unionNameStr.text = App.F.getFamilyName();
    cell.costDesStr.text = LMgr.TN(ABOUT);
    // `BuildInfo` may be absent, in which case the points are worked out from an empty object.
    const { now, most } = buildPoints(land.BuildInfo ?? {});
    cell.costValue.text = `${now}/${most}`;
    delBtn.title = LMgr.TN(DEMOLISH);
    delBtn.onClick(() => this.ask(land), this);
  }

  private ask({ CId }: GangLandObj): void {
    if (!App.F.IsUnionManageUser()) {
      tell(ONLY_OFFICERS);
      return;
    }
    const onOk = (): void => {
      // The building is named by its `CId`, and the window closes without waiting for an answer.
      UnionMgr.it().C2SGangLandDel(CId);
      this.hiddenSelf();
    };
    CommonTip.showTip({ text: LMgr.TN(ASK), title: LMgr.TN(DEMOLISH), type: TipType.TIP_TYPE_2, onOk });
  }
}
