// What both sides brought and what became of it: as tables, or ruler by ruler.
import { CGame } from '#core/hub/CGame';
import { LV } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { PVPMailReportArm, PVPMailReportInfo } from '#protocol/index';
import type {
  UI_ArmyInfoMoreCell,
  UI_BattleInfoTextCell,
  UI_MailBattleInfoBase,
  UI_MailFightArmyInfo,
  UI_MailFightArmyList,
} from '#ui/bindings/MailRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CArmyIcon } from '#ui/common/icons/CArmyIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';
import { ReportHeroIcon } from './heroes';
import { plainName, shownName } from './sides';

/**
 * Presents the armies of a battle in two forms: a table for each side with a row per troop entry,
 * and a list with one block per ruler that holds heroes and troops. MailFightArmyList.setData
 * fills both forms from the same AttInfo and DefInfo, whichever one ViewModel has on show. Filling
 * comes first and measuring after it, since `fit` stacks the two tables and takes the height of
 * the section from the part that stands last. A change of ViewModel therefore only measures again
 * and refills nothing.
 */
const SOLDIERS = 20560;
const ATTACK = { title: 23426, table: 20711 } as const;
const DEFENCE = { title: 23427, table: 20712 } as const;
const WITH_CODE = 20202;

/**
 * An id without a row in the Arms table hands TC an empty string, so an unknown troop type costs
 * its name but not the whole report.
 */
const nameOf = ({ CId }: PVPMailReportArm): string => LMgr.TC(csvMgr.getDataById('Arms', CId)?.Name ?? '');

// ---- tables ----------------------------------------------------------------------------------------------------------

interface VMailArmData {
  userInfo: PVPMailReportInfo;
  armInfo: PVPMailReportArm;
}

class MailBattleInfoLine extends UIComponent<UI_BattleInfoTextCell> {
  /**
   * The click handler reads this when it's clicked, so a line that is refilled opens the panel of
   * its latest ruler. While it's null a click does nothing.
   */
  private userInfo: PVPMailReportInfo | null = null;

  protected override regEvent(): void {
    this.view.btnUser.onClick(
      () => this.userInfo && CGame.ui.showPanel('MailPlayerInfoWnd', this.userInfo),
      this,
    );
  }

  setData({ userInfo, armInfo }: VMailArmData, index: number): void {
    const { view } = this;
    this.userInfo = userInfo;
    view.txtName.text = nameOf(armInfo);
    view.txtTotal.text = armInfo.Num;
    view.txtKills.text = armInfo.Kill;
    view.txtHurt.text = armInfo.Hurt;
    view.txtDead.text = armInfo.Loss;
    view.btnUser.title = plainName(userInfo.Base);
    view.IsLight.isOn = index % 2 === 0;
  }
}

class MailBattleInfoCom extends UIComponent<UI_MailBattleInfoBase> {
  private showLines!: ShowRows<VMailArmData>;

  override onInit(): void {
    this.showLines = this.rowsOf(this.view.lstInfo, MailBattleInfoLine, (line, army, i) =>
      line.setData(army, i),
    );
    this.captions({
      txtInfo_1: 23443,
      txtInfo_2: 23444,
      txtInfo_3: 23445,
      txtInfo_4: 23446,
      txtInfo_5: 23447,
      txtInfo_6: 23448,
    });
  }

  /**
   * The name in the title comes from the first army, so a side without armies hides its table and
   * returns before the title is written. `fit` of the section reads that visibility later to
   * decide where the defenders go.
   */
  setData(armies: readonly PVPMailReportInfo[], attacks: boolean): void {
    const [first] = armies;
    this.isVisible = first !== undefined;
    if (!first) return;
    this.view.txtTitle.text = LMgr.TN((attacks ? ATTACK : DEFENCE).table) + shownName(first.Base);
    // Flattens rulers into lines and keeps their order: one ruler with 3 entries in Arms and
    // another with 2 give 5 lines. The ruler travels with each entry because the line needs him
    // for its button. A ruler without Arms adds no line.
    this.showLines(
      armies.flatMap((userInfo) => (userInfo.Arms ?? []).map((armInfo) => ({ userInfo, armInfo }))),
    );
    showWhole(this.view.lstInfo);
  }
}

// ---- ruler by ruler --------------------------------------------------------------------------------------------------

class MailPlayerArmyInfoCell extends UIComponent<UI_ArmyInfoMoreCell> {
  private icon!: CArmyIcon;

  override onInit(): void {
    this.icon = this.own(CArmyIcon.on(this.view.armyIcon));
    this.captions({ txtInfo_1: 23452, txtInfo_2: 23453, txtInfo_3: 23454, txtInfo_4: 23455 });
  }

  /**
   * A troop id that the table doesn't know is shown at level 1 and without a name; the figures
   * come from the report and don't depend on the table.
   */
  setData(army: PVPMailReportArm): void {
    const { view } = this;
    this.icon.setData(army.CId, 0);
    view.txtName.text = nameOf(army);
    view.txtLev.text = LMgr.Targs(LV, csvMgr.getDataById('Arms', army.CId)?.Level ?? 1);
    view.txtCount.text = LMgr.Targs(SOLDIERS, army.Num);
    view.txtLive.text = army.Alive;
    view.txtKill.text = army.Kill;
    view.txtDead.text = army.Loss;
    view.txtHurt.text = army.Hurt;
  }
}

