// A letter, with what is enclosed.
import { CGame } from '#core/hub/CGame';
import type { AwardData } from '#data/items/AwardData';
import { getSortAwardList_2 } from '#data/items/awards';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { UI_MailInfoCom } from '#ui/bindings/MailRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { links } from '#ui/utils/links';

export class MailPageInfo extends UIComponent<UI_MailInfoCom> {
  private showAwards!: ShowRows<AwardData>;

  override onInit(): void {
    const draw = (icon: CAwardIcon, { itemCfgID, amount }: AwardData): void =>
      icon.setConfigData(itemCfgID, amount);
    this.showAwards = this.rowsOf(this.view.itemList, CAwardIcon, draw, { name: true, amount: true });
    this.captions({ txtInfo: 23413 });
  }

  protected override regEvent(): void {
    this.view.comInfo.mailText.onLink((link) => links.getTextHref(link), this);
  }

  setData(mail: MailInfoData): void {
    const { view } = this;
    const awards = getSortAwardList_2(mail.getAwardList());
    view.txtTitle.text = mail.strTitle;
    view.comInfo.mailText.text = mail.strText;
    view.txtTime.text = CGame.time.formatDataString(mail.sendTime);
    view.ShowAward.isOn = awards.length > 0;
    this.showAwards(awards);
  }
}
