// Somebody was taken captive, or is free again.
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { MailCapture } from '#protocol/index';
import type { UI_MailCaptureInfo } from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { links } from '#ui/utils/links';
import { tileLink } from './tileLink';

/** Page of `ViewType`, text and banner of each outcome. */
const OUTCOMES: Readonly<Record<number, readonly [page: number, text: TextKey, banner: string]>> = {
  [MailCapture.Win]: [0, 21360, 'mailBanner_4_png'],
  [MailCapture.Hit]: [1, 21361, 'mailBanner_5_png'],
  [MailCapture.TLoss]: [2, 21362, 'mailBanner_6_png'],
  [MailCapture.Loss]: [3, 21363, 'mailBanner_7_png'],
};

/**
 * Place, time, text and ruler are filled for each mail that has captureInfo. Only the page, the
 * title and the banner hang on the outcome, which OUTCOMES finds by `exType`.
 */
export class MailPageCaptureInfo extends UIComponent<UI_MailCaptureInfo> {
  private head!: ComPlayerHeadIcon;
  private showTile!: ReturnType<typeof tileLink>;

  override onInit(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.defIcon));
    this.showTile = tileLink(this.view.defPos, this);
    this.captions({ txtPosTitle: 23423 });
  }

  protected override regEvent(): void {
    this.view.txtInfo.onLink((link) => links.getTextHref(link), this);
  }

  /**
   * Without captureInfo nothing is touched, not even the time.
   */
  setData({ captureInfo: capture, exType, sendTime, strText }: MailInfoData): void {
    if (!capture) return;
    const { view } = this;
    this.showTile(capture.Pos);
    view.txtTime.text = CGame.time.formatDataString(sendTime);
    view.txtInfo.text = strText;
    this.head.setIcon(getPlayerHeadUrl(capture.UHead));
    const { GId, GCode, UName } = capture;
    // Only a GId above 0 puts GCode before the name; otherwise the name stands alone, without an
    // empty tag.
    view.defName.text = GId > 0 ? LMgr.Targs(TAGGED, GCode, UName) : UName;
    // `exType` is looked up as a plain number and may match none of the four outcomes. The method
    // then ends here: the fields above are already filled, while page, title and banner keep their
    // former state.
    const outcome = OUTCOMES[exType];
    if (!outcome) return;
    const [page, text, banner] = outcome;
    view.ViewType.selectedIndex = page;
    // Title and top line share one text, so both change together.
    view.txtTitle.text = view.txtTopDesc.text = LMgr.TN(text);
    view.imgBg.url = banner;
  }
}
