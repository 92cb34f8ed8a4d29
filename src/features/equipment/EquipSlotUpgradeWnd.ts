// Improves a place of an army: its level, by several payments each, and its stars, by luck.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeValue } from '#data/attributes/AttributeValue';
import { EquipData } from '#data/equipment/EquipData';
import { EquipMgr } from '#data/equipment/EquipMgr';
import { getTotalAmount } from '#data/items/amounts';
import { getEquipSlotQuality } from '#data/items/names';
import type { ArmType, EquipSlotData } from '#protocol/index';
import { e } from '#types/events';
import { UI_EquipSlotUpgradeWnd } from '#ui/bindings/EquipRes';
import type { TextKey } from '#ui/bindings/texts';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { EquipAttribSmallLine } from './attributeLines';
import { EquipMateInfoLine } from './EquipMateInfoLine';
import { Smithy } from './Smithy';
import { addedBy, attributesOf, type SlotStep, shortName, slotStep, starsOf } from './worth';

const TABS = [21575, 21576] as const;
const ARMIES: readonly TextKey[] = [23264, 23265, 23266];
const LEVEL = 21570;
const CHANCE = 21581;
/**
 * Slots are numbered 0 to 2, and turn() goes round them.
 */
const SLOTS = 3;

/**
 * The numbers are the pages of `PageIndex` and also the indexes into WORDS and TABLES, so all of
 * them must keep the same order.
 */
const enum Page {
  Level = 0,
  Star = 1,
}

/** What each page says. */
const WORDS = [
  { about: 21568, cost: 21578, notes: [21571, 21572] },
  { about: 21580, cost: 21579, notes: [21573, 21574] },
] as const;
const TABLES = ['EquipEnhance', 'EquipStar'] as const;

/**
 * Takes hundredths of a percent: a bonus of 1250 becomes 12.5 before it's turned into text.
 */
const percent = (bonus: number): string => `${CMath.getNumRoundString(bonus / 100, 2)}%`;

export class EquipSlotUpgradeWnd extends UIWindow<UI_EquipSlotUpgradeWnd> {
  static {
    this.register(UI_EquipSlotUpgradeWnd, { title: 21446 });
  }

  private army: ArmType = 0;
  private slot = 0;
  /**
   * The result of the last slotStep(). Drawing and pay() both read it, so what is checked on
   * payment is what was drawn. Until the first record is drawn it has no costs, and pay() sends
   * nothing.
   */
  private step: SlotStep = { now: 0, next: 0, costs: [], odds: 0 };
  private costs: readonly EquipMateInfoLine[] = [];
  private showNow!: ShowRows<string>;
  private showNext!: ShowRows<string>;

