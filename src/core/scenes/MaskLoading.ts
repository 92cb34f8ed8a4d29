// Clouds that close over the screen while scenes change, and open when the new one is ready.
import { Bitmap, Container, now, resources, type Texture } from '#engine/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { Armature, filesOf } from '../movie/Armature';
import { LoadAsync } from '../resources/LoadAsync';
import type { Handler } from '../runtime/Handler';
import { BaseSpriteLayer } from './layers';

const BACKGROUND = 'bgCloud_png';
/** Change of opacity per frame, at 30 frames a second. */
const BACKGROUND_STEP = 0.1;
const LOGO_STEP = 0.2;
/** ms between a covered screen and the callback. */
const PAUSE = 200;
/** Actions of the clouds. */
const CLOSE = 'guan';
const OPEN = 'kai';
const CLOUD_SPEED = 2;

/** ms of a step: slow devices take larger ones, so that their clouds part as soon. */
const STEP = 1000 / 30;
const LONGEST_STEP = 10;

export class MaskLoading extends BaseSpriteLayer {
  private static instance: MaskLoading | null = null;
  private readonly m_sprBg = new Bitmap();
  private readonly m_sprMovie = new Container();
  private readonly m_imgLogo = new Bitmap();
  private m_aniMovie: Armature | null = null;
  private closing = false;
  private onCovered: Handler | null = null;
  private coveredSince = 0;
  /** Engine time of the last step. */
  private stepped = 0;
  private refreshesButtons = false;
  private held: string[] = [];

  constructor() {
    super('maskLoading');
    this.addChild(this.m_sprBg);
    this.addChild(this.m_sprMovie);
    this.addChild(this.m_imgLogo);
    this.touchEnabled = true;
    this.m_sprBg.alpha = this.m_imgLogo.alpha = 0;
    this.on('enterFrame', this.step, this);
  }

  /** Catches all touches from its first moment, before its picture is there. */
  override covers(): boolean {
    return true;
  }

  static it(): MaskLoading {
    MaskLoading.instance ??= new MaskLoading();
    return MaskLoading.instance;
  }

  /** The first change of scenes then finds its clouds on a slow line, too. */
  static loadAhead(): void {
    for (const key of [BACKGROUND, ...filesOf(ARMDef.COULD)]) resources.load(key);
  }

  /** Stays until `playHiddenMovie`, whatever auto-hide says. */
  show(onCovered: Handler | null, _autoHide = false, refreshesButtons = false): void {
    this.onCovered = onCovered;
    this.coveredSince = 0;
    this.refreshesButtons = refreshesButtons;
    this.hold(BACKGROUND, this.m_sprBg, () => {
      this.m_sprBg.width = CGame.stageWidth;
      this.m_sprBg.height = CGame.stageHeight;
    });
    this.hold(CGame.LOGO_URL, this.m_imgLogo, () => {
      this.m_imgLogo.x = Math.floor((CGame.stageWidth - this.m_imgLogo.width) / 2);
      this.m_imgLogo.y = Math.floor((CGame.stageHeight - this.m_imgLogo.height) * 0.3);
    });
    this.closeClouds();
    this.closing = true;
  }

  private closeClouds(): void {
    this.m_sprMovie.x = Math.floor(CGame.stageWidth / 2);
    this.m_sprMovie.y = Math.floor(CGame.stageHeight / 2);
    this.m_aniMovie ??= Armature.create(this.m_sprMovie, ARMDef.COULD, CLOSE, 0, 0, 1, CLOUD_SPEED);
    this.m_aniMovie.setScale(Math.max(1, CGame.stageHeight / GameConfig.getDesignH()));
    this.m_aniMovie.setAction(CLOSE, 1);
  }

  private hold(key: string, picture: Bitmap, lay: () => void): void {
    if (!this.held.includes(key)) {
      this.held.push(key);
      LoadAsync.it().addResReference(key);
    }
    LoadAsync.it().load<Texture>(
      key,
      (texture) => {
        picture.texture = texture;
        lay();
      },
      this,
    );
  }

  /** Not while a change of scenes waits for its cover: the new scene opens the clouds. */
  playHiddenMovie(): void {
    if (this.onCovered || !this.stage) return;
    // Phones can't bear the pictures of two scenes for long.
    LoadAsync.it().dropUnused();
    this.closing = false;
    this.m_sprBg.alpha = 1;
    this.m_aniMovie?.setAction(OPEN, 1);
    if (this.refreshesButtons) CGame.dispatchEvent(e.e21003);
    this.refreshesButtons = false;
    this.step();
  }

  private step(): void {
    const time = now();
    const share = Math.min(LONGEST_STEP, (time - this.stepped) / STEP);
    this.stepped = time;
    if (!this.stage) return;
    if (this.closing) this.fadeIn(share);
    else this.fadeOut(share);
  }

  private fadeIn(share: number): void {
    this.m_imgLogo.alpha = Math.min(1, this.m_imgLogo.alpha + LOGO_STEP * share);
    if (this.m_sprBg.alpha < 1) {
      this.m_sprBg.alpha = Math.min(1, this.m_sprBg.alpha + BACKGROUND_STEP * share);
      return;
    }
    const handler = this.onCovered;
    if (!handler) return;
    this.coveredSince ||= now();
    if (now() - this.coveredSince < PAUSE) return;
    this.onCovered = null;
    handler.run();
  }

  private fadeOut(share: number): void {
    this.m_sprBg.alpha = Math.max(0, this.m_sprBg.alpha - BACKGROUND_STEP * share);
    this.m_imgLogo.alpha = Math.max(0, this.m_imgLogo.alpha - LOGO_STEP * share);
    if (this.m_sprBg.alpha > 0 || this.m_imgLogo.alpha > 0) return;
    this.removeFromParent();
    this.m_aniMovie?.destroy();
    this.m_aniMovie = null;
    this.m_sprBg.texture = this.m_imgLogo.texture = null;
    for (const key of this.held.splice(0)) LoadAsync.it().delResReference(key);
  }
}
