// The main screen, which lies over every map as long as the game runs.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { AutoBattData } from '#data/battle/AutoBattData';
import { neededExperience } from '#data/player/experience';
import { GlobalData } from '#data/player/GlobalData';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { VipMgr } from '#data/recharge/VipMgr';
import { RoleSkinData } from '#data/skins/RoleSkinData';
import { OverdueNews } from '#data/start/OverdueNews';
import { tell } from '#data/tell';
import { type DisplayObject, Point } from '#engine/index';
import type { Component, KitObject } from '#kit/index';
import { CMapManage } from '#map/CMapManage';
import { CMapData } from '#map/data/CMapData';
import { LookMapData } from '#map/data/LookMapData';
import { tutorial } from '#map/data/tutorial';
import { wars } from '#map/data/wars';
import type { Box } from '#map/world/freePlace';
import type { ItemPair } from '#protocol/index';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_HudNewWnd } from '#ui/bindings/HudRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { AlertPage } from './alerts/FSAttackListWnd';
import { HudMainMenu, MenuPage } from './bottom/HudMainMenu';
import { isInWar } from './bottom/mainButtons';
import { CountingNumber } from './CountingNumber';
import { HudCreateList } from './create/HudCreateList';
import { HudTopLeftMenu } from './edge/HudTopLeftMenu';
import { HudTopRightMenu } from './edge/HudTopRightMenu';
import { HudJiJieInfo } from './HudJiJieInfo';
import { HudJumpButtons } from './HudJumpButtons';
import { Gain, HudMovieLayer } from './HudMovieLayer';
import { HudWorldMarchList } from './HudWorldMarchList';
import { HudWayHome, HudWorldPlace } from './HudWorldPlace';
import { PlayTime } from './playTime';
import { HudCSMiniMap } from './war/HudCSMiniMap';
import { HudCSTopRightMenu } from './war/HudCSTopRightMenu';

const VIP = 20603;
const CITY_OF = 20715;
const NO_VIP_IN_WAR = 21773;

const SCORE = 21762;
const KILLS = 21644;
const CITIES = 21645;
const DRIVEN_OFF = 21646;
const NO_HITS = { sum: 0, kill: 0, city: 0, fly: 0 };

/** Pages of the main screen. */
const enum Page {
  /** A new player may not use it yet. */
  None = 0,
  City = 1,
  /** Choosing what to build. */
  Create = 2,
  World = 3,
  /** In the city of another player. */
  Friend = 4,
  War = 5,
}

export class HudWnd extends UIWindow<UI_HudNewWnd> {
  static {
    this.register(UI_HudNewWnd, { name: 'HudWnd', is: ['background', 'lasting'] });
  }

  private menu!: HudMainMenu;
  private left!: HudTopLeftMenu;
  private right!: HudTopRightMenu;
  private jumps!: HudJumpButtons;
  private head!: ComPlayerHeadIcon;
  private createList!: HudCreateList;
  private rallies!: HudJiJieInfo;
  private marches!: HudWorldMarchList;
  private readonly playTime = new PlayTime();
  private warMenu!: HudCSTopRightMenu;
  private chart!: HudCSMiniMap;
  private readonly movies = new HudMovieLayer();
  private readonly power = new CountingNumber((power) => {
    this.view.btnFight.title = power;
  });

  override onInit(): void {
    const { view } = this;
    view.MainButtonModel.follow((page) => {
      GlobalData.IsShowCreateList = page === Page.Create;
    });
    this.head = this.own(ComPlayerHeadIcon.on(view.btnUserFace));
    this.menu = this.own(HudMainMenu.on(view.mainMenu));
    this.left = this.own(HudTopLeftMenu.on(view.topLeftMenu));
    this.right = this.own(HudTopRightMenu.on(view.topRightMenu));
    this.jumps = this.own(HudJumpButtons.on(view.jumpButtons));
    this.warMenu = this.own(HudCSTopRightMenu.on(view.csTopRightMenu));
    this.chart = this.own(HudCSMiniMap.on(view.comCSMap));
    this.createList = this.own(HudCreateList.on(view.createList));
    this.rallies = this.own(HudJiJieInfo.on(view.jiJieInfoCell));
    this.own(HudWorldPlace.on(view.posInfo));
    this.own(HudWayHome.on(view.posReturn, view.posInfo, () => this.edges));
    this.marches = this.own(HudWorldMarchList.on(view.lstTeam));
    this.displayListContainer.addChild(this.movies);
  }

