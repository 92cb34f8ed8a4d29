// How many soldiers the player has, by kind, and where they are.
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { CMapData } from '#map/data/CMapData';
import type { ArmType } from '#protocol/index';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import { type UI_ComSubArmyInfo, UI_RoleArmyInfoPanel } from '#ui/bindings/RoleInfoRes';
import type { TextKey } from '#ui/bindings/texts';
import { Figure } from '#ui/common/icons/Figure';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const ALL = 21045;
const OF_ARMY: readonly TextKey[] = [21050, 21051, 21052];
const FREE = 21046;
const TRAINING = 21047;
const MARCHING = 21048;
const WOUNDED = 21049;

/**
 * The same shape serves for all soldiers together and for a single kind.
 */
interface Counts {
  total: number;
  free: number;
  /** Nobody counts them yet. */
  building?: number;
  work: number;
  hospital: number;
}

/**
 * Only the five text fields are asked for, so both the whole panel and the line of one kind can be
 * passed to tellCounts.
 */
type Lines = Pick<UI_ComSubArmyInfo, 'txtTotal' | 'txtFree' | 'txtBuildng' | 'txtWork' | 'txtHospital'>;

function tellCounts(view: Lines, total: TextKey, counts: Counts): void {
  // A missing count is told as 0, which is how the line for training is filled while building is
  // absent.
  const line = (text: TextKey, count = 0): string => LMgr.Targs(text, CMath.numToString(count));
  view.txtTotal.text = line(total, counts.total);
  view.txtFree.text = line(FREE, counts.free);
  view.txtBuildng.text = line(TRAINING, counts.building);
  view.txtWork.text = line(MARCHING, counts.work);
  view.txtHospital.text = line(WOUNDED, counts.hospital);
}

export class RoleArmyInfoCell extends UIComponent<UI_ComSubArmyInfo> {
  static {
    register('RoleArmyInfoCell', this);
  }

  show(army: ArmType, counts: Counts): void {
    // The kind is the index into OF_ARMY, so 1 gives text 21051; a kind outside 0 to 2 falls back
    // to the caption for all.
    tellCounts(this.view, OF_ARMY[army] ?? ALL, counts);
    const row = csvMgr.getDataBy('Arms', { Type: army });
    // The numbers are written by now; without a row in the table only the figure is missing.
    if (!row) return;
    // Every call makes another figure, which the cell owns until it goes, so show is meant to run
    // once per cell, as the panel does.
    const figure = this.own(new Figure(this.view.comSpace, CArrow.BOTTOM_RIGHT));
    figure.play(CMovieUnitType.ARMY, row.MapResId, CMovieActionType.STAND, 1);
  }
}

export class RoleArmyInfoPanel extends UIWindow<UI_RoleArmyInfoPanel> {
  static {
    this.register(UI_RoleArmyInfoPanel, { title: 21053, closedBy: ['bgMask'] });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ txtInfo_1: 23320, txtInfo_2: 'profile.kinds' });
    // The counts are read once at opening; the panel listens to no events and does not follow
    // later changes.
    const { total, armyType } = CMapData.it().getArmysCountInfo();
    tellCounts(view, ALL, total);
    // The position in this array is used as the kind of army, so the three views must stay in that
    // order. A kind without counts leaves its line untouched.
    for (const [army, line] of [view.armyType0, view.armyType1, view.armyType2].entries()) {
      const counts = armyType[army];
      if (counts) this.own(RoleArmyInfoCell.on(line)).show(army, counts);
    }
  }
}
