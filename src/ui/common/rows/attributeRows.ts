// Attributes as names and values. Callers bring finished texts.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type {
  UI_ComAttrCell_0,
  UI_ComAttrCell_1,
  UI_ComAttrCell_2,
  UI_ComAttrCell_3,
  UI_ComAttrCell_4,
  UI_ComAttrCell_5,
  UI_ComAttrCell_6,
  UI_ComKeZhiCell,
} from '#ui/bindings/CommonRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Either kind goes into a text field as it is, with no rounding or shortening here.
 */
type Value = string | number;

/**
 * Height of one row, from which `ComAttrCell_2` and `ComAttrCell_4` work out how high their lists
 * must be. If the rows change their height, this has to follow.
 */
const ROW = 32;
/**
 * Space between two rows; only `ComAttrCell_4` counts it.
 */
const GAP = 10;
/**
 * Text keys for `LMgr.TN`: this one where `keZhiState` is true, the next where it's false.
 */
const BEATS = 52579;
const LOSES = 52580;

/** Pages of `jianTouType`. */
export const enum Trend {
  /**
   * These numbers are written straight to `selectedIndex`, so they must keep the order of the
   * pages.
   */
  Same = 0,
  Up = 1,
  Down = 2,
}

/** One value, with an arrow where it's compared. */
export class ComAttrCell_0 extends UIComponent<UI_ComAttrCell_0> {
  /**
   * A static block runs when the class is defined, so loading this module is enough to register
   * the name.
   */
  static {
    register('ComAttrCell_0', this);
  }

  setAttrDes(name: string): void {
    this.view.txtDesc.text = name;
  }

  setAttrValue(value: Value): void {
    this.view.txtValue.text = value;
  }

  /** True shows the arrow. */
  hideJianTou(shown: boolean): void {
    this.view.hideJianTou.isOn = shown;
  }

  hideJianTouType(trend: Trend): void {
    this.view.jianTouType.selectedIndex = trend;
  }
}

/**
 * One row of `ComAttrCell_2`: an icon and two pairs of name and value, which `hideState` can cut
 * down to the first.
 */
export interface IconAttribute {
  icon: string;
  des_0: string;
  value_0: Value;
  des_1: string;
  value_1: Value;
  /** Page: 0 both values, 1 the first only. */
  hideState: number;
}

export class ComAttrCell_1 extends UIComponent<UI_ComAttrCell_1> {
  static {
    register('ComAttrCell_1', this);
  }

  /**
   * Sets all six parts each time, so nothing of an earlier attribute stays when the same cell is
   * filled again.
   */
  show({ icon, des_0, value_0, des_1, value_1, hideState }: IconAttribute): void {
    this.setLoadIcon(icon);
    this.setAttrDes_0(des_0);
    this.setAttrValue_0(value_0);
    this.setAttrDes_1(des_1);
    this.setAttrValue_1(value_1);
    this.setHideState(hideState);
  }

  setLoadIcon(url: string): void {
    this.view.loadIcon.url = url;
  }

  /**
   * The view's names don't follow the numbers here: the first name goes to `txtAttrName`, the
   * second to `txtDesc`.
   */
  setAttrDes_0(name: string): void {
    this.view.txtAttrName.text = name;
  }

  setAttrValue_0(value: Value): void {
    this.view.txtValue.text = value;
  }

  setAttrDes_1(name: string): void {
    this.view.txtDesc.text = name;
  }

  /**
   * The second value belongs to `txtValue_2`; the first has `txtValue`, without a number.
   */
  setAttrValue_1(value: Value): void {
    this.view.txtValue_2.text = value;
  }

  setHideState(page: number): void {
    this.view.hideState.selectedIndex = page;
  }
}

/** Such rows under a title, as high as they need. */
export class ComAttrCell_2 extends UIComponent<UI_ComAttrCell_2> {
  static {
    register('ComAttrCell_2', this);
  }

  private showRows!: ShowRows<IconAttribute>;

  override onInit(): void {
    // There's no draw function here: `ComAttrCell_1` has a `show` of its own that takes one
    // `IconAttribute`.
    this.showRows = this.rowsOf(this.view.list, ComAttrCell_1);
  }

