// What a report brings: rewards, those of a first victory in front; or the merits of a war between servers.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { AwardData } from '#data/items/AwardData';
import { getSortAwardList_2 } from '#data/items/awards';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { CrossWarType, MailCollectType, type MailCrossWar, MailType } from '#protocol/index';
import type {
  UI_MailAwardIcon,
  UI_MailAwardInfoLine,
  UI_MailFightAwardInfo,
  UI_MailResCell,
  UI_MailTextInfoCell,
} from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { inLines } from '#ui/framework/inLines';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';

/**
 * Shows what a report brings in one of two forms: rows of award icons, or three lines that compare
 * the merits of the left and the right side. MailFightAwardInfo.setData asks `resultOf` for the
 * page, takes the title from that page and hands over to showMerits or showAwards. Each of these
 * two sets visibility and height itself, because the same section may be refilled from one form to
 * the other. For the awards, the rewards are cut into groups of four, and each group fills one
 * MailAwardLine.
 */
interface Reward {
  award: AwardData;
  /** Of the first victory over somebody. */
  isFirst: boolean;
}

export class MailAwardIcon extends UIComponent<UI_MailAwardIcon> {
  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.itemIcon, { name: true, amount: true }));
  }

  setData(itemId: number, amount: number, isFirst: boolean): void {
    this.icon.setConfigData(itemId, amount);
    this.view.AwardType.isOn = isFirst;
  }
}

export class MailAwardLine extends UIComponent<UI_MailAwardInfoLine> {
  private icons: MailAwardIcon[] = [];

  override onInit(): void {
    const { cell_1, cell_2, cell_3, cell_4 } = this.view;
    this.icons = [cell_1, cell_2, cell_3, cell_4].map((cell) => this.own(MailAwardIcon.on(cell)));
  }

  /**
   * Goes through the four places, not the rewards, so that a line which was fuller before hides
   * what it no longer needs: with 2 rewards the last two places disappear.
   */
  setData(rewards: readonly Reward[]): void {
    for (const [place, icon] of this.icons.entries()) {
      const reward = rewards[place];
      icon.isVisible = reward !== undefined;
      if (reward) icon.setData(reward.award.itemCfgID, reward.award.amount, reward.isFirst);
    }
  }
}

/** Resources that a report lists apart: there are none any more, so it takes no room. */
export class MailResCell extends UIComponent<UI_MailResCell> {
  /**
   * The caption is written in either case; a list that isn't empty leaves height and visibility
   * untouched.
   */
  upData(caption: string, resources: readonly unknown[]): void {
    this.view.desStr.text = caption;
    if (resources.length > 0) return;
    this.isVisible = false;
    this.view.height = 0;
  }
}

/** Pages of `ResultType`. */
const enum Result {
  Gathered = 4,
  Ruins = 5,
  Fortress = 6,
  Merits = 7,
  Hunt = 8,
}

/**
 * Indexed by the page of `ResultType`, so the order is binding: Merits, page 7, finds 21787 and
 * Hunt, page 8, finds 21862.
 */
const TITLES = [23392, 23393, 23394, 23395, 23396, 23397, 23398, 21787, 21862] as const;
const CARRIED_OFF = 'mail.carriedOff';
/**
 * Has to agree with the number of cells in MailAwardLine; a fifth reward in a line would find no
 * icon and be dropped.
 */
const IN_LINE = 4;
/**
 * Each entry ties a line of the view to its caption and to the field of MailCrossWar that is read
 * for both sides.
 */
const MERITS: readonly [
  member: 'infoKill' | 'infoCity' | 'infoFly',
  text: TextKey,
  score: keyof MailCrossWar,
][] = [
  ['infoKill', 21788, 'HitKill'],
  ['infoCity', 21789, 'HitCity'],
  ['infoFly', 21790, 'HitFly'],
];
const BELOW = 16;

export class MailFightAwardInfo extends UIComponent<UI_MailFightAwardInfo> {
  /** As its page's layout has it. */
  private base = 0;
  private showLines!: ShowRows<readonly Reward[]>;