  override onInit(army: ArmType, slot: number): void {
    const { view } = this;
    this.army = army;
    this.slot = slot;
    // Only the picture's loader is handed over. Without a `comSpace` the Smithy lights no fire
    // here.
    this.own(new Smithy({ bgLoader: view.bgLoader }, 'equip_bgTop_png'));
    for (const [i, tab] of [view.tButton1, view.tButton2].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TABS[i]), false);
    this.costs = [view.mInfo_1, view.mInfo_2].map((line) => this.own(EquipMateInfoLine.on(line)));
    this.showNow = this.rowsOf(view.lstCurrent, EquipAttribSmallLine, this.drawGain);
    this.showNext = this.rowsOf(view.lstNext, EquipAttribSmallLine, this.drawGain);
    view.armyLoader.url = `armyIcon_type${army}_png`;
    view.posLeft.Arrow.selectedIndex = 2;
    this.captions({ btnUpgradeLev: TABS[0], btnUpgradeStar: TABS[1], txtAttribDesc: 21577 });
    // Comes last, as drawing needs the cost lines and both row functions set above.
    this.refresh();
  }

  protected override regEvent(): void {
    const { view } = this;
    // The page decides which table, level, texts and attributes count, so a change of page redraws
    // everything.
    view.PageIndex.onChange(this.refresh, this);
    view.posLeft.onClick(() => this.turn(-1), this);
    view.posRight.onClick(() => this.turn(1), this);
    // Army and slot are read when the request is sent, not when the handler is set, so the button
    // follows turn().
    view.btnUpgradeLev.onClick(
      () => this.pay(() => EquipMgr.it().sendEquipSlotEnhance(this.army, this.slot)),
      this,
    );
    view.btnUpgradeStar.onClick(
      () => this.pay(() => EquipMgr.it().sendEquipSlotStar(this.army, this.slot)),
      this,
    );
    this.listen(e.e37015, this.refresh);
    this.listenToGoods(this.refresh);
  }

  private turn(by: 1 | -1): void {
    // SLOTS is added first because % keeps the sign in JavaScript: from slot 0 back by one gives
    // (0 - 1 + 3) % 3 = 2, where -1 % 3 would stay -1. From slot 2 forward, 6 % 3 = 0.
    this.slot = (this.slot + by + SLOTS) % SLOTS;
    this.refresh();
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, army, slot } = this;
    const page: Page = view.PageIndex.selectedIndex;
    const record = EquipData.it().getEquipSlotInfo(army, slot);
    view.Type.selectedIndex = slot;
    view.ArmyType.selectedIndex = army;
    // Switched off before the record is checked, so the state of the slot drawn before doesn't
    // linger. drawGains() switches it on again if there is a piece.
    view.HasEquip.isOn = false;
    if (!record) return;
    // Must be stored before drawStep() and drawGains(), which take it from the field. The level
    // page looks up `Enhance` in EquipEnhance, the star page `Star` in EquipStar.
    this.step = slotStep(TABLES[page], page === Page.Level ? record.Enhance : record.Star);
    const { about, cost, notes } = WORDS[page];
    view.txtDescBase.text = LMgr.Targs(about, LMgr.TN(ARMIES[army]));
    this.captions({ txtMateTitle: cost, txtDesc_1: notes[0], txtDesc_2: notes[1] });
    // Emptied on the star page, or the level written by the other page would stay.
    view.txtCurLevel.text = page === Page.Level ? LMgr.Targs(LEVEL, record.Enhance) : '';
    this.drawStars(record);
    this.drawStep();
    this.drawProgress(record);
    this.drawGains(page, record);
  }

  private drawStars({ Star }: EquipSlotData): void {
    const { start1, start2, start3, start4, txtCurAttrEx, txtNextAttrEx } = this.view;
    const stars = [start1, start2, start3, start4];
    for (const [i, colour] of starsOf(Star).entries()) {
      const star = stars[i];
      if (star) star.Quality.selectedIndex = colour;
    }
    txtCurAttrEx.text = getEquipSlotQuality(Star);
    // The right side names the grade one star further, whatever page is open.
    txtNextAttrEx.text = getEquipSlotQuality(Star + 1);
  }

  private drawStep(): void {
    const { view } = this;
    const { now, next, costs, odds } = this.step;
    // No costs means that there is no further step. pay() goes by the same sign and then sends
    // nothing.
    view.IsMax.isOn = costs.length === 0;
    view.txtCurAttr.text = percent(now);
    // A next bonus of 0 leaves the text empty instead of promising 0%.
    view.txtNextAttr.text = next > 0 ? percent(next) : '';
    // The odds are in hundredths of a percent too: 2500 is shown as 25.
    view.txtUpStarPercent.text = LMgr.Targs(CHANCE, CMath.numToString(odds / 100));
    for (const [i, line] of this.costs.entries()) {
      const cost = costs[i];
      // Costs fill the lines from the first one; with a single cost the second line is hidden.
      line.isVisible = cost !== undefined;
      if (cost) line.setItemCost(...cost);
    }
  }

  private drawProgress({ EnhanceExp }: EquipSlotData): void {
    const { barExp } = this.view;
    const most = Global.it().getEquipSlotEnhanceExpMax();
    barExp.max = most;
    barExp.value = EnhanceExp;
    // The share of the experience needed, as a percentage: 30 of 120 gives 25%.
    barExp.titleStr.text = `${CMath.numToString((EnhanceExp / most) * 100)}%`;
  }

  /** What the slot adds to each attribute of the piece, now and after the step. */
  private drawGains(page: Page, { Id }: EquipSlotData): void {
    const piece = App.B.getDataByID(Id)?.equpInfo;
    this.view.HasEquip.isOn = !!piece;
    // Levels strengthen the attributes in `AId`, stars those in `As`, so each page lists only what
    // its own step changes.
    const attributes = attributesOf(page === Page.Level ? piece?.AId : piece?.As);
    const gains = (bonus: number): string[] =>
      attributes.flatMap(({ CId, Val }) => {
        const row = csvMgr.getCsvData('EquipAttr')?.[CId];
        // An empty array makes flatMap drop the line. This happens to an attribute without a table
        // row, and to all of them while the bonus is 0, so a slot without a bonus lists no gains.
        if (!row || bonus === 0) return [];
        const attribute = new AttributeValue(row.AttrName, addedBy(bonus, Val));
        // The value first: long names may be cut.
        return [`+${attribute.getValueString()} ${shortName(attribute)}`];
      });
    this.showNow(gains(this.step.now));
    this.showNext(gains(this.step.next));
  }

  private drawGain(line: EquipAttribSmallLine, text: string): void {
    line.setText(text);
  }

  /**
   * Either tells what is lacking, sends, or does nothing. With costs of 5 and 10 and only 5 and 4
   * owned, the second is the first one missing, and the tip names its item. Amounts are counted at
   * the tap, so goods spent since the last drawing are noticed.
   */
  private pay(send: () => unknown): void {
    const { costs } = this.step;
    const missing = costs.find(([item, amount]) => getTotalAmount(item) < amount);
    if (missing) App.U.showItemNotEnoughTip(missing[0]);
    else if (costs.length > 0) send();
  }
}
