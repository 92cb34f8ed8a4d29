// The player himself: who he is, how his city and marches look, what blesses him, and where his strength comes from.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { platform } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { CMath } from '#core/runtime/CMath';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { csvMgr } from '#core/tables/csvMgr';
import { neededExperience } from '#data/player/experience';
import { FunOpen } from '#data/progress/FunOpen';
import { RoleSkinData } from '#data/skins/RoleSkinData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_RoleInfoWnd } from '#ui/bindings/RoleInfoRes';
import { TabBar } from '#ui/common/controls/TabBar';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { RoleInfoAttribPage } from './RoleInfoAttribPage';
import { RoleInfoBuffCell } from './RoleInfoBuffCell';
import { Change } from './RoleInfoSecondWnd';
import { RoleSkinObject } from './RoleSkinObject';
import { SkinKind } from './skinLooks';

/**
 * Shows the player's profile on four pages and leads on to the windows that change it. The tab bar
 * reports places in TABS, while PageIndex holds values of Tab, so every change of page translates
 * one into the other and ends in open, which fills the page. PageIndex is also the record of what
 * is visible: events for buffs and skins look at it before drawing. City and march skins share one
 * component, which is told the kind each time its page opens.
 */
const COPIED = 30149;
const CHANGE = 'profile.change';

/** What other windows open the profile with; also the pages of `PageIndex`. */
const enum Tab {
  City = 0,
  Buffs = 1,
  Attributes = 2,
  /**
   * The value 3 is left out, so a tab's value is not its place in TABS: March is 4 but stands at
   * place 1.
   */
  March = 4,
}

/**
 * True when a skin of this kind can be worn or bought; it feeds the news mark on the tab.
 */
const calls = (kind: SkinKind): boolean =>
  RoleSkinData.it().getRPWearData(kind) === true || RoleSkinData.it().getRPJiHuoData(kind).redState;

/**
 * The order here is the order of the tabs on the screen. Entries without hasNews have nothing to
 * report.
 */
const TABS = [
  { tab: Tab.City, title: 51601, hasNews: () => calls(SkinKind.City) },
  { tab: Tab.March, title: 51602, hasNews: () => calls(SkinKind.March) },
  { tab: Tab.Buffs, title: 51603 },
  { tab: Tab.Attributes, title: 'profile.attributes' },
] as const;

export class RoleInfoWnd extends UIWindow<UI_RoleInfoWnd> {
  static {
    this.register(UI_RoleInfoWnd, { title: 30003, coversMap: true });
  }

  private tabs!: TabBar;
  private head!: ComPlayerHeadIcon;
  private skins!: RoleSkinObject;
  private attributes!: RoleInfoAttribPage;
  /**
   * Id of the one buff whose row is open, or 0 when all are closed.
   */
  private openBuff = 0;
  private showBuffs!: ShowRows<number>;

