// Decrees: the policy that the people fund or enjoy, and all that can be issued.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import type { Decree } from '#data/emperor/tables';
import type { EmperorCityGCZL } from '#protocol/index';
import { e } from '#types/events';
import type { UI_EmperorSkillLineCell, UI_EmperorSubSkillPage } from '#ui/bindings/EmperorCityRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { Tappable } from '#ui/common/controls/Tappable';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { EmperorResSmall, EmperorSkillIcon } from './cells';
import { Purse } from './EmperorDonateWnd';
import { inTreasury, medals, nameOfMedals } from './medals';
import { EmperorHeadCell } from './portraits';

const TREASURY = 54974;
const NEEDED = 54970;
const DIVERT = 54975;
const DONATE = 54955;
const COLLECTED = 54976;
const ASK_TO_DIVERT = 55016;
const IN_FORCE = 55017;
const RESTS = 23318;
const WITH_TAG = 20812;
/**
 * Three layers of one scene, each with its own loader in the view.
 */
const [HALL, STEPS, CARPET] = ['emperorBg_2_png', 'emperorBg_6_png', 'emperorBg_7_png'];
const PLATE = 'emperorName_0_png';
/**
 * The type of policies, which is also what showList works out for the first tab.
 */
const POLICIES = 1;
const ON_DARK = '[color=#ffea00]{0}[/color]';

/** `State` of a decree. */
const FUNDED = 0;

/**
 * Joins the fixed description of a decree with its running state, so that phaseOf can compare the
 * moments in held with the lengths in cfg.
 */
interface Entry {
  decree: Decree;
  /** While it's funded, in force or resting. */
  held: EmperorCityGCZL | null;
}

/**
 * Measured against the server's clock, not the device's. Falls below 0 once the moment has passed,
 * which phaseOf relies on.
 */
const secondsTo = (time: number): number => time - CGame.time.serverTime;

/** What a decree is doing: for how long of which time, and what that is called. */
interface Phase {
  /**
   * Also serves as the label in front of the remaining time.
   */
  text: TextKey;
  /**
   * A moment on the server's clock, in seconds.
   */
  end: number;
  /**
   * The full length in seconds, used as the maximum of the bar.
   */
  lasts: number;
}

/**
 * The names KeepTime and CDTime occur twice with different meanings: lengths in cfg, moments in
 * held. With lengths of 3600 and 86400, a decree is in force for 3600 seconds and then rests for
 * 82800.
 */
function phaseOf({ decree: { cfg }, held }: Entry): Phase | null {
  // While money is being collected no clock runs, so there is no phase.
  if (!held || held.State === FUNDED) return null;
  const [keeps, all] = [cfg.KeepTime, cfg.CDTime];
  // Asked before the rest, because during the time in force the end of the rest lies ahead as well
  // and would pass its test.
  if (secondsTo(held.KeepTime) > 0) return { text: IN_FORCE, end: held.KeepTime, lasts: keeps };
  // With both moments in the past there is no phase, even if the data still holds the decree.
  return secondsTo(held.CDTime) > 0 ? { text: RESTS, end: held.CDTime, lasts: all - keeps } : null;
}

/**
 * A line of the list that keeps its entry, so that each e99999 can work out the phase afresh. A
 * decree thus passes from in force to resting, and then to nothing, without new data.
 */
class EmperorSkillLineCell extends Tappable<UI_EmperorSkillLineCell> {
  static {
    register('EmperorSkillLineCell', this);
  }

  private icon!: EmperorSkillIcon;
  private bar!: ComProgressbar;
  private entry: Entry | null = null;

  override onInit(): void {
    this.icon = this.own(EmperorSkillIcon.on(this.view.skillCell));
    this.bar = this.own(ComProgressbar.on(this.view.progressBar));
  }

  protected override regEvent(): void {
    // Has to stay: it is where Tappable sets up its own events, and the tap given by setCB depends
    // on that class.
    super.regEvent();
    this.listen(e.e99999, this.count);
  }

  upData(entry: Entry): void {
    const { cfg } = entry.decree;
    // Has to precede count, which draws from this field.
    this.entry = entry;
    // Follows the decree and not the line, since a line of a virtual list is used for different
    // decrees in turn.
    this.viewName = `decree_${cfg.Id}`;
    this.icon.setIcon(cfg.Icon);
    this.view.skillName.text = LMgr.TC(cfg.Name);
    this.view.skillDes.text = LMgr.TC(cfg.Desc);
    this.count();
  }

