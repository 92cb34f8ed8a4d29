// Rows that open a building of the alliance. Who shows them says what happens on a tap.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import type { UI_UnionCangKuCell, UI_UnionKuangCell, UI_UnionTowerCell } from '#ui/bindings/UnionRes';
import { Tappable } from '#ui/common/controls/Tappable';

const STATE = 54127;

interface Collected {
  collectNameState: string;
  collectTime: Time;
  cfg?: Row<'GangBuild'>;
}

abstract class EntryRow extends Tappable<UI_UnionCangKuCell | UI_UnionKuangCell | UI_UnionTowerCell> {
  protected abstract readonly open: TextKey;
  protected end: Time = 0;

  override onInit(): void {
    this.captions({ desStr_0: STATE, openBtn: this.open });
  }

  protected override regEvent(): void {
    const { clickLoad, openBtn } = this.view;
    for (const part of [clickLoad, openBtn]) part.onClick(this.tapped, this);
    this.listen(e.e99999, this.tick);
  }

  setBuildIcon(url: string): void {
    this.view.loadIcon.url = url;
  }

  setOpenState(page: number): void {
    this.view.openState.selectedIndex = page;
  }

  setPosStr(text: string): void {
    this.view.posStr.text = text;
  }

  setBtnName(name: string): void {
    this.view.openBtn.title = name;
  }

  setColletData({ collectNameState, collectTime, cfg }: Collected): void {
    this.view.desStr_1.text = collectNameState;
    this.end = collectTime;
    if (cfg) this.view.typeNameStr.text = LMgr.TC(cfg.Name);
    this.tick();
  }

  protected tick(): void {}
}

export class UnionCangKuCell extends EntryRow {
  protected override readonly open: TextKey = 23074;

  /** While goods are being brought. */
  protected override tick(): void {
    const isBusy = this.end > 0 && CGame.time.getLastSec(this.end) > 0;
    this.view.desStr_1.text = isBusy ? LMgr.TN('alliance.storing') : '';
  }
}

export class UnionKuangCell extends EntryRow {
  protected override readonly open: TextKey = 23069;

  protected override tick(): void {
    const { timeStr, desStr_1 } = this.view;
    if (this.end > 0) timeStr.text = CGame.time.formatSec(CGame.time.getLastSec(this.end));
    else timeStr.text = desStr_1.text = '';
  }
}

export class UnionTowerCell extends EntryRow {
  protected override readonly open: TextKey = 23024;
}
