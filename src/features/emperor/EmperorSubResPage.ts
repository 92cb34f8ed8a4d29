// The imperial box: what is in it, and to whom the emperor has given of it.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { timeText } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import { getItemCfg } from '#data/items/names';
import type { ItemPair, ResLog } from '#protocol/index';
import { e } from '#types/events';
import type { UI_EmperorResRecordCell, UI_EmperorSubResPage } from '#ui/bindings/EmperorCityRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { EmperorResCell_2, EmperorResSmall } from './cells';
import { Choice, chooseRuler } from './EmperorUserSelectWnd';

const HAND_OUT = 54904;
const RECORDS = 20808;
const GAVE = 54993;
/**
 * Counted after the unlisted entries are taken out, so those don't use up places.
 */
const MOST_RECORDS = 30;
/** `Event` of what isn't listed. */
const UNLISTED = 1;

/** How much of an item a list of pairs holds. */
export const amountIn = (pairs: readonly Readonly<ItemPair>[] | undefined, item: number): number =>
  pairs?.find(([id]) => id === item)?.[1] ?? 0;

/** The box's resources on their icons, in the order of the settings. */
export function showBox(cells: readonly EmperorResCell_2[]): void {
  // May be undefined while there is no data; amountIn then gives 0 for each resource, and the
  // icons are still drawn.
  const box = EmperorData.it().getEmperorCityData()?.Box;
  for (const [i, item] of Global.it().getResItemData().entries()) {
    // The index comes from the settings and not from the rows found, so an item without a row
    // leaves its own cell untouched and doesn't shift the others.
    const row = getItemCfg(item);
    // Resources beyond the last cell are passed over.
    if (row) cells[i]?.upData(row, CMath.numToString(amountIn(box, item)));
  }
}

/**
 * One gift: when, by whom, to whom and how much. The icons stand in the order of the settings, as
 * in the box above, so the columns of all records match.
 */
class EmperorResRecordCell extends UIComponent<UI_EmperorResRecordCell> {
  private costs!: EmperorResSmall[];

  override onInit(): void {
    const { recost_0, recost_1, recost_2, recost_3 } = this.view;
    this.costs = [recost_0, recost_1, recost_2, recost_3].map((cost) => this.own(EmperorResSmall.on(cost)));
  }

  upData({ Items, Time, Name1, Name2 }: ResLog): void {
    this.view.desStr.text = LMgr.Targs(GAVE, timeText(Time), playerText(Name1), playerText(Name2));
    // Runs over the settings and not over the gift, so what wasn't given shows as 0: a gift of 50
    // of the first resource alone reads 50, 0, 0, 0 with four resources. This also overwrites
    // amounts from the record shown before.
    for (const [i, item] of Global.it().getResItemData().entries())
      this.costs[i]?.upData(item, CMath.numToString(amountIn(Items, item)));
  }
}

/**
 * Shows the contents of the box through showBox, which the window for handing out uses as well,
 * and below them the latest gifts. Everyone sees both; handing out is for the emperor, whose tap
 * first leads to the choice of a ruler.
 */
export class EmperorSubResPage extends UIComponent<UI_EmperorSubResPage> {
  static {
    register('EmperorSubResPage', this);
  }

  private cells!: EmperorResCell_2[];
  private showRecords!: ShowRows<ResLog>;

  override onInit(): void {
    const { resIcon1, resIcon2, resIcon3, resIcon4, lstRecord } = this.view;
    this.captions({ recordBtn: HAND_OUT, desStr: RECORDS });
    this.cells = [resIcon1, resIcon2, resIcon3, resIcon4].map((icon) => this.own(EmperorResCell_2.on(icon)));
    // Made virtual before upData fills it.
    lstRecord.setVirtual();
    this.showRecords = this.rowsOf(lstRecord, EmperorResRecordCell);
    this.upData();
  }

  protected override regEvent(): void {
    this.listen(e.e71005, this.upData);
    this.view.recordBtn.onClick(() => {
      // Tested at the tap as well as in upData, because the throne may have changed since the
      // button was last shown.
      if (EmperorData.it().isMyEmperorState()) chooseRuler(Choice.HandOut);
    }, this);
  }

  private upData(): void {
    const data = EmperorData.it();
    this.view.recordBtn.visible = data.isMyEmperorState();
    showBox(this.cells);
    // The filter makes a new array, so the sort that follows doesn't reorder the logs of the city.
    // Without data the list is empty.
    const listed = (data.getEmperorCityData()?.BoxLogs ?? []).filter(({ Event }) => Event !== UNLISTED);
    // Newest first and then cut, so the oldest records are the ones that fall away.
    this.showRecords(listed.sort((a, b) => b.Time - a.Time).slice(0, MOST_RECORDS));
  }
}
