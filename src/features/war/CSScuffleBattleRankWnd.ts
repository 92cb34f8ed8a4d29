// Who is ahead in this round of the war that the player fights in.
import { register } from '#core/registry';
import { wars } from '#map/data/wars';
import { UI_CSScuffleBattleRankWnd } from '#ui/bindings/CrossServiceRes';
import { WarRankWnd } from './WarRankWnd';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    CSScuffleBattleRankWnd: CSScuffleBattleRankWnd;
  }
}

export class CSScuffleBattleRankWnd extends WarRankWnd<UI_CSScuffleBattleRankWnd> {
  static {
    register('CSScuffleBattleRankWnd', this);
  }

  constructor() {
    super(UI_CSScuffleBattleRankWnd);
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