interface Participant {
  side: PVPMailReportInfo;
  attacks: boolean;
}

class MailPlayerArmyInfo extends UIComponent<UI_MailFightArmyInfo> {
  /**
   * Two icons in the order left, right; their index is also the index into Hero.
   */
  private heroes: ReportHeroIcon[] = [];
  private side: PVPMailReportInfo | null = null;
  private showArmies!: ShowRows<PVPMailReportArm>;

  override onInit(): void {
    const { heroLeft, heroRight, lstArmy } = this.view;
    this.heroes = [heroLeft, heroRight].map((icon) => this.own(ReportHeroIcon.on(icon)));
    this.showArmies = this.rowsOf(lstArmy, MailPlayerArmyInfoCell);
    this.captions({ btnMoreInfo: 23428 });
  }

  protected override regEvent(): void {
    this.view.btnMoreInfo.onClick(
      () => this.side && CGame.ui.showPanel('MailPlayerInfoWnd', this.side),
      this,
    );
  }

  /**
   * Missing Arms or Hero count as empty lists: the total is then 0, the troop list is empty and
   * both hero slots are told that there is nobody.
   */
  setData({ side, attacks }: Participant): void {
    const { Base, Arms = [], Hero = [] } = side;
    const { view } = this;
    this.side = side;
    // Reversed on purpose of the page: it's on for a defender and off for an attacker.
    view.Type.isOn = !attacks;
    view.txtTitle.text = LMgr.TN((attacks ? ATTACK : DEFENCE).title);
    view.txtName.text = Base.Code ? LMgr.Targs(WITH_CODE, Base.Code, plainName(Base)) : plainName(Base);
    // Adds up Num over the troop entries, so 300 and 200 read as 500 soldiers. It's what was
    // brought, not what is still alive.
    view.txtCount.text = LMgr.Targs(
      SOLDIERS,
      Arms.reduce((sum, { Num }) => sum + Num, 0),
    );
    // Goes through the slots, not the heroes. With a single hero the second slot still gets its
    // call, with undefined, so it doesn't simply keep what an earlier ruler had there.
    for (const [slot, icon] of this.heroes.entries()) icon.showHero(Hero[slot]);
    this.showArmies(Arms);
    showWhole(view.lstArmy);
  }
}

// ---- the section -----------------------------------------------------------------------------------------------------

const GAP = 14;

export class MailFightArmyList extends UIComponent<UI_MailFightArmyList> {
  private attackers!: MailBattleInfoCom;
  private defenders!: MailBattleInfoCom;
  private showRulers!: ShowRows<Participant>;

  override onInit(): void {
    const { atkInfo, defInfo, lstPlayer, btnAct1, btnAct2 } = this.view;
    this.attackers = this.own(MailBattleInfoCom.on(atkInfo));
    this.defenders = this.own(MailBattleInfoCom.on(defInfo));
    this.showRulers = this.rowsOf(lstPlayer, MailPlayerArmyInfo);
    for (const [button, text] of [
      [btnAct1, 23430],
      [btnAct2, 23431],
    ] as const)
      this.own(TabButton.on(button)).setTabName(LMgr.TN(text), false);
    this.captions({ txtTitle: 23429 });
  }

  protected override regEvent(): void {
    // The two forms differ in height, so the section has to be measured again when the page
    // changes.
    this.view.ViewModel.onChange(this.fit, this);
  }

  /**
   * Without report data it returns at once and leaves everything as it was.
   */
  setData({ reportData }: MailInfoData): void {
    if (!reportData) return;
    const { AttInfo = [], DefInfo = [] } = reportData;
    this.attackers.setData(AttInfo, true);
    this.defenders.setData(DefInfo, false);
    // Both sides share one list, attackers first, so each entry has to carry its own `attacks`
    // flag.
    this.showRulers([
      ...AttInfo.map((side) => ({ side, attacks: true })),
      ...DefInfo.map((side) => ({ side, attacks: false })),
    ]);
    // Has to come last: it reads the visibility and the heights that the calls above have settled.
    this.fit();
  }

  private fit(): void {
    const { ViewModel, atkInfo, defInfo, lstPlayer } = this.view;
    showWhole(lstPlayer);
    // With the attackers at y 0 and 200 high, the defenders start at 0 + 200 + 14 = 214. If the
    // attackers are hidden, the defenders move up into their place and leave no hole.
    defInfo.y = atkInfo.visible ? atkInfo.y + atkInfo.height + GAP : atkInfo.y;
    // The ruler list counts only while ViewModel is on; otherwise it's the lower table that is
    // visible. A list at y 40 with a height of 300 makes the section 40 + 300 + 14 = 354 high.
    const last = ViewModel.isOn ? lstPlayer : defInfo.visible ? defInfo : atkInfo;
    this.view.height = last.y + last.height + GAP;
  }
}