  /**
   * Takes a value of Tab, not a place in the bar.
   */
  override onInit(tab: number = Tab.City): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.btnHead));
    this.skins = this.own(RoleSkinObject.on(view.comSkin));
    this.attributes = this.own(RoleInfoAttribPage.on(view.comAttrib));
    this.showBuffs = this.rowsOf(view.lstBuff, RoleInfoBuffCell, this.drawBuff);
    this.captions({
      laSex: 23306,
      laPlace: 23307,
      laServer: 23303,
      laServerID: 23304,
      laLevel: 23305,
      laCombat: 23308,
      laArmyCount: 23310,
      laGuild: 23309,
      btnUpgrade: 23302,
      BtnName: CHANGE,
      BtnSex: CHANGE,
      BtnPlace: CHANGE,
      BtnCopy: 'profile.copy',
      btnArmyMore: 'profile.more',
      BtnSetup: 20976,
      btnRank: 'profile.ranks',
      BtnPlayerCollege: 20940,
    });
    // An unknown value gives -1 and ends at place 0, the city. Tab.March, which is 4, gives place
    // 1.
    const index = Math.max(
      0,
      TABS.findIndex((entry) => entry.tab === tab),
    );
    this.tabs = this.own(TabBar.on(view.tabList, TABS, (place) => this.turnTo(TABS[place]?.tab ?? 0), index));
    this.drawIdentity();
    // Opened directly because turnTo ignores the page that PageIndex already shows, and the first
    // page would then stay unfilled.
    this.open(TABS[index]?.tab ?? Tab.City);
  }

  protected override onOpenedAgain(wanted?: number): void {
    const place = TABS.findIndex(({ tab }) => tab === wanted);
    // Without a wanted tab, or with an unknown one, the page stays as the player left it.
    if (place < 0) return;
    // Moves the mark in the bar; the page itself is filled by the call that follows.
    this.view.tabList.selectedIndex = place;
    this.open(TABS[place]?.tab ?? Tab.City);
  }

  protected override regEvent(): void {
    const { view } = this;
    // Each button opens the same window with another kind of change.
    for (const [button, kind] of [
      [view.BtnName, Change.Name],
      [view.BtnSex, Change.Sex],
      [view.BtnPlace, Change.Place],
    ] as const)
      button.onClick(() => this.leaveFor(() => CGame.ui.showPanel('RoleInfoSecondWnd', kind)), this);
    view.btnHead.onClick(this.changeHead, this);
    view.BtnCopy.onClick(this.copyId, this);
    view.btnUpgrade.onClick(() => this.leaveFor(useExperience), this);
    view.BtnSetup.onClick(() => this.leaveFor(() => CGame.ui.showPanel('DisplaySetWnd')), this);
    view.btnArmyMore.onClick(() => this.leaveFor(() => CGame.ui.showPanel('RoleArmyInfoPanel')), this);
    view.btnRank.onClick(() => this.openFeature(FunOpenType.TYPE_1008, 'RankMainWnd'), this);
    view.BtnPlayerCollege.onClick(() => this.openFeature(FunOpenType.TYPE_1025, 'PlayerCollegeWnd'), this);
    for (const event of [e.e11002, e.e63002, e.e63003, e.e63004, e.e11001, e.e63005] as const)
      this.listen(event, this.drawIdentity);
    // These may arrive on any page; drawBuffs itself checks whether the buffs are visible.
    for (const event of [e.e15001, e.e23006] as const) this.listen(event, this.drawBuffs);
    for (const event of [e.e15002, e.e15003] as const) this.listen(event, this.showTalents);
    this.listen(e.e63000, this.onSkins);
  }

  /** The chat platform asks with a button of its own, over the head, whether his picture there may be read. */
  protected override onShowDone(): void {
    super.onShowDone();
    const channel = ChannelMgr.it();
    // The head button gives the place for the platform's button, and the callback leads where a
    // tap on the head would.
    const place = { btnGropu: this.view.btnHead, callbackAc: this.changeHead };
    if (channel.isWxGameAc()) channel.isShouQuanAc(place);
  }

  /**
   * Handed over as a value to both the head button and the chat platform, so the two lead to the
   * same window.
   */
  private readonly changeHead = (): void => void CGame.ui.showPanel('RoleInfoSecondWnd', Change.Head);

  // ---- who he is -----------------------------------------------------------------------------------------------------

  private drawIdentity(): void {
    const { view } = this;
    const { P } = App;
    // Where the channel doesn't show places, the label and button are hidden and the text is
    // emptied.
    const hasPlace = ChannelMgr.it().getIsShowArea();
    this.head.setIcon(P.getHeadUrl());
    this.head.setVipLv(P.getVip());
    view.txtName.text = P.getName();
    view.SexControl.selectedIndex = P.getRoleSex();
    view.txtPlace.text = hasPlace ? P.getPlace() : '';
    view.laPlace.visible = view.BtnPlace.visible = hasPlace;
    view.txtServer.text = App.U.getServerName(App.U.getCurrentServerIdx());
    view.txtServerID.text = P.getUserId();
    view.txtCombat.text = CMath.numToString(P.getPowerData().getPower()?.Sum ?? 0);
    view.txtTotalArms.text = CMath.numToString(CMapData.it().getTotalArmsNum());
    view.txtGuild.text = P.getGangName() || '—';
    this.drawLevel();
    this.showTalents();
  }

  private drawLevel(): void {
    const { txtLevel, expBar } = this.view;
    const level = App.P.getRoleLev();
    const needed = neededExperience();
    txtLevel.text = level;
    // With nothing more needed the bar keeps its last state; going on would divide by zero.
    if (needed === 0) return;
    expBar.max = needed;
    expBar.value = App.P.getRoleExp();
    // Rounded down, so 100% appears only when the experience is really reached: 1234 of 5000 is
    // 24.68 and reads 24%.
    expBar.titleStr.text = `${Math.floor((App.P.getRoleExp() * 100) / needed)}%`;
  }

  private showTalents(): void {
    this.view.BtnPlayerCollege.ShowRedDot.isOn = App.P.getPlayerSkillData().IsShowRedHotFlag();
  }

  // ---- pages ---------------------------------------------------------------------------------------------------------

  private turnTo(tab: number): void {
    // A tap on the tab that is already open does nothing, so the chosen skin is kept.
    if (tab !== this.view.PageIndex.selectedIndex) this.open(tab);
  }

  private open(tab: number): void {
    // Set before the page is filled, because drawBuffs returns without drawing unless PageIndex
    // already stands at the buffs.
    this.view.PageIndex.selectedIndex = tab;
    // Opening a skin page starts again from its first skin. Any value that isn't city, march or
    // buffs falls through to the attributes.
    if (tab === Tab.City) this.skins.upUIAc(SkinKind.City);
    else if (tab === Tab.March) this.skins.upUIAc(SkinKind.March);
    else if (tab === Tab.Buffs) this.drawBuffs();
    else this.attributes.syncView();
  }

  private onSkins(tab: number): void {
    // The marks on the tabs are renewed whichever kind changed. The skins are redrawn only if
    // their page is the visible one, and the chosen skin stays chosen.
    this.tabs.refresh();
    if (tab === this.view.PageIndex.selectedIndex) this.skins.upData();
  }

  private drawBuffs(): void {
    if (this.view.PageIndex.selectedIndex === Tab.Buffs)
      this.showBuffs((csvMgr.getCsvDataArray('CityBuff') ?? []).map(({ Id }) => Id));
  }

  /** One at a time is open. */
  private drawBuff(cell: RoleInfoBuffCell, buff: number): void {
    cell.viewName = `buff_${buff}`;
    // Redraws the whole list, since two rows can change at once. With buff 5 open, a tap on 7
    // makes openBuff 7, so 5 is drawn closed and 7 open; a second tap on 7 sets it to 0.
    cell.onTurned = (id, isOpen) => {
      this.openBuff = isOpen ? id : 0;
      this.drawBuffs();
    };
    cell.setBuffCfgID(buff, buff === this.openBuff);
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  /** The chat platform's own button would lie over the next window. */
  private leaveFor(open: () => unknown): void {
    platform.removeShouQuanBtnAc(2);
    open();
  }

  private openFeature(feature: FunOpenType, window: 'RankMainWnd' | 'PlayerCollegeWnd'): void {
    // If the feature isn't open the player stays here, so the platform's button over the head is
    // left in place.
    if (FunOpen.it().IsFunOpen(feature, true)) this.leaveFor(() => CGame.ui.showPanel(window));
  }

  private copyId(): void {
    CommonUtils.it().copyText(String(App.P.getUserId()));
    // The notice is left out when the game runs inside the chat platform.
    if (!ChannelMgr.it().isWxGameAc()) tell(COPIED);
  }

  protected override onDestroyChildren(): void {
    // The platform's button isn't part of this view, so it has to be taken away explicitly or it
    // would outlive the window.
    platform.removeShouQuanBtnAc(0);
  }
}

/**
 * Refuses while the player is on the CS map. If App.CS doesn't exist, that counts as not being
 * there and the panel opens.
 */
function useExperience(): void {
  if (App.CS?.InCSMap) tell(NOT_IN_WAR);
  else CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.PLAYER_EXP);
}
