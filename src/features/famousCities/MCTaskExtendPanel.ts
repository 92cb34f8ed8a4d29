// What the rounds of a famous city's tasks bring all members.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { MCData } from '#data/famousCities/MCData';
import type { ItemPair } from '#protocol/index';
import { type UI_MCTaskExtendCell, UI_MCTaskExtendPanel } from '#ui/bindings/UnionRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { cityRow } from './cities';

/**
 * Lists the award rows of one city, each with the rounds it needs, the rounds done so far and its
 * items. The panel reads the table once at opening and passes only ids on; each row looks up its
 * own record and takes the progress from `MCData` when drawn.
 */
const ROUNDS = 21719;
const PROGRESS = 21722;

export class MCTaskExtendPanel extends UIWindow<UI_MCTaskExtendPanel> {
  static {
    this.register(UI_MCTaskExtendPanel, { title: 21721 });
  }

  override onInit(city = 0): void {
    this.captions({ txtDesc: 21720 });
    this.view.lstTask.setVirtual();
    // A city without a table row gives an empty list instead of a search.
    const awards = cityRow(city) ? csvMgr.getDataArr('FamousCityTaskAward', { FId: city }) : [];
    // `rowsOf` returns the filler, which is called on the spot because the list is filled only
    // once; the drawer keeps `city` for rows drawn later.
    this.rowsOf(this.view.lstTask, MCTaskExtendCell, (row, id: number) => row.setData(city, id))(
      awards.map(({ Id }) => Id),
    );
  }
}

class MCTaskExtendCell extends UIComponent<UI_MCTaskExtendCell> {
  private showAwards!: ShowRows<ItemPair>;

  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.lstAward, CAwardIcon, null, { amount: true });
  }

  setData(city: number, award: number): void {
    const { Lun = '0', Reward } = csvMgr.getDataById('FamousCityTaskAward', award) ?? {};
    // No task data counts as 0 rounds, so an award needing 5 shows 0 and 5.
    const rounds = MCData.it().getCityTaskByID(city)?.Lun ?? 0;
    this.view.txtTitle.text = LMgr.Targs(ROUNDS, Lun, LMgr.TC(cityRow(city)?.Name ?? ''));
    this.view.txtCount.text = LMgr.Targs(PROGRESS, rounds, Lun);
    this.showAwards(listCell<ItemPair>(Reward));
  }
}