  override onInit(): void {
    // Has to be read before the first setData, which overwrites selectedIndex; after that the view
    // no longer knows the page of its layout.
    this.base = this.view.ResultType.selectedIndex;
    this.showLines = this.rowsOf(this.view.lstAward, MailAwardLine);
  }

  /**
   * `leftAttacks` decides between the titles and which side's merits stand on the left. A caller
   * without two sides can leave it out and gets the view of an attacker.
   */
  setData(mail: MailInfoData, leftAttacks = true): void {
    const { view } = this;
    const page = resultOf(mail, this.base);
    view.ResultType.selectedIndex = page;
    // Who has lost his own city reads here what the winners have taken.
    const isPlundered = !leftAttacks && page === this.base && mail.reportData?.Win;
    // Only the title changes for the plundered; page and rewards are chosen as for everybody else.
    view.titleCell.title = LMgr.TN(isPlundered ? CARRIED_OFF : TITLES[page]);
    if (page === Result.Merits) this.showMerits(mail, leftAttacks);
    else this.showAwards(mail);
  }

  private showAwards(mail: MailInfoData): void {
    const { lstAward } = this.view;
    const reward =
      (isFirst: boolean) =>
      (award: AwardData): Reward => ({ award, isFirst });
    // The two lists are sorted apart and then joined, so the rewards of a first victory stay in
    // front whatever their kind. If they hold 2 and 5 entries, the 7 make one line of 4 and one of
    // 3.
    this.showLines(
      inLines(
        [
          ...getSortAwardList_2(mail.getFirstAwards()).map(reward(true)),
          ...getSortAwardList_2(mail.getAwardList()).map(reward(false)),
        ],
        IN_LINE,
      ),
    );
    showWhole(lstAward);
    // Nothing was won: then there's nothing to read, either.
    this.view.height = lstAward.itemCount > 0 ? lstAward.y + lstAward.height + BELOW : 0;
    // Written on each call, so a section that an empty mail has hidden comes back with the next
    // one that brings something.
    this.isVisible = lstAward.itemCount > 0;
  }

  private showMerits({ reportData }: MailInfoData, leftAttacks: boolean): void {
    const { CWAtt, CWDef } = reportData ?? {};
    const [left, right] = leftAttacks ? [CWAtt, CWDef] : [CWDef, CWAtt];
    // Scores count only when both sides are there. If CWDef is missing, a HitKill of 50 in CWAtt
    // still reads 0; with both present it reads +50, and a value of zero or less reads 0 without a
    // sign.
    const isKnown = left && right;
    const score = (side: MailCrossWar | undefined, kind: keyof MailCrossWar): string =>
      isKnown && side && side[kind] > 0 ? `+${side[kind]}` : '0';
    for (const [i, [member, text, kind]] of MERITS.entries()) {
      const row: UI_MailTextInfoCell = this.view[member];
      row.txtTitle.text = LMgr.TN(text);
      row.txtLeft.text = score(left, kind);
      row.txtRight.text = score(right, kind);
      row.IsDoubleModel.isOn = i % 2 === 0;
    }
    // showAwards may have hidden the section for an earlier mail.
    this.isVisible = true;
    this.view.height = this.view.infoFly.y + this.view.infoFly.height + BELOW;
  }
}

/** Whether a battle or scouting belongs to the war between servers that counts merits. */
export const isOfMeritWar = (warId = 0): boolean =>
  warId > 0 && csvMgr.getDataById('CrossWar', warId)?.Type === CrossWarType._1;

/**
 * The order of the tests decides. Merits go before anything that was collected, and a hunt is
 * recognised whatever the subType, while the other kinds need MailType.Collect. Without a match
 * the page of the layout stays. Types _0 and _2 both end as Gathered.
 */
function resultOf({ subType, collect, reportData }: MailInfoData, base: number): number {
  if (isOfMeritWar(reportData?.CWCId)) return Result.Merits;
  if (collect?.Type === MailCollectType._4) return Result.Hunt;
  if (!collect || subType !== MailType.Collect) return base;
  if (collect.Type === MailCollectType._1) return Result.Ruins;
  return collect.Type === MailCollectType._3 ? Result.Fortress : Result.Gathered;
}
