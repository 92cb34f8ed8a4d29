// How the city is drawn, and how it sounds. Every switch works at once.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { PlayerSetting } from '#core/storage/LocalStorageMgr';
import { CMapData } from '#map/data/CMapData';
import { e } from '#types/events';
import { UI_DisplaySetWnd } from '#ui/bindings/SetRes';
import { SwithBtn } from '#ui/common/controls/SwithBtn';
import { UIWindow } from '#ui/framework/UIWindow';
import { keep, SoundControls } from './SoundControls';

const TEXTS = {
  desStr_0: 23174,
  desStr_1: 23173,
  desStr_2: 23179,
  desStr_3: 23176,
  desStr_4: 23178,
  desStr_10: 21659,
  desStr_13: 21875,
  desStr_20: 50901,
  desStr_21: 50902,
  desStr_22: 50903,
  desStr_23: 50904,
  desStr_24: 50905,
  desStr_25: 50906,
} as const;

interface Choice {
  button: 'btnTileVisible' | 'btnFrame' | 'btnUnitLevel' | 'btnFastDrag' | 'btnViewName' | 'btnSLGModel';
  isOn(): boolean;
  set(on: boolean): void;
}

type Flag = 'IsShowMapTile' | 'IsShowMapLevel' | 'IsShowBuildName' | 'IsSLGModel';

const flag = (button: Choice['button'], name: Flag, setting: PlayerSetting, change: e): Choice => ({
  button,
  isOn: () => CGame[name],
  set: (on) => {
    CGame[name] = on;
    keep(setting, on ? 1 : 0);
    CGame.dispatchEvent(change);
  },
});

const FAST = 60;
const SLOW = 30;

const CHOICES: readonly Choice[] = [
  flag('btnTileVisible', 'IsShowMapTile', PlayerSetting.SHOW_MAP_TILES, e.e15005),
  flag('btnUnitLevel', 'IsShowMapLevel', PlayerSetting.SET_MAP_LEVEL, e.e15007),
  flag('btnViewName', 'IsShowBuildName', PlayerSetting.SHOW_CITY_BUILD_NAME, e.e15008),
  flag('btnSLGModel', 'IsSLGModel', PlayerSetting.SET_USE_SLG_MENU_MODEL, e.e15009),
  {
    button: 'btnFrame',
    isOn: () => CGame.stageMain.frameRate === FAST,
    set: (on) => {
      const rate = on ? FAST : SLOW;
      CGame.stageMain.frameRate = rate;
      keep(PlayerSetting.SET_FRAMERATE, rate);
      ChannelMgr.it().setMinGameFPSAc(rate);
    },
  },
  {
    button: 'btnFastDrag',
    isOn: () => CMapData.it().isFastDragModel,
    set: (on) => {
      CMapData.it().setFastDrag(on);
      keep(PlayerSetting.SET_CITY_FAST_DRAG_MODEL, on ? 0 : 1);
    },
  },
];

export class DisplaySetWnd extends UIWindow<UI_DisplaySetWnd> {
  static {
    this.register(UI_DisplaySetWnd, { title: 50154, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { view } = this;
    for (const [label, text] of Object.entries(TEXTS)) view[label as keyof typeof TEXTS].text = LMgr.TN(text);
    for (const choice of CHOICES) this.offer(choice);
    this.own(new SoundControls(view));
  }

  private offer({ button, isOn, set }: Choice): void {
    const control = this.own(SwithBtn.on(this.view[button]));
    control.setSwithAc(isOn());
    this.view[button].onClick(() => {
      set(!isOn());
      control.setSwithAc(isOn());
    }, this);
  }
}