  private count(): void {
    // Null before the first upData as well, when the event may already arrive.
    const phase = this.entry && phaseOf(this.entry);
    this.view.showProgressBar.isOn = phase !== null;
    this.view.desStr.text = labelled(LMgr.TN(phase?.text ?? RESTS));
    // The bar keeps its last values from here on; showProgressBar has already been switched off.
    if (!phase) return;
    // The maximum goes first, so that the value is measured against the length of this phase. The
    // bar runs down: with 900 of 3600 seconds left it is a quarter full.
    this.bar.max = phase.lasts;
    this.bar.value = secondsTo(phase.end);
    this.bar.label = DateUtils.countTimeAc(phase.end).sortTimeStr;
  }
}

/**
 * The held policy is shown above and the decrees of the chosen tab below. upData draws everything
 * on e71005; e99999 only moves the bar, and a change of tab only rebuilds the list. Both held and
 * entry are getters, so each step reads the current state and nothing has to be kept in step by
 * hand.
 */
export class EmperorSubSkillPage extends UIComponent<UI_EmperorSubSkillPage> {
  static {
    register('EmperorSubSkillPage', this);
  }

  private head!: EmperorHeadCell;
  private icon!: EmperorSkillIcon;
  private bar!: ComProgressbar;
  private goal!: EmperorResSmall;
  private showDecrees!: ShowRows<Entry>;

  override onInit(): void {
    const { view } = this;
    this.head = this.own(EmperorHeadCell.on(view.headCell));
    this.icon = this.own(EmperorSkillIcon.on(view.skillCell));
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.goal = this.own(EmperorResSmall.on(view.costCell));
    this.captions({ desStr_1: 54968, proclaimBtn: 54943, allotBtn: 54969, desStr_2: 54971 });
    this.captions({ tabBtn_0: 54972, tabBtn_1: 54973 });
    view.desStr_0.text = LMgr.Targs(NEEDED, nameOfMedals());
    view.loadBg.url = HALL;
    view.loadBg_2.url = STEPS;
    view.loadBg_3.url = CARPET;
    view.list.setVirtual();
    // The callback is set together with the content, because a line that is used again has to open
    // the decree it shows now.
    this.showDecrees = this.rowsOf(view.list, EmperorSkillLineCell, (line, entry) => {
      line.upData(entry);
      line.setCB(() => CGame.ui.showPanel('EmperorStrategyWnd', entry.decree), this);
    });
    // Comes after all parts are created, since it draws on each of them.
    this.upData();
  }

  protected override regEvent(): void {
    const { tabType, proclaimBtn, useBtn, allotBtn } = this.view;
    this.listen(e.e71005, this.upData);
    this.listen(e.e99999, this.count);
    tabType.onChange(this.showList, this);
    // Action 1 issues the policy that is held. The button is shown only to an emperor whose
    // treasury can pay, as showButtons decides; with nothing held the tap does nothing.
    proclaimBtn.onClick(() => this.held && EmperorData.it().requireGCZL(this.held.Id, 1), this);
    useBtn.onClick(this.divertOrDonate, this);
    allotBtn.onClick(() => CGame.ui.showPanel('EmperorInteriorRecordWnd', 0), this);
  }

  /** The policy that is funded, in force or resting. */
  private get held(): EmperorCityGCZL | null {
    return EmperorData.it().getGCZLData(POLICIES);
  }

