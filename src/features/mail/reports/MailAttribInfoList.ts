// Numbers of both sides beside each other: what they have lost, or how strong they were.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { percentOf } from '#data/attributes/armsList';
import { type AttrKey, attributeNameId } from '#data/attributes/attributes';
import { ArmType, type PVPMailReportInfo, type PVPMailReportPower } from '#protocol/index';
import type { UI_MailInfoListCom, UI_MailTextInfoCell } from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';

/** Pages of `TextColor`. */
const enum Colour {
  /**
   * Page numbers of the controller, written to `selectedIndex` unchanged.
   */
  Plain = 0,
  Loss = 1,
  Hurt = 2,
}

export interface MailAttCompareData {
  attName: string;
  attLeft: string;
  attRight: string;
  colorModel: Colour;
  isPercentModel: boolean;
}

/**
 * The rows appear in this order. Each `field` is read from both sides, so it has to be a number in
 * the message.
 */
const LOSSES: readonly [field: keyof PVPMailReportPower, text: TextKey, colour: Colour][] = [
  ['Num', 20696, Colour.Plain],
  ['Loss', 20697, Colour.Loss],
  ['Hurt', 20698, Colour.Hurt],
  ['Alive', 20699, Colour.Plain],
  ['L2H', 20700, Colour.Hurt],
  ['H2A', 20701, Colour.Hurt],
];

/** A kind's strength counts only if one of the sides has such troops. */
const STRENGTHS: readonly [type: ArmType | null, keys: readonly AttrKey[]][] = [
  [ArmType.Infantry, ['BAtt', 'BDef', 'BHp']],
  [ArmType.Cavalry, ['QAtt', 'QDef', 'QHp']],
  [ArmType.Long, ['YAtt', 'YDef', 'YHp']],
  [
    null,
    [
      ...(['AAtt', 'ADef', 'AHp', 'Dam', 'DamDef', 'Speed'] as const),
      ...(['Crit', 'CritDam', 'Hit', 'CityAtt', 'CityDef', 'Miss'] as const),
    ],
  ],
];

const BELOW = 16;
const LOST_POWER = 23416;
const LOSS_TITLE = 23414;
const STRENGTH_TITLE = 23415;

/** Both sides' numbers as they are read: counts, or hundredths of a percent. */
export const compare = (
  attName: string,
  left: number,
  right: number,
  colorModel = Colour.Plain,
  isPercentModel = false,
): MailAttCompareData => {
  // Only percentages are raised to at least zero; counts are written as they come.
  const written = (value: number): string =>
    isPercentModel ? `${percentOf(Math.max(0, value))}%` : String(value);
  return { attName, attLeft: written(left), attRight: written(right), colorModel, isPercentModel };
};

/**
 * One list with two uses: `setBaseInfo` fills it with losses, `setBattleAttrib` with strengths.
 * Both turn their data into rows of finished text and hand them to `show`.
 */
export class MailAttribInfoList extends UIComponent<UI_MailInfoListCom> {
  private showRows!: ShowRows<MailAttCompareData>;

  override onInit(): void {
    // `Model` is read while a row is drawn: strengths are striped from index 1, losses from index
    // 0.
    this.showRows = this.rowsOf(this.view.lstAttrib, MailTextInfoCell, (row, values, index) =>
      row.show(values, index % 2 === (this.view.Model.isOn ? 1 : 0)),
    );
    this.captions({ txtTitle: LOST_POWER });
  }

  setBaseInfo(left: PVPMailReportPower | null, right: PVPMailReportPower | null): void {
    const { view } = this;
    // A lost power of 350 is written as -350. No side, or nothing lost, gives a plain 0.
    const lost = (side: PVPMailReportPower | null): string =>
      side && side.Power > 0 ? `-${side.Power}` : '0';
    view.txtLeft.text = lost(left);
    view.txtRight.text = lost(right);
    // All six rows are shown, also where both numbers are 0. A side that is missing counts as 0.
    this.show(
      false,
      LOSSES.map(([field, text, colour]) =>
        compare(LMgr.TN(text), left?.[field] ?? 0, right?.[field] ?? 0, colour),
      ),
    );
  }

  setBattleAttrib(left: PVPMailReportInfo | null, right: PVPMailReportInfo | null): void {
    // A missing side still gets a set of its own, so both columns can be read in the same way.
    const sets = [left, right].map((side) => new AttributeData(side?.Attr));
    const fights = (type: ArmType | null): boolean =>
      type === null || [left, right].some((side) => hasTroops(side, type));
    // One side is enough: if only the left has cavalry, the three Q rows are candidates for both.
    // The group with null is included for every battle.
    const keys = STRENGTHS.flatMap(([type, own]) => (fights(type) ? own : []));
    const rows = keys.flatMap((key) => {
      const [a = 0, b = 0] = sets.map((set) => set.getAttr(key));
      // An attribute that neither side has above zero gives an empty array, which `flatMap` drops,
      // so it takes up no row.
      return a > 0 || b > 0 ? compare(LMgr.TN(attributeNameId(key)), a, b, Colour.Plain, true) : [];
    });
    this.show(true, rows);
    // Without a single row the whole block disappears, its title included.
    this.isVisible = rows.length > 0;
  }

  private show(isStrength: boolean, rows: readonly MailAttCompareData[]): void {
    // Comes first, since the rows look at `Model` for their stripes.
    this.view.Model.isOn = isStrength;
    this.view.txtTopTitle.text = LMgr.TN(isStrength ? STRENGTH_TITLE : LOSS_TITLE);
    this.showRows(rows);
    showWhole(this.view.lstAttrib);
    // Has to follow `showWhole`, as it builds on the list's final height. A list at y 60 that is
    // 200 high gives 60 + 200 + 16 = 276.
    this.view.height = this.view.lstAttrib.y + this.view.lstAttrib.height + BELOW;
  }
}

/**
 * The kind isn't in the report itself: each entry's `CId` leads to a row of the table `Arms`,
 * which has it. A missing side, list or row counts as no troops.
 */
const hasTroops = (side: PVPMailReportInfo | null, type: ArmType): boolean =>
  side?.Arms?.some(({ CId }) => csvMgr.getDataById('Arms', CId)?.Type === type) ?? false;

class MailTextInfoCell extends UIComponent<UI_MailTextInfoCell> {
  show({ attName, attLeft, attRight, colorModel }: MailAttCompareData, isStriped: boolean): void {
    const { txtTitle, txtLeft, txtRight, TextColor, IsDoubleModel } = this.view;
    txtTitle.text = attName;
    txtLeft.text = attLeft;
    txtRight.text = attRight;
    TextColor.selectedIndex = colorModel;
    IsDoubleModel.isOn = isStriped;
  }
}
