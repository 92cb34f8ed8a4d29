// What scouts have seen of a ruler's city.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { MailLook, PVPMailReportInfo } from '#protocol/index';
import type {
  UI_MailViewCom,
  UI_MailViewHelpPlayerInfo,
  UI_MailViewMoreInfo,
  UI_MailViewPlayerInfo,
} from '#ui/bindings/MailRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';
import { ReportHeroIcon } from './heroes';
import { isOfMeritWar, MailFightAwardInfo } from './MailFightAwardInfo';
import { pile } from './pile';
import { shownName } from './sides';
import { showTroops, splitTroops, type TroopPart } from './splitTroops';
import { tileLink } from './tileLink';

const SOLDIERS = 20560;
const GAP = 10;

type ForceView = UI_MailViewPlayerInfo | UI_MailViewHelpPlayerInfo;

/** A ruler's heroes and troops. */
abstract class Force<V extends ForceView> extends UIComponent<V> {
  private heroes: ReportHeroIcon[] = [];
  private side: PVPMailReportInfo | null = null;
  private showArmies!: ShowRows<TroopPart>;

  override onInit(): void {
    const { hero1, hero2, lstArmy } = this.view;
    this.heroes = [hero1, hero2].map((icon) => this.own(ReportHeroIcon.on(icon)));
    this.showArmies = this.rowsOf(lstArmy, CAwardIcon, showTroops, { name: true, amount: true });
  }

  protected override regEvent(): void {
    this.view.btnMoreInfo.onClick(
      () => this.side && CGame.ui.showPanel('MailPlayerInfoWnd', this.side),
      this,
    );
  }

  setData(side: PVPMailReportInfo): void {
    const { Hero = [], Arms } = side;
    this.side = side;
    this.view.NoHero.isOn = !Hero.some(({ Id }) => Id > 0);
    for (const [slot, icon] of this.heroes.entries()) {
      icon.showHero(Hero[slot]);
      icon.isVisible = (Hero[slot]?.Id ?? 0) > 0;
    }
    this.showArmies(splitTroops(Arms));
    showWhole(this.view.lstArmy, true);
  }

  getObjectHeight(): number {
    return this.view.lstArmy.y + this.view.lstArmy.height;
  }
}

class MailViewDefInfo extends Force<UI_MailViewPlayerInfo> {
  override onInit(): void {
    super.onInit();
    this.captions({
      txtInfo_1: 23440,
      txtInfo_2: 23438,
      txtInfo_3: 23439,
      txtInfo_4: 23441,
      btnMoreInfo: 23428,
    });
  }
}

class MailViewPlayerInfo extends Force<UI_MailViewHelpPlayerInfo> {
  override onInit(): void {
    super.onInit();
    this.captions({ txtInfo_1: 23420, txtInfo_2: 23418, txtInfo_3: 23421, btnMoreInfo: 23419 });
  }

  override setData(side: PVPMailReportInfo): void {
    super.setData(side);
    this.view.txtName.text = shownName(side.Base);
    this.view.txtCount.text = LMgr.Targs(
      SOLDIERS,
      (side.Arms ?? []).reduce((sum, { Alive }) => sum + Alive, 0),
    );
  }
}

class MailViewInfo extends UIComponent<UI_MailViewMoreInfo> {
  private defender!: MailViewDefInfo;
  private showHelpers!: ShowRows<PVPMailReportInfo>;

  override onInit(): void {
    this.defender = this.own(MailViewDefInfo.on(this.view.comDefInfo));
    this.showHelpers = this.rowsOf(this.view.lstPlayer, MailViewPlayerInfo);
    this.captions({ txtDefTitle: 23417 });
  }

  setData({ DefInfo = [] }: MailLook): void {
    const { HasHelpPlayer, lstPlayer, comDefInfo } = this.view;
    const [defender, ...helpers] = DefInfo;
    if (defender) this.defender.setData(defender);
    HasHelpPlayer.isOn = helpers.length > 0;
    this.showHelpers(helpers);
    showWhole(lstPlayer);
    lstPlayer.y = comDefInfo.y + this.defender.getObjectHeight() + GAP;
    this.view.height = lstPlayer.y + (helpers.length > 0 ? lstPlayer.height + GAP : 0);
  }
}

const SEEN = 1;

export class MailPageView extends UIComponent<UI_MailViewCom> {
  private head!: ComPlayerHeadIcon;
  private awards!: MailFightAwardInfo;
  private details!: MailViewInfo;
  private showTile!: ReturnType<typeof tileLink>;
  private lay!: () => void;

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.defIcon));
    this.awards = this.own(MailFightAwardInfo.on(view.comAwardInfo));
    this.details = this.own(MailViewInfo.on(view.comViewInfo));
    this.showTile = tileLink(view.defPos, this);
    this.captions({ txtInfo_1: 23390, txtDescInfo: 23391, txtPosTitle: 23385 });
    view.imgBg.url = 'mailBanner_1_png';
    this.lay = pile([view.comAwardInfo, view.comViewInfo], GAP);
  }

  setData(mail: MailInfoData): void {
    const { viewData: look } = mail;
    if (!look) return;
    const { view } = this;
    const isSeen = look.Sta === SEEN;
    const { Head, Lv, Name } = (isSeen && look.DefInfo?.[0]?.Base) || look;
    view.ViewModel.isOn = isSeen;
    this.head.setIcon(getPlayerHeadUrl(Head));
    this.head.setPlayerLv(Lv);
    view.defName.text = Name;
    this.showTile(look.Pos);
    view.txtTime.text = CGame.time.formatDataString(mail.sendTime);
    if (!isSeen) return;
    this.awards.setData(mail);
    if (isOfMeritWar(look.CWCId)) this.awards.isVisible = false;
    this.details.setData(look);
    this.lay();
  }
}
