// The hub of the running game: its services, the stage's sizes, the switches, and the events that tick.
import { type DisplayObject, now, type Stage, stage } from '#engine/index';
import { type KitObject, root } from '#kit/index';
import type { ArgsOf } from '#types/eventArgs';
import { e, type GameEvent } from '#types/events';
import type { UIManage } from '#ui/framework/UIManage';
import { CGameEvent } from '../events/CGameEvent';
import { MessageCenter } from '../net/MessageCenter';
import { MessageCenter_2 } from '../net/MessageCenter_2';
import { TimerMgr } from '../time/TimerMgr';
import type { Ports } from './ports';
import { service } from './services';

export const CGame = {
  get msg(): MessageCenter {
    return MessageCenter.it();
  },
  get posmsg(): MessageCenter_2 {
    return MessageCenter_2.it();
  },
  get event(): CGameEvent {
    return CGameEvent.it();
  },
  get time(): TimerMgr {
    return TimerMgr.it();
  },
  /** The window manager; there as soon as windows are. */
  get ui(): UIManage {
    return service('UIManage') as UIManage;
  },
  get map(): Ports['CMapManage'] | null {
    return service('CMapManage');
  },
  get guild(): Ports['GuideManage'] | null {
    return service('GuideManage');
  },
  get sound(): Ports['SoundManager'] | null {
    return service('SoundManager');
  },

  get stageMain(): Stage {
    return stage;
  },
  get mainStge(): Stage {
    return stage;
  },
  get stageWidth(): number {
    return stage.stageWidth;
  },
  get stageHeight(): number {
    return stage.stageHeight;
  },
  get uiStageWidth(): number {
    return stage.stageWidth;
  },
  /** Without the strip that the host's safe area takes at the top. */
  get uiStageHeight(): number {
    return stage.stageHeight - CGame.uiTopOffset;
  },

  /** Build settings: debug controls; a line per message; whole messages; phone scale modes on desktops. */
  DEBUG_MODEL: false,
  LOG_MESSAGE: false,
  FULL_MESSAGE: false,
  IS_FULL_SCREEN_MODEL: false,

  LOGO_URL: 'login_logo_png',
  /** Live menu objects of the maps. */
  menuCount: 0,
  objCount: 0,

  /** What is ready: common UI package, game resources, scene UI package, city map, once-per-page registrations. */
  initCommonRes: false,
  initConfigRes: false,
  initSceneRes: false,
  initCityMapSuccess: false,
  initRegistered: false,

  uiTopOffset: 0,

  /** The player's settings. */
  IsOpenMusic: true,
  IsOpenSound: true,
  MusicVolume: 50,
  SouncVolume: 50,
  IsShowMapTile: true,
  IsShowMapUnitMovie: false,
  IsShowMapLevel: true,
  IsSLGModel: false,
  IsShowBuildName: true,
  IsOpenFullEffect: true,

  /** Scroll position of the login picture that the native shell showed; 100000 for none. */
  LoginImgPosX: 100000,
  IsOpenLoginUI: false,
  downData: { downLimit: 0, downType: 1 },

  /** Periods and marks of the ticking events, in ms. */
  m_nSecondTime: 1000,
  m_nUpdateDelayTime: 400,
  m_curTime: 0,
  m_delayTime: 0,

  initListener(): void {
    CGame.m_curTime = CGame.m_delayTime = now();
    CGame.event.frameLoop(CGame.onUpdate, CGame);
    CGame.event.on(e.e11005, () => CGame.ui.hideAllPanel(), CGame);
  },

  /** After a stall, missed seconds follow one per tick. */
  onUpdate(): void {
    const time = now();
    if (time - CGame.m_curTime > CGame.m_nSecondTime) {
      CGame.m_curTime += CGame.m_nSecondTime;
      CGame.dispatchEvent(e.e99999);
    }
    if (time - CGame.m_delayTime > CGame.m_nUpdateDelayTime) {
      CGame.m_delayTime += CGame.m_nUpdateDelayTime;
      CGame.dispatchEvent(e.e98888);
    }
    CGame.dispatchEvent(e.e97777);
  },

  /** All listeners have run when this returns: write the store first. */
  dispatchEvent<Id extends GameEvent>(id: Id, ...args: ArgsOf<Id>): void {
    CGame.event.event(id, args);
  },

  dispatchButtonClick(button: KitObject): void {
    CGame.dispatchEvent(e.e96666, button);
  },

  IsMusicOpen(): boolean {
    return CGame.IsOpenMusic;
  },

  /** At 60 frames a second what moves by a fixed step a frame halves its step. */
  IsFastModel(): boolean {
    return stage.frameRate > 30;
  },

  /** Names from the stage down to the object, by which the tutorial knows what was touched. */
  getFullPath(object: DisplayObject | KitObject | null): string {
    if (!object) return 'null';
    if (object === root.displayListContainer) return CGame.getFullPath(root.displayObject);
    const isKit = 'displayObject' in object;
    const own = object.name || `spr_${isKit ? object.displayObject.hashCode : object.hashCode}`;
    const above = isKit ? object.displayObject : object.parent;
    return above ? `${CGame.getFullPath(above)}/${own}` : own;
  },
};
