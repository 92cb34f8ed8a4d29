// What the levels of the small games win.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Component, List } from '#kit/index';
import { MiniGameType } from '#types/cdef/screens';
import type { UI_ComAwardIcon } from '#ui/bindings/CommonRes';
import {
  UI_GameMagicBallAwardViewPanel,
  UI_GameMemoryCardAwardViewPanel,
  type UI_MagicBallAwardViewCell,
  type UI_MemoryCardAwardViewCell,
} from '#ui/bindings/GameHallRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { type Awards, type LevelAwards, levelRewards } from './rewards';

/**
 * Lists what each level of two small games wins, in one window for each game. A common base for
 * the rows fills the reward icons, and a common base for the windows sets the title, fills the
 * list and closes on a tap beside the panel. Each window only ties its cell class to the list and
 * hands that to fill with its game. The ranking's reward rows build on the same row base.
 */
const REWARDS = 21083;
/** By level. */
const FOR_PAIRS = [0, 54754, 54755, 54756] as const;
/**
 * Levels above this one get page 0 of the Level controller.
 */
const LEVELS = 3;

export abstract class AwardRow<
  V extends Component & { lstAwards: List<UI_ComAwardIcon> },
> extends UIComponent<V> {
  protected showAwards!: ShowRows<Awards[number]>;

  /**
   * The filler exists only from here on, so a cell with an onInit of its own must call this one,
   * or its setData fails.
   */
  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.lstAwards, CAwardIcon, null, { amount: true });
  }
}

export class MemoryCardAwardViewCell extends AwardRow<UI_MemoryCardAwardViewCell> {
  static {
    register('MemoryCardAwardViewCell', this);
  }

  /**
   * Levels count from 1, and the 0 at the head of FOR_PAIRS only fills the unused place: level 2
   * takes 54755.
   */
  setData(level: number, [pairs, awards]: LevelAwards): void {
    this.view.StarLevel.selectedIndex = level;
    this.view.desStr.text = LMgr.Targs(FOR_PAIRS[level], pairs);
    this.showAwards(awards);
  }
}

export class MagicBallAwardViewCell extends AwardRow<UI_MagicBallAwardViewCell> {
  static {
    register('MagicBallAwardViewCell', this);
  }

  setData(level: number, [, awards]: LevelAwards): void {
    this.view.Level.selectedIndex = level <= LEVELS ? level : 0;
    // The picture follows the level without a limit: level 4 selects page 0 above but still asks
    // for magicLevel_n4_png.
    this.view.imgLoader.url = `magicLevel_n${level}_png`;
    this.showAwards(awards);
  }
}

/**
 * Names just the parts that both windows have, and leaves open which cell the list holds.
 */
type LevelsView<Row extends Component> = Component &
  Pick<UI_GameMagicBallAwardViewPanel, 'bgMask' | 'comPanel'> & { lstAwards: List<Row> };

abstract class LevelsWindow<Row extends Component> extends UIWindow<LevelsView<Row>> {
  /**
   * The filler comes from the subclass, since only that knows its cell; it must be made before
   * this is called.
   */
  protected fill(show: ShowRows<LevelAwards>, type: MiniGameType): void {
    this.frame.setTitle(LMgr.TN(REWARDS));
    show(levelRewards(type));
  }

  protected override regEvent(): void {
    this.view.bgMask.onClick(this.hiddenSelf, this);
  }
}

export class GameMemoryCardAwardViewPanel extends LevelsWindow<UI_MemoryCardAwardViewCell> {
  static {
    this.register(UI_GameMemoryCardAwardViewPanel);
  }

  override onInit(): void {
    // The place in the list gives the level, so the first entry of the rewards is level 1.
    const rows = this.rowsOf(this.view.lstAwards, MemoryCardAwardViewCell, (row, level: LevelAwards, index) =>
      row.setData(index + 1, level),
    );
    this.fill(rows, MiniGameType.TYPE_1);
  }
}

export class GameMagicBallAwardViewPanel extends LevelsWindow<UI_MagicBallAwardViewCell> {
  static {
    this.register(UI_GameMagicBallAwardViewPanel);
  }

  override onInit(): void {
    const rows = this.rowsOf(this.view.lstAwards, MagicBallAwardViewCell, (row, level: LevelAwards, index) =>
      row.setData(index + 1, level),
    );
    this.fill(rows, MiniGameType.TYPE_2);
  }
}
