// The switches and volumes of music and effects, and when an effect may be heard.
import { resources, stage } from '#engine/index';
import { SceneConsts } from '#types/screens';
import { CGame } from '../hub/CGame';
import { register } from '../registry';
import { SceneManager } from '../scenes/SceneManager';
import { SoundBg } from './SoundBg';
import { SoundEffects } from './SoundEffects';

const clamped = (volume: number): number => Math.min(1, Math.max(0, volume));

export class SoundManager {
  static {
    register('SoundManager', this);
  }

  private static instance: SoundManager | null = null;

  bgOn = true;
  effectOn = true;
  /** The music last asked for, also while music is off or the page is in the background. */
  currBg = '';
  private bgVolume = 0.5;
  private effectVolume = 0.5;
  private readonly bg = new SoundBg();
  private readonly effect = new SoundEffects();

  static it(): SoundManager {
    SoundManager.instance ??= new SoundManager();
    return SoundManager.instance;
  }

  /** Effects belong to the city; `force` lets one be heard before, too. */
  playEffect(key: string, exclusive = false, force = false): void {
    if (!this.effectOn || !resources.has(key)) return;
    const inCity = SceneManager.it().getCurSceneConst() === SceneConsts.City;
    if (force || (inCity && CGame.IsOpenSound)) this.effect.play(key, exclusive);
  }

  stopEffect(): void {
    this.effect.stop();
  }

  /** 0 loops repeat without end. */
  playBg(key: string, loops = 0): void {
    this.currBg = key;
    if (this.bgOn && stage.isActive && CGame.IsMusicOpen() && resources.has(key)) this.bg.play(key, loops);
  }

  stopBg(): void {
    this.bg.stop();
  }

  pauseBg(): void {
    this.bg.stop();
  }

  setBgOn(on: boolean, loops = 0): void {
    this.bgOn = on;
    if (!on) this.stopBg();
    else if (this.currBg) this.playBg(this.currBg, loops);
  }

  /** The switch alone: what plays goes on. */
  setBgIsOpen(on: boolean): void {
    this.bgOn = on;
  }

  setEffectOn(on: boolean): void {
    this.effectOn = on;
  }

  getBgVolume(): number {
    return this.bgVolume;
  }

  setBgVolume(volume: number): void {
    this.bgVolume = clamped(volume);
    this.bg.setVolume(this.bgVolume);
  }

  getEffectVolume(): number {
    return this.effectVolume;
  }

  setEffectVolume(volume: number): void {
    this.effectVolume = clamped(volume);
    this.effect.setVolume(this.effectVolume);
  }
}
