// The report of a battle.
import { CGame } from '#core/hub/CGame';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { UI_MailFightCom } from '#ui/bindings/MailRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { MailFightHeroInfoList } from './heroes';
import { MailAttribInfoList } from './MailAttribInfoList';
import { MailFightArmyList } from './MailFightArmyList';
import { MailFightAwardInfo, MailResCell } from './MailFightAwardInfo';
import { MailFightPlayerInfo } from './MailFightPlayerInfo';
import { pile } from './pile';
import { sidesOf } from './sides';
import { tileLink } from './tileLink';

const GAP = 10;

export class MailPageFight extends UIComponent<UI_MailFightCom> {
  private head!: MailFightPlayerInfo;
  private resources!: MailResCell;
  private awards!: MailFightAwardInfo;
  private losses!: MailAttribInfoList;
  private strength!: MailAttribInfoList;
  private armies!: MailFightArmyList;
  private heroes!: MailFightHeroInfoList;
  private showTile!: ReturnType<typeof tileLink>;
  private lay!: () => void;

  override onInit(): void {
    const { view } = this;
    this.head = this.own(MailFightPlayerInfo.on(view.comPlayerInfo));
    this.resources = this.own(MailResCell.on(view.comResCell));
    this.awards = this.own(MailFightAwardInfo.on(view.comAwardInfo));
    this.losses = this.own(MailAttribInfoList.on(view.comSimpleInfo));
    this.strength = this.own(MailAttribInfoList.on(view.comBattleInfo));
    this.armies = this.own(MailFightArmyList.on(view.comArmyList));
    this.heroes = this.own(MailFightHeroInfoList.on(view.comHeroInfo));
    this.showTile = tileLink(view.btnPos, this);
    this.captions({ txtInfo_1: 23386, txtPosTitle: 23385 });
    this.lay = pile(
      [
        ...[view.comPlayerInfo, view.comResCell, view.comAwardInfo, view.comSimpleInfo],
        ...[view.comArmyList, view.comHeroInfo, view.comBattleInfo],
      ],
      GAP,
    );
  }

  setData(mail: MailInfoData): void {
    const { reportData: report } = mail;
    if (!report) return;
    const { left, right, leftAttacks, leftWins } = sidesOf(mail);
    this.showTile(report.Pos);
    this.view.txtTime.text = CGame.time.formatDataString(report.Time);
    this.view.imgBg.url = leftWins ? 'mailFlag_win_png' : 'mailFlag_lost_png';
    this.head.setData(mail);
    this.resources.upData('', []);
    this.awards.setData(mail, leftAttacks);
    this.losses.setBaseInfo(left.power, right.power);
    this.strength.setBattleAttrib(left.first, right.first);
    this.armies.setData(mail);
    this.heroes.setData(left.first, right.first);
    this.lay();
  }
}
