// The card of the emperor's city, its towers and famous cities: who holds it, and when the next war for it comes.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { UI_WorldEmperorPanel } from '#ui/bindings/SceneRes';
import type { Line } from './CardFlow';
import { emperorSeats } from './emperorSeats';
import { famousSeats } from './famousSeats';
import { ObjectCard } from './ObjectCard';
import type { Seat, Seats } from './seats';

export class WorldEmperorInfoPanel extends ObjectCard<UI_WorldEmperorPanel> {
  static {
    this.register(UI_WorldEmperorPanel, { name: 'WorldEmperorInfoPanel' });
  }

  private seats!: Seats;
  private seat: Seat | null = null;

  protected override prepare(): void {
    this.seats = (this.unit?.type === MapObjType.FamousCity ? famousSeats : emperorSeats)(this);
  }

  protected override lines(): Line[] {
    const { txtInfo1, txtInfo2, txtInfo3, pointBar } = this.view.comInfo;
    return [[txtInfo1], [txtInfo2], [txtInfo3], [pointBar]];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.count);
    for (const change of [e.e71005, e.e32003, e.e32006, e.e32002] as const)
      this.listen(change, this.syncDisplay);
    this.listen(e.e32027, this.syncDisplay);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    if (this.unit) this.seats.ask(this.unit);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    comInfo.txtCityName.text = CMapData.it().getCfgTypeName(unit.type, unit.cfgID);
    comInfo.imgIcon.url = CMapData.it().getResURL(unit.type, unit.cfgID);
    this.seat = this.seats.of(unit);
    this.showActions(...(this.seat?.actions ?? []));
    if (this.seat) this.show(this.seat);
    this.count();
  }

  private show({ isWar, title, lines, wins }: Seat): void {
    const { comInfo } = this.view;
    comInfo.IsOpen.isOn = isWar;
    comInfo.txtTitle.text = LMgr.TN(title);
    [comInfo.txtInfo2.text, comInfo.txtInfo3.text] = lines;
    comInfo.ShowBar.isOn = Boolean(wins);
    const { now = 0, needed = 0 } = wins ?? {};
    comInfo.pointBar.max = needed;
    comInfo.pointBar.value = now;
    comInfo.pointBar.titleStr.text = `${now}/${needed}`;
  }

  private count(): void {
    const clock = this.seat?.countdown();
    const left = CGame.time.formatSec(CGame.time.getLastSec(clock?.end ?? 0));
    this.view.comInfo.txtInfo1.text = LMgr.Targs(clock?.text, left);
  }
}
