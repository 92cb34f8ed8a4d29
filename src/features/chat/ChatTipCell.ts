// Phrases for those who don't know what to say.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { csvMgr } from '#core/tables/csvMgr';
import { e } from '#types/events';
import type { UI_ChatTipCell } from '#ui/bindings/ChatRes';
import { UIComponent } from '#ui/framework/UIComponent';

export class ChatTipCell extends UIComponent<UI_ChatTipCell> {
  private txtListData: string[] = [];

  override onInit(onClose: () => void): void {
    this.captions({ desStr: 51115, desStr_2: 51116, btn: 52604 });
    this.view.loadBg.url = 'talk_101_png';
    this.view.closeBtn.onClick(onClose, this);
    this.upData();
  }

  private get fields() {
    const { txtCell_0, txtCell_1, txtCell_2 } = this.view;
    return [txtCell_0, txtCell_1, txtCell_2];
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.upData, this);
    for (const [place, field] of this.fields.entries())
      field.onClick(() => {
        const phrase = this.txtListData[place];
        if (phrase) CGame.dispatchEvent(e.e24006, phrase);
      }, this);
  }

  /** Others than before, as it happens. */
  upData(): void {
    const left = [...(csvMgr.getCsvDataArray('ChatTxt') ?? [])];
    this.txtListData = this.fields.flatMap(() => {
      const [row] = left.length > 0 ? left.splice(CommonUtils.it().getRandomNum(0, left.length - 1), 1) : [];
      return row ? LMgr.TC(row.Des) : [];
    });
    for (const [place, field] of this.fields.entries()) field.text = this.txtListData[place] ?? '';
  }
}