  /** What lies over the map at its sides, in pixels of the stage. */
  get edges(): Box[] {
    const menus = [this.left, this.right, this.warMenu, this.marches];
    return [...menus.flatMap(({ parts }) => parts), this.view.comCSMap].filter(isSeen).map(boxOf);
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnUserFace.onClick(() => this.open('RoleInfoWnd'), this);
    view.btnFight.onClick(() => this.open('PowerWnd'), this);
    view.btnVIP.onClick(() => this.open('VipMainWnd', [], NO_VIP_IN_WAR), this);
    view.btnStrength.onClick(() => this.openUse(ItemUseExtendType.STRENGTH), this);
    view.btnPlayerExp.onClick(() => this.openUse(ItemUseExtendType.PLAYER_EXP), this);
    view.btnBuff.onClick(() => this.open('HUDBuffPanel'), this);
    view.closeBtn.onClick(() => CGame.map?.hiddenLookMap(CMapData.it().getCurrentViewPos()), this);
    view.btnAtkFlag.onClick(() => this.open('FSAttackListWnd', [this.alertPage()]), this);
    view.btnHelpFlag.onClick(() => this.open('FSAttackListWnd', [AlertPage.Help]), this);
    this.listen(e.e99999, this.eachSecond);
    for (const change of [e.e10014, e.e21003, e.e10009] as const) this.listen(change, this.syncPage);
    this.listen(e.e100102, () => isInWar() && this.syncScores());
    this.listen(e.e10017, this.showCreateList);
    for (const march of [e.e10021, e.e10022] as const) this.listen(march, this.makeRoom);
    this.listen(e.e10035, this.showCreateList);
    this.listen(e.e63004, this.setHead);
    this.listen(e.e10006, (seconds) => this.playTime.setPlayedBefore(seconds));
    for (const threat of [e.e10023, e.e36003, e.e68000] as const) this.listen(threat, this.syncThreats);
    for (const change of [e.e11001, e.e63005, e.e63006, e.e63007, e.e10000] as const)
      this.listen(change, this.syncInfo);
    this.listen(e.e10010, (x, y, to) => this.fly(Gain.Experience, x, y, to));
    this.listen(e.e10011, (x, y, _count, to) => this.fly(Gain.Money, x, y, to));
    this.listen(e.e10012, (x, y, _count, to) => this.fly(Gain.RedPacket, x, y, to));
    this.listen(e.e10013, this.flyItems);
    this.listen(e.e11011, askTeams);
    this.listen(e.e10028, tellLaunch);
    this.listen(e.e55003, () => App.U.showDayGiftUIAC());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    Global.it().setAddQueueData();
    ChannelMgr.it().countSubscribeRP();
    ChannelMgr.it().countWeiDuanRP();
    RechargeMgr.it().C2SMonthSumMoney();
    askTeams();
    tellLaunch();
    this.setHead();
    this.syncInfo();
    this.syncPage();
  }

  // ---- pages -------------------------------------------------------------------------------------------------------

  private syncPage(): void {
    const before = this.view.MainButtonModel.selectedIndex;
    const page = this.currentPage();
    this.view.MainButtonModel.selectedIndex = page;
    if (page === Page.City) this.menu.changePage(MenuPage.City);
    if (page === Page.World) this.menu.changePage(MenuPage.World);
    if (page === Page.War) this.menu.changePage(before === Page.City ? MenuPage.WarFromCity : MenuPage.War);
    if (page === Page.Friend) this.showHost();
    this.makeRoom();
    this.left.syncPage(page);
    this.right.syncPage(page);
    if (page === Page.War && before !== Page.War) {
      this.warMenu.syncPage();
      this.chart.syncView(true);
      this.syncScores();
    }
  }

  /** Beside the list of marches there's no room for the menu of one and what else lies at the edge. */
  private makeRoom(): void {
    const { topLeftMenu, comCSMap } = this.view;
    topLeftMenu.visible = comCSMap.visible = !CMapManage.it().showsMarchMenu;
  }

  private showHost(): void {
    this.view.txtLookUserName.text = LMgr.Targs(CITY_OF, playerText(LookMapData.it().getUserName()));
  }

  /** What the player has won in the war that he fights in. */
  private syncScores(): void {
    const { txtCSTotal, txtCSKill, txtCSCity, txtCSFly } = this.view;
    const { sum, kill, city, fly } =
      wars.getScuffleActivityData(Number(wars.crossWarStatue?.CId))?.current ?? NO_HITS;
    txtCSTotal.text = LMgr.Targs(SCORE, sum);
    txtCSKill.text = LMgr.Targs(KILLS, kill);
    txtCSCity.text = LMgr.Targs(CITIES, city);
    txtCSFly.text = LMgr.Targs(DRIVEN_OFF, fly);
  }

  private currentPage(): Page {
    const map = CMapData.it();
    if (!tutorial.showsBuildButton) return Page.None;
    if (CGame.map?.IsLookModel) return Page.Friend;
    if (isInWar() && map.IsInCSMap) return Page.War;
    return map.IsInCityMap ? Page.City : Page.World;
  }

  private showCreateList(): void {
    this.view.MainButtonModel.selectedIndex = Page.Create;
    this.createList.syncList();
    // Its rows are laid out with the next frame.
    CGame.event.frameOnce(() => CGame.dispatchEvent(e.e10030), this);
  }

  // ---- who the player is -------------------------------------------------------------------------------------------

