// The bottom of the main screen: the way to the world and back, the main windows, the story, the chat.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { ChatData } from '#data/chat/ChatData';
import { FunOpen, isOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { Point } from '#engine/index';
import type { Component } from '#kit/index';
import { CMapManage } from '#map/CMapManage';
import { CMapData } from '#map/data/CMapData';
import { BuildType, MailFlag, type MailTitle } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { CMapIndex } from '#types/map';
import type { UI_HudBottomMenu } from '#ui/bindings/HudRes';
import { ComRedDot, DotLook } from '#ui/common/controls/ComRedDot';
import { UIComponent } from '#ui/framework/UIComponent';
import { durations } from '#ui/utils/durations';
import { HudCSExtendItems } from '../war/HudCSExtendItems';
import { currentEvent } from './currentEvent';
import { HudChatInfo } from './HudChatInfo';
import { hasNews, isInWar, type MainButton, mainButtons } from './mainButtons';
import { finishedTasks, storyLine } from './storyLine';

const CITY = 23495;
const WORLD = 23496;

/** Between the round buttons. */
const GAP = 10;

/** Pages of the menu. */
export const enum MenuPage {
  City = 0,
  World = 1,
  WarFromCity = 2,
  War = 3,
}

export class HudMainMenu extends UIComponent<UI_HudBottomMenu> {
  static {
    register('HudMainMenu', this);
  }

  private page = MenuPage.City;
  private unread!: ComRedDot;
  private warItems!: HudCSExtendItems;
  /** Lights at the story's line, and behind the button of all tasks. */
  private storyLight!: Armature;
  private taskLight!: Armature;
  private mail = '';
  private story = '';

  override onInit(): void {
    const { view } = this;
    this.own(HudChatInfo.on(view.chatInfo));
    this.warItems = this.own(HudCSExtendItems.on(view.csExItems));
    this.unread = this.own(ComRedDot.on(view.chatRed));
    this.unread.setRedType(DotLook.Number);
    this.storyLight = lightIn(view.btnTaskInfo.spaceCom);
    this.taskLight = lightIn(view.btnTask.spaceCom);
    this.captions({ btnCityMain: CITY, btnWorld: WORLD });
    view.btnTest.visible = CGame.DEBUG_MODEL;
    for (const [name, { title }] of Object.entries(mainButtons))
      view[name as MainButton].title = LMgr.TN(title);
  }

  protected override regEvent(): void {
    const { view } = this;
    for (const name of Object.keys(mainButtons) as MainButton[])
      view[name].onClick(() => this.open(name), this);
    view.btnCityMain.onClick(this.leaveWorld, this);
    view.btnWorld.onClick(this.enterWorld, this);
    view.btnBuild.onClick(() => this.unlessInWar(() => CGame.dispatchEvent(e.e10017)), this);
    view.btnSearch.onClick(() => this.unlessInWar(() => show('WorldSearchPanel', 0, 0, true)), this);
    view.btnTask.onClick(() => this.unlessInWar(() => show('TaskWnd', finishedTasks())), this);
    view.btnTaskInfo.onClick(() => this.unlessInWar(() => storyLine()?.open()), this);
    view.btnPlayerSkill.onClick(this.openSkills, this);
    view.btnMap.onClick(() => show('WorldMapNewWnd'), this);
    view.btnMailInfo.onClick(() => show('MailContentWnd', MailFlag.Battle, this.mail), this);
    view.btnActivityIcon.onClick(() => {
      const event = currentEvent();
      if (event) show(event.window, ...event.args());
    }, this);
    view.btnCSBag.onClick(() => this.warItems.toggle(), this);
    view.btnTest.onClick(() => CMapManage.it().ChangeSceneView(CMapIndex.CSMAP_Scuffle), this);
    view.btnHospital.onClick(() => show('HospitalPanel'), this);
    this.listen(e.e10029, this.setChatNumAc);
    this.listen(e.e10024, this.flyReward);
    this.listen(e.e10026, this.showNewMailInfo);
    for (const change of [e.e63007, e.e13001, e.e17001, e.e17004, e.e15004, e.e10019, e.e33004] as const)
      this.listen(change, this.syncRedHotFlag);
  }

  changePage(page: MenuPage): void {
    this.page = page;
    this.view.ButtonModel.selectedIndex = page;
    this.syncRedHotFlag();
    this.setChatNumAc();
  }

  // ---- each second -------------------------------------------------------------------------------------------------

  syncRedHotFlag(): void {
    this.syncButtonVisible();
    this.syncMainTaskInfo();
    for (const name of Object.keys(mainButtons) as MainButton[])
      if (this.view[name].visible) this.view[name].ShowRedDot.isOn = hasNews(mainButtons[name]);
    this.view.btnBuild.ShowRedDot.isOn = CMapData.it().IsNewBuildCanCreate();
  }

  private syncButtonVisible(): void {
    const { view, page } = this;
    const inWorld = page === MenuPage.World;
    view.btnPlayerSkill.visible = isOpen(FunOpenType.TYPE_1025);
    view.btnPlayerSkill.SkillType.selectedIndex =
      App.P.getPlayerSkillData().getDefaultTalentInfo()?.viewType ?? 0;
    // Without skills their place is free.
    const room = view.btnPlayerSkill.visible ? view.btnPlayerSkill.width + GAP : 0;
    view.btnBuild.x = view.btnSearch.x = view.btnPlayerSkill.x + (App.isRTFModel ? room : -room);
    view.btnMap.visible = inWorld;
    view.btnSearch.visible = inWorld;
    this.showEvent();
    view.ShowHospital.isOn =
      inWorld &&
      CMapData.it().getBuildUnitByType(BuildType.Hospital, false) !== null &&
      CMapData.it().HasHospitalWoundedArmy();
    this.arrangeBoard();
  }

  private showEvent(): void {
    const { btnActivityIcon: icon } = this.view;
    const event = isInWar() ? undefined : currentEvent();
    icon.visible = event !== undefined;
    if (!event) return;
    icon.ActivityType.selectedIndex = event.kind;
    icon.title = durations.formatSecByLastTime(CGame.time.getLastSec(event.ends()));
  }

  /** The buttons share the board. */
  private arrangeBoard(): void {
    const { view, page } = this;
    const first = page === MenuPage.City ? view.btnWorld : view.btnCityMain;
    view.btnWorld.visible = page === MenuPage.City;
    view.btnCityMain.visible = page !== MenuPage.City;
    const names = Object.keys(mainButtons) as MainButton[];
    const shown: Component[] = [first, ...names.map((name) => view[name])];
    const room = view.width / shown.length;
    for (const [place, button] of shown.entries()) {
      const from = App.isRTFModel ? shown.length - 1 - place : place;
      button.x = Math.round((from + 0.5) * room - button.width / 2);
    }
  }

  private syncMainTaskInfo(): void {
    const { btnTask, btnTaskInfo } = this.view;
    const line = storyLine();
    btnTaskInfo.visible = line !== null;
    btnTask.IsComplete.isOn = line?.isDone ?? false;
    btnTask.ShowRedHot.isOn = !line?.isDone && finishedTasks() > 0;
    btnTaskInfo.IsComplete.isOn = line?.isDone ?? false;
    // Played once it costs nothing afterwards.
    this.storyLight.setAction(line?.isDone ? Light.Reward : Light.Calm, line?.isDone ? 0 : 1);
    this.taskLight.visible = line?.isDone ?? false;
    if (line?.isDone) this.taskLight.setAction(Light.Rays, 0);
    else this.taskLight.stopAction();
    if (!line || line.text === this.story) return;
    this.story = line.text;
    btnTaskInfo.title = line.text;
  }

  private setChatNumAc(): void {
    const channels = Object.values(ChatData.it().getChatTypeDataNum());
    const people = Object.values(App.P.getChatToChatWait() ?? {});
    const waiting = [...channels, ...people].reduce((sum, count) => sum + count, 0);
    this.unread.isVisible = waiting > 0;
    this.unread.setNumStr(waiting);
  }

  // ---- taps --------------------------------------------------------------------------------------------------------

  private unlessInWar(act: () => unknown): void {
    if (isInWar()) tell(NOT_IN_WAR);
    else act();
  }

  private open(name: MainButton): void {
    const { window, args, feature, isClosedInWar } = mainButtons[name];
    const enter = (): void => {
      if (feature === undefined || FunOpen.it().IsFunOpen(feature, true))
        CGame.ui.showPanelByName(window(), args);
    };
    if (isClosedInWar) this.unlessInWar(enter);
    else enter();
  }

  private openSkills(): void {
    if (FunOpen.it().IsFunOpen(FunOpenType.TYPE_1025, true)) show('PlayerSkillListPanel');
  }

  private enterWorld(): void {
    this.unlessInWar(() => {
      if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006, true)) return;
      CMapData.it().nextMap = CMapIndex.WORLD_MAP;
      service('MapMgr')?.sendWorldMapEnter();
    });
  }

  private leaveWorld(): void {
    this.unlessInWar(() => {
      CMapData.it().prevMap = CMapIndex.CITY_MAP;
      service('MapMgr')?.sendWorldMapQuit();
    });
  }

  protected override onDestroyChildren(): void {
    this.storyLight.destroy();
    this.taskLight.destroy();
  }

  // ---- what happens ------------------------------------------------------------------------------------------------

  /** Experience and coins fly from the story's line to the player's head. */
  private flyReward(): void {
    const { btnTaskInfo } = this.view;
    const { x, y } = btnTaskInfo.localToGlobal(btnTaskInfo.width / 2, btnTaskInfo.height / 2, new Point());
    for (const flight of [e.e10010, e.e10011] as const) CGame.dispatchEvent(flight, x, y - CGame.uiTopOffset);
  }

  private showNewMailInfo(id: string, title: MailTitle | null): void {
    this.mail = id;
    if (!title || !isOpen(FunOpenType.TYPE_1023)) return;
    const { view } = this;
    view.txtMailTitle.text = App.P.getMailData().getMailByID(id)?.strTitle ?? '';
    view.ShowMailTip.isOn = true;
    view.movShowMailTip.stop();
    view.movShowMailTip.play(() => {
      view.ShowMailTip.isOn = false;
    });
  }
}

/** Actions of the animation. */
const enum Light {
  Calm = '1',
  Reward = '2',
  Rays = '3',
}

const lightIn = (place: Component): Armature =>
  Armature.create(place.displayListContainer, ARMDef.TASK_COMPLETE, '', 0, 0);

const show = (window: string, ...args: unknown[]): unknown => CGame.ui.showPanelByName(window, args);
