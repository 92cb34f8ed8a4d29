// How to keep the game among one's favourites; who starts it from there gets a gift.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { ActivityTab } from '#types/activities';
import { UI_WxCollectionGameCell } from '#ui/bindings/ActivityRes';
import { numbered } from '#ui/common/controls/numbered';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { accountName } from './account';

/**
 * Fills its page once: onInit sets the texts, the steps and the gifts, so upData has nothing left
 * to do. The steps are the view's numbered parts, and fixed indexes decide which of them gets a
 * hint, a picture or the account's name. At the end the page is entered in the hub under its tab,
 * with the test that opens it.
 */
const TITLE = 53814;
const WHAT = 53846;
/**
 * 53849 is left out of the row because it is the hint under the step at index 1.
 */
const STEPS = [53847, 53848, 53850, 53851, 53852] as const;
/** Steps with a hint, with a picture, and with the account's name. */
const HINT_AT = 1;
const HINT = 53849;
/**
 * Both count from 0, so 3 is the fourth step, text 53851, shown with the number 4.
 */
const [PICTURE_AT, NAME_AT] = [3, 3];

export class WxCollectionGameCell extends UIComponent<UI_WxCollectionGameCell> {
  static {
    register('WxCollectionGameCell', this);
  }

  override onInit(): void {
    const { view } = this;
    view.loadBg.url = 'wxGameBg_2_png';
    view.desStr.text = LMgr.Targs(WHAT, accountName());
    const steps = numbered<UI_WxCollectionGameCell['collectionIconCell_0']>(view, 'collectionIconCell_', 0);
    for (const [i, { stepStr, titleStr, desStr, loadIcon }] of steps.entries()) {
      stepStr.text = i + 1;
      titleStr.text = LMgr.Targs(STEPS[i], i === NAME_AT ? accountName() : '');
      desStr.text = i === HINT_AT ? LMgr.TN(HINT) : '';
      loadIcon.url = i === PICTURE_AT ? 'wxGameIcon_3_png' : '';
    }
    const gifts = App.U.getSortAwardList(Global.it().getWeiDuantAward());
    this.rowsOf(view.awardList, CAwardIcon, null, { amount: true })(gifts);
  }

  /** The gift comes when the game starts from there. */
  upData(): void {}
}

fixedPage(ActivityTab.collectionGame, {
  title: TITLE,
  // Any other value of getWeiDuan() closes the tab, whatever the channel says.
  isOpen: () => App.P.getWeiDuan() === 0 && ChannelMgr.it().getWeiDuanState(),
  make: () => WxCollectionGameCell.on(viewOf(UI_WxCollectionGameCell)),
});