  private eachSecond(): void {
    this.playTime.check();
    ActivityData.it().troopGift.countArmGetRP();
    this.countSecond();
    OverdueNews.it().eachSecond();
    this.rallies.update();
    this.syncThreats();
    this.menu.syncRedHotFlag();
    this.left.syncPage();
    this.right.syncPage();
    if (this.view.MainButtonModel.selectedIndex === Page.War) this.warMenu.syncPage();
    this.jumps.syncView();
    this.syncMarks();
  }

  /** The channel hears once of a player who has stayed for a while. */
  private countSecond(): void {
    const online = App.P.getOnlineSecond() + 1;
    App.P.setOnlineSecond(online);
    if (online === Global.it().getSdkValidTime()) ChannelMgr.it().setValidLevel();
  }

  private syncThreats(): void {
    const map = CMapData.it();
    this.view.ShowAtkFlag.isOn = map.IsHasFSAttack(true) || this.defendsRuins;
    this.view.ShowHelpFlag.isOn = map.IsHasFSHelp(true);
  }

  private get defendsRuins(): boolean {
    const isOpen = App.P.getGangId() > 0 && App.P.getRuinsData().IsGangActivityOpen();
    return isOpen || CMapData.it().IsHasFSRuinsProbeAttack(true);
  }

  private alertPage(): AlertPage {
    return !CMapData.it().IsHasFSAttack(true) && this.defendsRuins ? AlertPage.Ruins : AlertPage.Attacks;
  }

  private syncMarks(): void {
    const skins = RoleSkinData.it();
    this.view.ShowFaceRedHot.isOn =
      skins.mainRoleSkinJiHuoRP || skins.mainRoleSkinWearRP || App.P.getPlayerSkillData().IsShowRedHotFlag();
    const vip = VipMgr.it();
    this.view.btnVIP.ShowRedDot.isOn = vip.vipDayGiftRP || vip.vipDayExpRP;
  }

  private setHead(): void {
    this.head.setIcon(App.P.getHeadUrl());
  }

  private syncInfo(): void {
    const { btnPlayerExp, btnStrength, btnVIP } = this.view;
    const needed = neededExperience();
    btnPlayerExp.title = App.P.getRoleLev();
    if (needed > 0) {
      btnPlayerExp.spBar.max = needed;
      btnPlayerExp.spBar.value = App.P.getRoleExp();
      btnPlayerExp.txtExp.text = `${Math.floor((App.P.getRoleExp() / needed) * 100)}%`;
    }
    btnStrength.spBar.max = App.P.getMaxStrength();
    btnStrength.spBar.value = App.P.getStrength();
    btnStrength.title = `${App.P.getStrength()}/${App.P.getMaxStrength()}`;
    btnVIP.title = LMgr.TN(VIP) + (App.P.getVip() > 0 ? App.P.getVip() : '');
    this.power.set(App.P.getPowerData().getPower()?.Sum ?? 0);
  }

  // ---- what was gained ---------------------------------------------------------------------------------------------

  private fly(gain: Gain, x: number, y: number, to?: Point): void {
    this.movies.playMovie(gain, new Point(x, y), to ?? centreOf(this.view.btnUserFace));
  }

  private flyItems(rewards: readonly ItemPair[], from: Point): void {
    if (from) this.movies.playItemFlyMovie(rewards, from, centreOf(this.view.mainMenu.btnBag));
  }

  // ---- taps --------------------------------------------------------------------------------------------------------

  private open(window: string, args: readonly unknown[] = [], refusal?: TextKey): void {
    if (refusal && isInWar()) tell(refusal);
    else if (tutorial.showsBuildButton) CGame.ui.showPanelByName(window, args);
  }

  private openUse(kind: ItemUseExtendType): void {
    this.open('CommonItemUseExtendPanel', [kind], NOT_IN_WAR);
  }

  protected override onDestroyChildren(): void {
    this.power.stop();
    this.movies.removeFromParent();
  }
}

/** Who opened the game from its official account, or from his favourites, is rewarded for it. */
function tellLaunch(): void {
  const channel = ChannelMgr.it();
  if (channel.getAttentionRequire() && App.P.getSub()?.Follow === 0) ActivityMgr.it().C2SFollow();
  if (channel.getWxCollectGoGame() && App.P.getWeiDuan() === 0) channel.weiDuanRet(true);
}

/** What those who fight on their own can lead. */
function askTeams(): void {
  AutoBattData.it().CheckQueryAutoGroupMarch();
  AutoBattData.it().CheckQueryAutoMonsterMarch();
}

/** On the stage, without what the safe area takes at the top. */
function centreOf(view: Component): Point {
  const centre = view.localToGlobal(view.width / 2, view.height / 2);
  centre.y -= CGame.uiTopOffset;
  return centre;
}

function isSeen({ displayObject }: KitObject): boolean {
  for (let part: DisplayObject | null = displayObject; part; part = part.parent)
    if (!part.visible) return false;
  return true;
}

function boxOf(part: KitObject): Box {
  const [from, to] = [part.localToGlobal(0, 0), part.localToGlobal(part.width, part.height)];
  return { left: from.x, top: from.y, right: to.x, bottom: to.y };
}
