// The wide picture behind the update and the login: it wanders from side to side, and goes on where it stopped.
import { CGame } from '#core/hub/CGame';
import { LoadAsync } from '#core/resources/LoadAsync';
import { now, type Texture } from '#engine/index';
import type { Loader } from '#kit/index';

const PICTURE = 'loginBg_big_jpg';
/** It moves a pixel in this time (ms). */
const PERIOD = 50;
/** Of `LoginImgPosX`: no screen before this one has shown the picture. */
const NOWHERE = 100_000;

export class PanningPicture {
  private direction = -1;
  private lastStep = 0;
  private gone = false;

  /** `onShown`: whether the picture continues that of the screen before. */
  constructor(
    private readonly place: Loader,
    private readonly onShown: (continues: boolean) => void,
  ) {
    LoadAsync.it().load<Texture>(PICTURE, this.show, this, true);
    place.parent?.on('sizeChanged', this.fit, this);
  }

  private show(texture: Texture | null): void {
    if (!texture || this.gone) return;
    const { place } = this;
    place.fill = 'height';
    place.texture = texture;
    this.fit();
    const continues = CGame.LoginImgPosX !== NOWHERE && !CGame.IsOpenLoginUI;
    place.x = continues ? -Math.min(CGame.LoginImgPosX, this.room) : -this.room / 2;
    this.onShown(continues);
  }

  /** Covers the screen, whatever its shape becomes. */
  private fit(): void {
    const { place } = this;
    const { texture, parent } = place;
    if (!texture || !parent) return;
    const scale = Math.max(parent.height / texture.height, parent.width / texture.width);
    place.setSize(texture.width * scale, texture.height * scale);
    place.x = Math.max(place.x, -this.room);
  }

  private get room(): number {
    return Math.max(0, this.place.width - CGame.stageWidth);
  }

  /** Pixels that lie beyond the left edge. */
  get position(): number {
    return Math.round(-this.place.x);
  }

  /** Every frame. */
  step(): void {
    if (now() - this.lastStep <= PERIOD || !this.place.texture) return;
    this.lastStep = now();
    if (this.place.x <= -this.room) this.direction = 1;
    else if (this.place.x >= 0) this.direction = -1;
    this.place.x += this.direction;
  }

  remove(): void {
    this.gone = true;
    this.place.parent?.off('sizeChanged', this.fit, this);
    this.place.texture = null;
    LoadAsync.it().delResReference(PICTURE);
  }
}
