// Clouds that close over the screen while scenes change, and open when the new one is ready.
import { Bitmap, Container, now, type Texture } from '#engine/index';
import { e } from '#types/events';
import { CGame } from '../hub/CGame';
import { LoadAsync } from '../resources/LoadAsync';
import type { Handler } from '../runtime/Handler';
import { BaseSpriteLayer } from './layers';

const BACKGROUND = 'bgCloud_png';
/** Change of opacity per frame. */
const BACKGROUND_STEP = 0.1;
const LOGO_STEP = 0.2;
/** ms between a covered screen and the callback. */
const PAUSE = 200;

export class MaskLoading extends BaseSpriteLayer {
  private static instance: MaskLoading | null = null;
  private readonly m_sprBg = new Bitmap();
  private readonly m_sprMovie = new Container();
  private readonly m_imgLogo = new Bitmap();
  private closing = false;
  private onCovered: Handler | null = null;
  private coveredSince = 0;
  private refreshesButtons = false;
  private held: string[] = [];

  constructor() {
    super('maskLoading');
    this.addChild(this.m_sprBg);
    this.addChild(this.m_sprMovie);
    this.addChild(this.m_imgLogo);
    this.m_sprBg.touchEnabled = true;
    this.m_sprBg.alpha = this.m_imgLogo.alpha = 0;
    this.on('enterFrame', this.step, this);
  }

  static it(): MaskLoading {
    MaskLoading.instance ??= new MaskLoading();
    return MaskLoading.instance;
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
    this.closing = true;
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
    if (this.onCovered) return;
    this.closing = false;
    this.m_sprBg.alpha = 1;
    if (this.refreshesButtons) CGame.dispatchEvent(e.e21003);
    this.refreshesButtons = false;
    this.step();
  }

  private step(): void {
    if (!this.stage) return;
    if (this.closing) this.fadeIn();
    else this.fadeOut();
  }

  private fadeIn(): void {
    if (this.m_imgLogo.alpha < 1) this.m_imgLogo.alpha += LOGO_STEP;
    if (this.m_sprBg.alpha < 1) {
      this.m_sprBg.alpha = Math.min(1, this.m_sprBg.alpha + BACKGROUND_STEP);
      return;
    }
    const handler = this.onCovered;
    if (!handler) return;
    this.coveredSince ||= now();
    if (now() - this.coveredSince < PAUSE) return;
    this.onCovered = null;
    handler.run();
  }

  private fadeOut(): void {
    this.m_sprBg.alpha = Math.max(0, this.m_sprBg.alpha - BACKGROUND_STEP);
    this.m_imgLogo.alpha = Math.max(0, this.m_imgLogo.alpha - LOGO_STEP);
    if (this.m_sprBg.alpha > 0 || this.m_imgLogo.alpha > 0) return;
    this.removeFromParent();
    this.m_sprBg.texture = this.m_imgLogo.texture = null;
    for (const key of this.held.splice(0)) LoadAsync.it().delResReference(key);
  }
}