  /**
   * Null both when nothing is held and when the held Id has no decree in the tables; the page
   * looks the same in either case.
   */
  private get entry(): Entry | null {
    const { held } = this;
    const decree = held && EmperorData.it().getGCZLIdData(held.Id);
    return decree ? { decree, held } : null;
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private upData(): void {
    this.view.allMoney.text = LMgr.Targs(TREASURY, nameOfMedals(), CMath.numToString(inTreasury()));
    this.showEmperor();
    this.showPolicy();
    this.showButtons();
    this.showList();
  }

  private showEmperor(): void {
    const { gangName, playerName } = this.view;
    const emperor = EmperorData.it().isEmperorData();
    // One condition for all three, so head and names appear and vanish together.
    this.head.isVisible = gangName.visible = playerName.visible = emperor !== null;
    // An emperor without an alliance has no tag, and the line stays blank instead of showing empty
    // brackets or the like.
    gangName.text = emperor?.GCode ? LMgr.Targs(WITH_TAG, playerText(emperor.GCode)) : '';
    playerName.text = emperor?.UName ?? '';
    this.head.upData({ headStr: emperor?.UHead ?? '' }, PLATE);
  }

  /**
   * The icon and the hint in desStr_2 take turns: exactly one of them is visible, depending on
   * whether there is a policy.
   */
  private showPolicy(): void {
    const { view, entry } = this;
    const cfg = entry?.decree.cfg;
    this.icon.isVisible = entry !== null;
    view.desStr_2.visible = entry === null;
    this.icon.setIcon(cfg?.Icon ?? '');
    view.skillName.text = cfg ? LMgr.TC(cfg.Name) : '';
    view.skillDes.text = cfg ? LMgr.TC(cfg.Desc) : '';
    // Draws the bar for the new policy at once instead of waiting for the next e99999.
    this.count();
  }

  /** Money that comes in, or time that runs out. */
  private count(): void {
    const { entry, view } = this;
    const phase = entry && phaseOf(entry);
    const isFunded = entry?.held?.State === FUNDED;
    // Switched on for either use of the bar. Once the rest is over it goes off by itself, at the
    // next count.
    view.baseGuoCe.isOn = isFunded || phase !== null;
    view.desStr_0.visible = view.costCell.visible = isFunded;
    if (isFunded && entry?.held) {
      const { Money, MaxMoney } = entry.held;
      this.goal.upData(medals(), LMgr.TargsStr(ON_DARK, CMath.numToString(MaxMoney)));
      // Here the bar fills up, with 300 of 1000 medals at three tenths; for a phase it runs down
      // instead.
      this.bar.max = MaxMoney;
      this.bar.value = Money;
      view.progressBarDes.text = LMgr.Targs(COLLECTED, CMath.numToString(Money), CMath.numToString(MaxMoney));
    } else if (phase) {
      // The same bar now measures seconds, so maximum, value and text are all replaced.
      this.bar.max = phase.lasts;
      this.bar.value = secondsTo(phase.end);
      view.progressBarDes.text = labelled(LMgr.TN(phase.text), DateUtils.countTimeAc(phase.end).sortTimeStr);
    }
  }

  private showButtons(): void {
    const { entry } = this;
    const { proclaimBtn, useBtn } = this.view;
    const isEmperor = EmperorData.it().isMyEmperorState();
    const held = entry?.held;
    const isFunded = held?.State === FUNDED;
    // Without an entry the price becomes NaN and the comparison is false. What counts is the
    // treasury and not the sum collected: with a price of 500, the emperor can proclaim at once if
    // the treasury holds 500, however little was given.
    proclaimBtn.visible = isEmperor && isFunded && inTreasury() >= Number(entry?.decree.cfg.Money);
    // One button for two roles: the emperor takes the collected money for other use, and everyone
    // else gives.
    useBtn.title = isEmperor ? LMgr.TN(DIVERT) : LMgr.Targs(DONATE, nameOfMedals());
    // Nobody can give to a policy that is paid for, or take from none.
    useBtn.visible = isFunded && (isEmperor || held.Money < held.MaxMoney);
    // Only the emperor can see it grey, while nothing has come in yet; divertOrDonate then ignores
    // the tap.
    useBtn.grayed = isEmperor && held?.Money === 0;
  }

  private showList(): void {
    const data = EmperorData.it();
    // Tabs count from 0 and types from 1, so the first tab lists type 1, the policies, and the
    // second type 2.
    const type = this.view.tabType.selectedIndex + 1;
    // At most one decree of a type is held, so it is fetched once and attached to the entry with
    // the same Id; all others get null.
    const held = data.getGCZLData(type);
    const entries = data
      .getGCZLTypeData(type)
      .map((decree): Entry => ({ decree, held: held && decree.cfg.Id === held.Id ? held : null }));
    // The held decree comes first: true counts as 1 and false as 0. The others compare as equal
    // and keep their order, since the sort is stable.
    this.showDecrees(entries.sort((a, b) => Number(b.held !== null) - Number(a.held !== null)));
  }

  // ---- what a tap does ---------------------------------------------------------------------------------------------

  private divertOrDonate(): void {
    // Read once, so the question and the request after it concern the same policy.
    const { held } = this;
    // The role is asked at the tap and not taken from the button's title. Anyone but the emperor
    // goes to the donation window, with the policy as the purse.
    if (!EmperorData.it().isMyEmperorState()) CGame.ui.showPanel('EmperorDonateWnd', Purse.Policy);
    else if (held?.State === FUNDED && held.Money > 0)
      CommonTip.showTip({
        text: LMgr.TN(ASK_TO_DIVERT),
        // Sent only after the player agrees, with the Id as it was when the question was put.
        onOk: () => EmperorMgr.it().C2SEmperorCityGCZLOtherUse(held.Id, 0),
        type: TipType.TIP_TYPE_2,
      });
  }
}
