// News of the realm: who reigns and what he says, the treasury, and what has happened.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { inItsDirection, playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { Chronicle, type ChronicleLine } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import { e } from '#types/events';
import type { UI_EmperorSubInfoPage } from '#ui/bindings/EmperorCityRes';
import { InteriorRecordCell } from '#ui/common/rows/textRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { Purse } from './EmperorDonateWnd';
import { inTreasury, medals, nameOfMedals, ownMedals } from './medals';
import { EmperorUserIcon } from './portraits';

const REALM = 54917;
const PEACE_TO_ALL = 54958;
const OWN = 54954;
const DONATE = 54955;
const TREASURY = 54963;
const HALL = 'emperorBg_5_png';
/**
 * Applies to all kinds of news together, not to each of them.
 */
const MOST_NEWS = 25;

/**
 * Labels that stay the same are set once in onInit, the rest in upData. Two events keep the page
 * fresh: e71005 redraws everything, and e11000 only the two amounts of money, so that a change of
 * the player's own medals doesn't rebuild the news.
 */
export class EmperorSubInfoPage extends UIComponent<UI_EmperorSubInfoPage> {
  static {
    register('EmperorSubInfoPage', this);
  }

  private emperor!: EmperorUserIcon;
  private showNews!: ShowRows<ChronicleLine>;

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr_1: 54952, desStr_0: 54953, donationRankBtn: 54957, damageBtn: 54956 });
    view.myMoneyDes.text = LMgr.Targs(OWN, nameOfMedals());
    view.donationBtn.title = LMgr.Targs(DONATE, nameOfMedals());
    view.guoKeBtn.title = LMgr.Targs(TREASURY, nameOfMedals());
    view.loadBg.url = HALL;
    // The icon beside the amounts takes its item from medals(), as the way to get more does in
    // regEvent.
    App.U.setCommonCostInfo(view.costCell_2, medals());
    this.emperor = this.own(EmperorUserIcon.on(view.headIcon));
    // Made virtual before upData puts in the first news.
    view.list.setVirtual();
    this.showNews = this.rowsOf(view.list, InteriorRecordCell);
    // Comes last, because it uses the emperor's icon and showNews, which are created above.
    this.upData();
  }

  protected override regEvent(): void {
    const { jumpBtn, donationBtn, guoKeBtn, donationRankBtn, damageBtn, editBtn } = this.view;
    this.listen(e.e71005, this.upData);
    this.listen(e.e11000, this.showMoney);
    jumpBtn.onClick(() => CGame.ui.showPanel('CommonAccessPanel', medals()), this);
    // Both buttons lead to the same window with the same purse: giving and looking at the treasury
    // are one place.
    for (const button of [donationBtn, guoKeBtn])
      button.onClick(() => CGame.ui.showPanel('EmperorDonateWnd', Purse.Treasury), this);
    donationRankBtn.onClick(() => CGame.ui.showPanel('EmperorDonateRandWnd'), this);
    damageBtn.onClick(() => CGame.ui.showPanel('EmperorMakeTroubleWnd'), this);
    editBtn.onClick(() => {
      // Asked again at the tap, since the button's visibility dates from the last upData and the
      // throne may have changed hands.
      if (EmperorData.it().isMyEmperorState()) CGame.ui.showPanel('EmperorChangeNoticWnd');
    }, this);
  }

  /**
   * The player's own medals and those of the realm. upData calls it too, because the treasury can
   * change along with the other data of the realm.
   */
  private showMoney(): void {
    this.view.myMoney.text = ownMedals();
    this.view.guoKeMoney.text = CMath.numToString(inTreasury());
  }

  private upData(): void {
    const { view } = this;
    const data = EmperorData.it();
    this.showMoney();
    view.nationStr.text = LMgr.Targs(REALM, playerText(data.getEmperorStateName(true)));
    // Any missing link, from the city's data to the notice, ends in an empty text rather than an
    // error.
    const notice = data.getEmperorCityData()?.OwnerCur?.Notice ?? '';
    // A notice that comes out empty gives way to the standing greeting, so the field is never
    // blank for want of words.
    view.txtDesc.text = inItsDirection(notice) || LMgr.TN(PEACE_TO_ALL);
    view.editBtn.visible = data.isMyEmperorState();
    this.emperor.upData(data.isEmperorData());
    // The kinds are merged into a new array, so the sort below, which works in place, leaves the
    // lists of EmperorData in their order.
    const news = [Chronicle.Emperor, Chronicle.Decrees, Chronicle.Mischief].flatMap((kind) =>
      data.getRecordTypeListData(kind),
    );
    // Sorted before it is cut, so of 40 entries the latest 25 remain, whatever their kind. Cutting
    // first would keep the 25 that happened to come first.
    this.showNews(news.sort((a, b) => b.time - a.time).slice(0, MOST_NEWS));
  }
}
