// The home of the player's alliance: who it is, what is in its vault, its notice, and the way to all that members do.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { inItsDirection } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import { tell } from '#data/tell';
import { ConstChatType } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionMainWnd } from '#ui/bindings/UnionRes';
import { BottomBtn, FunctionBtn } from '#ui/common/controls/pictureButtons';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow, type WindowName } from '#ui/framework/UIWindow';
import { type HubFunction, hubFunctions, isOfSystem, openFunction } from './hubFunctions';
import { writeResources } from './resources';

const LEADER = 50131;
const MEMBERS = 50119;
const LIVENESS = 51512;
const NOTICE = 50156;
const NOTICE_EMPTY = 50157;
const UPLOAD_PICTURE = 56304;
const SEE_PICTURE = 56314;
const BACKGROUND = 'unionBg_0_png';

/**
 * Pages of clickNoticBtn. The next button flips between the two, so they have to stay 0 and 1.
 */
const enum InfoPage {
  Vault = 0,
  Notice = 1,
}

/** When the red points may have changed. */
const NEWS = [
  ...[e.e10019, e.e33002, e.e33004, e.e33017],
  ...[e.e33008, e.e33020, e.e33042, e.e33043, e.e33045, e.e33046],
] as const;

/** Below the functions, by their members: name, what waits there, and what a tap opens. */
const BOTTOM = {
  chatBtn: [50153, () => false, 'ChatWnd', ConstChatType.Type_3_Guild],
  setBtn: [50154, () => App.F.hasApplicants, 'UnionSetListWnd', 0],
  memberBtn: [50119, () => false, 'UnionSetListWnd', 1],
  fightBtn: [23346, () => App.F.showFightRedFlag, 'UnionNewFightListWnd', undefined],
  taskBtn: [30044, () => UnionTaskData.it().IsHasTaskRedFlag(), 'UnionTaskWnd', undefined],
} as const;
/**
 * Each key is at once the name of a button in the view and the way to its entry in BOTTOM.
 */
type Bottom = keyof typeof BOTTOM;

/**
 * Three parts are drawn apart from each other: the alliance by refresh, its stores by showVault,
 * and the functions with their red points by showNews. onInit draws each once, and events then
 * repeat just the part they concern.
 */
export class UnionMainWnd extends UIWindow<UI_UnionMainWnd> {
  static {
    this.register(UI_UnionMainWnd, { title: 20404, coversMap: true, is: ['membersOnly'] });
  }

  private flag!: ComUnionIcon;
  private showFunctions!: ShowRows<HubFunction>;
  /**
   * Filled once in onInit and walked by showNews, which needs the buttons again to set their red
   * points.
   */
  private readonly bottom = new Map<Bottom, BottomBtn>();

