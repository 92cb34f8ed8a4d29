// The switches and volumes of music and sounds, in whichever window they stand.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import type { Component } from '#kit/index';
import type { UI_GroupSlider, UI_SwithBtn } from '#ui/bindings/CommonRes';
import { CommonGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { Switch, SwithBtn } from '#ui/common/controls/SwithBtn';
import { Owner } from '#ui/framework/Owner';

type SoundView = Component & {
  musicBtn: UI_SwithBtn;
  soundBtn: UI_SwithBtn;
  musicSlider: UI_GroupSlider;
  soundSlider: UI_GroupSlider;
};

/** Works at once, and is kept for the player on this device. */
export const keep = (setting: PlayerSetting, value: string | number): void =>
  LocalStorageMgr.it().setSetting(setting, App.P.getUserId(), String(value));

export class SoundControls extends Owner(Object) {
  private readonly music: SwithBtn;
  private readonly sound: SwithBtn;

  constructor({ musicBtn, soundBtn, musicSlider, soundSlider }: SoundView) {
    super();
    this.music = this.own(SwithBtn.on(musicBtn));
    this.sound = this.own(SwithBtn.on(soundBtn));
    this.music.setSwithAc(CGame.IsOpenMusic);
    this.sound.setSwithAc(CGame.IsOpenSound);
    this.slide(musicSlider, CGame.MusicVolume, (value) => {
      CGame.MusicVolume = value;
      CGame.sound?.setBgVolume(value / 100);
      keep(PlayerSetting.MUSIC_VOLUME, value);
    });
    this.slide(soundSlider, CGame.SouncVolume, (value) => {
      CGame.SouncVolume = value;
      CGame.sound?.setEffectVolume(value / 100);
      keep(PlayerSetting.SOUND_VOLUME, value);
    });
    musicBtn.onClick(this.switchMusic, this);
    soundBtn.onClick(this.switchSound, this);
  }

  onDestroy(): void {
    this.giveBack();
  }

  private slide(view: UI_GroupSlider, value: number, change: (value: number) => void): void {
    const slider = this.own(CommonGroupSlider.on(view));
    slider.setRange(0, 100, value);
    slider.titleType = SliderTitle.Percent;
    slider.setChangeFunction(() => change(slider.value), this);
  }

  private switchMusic(): void {
    const isOn = this.music.getOpenState() === Switch.Off;
    CGame.IsOpenMusic = isOn;
    keep(PlayerSetting.MUSIC_STATE, isOn ? 1 : 0);
    CGame.sound?.setBgOn(isOn, 0);
    this.music.setSwithAc(isOn);
  }

  private switchSound(): void {
    const isOn = this.sound.getOpenState() === Switch.Off;
    CGame.IsOpenSound = isOn;
    keep(PlayerSetting.SOUND_STATE, isOn ? 1 : 0);
    CGame.sound?.setEffectOn(isOn);
    this.sound.setSwithAc(isOn);
  }
}