  upData({ titleStr, listData = [] }: { titleStr: string; listData?: readonly IconAttribute[] }): void {
    const { titleIR, list } = this.view;
    titleIR.title = titleStr;
    // Only the height changes. Three attributes make 32 * 3 = 96, and an empty or absent list
    // makes 0, so just the title remains.
    list.setSize(list.width, ROW * listData.length);
    this.showRows(listData);
  }
}

export interface ComparedAttribute {
  des_0: string;
  value_0: Value;
  value_1: Value;
  /**
   * True shows the arrow, whatever the name suggests: `show` passes it on unchanged, and it ends
   * in `isOn`.
   */
  hideJianTou: boolean;
  jianTouType: Trend;
}

/** Two values, before and after. */
export class ComAttrCell_3 extends UIComponent<UI_ComAttrCell_3> {
  static {
    register('ComAttrCell_3', this);
  }

  show({ des_0, value_0, value_1, hideJianTou, jianTouType }: ComparedAttribute): void {
    this.setAttrDes(des_0);
    this.setAttrValue_0(value_0);
    this.setAttrValue_1(value_1);
    this.hideJianTou(hideJianTou);
    this.hideJianTouType(jianTouType);
  }

  setAttrDes(name: string): void {
    this.view.txtDesc.text = name;
  }

  setAttrValue_0(value: Value): void {
    this.view.txtValue_0.text = value;
  }

  setAttrValue_1(value: Value): void {
    this.view.txtValue_1.text = value;
  }

  /** True shows the arrow. */
  hideJianTou(shown: boolean): void {
    this.view.hideJianTou.isOn = shown;
  }

  hideJianTouType(trend: Trend): void {
    this.view.jianTouType.selectedIndex = trend;
  }
}

/**
 * Compared attributes under a title. It works as `ComAttrCell_2` does, but with `ComAttrCell_3` as
 * its rows and a gap between them.
 */
export class ComAttrCell_4 extends UIComponent<UI_ComAttrCell_4> {
  static {
    register('ComAttrCell_4', this);
  }

  private showRows!: ShowRows<ComparedAttribute>;

  override onInit(): void {
    this.showRows = this.rowsOf(this.view.list, ComAttrCell_3);
  }

  upData({ titleStr, listData = [] }: { titleStr: string; listData?: readonly ComparedAttribute[] }): void {
    const { titleDes, list } = this.view;
    titleDes.text = titleStr;
    // A gap stands between rows but not after the last, so one is taken off: three rows make 42 *
    // 3 - 10 = 116. With no rows that would be -10, which `Math.max` raises to 0.
    list.setSize(list.width, Math.max(0, (ROW + GAP) * listData.length - GAP));
    this.showRows(listData);
  }
}

/** One text. */
export class ComAttrCell_5 extends UIComponent<UI_ComAttrCell_5 | UI_ComAttrCell_6> {
  static {
    register('ComAttrCell_5', this);
  }

  /**
   * Without a text the cell is emptied rather than left with its former one.
   */
  upData(text = ''): void {
    this.view.txtDesc.text = text;
  }
}

/**
 * Behaves just as its parent and only adds a second registered name; that's why the parent's view
 * type covers both bindings.
 */
export class ComAttrCell_6 extends ComAttrCell_5 {
  static {
    register('ComAttrCell_6', this);
  }
}

/** Which troops have the better of which; the record comes from `App.U.armyKeZhiData`. */
export class ComKeZhiCell extends UIComponent<UI_ComKeZhiCell> {
  static {
    register('ComKeZhiCell', this);
  }

  /**
   * Shows two troops with a text between them. The state is told from the left one's side: true
   * says that `aArmyIcon` beats `bArmyIcon`.
   */
  upData({
    aArmyIcon,
    bArmyIcon,
    keZhiState,
  }: {
    aArmyIcon: string;
    bArmyIcon: string;
    keZhiState: boolean;
  }): void {
    const { leftIcon, rightIcon, desStr } = this.view;
    // The icons come as texts that hold a page number, so '2' selects page 2 of `armyType`.
    leftIcon.armyType.selectedIndex = Number(aArmyIcon);
    rightIcon.armyType.selectedIndex = Number(bArmyIcon);
    desStr.text = LMgr.TN(keZhiState ? BEATS : LOSES);
  }
}
