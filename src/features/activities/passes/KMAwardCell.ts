// A level of the king's manual: its common and its golden rewards, claimed by a tap on them.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { PassLevel, Track } from '#data/activities/passLevels';
import { AwardStatu, type ItemPair } from '#protocol/index';
import type { UI_KMAwardCell } from '#ui/bindings/ActivityRes';
import { ComRedDot, DotLook } from '#ui/common/controls/ComRedDot';
import { ComKMAwardCell } from '#ui/common/rows/awardCells';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one level of the pass with its two tracks, and reports a tap on a claimable track through
 * the function given to onInit. show stores the level first, because the icons and the tap
 * handlers read it from there. The same cell serves as a row of the list and as the pinned
 * milestone.
 */
const EACH = 52109;
const [COMMON, GOLDEN] = [0, 1] as const;

type Claim = (track: 0 | 1, level: number) => unknown;

export class KMAwardCell extends UIComponent<UI_KMAwardCell> {
  static {
    register('KMAwardCell', this);
  }

  /**
   * Has to be set before showCommon and showGolden run, as the icons take their state from it.
   */
  private level: PassLevel | null = null;
  private dots: ComRedDot[] = [];
  private showCommon!: ShowRows<ItemPair>;
  private showGolden!: ShowRows<ItemPair>;

  override onInit(claim: Claim): void {
    const { view } = this;
    this.dots = [view.redDot_0, view.redDot_1].map((dot) => this.own(ComRedDot.on(dot)));
    const stateOf =
      (track: 'common' | 'golden') =>
      (icon: ComKMAwardCell, [item, amount]: ItemPair) =>
        icon.upData(item, amount, this.level?.[track].state ?? 0);
    this.showCommon = this.rowsOf(view.lstNormal, ComKMAwardCell, stateOf('common'));
    this.showGolden = this.rowsOf(view.lstSpecial, ComKMAwardCell, stateOf('golden'));
    // Sends the track's own `claims`, not the level that is displayed.
    view.ptClick.onClick(() => this.level && claim(COMMON, this.level.common.claims), this);
    view.gjClick.onClick(() => this.level && claim(GOLDEN, this.level.golden.claims), this);
  }

  /** `isPinned`: below the list, to look forward to. */
  show(level: PassLevel, isPinned = false): void {
    const { view } = this;
    this.level = level;
    const limits = Global.it();
    // Endless levels share one cell: with a maximum of 60 it reads "60+".
    view.txtLevel.text = level.isEndless ? `${limits.getForbesCfMax()}+` : level.level;
    view.desStr.text = level.isEndless ? LMgr.Targs(EACH, limits.getForbesMaxAddLv()) : '';
    view.hideDes.isOn = !level.isEndless;
    view.showBg.isOn = isPinned;
    view.IsLocked.isOn = level.isLocked;
    const tracks = [level.common, level.golden];
    // Common adds 1 and golden adds 2, so the page is 0 for none, 1 or 2 for one of them, and 3
    // for both.
    view.isGet.selectedIndex = tracks.reduce((page, track, i) => page + (isWaiting(track) ? i + 1 : 0), 0);
    tracks.forEach(({ waiting }, i) => {
      // Only the endless cell can have more than one reward waiting on a track, so only there the
      // dot shows a number.
      this.dots[i]?.setRedType(level.isEndless ? DotLook.Number : DotLook.Plain);
      this.dots[i]?.setNumStr(waiting);
    });
    // Only what waits takes taps: the icons below tell what they are.
    view.ptClick.visible = isWaiting(level.common);
    view.gjClick.visible = isWaiting(level.golden);
    this.showCommon(level.common.awards);
    this.showGolden(level.golden.awards);
  }
}

const isWaiting = ({ state }: Track): boolean => state === AwardStatu.Claimable;
