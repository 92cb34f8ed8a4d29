// A famous city that the alliance holds but hasn't taken yet: how far it is, and what the city asks for.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { MCData } from '#data/famousCities/MCData';
import { e } from '#types/events';
import type { UI_MCCityTaskInfo } from '#ui/bindings/UnionRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { UIComponent } from '#ui/framework/UIComponent';
import { cityPicture, cityRow, cityTitle } from './cities';

/**
 * Fills in the city's fixed parts once in `setData`, and leaves everything that changes to
 * `refresh`, which reads `MCData` anew. `refresh` runs again whenever the event names this very
 * city, so the cell keeps itself current without its owner.
 */
const RESTS = 21726;
const GOES_ON = 21727;
const WINS = 21725;

export class MCCityTaskInfoCell extends UIComponent<UI_MCCityTaskInfo> {
  private city = 0;
  private bar!: ComProgressbar;

  override onInit(): void {
    this.bar = this.own(ComProgressbar.on(this.view.barTime));
    this.captions({ desStr: 21702, txtTaskTitle: 21694, txtTaskAwardTitle: 21695, btnExAward: 20754 });
  }

  protected override regEvent(): void {
    this.listen(e.e32027, (city) => city === this.city && this.refresh());
    this.view.btnExAward.onClick(this.showAwards, this);
  }

  setData(city: number): void {
    // Must precede `refresh`, which finds its data by this id.
    this.city = city;
    const row = cityRow(city);
    this.view.cityName.text = cityTitle(row);
    this.view.imgCity.url = cityPicture(row);
    this.refresh();
  }

  private refresh(): void {
    const { txtTaskInfo, txtTaskAward } = this.view;
    const war = MCData.it();
    const city = war.getCityInfoByID(this.city);
    if (city) {
      // Properties are assigned in the order written, so the new maximum is in place before the
      // value. With 3 of 5 wins the label reads 3/5.
      Object.assign(this.bar, { max: city.maxWin, value: city.curWin });
      this.bar.label = `${city.curWin}/${city.maxWin}`;
    }
    // Without a task the id is 0; if that finds no row and there is no battle, both texts stay as
    // they were.
    const task = csvMgr.getDataById('FamousCityTask', war.getCityTaskByID(this.city)?.TaskData?.Id ?? 0);
    // Checked before the task, so during a battle the resting text hides a task that exists.
    if (war.IsBattleState()) {
      txtTaskInfo.text = LMgr.TN(RESTS);
      txtTaskAward.text = LMgr.TN(GOES_ON);
    } else if (task) {
      txtTaskInfo.text = LMgr.TargsStr(LMgr.TC(task.Lab), task.Value);
      txtTaskAward.text = LMgr.Targs(WINS, task.Add);
    }
  }

  private showAwards(): void {
    // The id is 0 until `setData` has run, and then there is nothing to open.
    if (this.city > 0) CGame.ui.showPanel('MCTaskExtendPanel', this.city);
  }
}
