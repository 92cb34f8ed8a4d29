// What the smiths have learned and can learn, as a tree.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { e } from '#types/events';
import {
  type UI_EquipCollegeCell,
  type UI_EquipCollegeList,
  UI_EquipCollegeWnd,
} from '#ui/bindings/EquipRes';
import { CItemButton } from '#ui/common/controls/priceButtons';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { payFor } from '#ui/utils/payFor';
import { EquipCollegeIcon } from './EquipCollegeIcon';
import { EquipRateInfoObject } from './EquipRateInfoObject';

const RESET = 21458;
const POINTS = 21477;
const RESET_QUESTION = 21142;
const RULE = 10042;
const COLUMNS = 3;
/** Above a block of chances. */
const MARGIN = 18;

interface TreeCell {
  strokes: number;
  /** 0: only strokes. */
  place: number;
}

export class EquipCollegeCell extends UIComponent<UI_EquipCollegeCell> {
  static {
    register('EquipCollegeCell', this);
  }

  uiType = 0;
  private icon!: EquipCollegeIcon;

  override onInit(): void {
    this.icon = this.own(EquipCollegeIcon.on(this.view.collegeIcon));
    this.icon.setCB(() => CGame.ui.showPanel('EquipCollegeUpgradePanel', this.uiType), this);
  }

  protected override regEvent(): void {
    for (const event of [e.e37002, e.e37003] as const) this.listen(event, this.syncView);
  }

  setData({ strokes, place }: TreeCell): void {
    this.uiType = place;
    this.viewName = `cellege_${place}`;
    this.view.LineModel.selectedIndex = strokes;
    this.view.ShowSkill.isOn = place > 0;
    this.syncView();
  }

  syncView(): void {
    if (this.uiType > 0) this.icon.setData(this.uiType, EquipData.it().getCollegeIsUnlock(this.uiType));
  }
}

export class EquipCollegeListObject extends UIComponent<UI_EquipCollegeList> {
  static {
    register('EquipCollegeListObject', this);
  }

  override onInit(): void {
    const { lstColleges, infoQuality1, infoQuality2, infoQuality3, infoQuality4 } = this.view;
    const rows = csvMgr.getCsvDataArray('EquipCollegeUI') ?? [];
    const cells = rows.flatMap(({ LinePos, CollegePos }): TreeCell[] => {
      const places = listCell<number>(CollegePos);
      return listCell<number>(LinePos).map((strokes, i) => ({ strokes, place: places[i] ?? 0 }));
    });
    const height = lstColleges.rowHeight;
    lstColleges.height = (cells.length / COLUMNS) * height;
    this.rowsOf(lstColleges, EquipCollegeCell)(cells);
    for (const [mould, info] of [infoQuality1, infoQuality2, infoQuality3, infoQuality4].entries()) {
      this.own(EquipRateInfoObject.on(info)).quality = mould;
      info.y = rows.findIndex(({ ViewBox }) => ViewBox === mould + 1) * height + MARGIN;
    }
  }
}

export class EquipCollegeWnd extends UIWindow<UI_EquipCollegeWnd> {
  static {
    this.register(UI_EquipCollegeWnd, { title: 21444 });
  }

  override onInit(): void {
    const { view } = this;
    this.own(EquipCollegeListObject.on(view.lstCollege));
    const reset = this.own(CItemButton.on(view.btnReset));
    reset.setText(LMgr.TN(RESET));
    reset.setData(...this.price);
    this.showPoints();
  }

  protected override regEvent(): void {
    this.view.btnReset.onClick(this.reset, this);
    this.view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
    for (const event of [e.e37002, e.e37003] as const) this.listen(event, this.showPoints);
  }

  private get price(): readonly [item: number, amount: number] {
    const [item = 0, amount = 0] = Global.it().getEquipCollegeResetCost();
    return [item, amount];
  }

  private showPoints(): void {
    const { curSkillPoint, maxSkillPoint } = EquipData.it();
    this.view.txtTitle.text = LMgr.Targs(POINTS, curSkillPoint, maxSkillPoint);
    this.view.btnReset.enabled = curSkillPoint < maxSkillPoint;
  }

  private reset(): void {
    payFor({ price: this.price, question: LMgr.TN(RESET_QUESTION) }, () =>
      EquipMgr.it().sendEquipCollegeReset(),
    );
  }
}