  override onInit(): void {
    const { view } = this;
    this.flag = this.own(ComUnionIcon.on(view.unionIcon));
    view.imgBgLoader.url = BACKGROUND;
    this.captions({ noticDes: NOTICE, livenessBtn: 'alliance.activity' });
    this.showFunctions = this.rowsOf(view.list, FunctionBtn, this.drawFunction);
    // The place in BOTTOM also numbers the picture: chatBtn takes bottom0 and taskBtn bottom4.
    // Moving an entry therefore changes its picture too.
    for (const [place, name] of (Object.keys(BOTTOM) as Bottom[]).entries()) {
      const button = this.own(BottomBtn.on(view[name]));
      button.setLoadIconImg(`ui://UnionRes/bottom${place}`);
      button.setNameStr(LMgr.TN(BOTTOM[name][0]));
      button.setCB(this.openBottom, this, name);
      this.bottom.set(name, button);
    }
    // Drawn from what is already held, so the window is not blank while the requests below are
    // under way. Later news comes in through the listeners.
    this.refresh();
    this.showVault();
    this.showNews();
    UnionMgr.it().C2SGangShow(App.P.getGangId());
    UnionMgr.it().sendQueryGangDTaskList();
    UnionMgr.it().sendQueryGangWTaskList();
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e33016, this.refresh);
    // Saving does not close the editor. This event does, or the cancel button.
    this.listen(e.e33018, this.stopWriting);
    this.listen(e.e33008, this.showVault);
    this.listen(e.e33009, this.showVault);
    this.listen(e.e68001, this.offerMove);
    // e33008 is among these as well as having its own listener above, so it redraws both the
    // stores and the red points.
    for (const id of NEWS) this.listen(id, this.showNews);
    // Flips the page: 0 becomes 1 and 1 becomes 0.
    view.nextBtn.onClick(() => (view.clickNoticBtn.selectedIndex ^= 1), this);
    view.editBtn.onClick(this.startWriting, this);
    view.editPassBtn.onClick(this.saveNotice, this);
    view.editCancelBtn.onClick(this.stopWriting, this);
    view.livenessBtn.onClick(() => CGame.ui.showPanel('UnionLivenessWnd'), this);
    view.checkImgBtn.onClick(() => CGame.ui.showPanel('CheckImgWnd'), this);
  }

  // ---- the alliance ------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view } = this;
    const base = App.F.getGangDataBase();
    // These buttons come before the test for the alliance's data, because they do not read it and
    // have to be right even without it.
    view.checkImgBtn.visible = hasPicture();
    view.checkImgBtn.title = LMgr.TN(App.F.IsUnionMaster() ? UPLOAD_PICTURE : SEE_PICTURE);
    // Takes both a post that may manage and an alliance that is not of the system.
    view.editBtn.visible = App.F.IsUnionManageUser() && !isOfSystem();
    if (!base) return;
    this.flag.setIcon(base.Flag, base.Color);
    view.unionNameStr.text = base.Name;
    view.unionPlayerNameStr.text = labelled(LMgr.TN(LEADER), base.OwerName);
    view.powerStr.text = labelled(LMgr.TN(POWER), App.F.getCurFamilyAllPower());
    // Members against the limit, such as 12/50.
    view.memberNumStr.text = labelled(LMgr.TN(MEMBERS), `${base.Count}/${base.Limit}`);
    view.livenessStr.text = LMgr.Targs(LIVENESS, base.Liveness);
    view.noticContentStr.text = inItsDirection(base.Notice);
  }

  private showVault(): void {
    const { txtResMoney, txtResFood, txtResWood, txtResIron } = this.view;
    writeResources([txtResMoney, txtResFood, txtResWood, txtResIron], App.F.getGangVaultList());
  }

  // ---- the notice --------------------------------------------------------------------------------------------------

  private startWriting(): void {
    // Turns to the notice first, so that the editor opens over the right page even when the vault
    // was showing.
    this.view.clickNoticBtn.selectedIndex = InfoPage.Notice;
    // Takes the notice as held, not as inItsDirection gives it for display, since this is the text
    // that saving sends back.
    this.view.editContentStr.text = App.F.getGangDataBase()?.Notice ?? '';
    this.view.hideEdit.isOn = true;
  }

  /**
   * Asks for the post once more, because the edit button was shown by the state of the last
   * refresh. An empty notice or a single blank is refused before that.
   */
  private saveNotice(): void {
    const { text } = this.view.editContentStr;
    if (text === '' || text === ' ') tell(NOTICE_EMPTY);
    else if (App.F.IsUnionManageUser()) UnionMgr.it().C2SGangModifyFlag(text);
  }

  /**
   * Serves both cancelling and the event after a change: refresh puts the held notice back on
   * show.
   */
  private stopWriting(): void {
    this.view.hideEdit.isOn = false;
    this.refresh();
  }

  // ---- what members do ---------------------------------------------------------------------------------------------

  private showNews(): void {
    this.showFunctions(hubFunctions);
    // What waits is asked anew through the function in BOTTOM. Despite its name, setHideRed gets
    // true when something does wait.
    for (const [name, button] of this.bottom) button.setHideRed(BOTTOM[name][1]());
  }

  /**
   * Runs for each row whenever showNews draws the list, so whatever an entry changes has to be set
   * again here, the tap included.
   */
  private drawFunction(button: FunctionBtn, entry: HubFunction): void {
    // Asked once, so that the number and the red point rest on the same count.
    const news = entry.news();
    button.setCB(openFunction, this, entry);
    button.setLoadIconImg(`ui://UnionRes/function${entry.type}`);
    button.setNameStr(LMgr.TN(entry.name));
    button.setRedNum(news);
    button.setHideRed(news > 0);
    // Grey needs both: an entry marked as only for alliances of players, and an alliance of the
    // system. An entry without the mark stays coloured.
    button.setBtnGrayed(entry.onlyOfPlayers === true && isOfSystem());
    button.setChooseIcon(entry.type);
    button.updateAc();
    button.viewName = `subMenu_${entry.type}`;
  }

  private openBottom(name: Bottom): void {
    // Tested against undefined, not for being falsy: setBtn passes 0, which is a real argument and
    // has to reach the window.
    const [, , window, arg] = BOTTOM[name];
    CGame.ui.showPanelByName<WindowName>(window, arg === undefined ? [] : [arg]);
  }

  /** New members may move their city next to the alliance, once. */
  private offerMove(): void {
    // Both flags have to be exactly 0. Without alliance info they are undefined, which differs
    // from 0, so no offer is made then.
    const { MoveCityOne, MoveCityOneFlag } = App.P.getGangInfo() ?? {};
    if (MoveCityOne !== 0 || MoveCityOneFlag !== 0 || App.F.IsUnionMaster() || isOfSystem()) return;
    // Sent before the window opens, so the offer counts as made even if the player closes it
    // without moving.
    UnionMgr.it().C2SGangMoveCityOneFlag(1);
    CGame.ui.showPanel('MoveCityWnd', 0);
  }
}

/**
 * As a const it exists only once the module has run to here. That is early enough, since it is
 * called from refresh and not while the class is set up.
 */
const hasPicture = (): boolean => !ChannelMgr.it().hidesPayment() && Global.it().getShowQrcode() === 1;
