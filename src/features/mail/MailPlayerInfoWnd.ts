// One ruler of a report: his heroes, and all that strengthened his army.
import { AttributeData } from '#data/attributes/AttributeData';
import { type ArmyAttribute, getArmsListData, shownValue } from '#data/attributes/armsList';
import type { PVPMailReportInfo } from '#protocol/index';
import {
  type UI_MailPlayerAttribLine,
  type UI_MailPlayerInfoAttrib,
  UI_MailPlayerInfoWnd,
} from '#ui/bindings/MailRes';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { ReportHeroIcon, showSkill } from './reports/heroes';
import { shownName } from './reports/sides';

/**
 * Attributes in one row: a left and a right one.
 */
const IN_LINE = 2;

/**
 * Adds only the name and the title; everything else is drawn by the component below from the same
 * side of the report.
 */
export class MailPlayerInfoWnd extends UIWindow<UI_MailPlayerInfoWnd> {
  static {
    this.register(UI_MailPlayerInfoWnd, { title: 20709 });
  }

  override onInit(side: PVPMailReportInfo): void {
    const { comPlayerInfo, txtUserName } = this.view;
    txtUserName.text = shownName(side.Base);
    this.own(MailPlayerInfoAttribCom.on(comPlayerInfo)).setData(side);
  }
}

/**
 * Shows two heroes with four skills each, and the army's attributes in pairs. `onInit` prepares
 * the icons and the list, and `setData` can then fill them any number of times.
 */
export class MailPlayerInfoAttribCom extends UIComponent<UI_MailPlayerInfoAttrib> {
  private heroes: ReportHeroIcon[] = [];
  private showAttributes!: ShowRows<readonly ArmyAttribute[]>;

  override onInit(): void {
    const { heroLeft, heroRight, lstAttrib } = this.view;
    // Left is slot 0 and right is slot 1, as in `Hero` and in `skillRows`.
    this.heroes = [heroLeft, heroRight].map((icon) => this.own(ReportHeroIcon.on(icon)));
    lstAttrib.setVirtual();
    this.showAttributes = this.rowsOf(lstAttrib, MailPlayerAttribLine, (line, pair, i) => line.show(pair, i));
    this.captions({ txtInfo_1: 23432, txtInfo_2: 23442, txtInfo_3: 23434, txtInfo_4: 23434 });
  }

  setData({ Hero = [], Attr }: PVPMailReportInfo): void {
    // Every slot is visited, also when the side brought fewer heroes or skills. The icons then get
    // `undefined` and aren't skipped.
    for (const [slot, icon] of this.heroes.entries()) icon.showHero(Hero[slot]);
    for (const [slot, rows] of this.skillRows.entries())
      for (const [i, row] of rows.entries()) showSkill(row, Hero[slot]?.Skills?.[i], String);
    // The raw `Attr` becomes a list of named attributes, which is then cut into rows of two. With
    // an odd number the last row has no right half.
    this.showAttributes(inLines(getArmsListData(new AttributeData(Attr)), IN_LINE));
  }

  private get skillRows() {
    const { view } = this;
    return [
      [view.leftSkill1, view.leftSkill2, view.leftSkill3, view.leftSkill4],
      [view.rightSkill1, view.rightSkill2, view.rightSkill3, view.rightSkill4],
    ];
  }
}

class MailPlayerAttribLine extends UIComponent<UI_MailPlayerAttribLine> {
  show([left, right]: readonly ArmyAttribute[], index: number): void {
    const { view } = this;
    // A missing half is written as empty text. The list is virtual, so a row may still carry what
    // it showed for another pair.
    view.txtLeftName.text = left?.name ?? '';
    view.txtLeftValue.text = left ? shownValue(left) : '';
    view.txtRightName.text = right?.name ?? '';
    view.txtRightValue.text = right ? shownValue(right) : '';
    // Marks every second row, beginning with index 1.
    view.IsDoubleLine.isOn = index % 2 === 1;
  }
}
