// Who is ahead in this round of the war that the player fights in.
import { wars } from '#map/data/wars';
import { UI_CSScuffleBattleRankWnd } from '#ui/bindings/CrossServiceRes';
import { WarRankWnd } from './WarRankWnd';

export class CSScuffleBattleRankWnd extends WarRankWnd<UI_CSScuffleBattleRankWnd> {
  static {
    this.register(UI_CSScuffleBattleRankWnd, { title: 23468 });
  }

  override onInit(): void {
    super.onInit();
    if (this.round > 0) this.ask();
    this.refresh();
  }

  protected override get war(): number {
    return Number(wars.crossWarStatue?.CId ?? 0);
  }
  protected override get round(): number {
    return Number(wars.getCurrentOpenActivity()?.Base?.Round ?? 0);
  }
}
