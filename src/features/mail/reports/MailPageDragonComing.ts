// How a fight with the dragon went, and what is left of it.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { PVPMailDragonComing } from '#protocol/index';
import type { UI_MailWorldBossCom } from '#ui/bindings/MailRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { bossHealth, isSmallBoss, shareText } from './bossHealth';
import { MailFightAwardInfo } from './MailFightAwardInfo';
import { tileLink } from './tileLink';

/**
 * Reports a fight with the dragon: four lines of figures, the rewards and, if the mail has
 * dragonInfo, the boss with its health bar. Captions are written once in `onInit` and values on
 * each `setData`; both go through `lines` by index, so CAPTIONS and `values` must keep the same
 * order. `showDragon` lets `bossHealth` turn the health into layers, colours and a fill, and adds
 * the texts.
 */
const OWN_SHARE = 21032;
const HEALTH_LEFT = 21031;
const CAPTIONS = [23381, 23382, 23383, 23384] as const;

export class MailPageDragonComing extends UIComponent<UI_MailWorldBossCom> {
  private awards!: MailFightAwardInfo;
  private showTile!: ReturnType<typeof tileLink>;

  override onInit(): void {
    const { view } = this;
    this.awards = this.own(MailFightAwardInfo.on(view.comAwardInfo));
    this.showTile = tileLink(view.btnPos, this);
    this.captions({
      txtInfo_1: 23386,
      txtInfo_2: 23389,
      txtInfo_3: 23387,
      txtInfo_4: 23388,
      txtPosTitle: 23385,
    });
    for (const [i, line] of this.lines.entries()) {
      line.txtInfo.text = LMgr.TN(CAPTIONS[i]);
      line.IsDoubleModel.isOn = i % 2 === 0;
    }
  }

  /**
   * Builds a new array on each call; its order is what ties a caption and a value to their line.
   */
  private get lines() {
    const { bossInfo_1, bossInfo_2, bossInfo_3, bossInfo_4 } = this.view;
    return [bossInfo_1, bossInfo_2, bossInfo_3, bossInfo_4];
  }

  setData(mail: MailInfoData): void {
    const { reportData: report, dragonInfo: dragon } = mail;
    if (!report) return;
    this.showTile(report.Pos);
    this.view.txtTime.text = CGame.time.formatDataString(report.Time);
    this.awards.setData(mail);
    // Without dragonInfo both damages count as 0, while losses and wounded still come from the
    // report.
    const { AllAtt = 0, SelfAtt = 0 } = dragon ?? {};
    const values = [
      ...[AllAtt, LMgr.Targs(OWN_SHARE, SelfAtt, shareText(SelfAtt, AllAtt, 1))],
      ...[report.AttPower?.Loss ?? 0, report.AttPower?.Hurt ?? 0],
    ];
    for (const [i, line] of this.lines.entries()) line.txtLeft.text = values[i] ?? '';
    if (dragon) this.showDragon(dragon);
  }

  private showDragon({ AllAtt, MonsterStatus: boss }: PVPMailDragonComing): void {
    const row = boss && csvMgr.getDataById('WorldMapMonster', boss.BossId);
    // Without a status, or with a boss the table doesn't know, the boss part stays as it is; the
    // lines and rewards are filled by then.
    if (!boss || !row) return;
    const { view } = this;
    // Health below zero counts as 0, so that neither the bar nor the share that is left starts
    // from a negative number.
    const left = Math.max(0, boss.CurHp);
    const { layers, below, above, fill } = bossHealth(boss.BossId, left, boss.MaxHp);
    const { barBottom, barTop, txtCount, txtPercent } = view.bossHPBar;
    view.bossLoader.url = isSmallBoss(boss.BossId) ? 'dragon_small_png' : 'dragon_big_png';
    view.txtBossName.text = LMgr.TC(row.Name);
    barBottom.ColorType.selectedIndex = below;
    barTop.ColorType.selectedIndex = above;
    // The lower bar keeps its full width and serves as the measure: at 400 wide, a fill of 0.25
    // makes the upper one 100.
    barTop.width = barBottom.width * fill;
    // With no layers the text is emptied, so it never reads x0.
    txtCount.text = layers > 0 ? `x${layers}` : '';
    txtPercent.text = '';
    view.txtLastHp.text = LMgr.Targs(HEALTH_LEFT, shareText(left, boss.MaxHp, 1));
    // Measured against MaxHp like the health that is left, but from the damage of all together and
    // not only one's own.
    view.txtDamage.text = shareText(AllAtt, boss.MaxHp, 2);
  }
}
