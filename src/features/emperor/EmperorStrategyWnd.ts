// One decree: what it does and costs, who may issue it, and the buttons of those who may.

import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { DateUtils } from '#core/time/DateUtils';
import { EmperorData } from '#data/emperor/EmperorData';
import type { Decree } from '#data/emperor/tables';
import { tell } from '#data/tell';
import type { Flag } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { type UI_EmperorStrategyInfoCell, UI_EmperorStrategyWnd } from '#ui/bindings/EmperorCityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { EmperorSkillIcon } from './cells';
import { inTreasury, nameOfMedals } from './medals';

const POLICY = 54972;
const ORDER = 54977;
const DETAILS = 54978;
const COST = 54979;
const OFFICES = 54980;
const RESTS = 54981;
const LASTS = 54982;
const COLLECT = 54983;
const ISSUE = 54984;
const IN_FORCE = 54990;
/**
 * The State of a decree for which money is still being collected. Such a decree doesn't block its
 * kind, as isTaken shows.
 */
const FUNDED = 0;

/** Pages of `hideBtn`: how many buttons there are. */
const enum Buttons {
  One = 1,
  Both = 2,
}

/**
 * Rows are counted from 0, so the second and fourth have the background and the first and third
 * don't.
 */
class EmperorStrategyInfoCell extends UIComponent<UI_EmperorStrategyInfoCell> {
  upData(text: string, index: number): void {
    this.view.desStr.text = text;
    this.view.showBg.isOn = index % 2 === 1;
  }
}

/**
 * Green for a condition that is met, red for one that isn't. This is how the list tells why a
 * button is grey.
 */
const marked = (text: string, isFine: boolean): string =>
  LMgr.TargsStr(isFine ? ColorDef.defaule_type.green_2 : ColorDef.defaule_type.red, text);

/**
 * The office of the player himself, or 0 if he has no entry among the holders; 0 then has to be
 * absent from sortPos to shut him out.
 */
const ownOffice = (): number => EmperorData.it().getJobPlayerIdData(App.P.getUserId())?.Pos ?? 0;

/**
 * Four lines in a fixed order: how long it lasts, how long it rests, who may issue it and what it
 * costs.
 */
function factsOf({ cfg, sortPos }: Decree): string[] {
  // CDTime includes the time in force, so the rest is the difference: 3600 in force out of 86400
  // leaves 82800 seconds of rest.
  const [lasts, rests] = [cfg.KeepTime, cfg.CDTime - cfg.KeepTime];
  const duration = (seconds: number): string => DateUtils.countTimeAc_2(seconds).sortTimeStr;
  // An office without a row in the table yields an empty array, which flatMap drops, so it leaves
  // no gap between the commas.
  const offices = [...sortPos].flatMap((id) => csvMgr.getDataById('EmperorCityPos', id) ?? []);
  const names = offices.map(({ Name }) => LMgr.TC(Name)).join(', ');
  const cost = marked(CMath.numToString(cfg.Money), inTreasury() >= cfg.Money);
  return [
    LMgr.Targs(LASTS, duration(lasts)),
    LMgr.Targs(RESTS, duration(rests)),
    LMgr.Targs(OFFICES, marked(names, sortPos.has(ownOffice()))),
    LMgr.Targs(COST, nameOfMedals(), cost),
  ];
}

/**
 * Shows a single decree, handed over at opening. A policy (Type 1) can be funded by collecting or
 * issued at once from the treasury, so it may have two buttons; an order has only the one that
 * issues it.
 */
export class EmperorStrategyWnd extends UIWindow<UI_EmperorStrategyWnd> {
  static {
    this.register(UI_EmperorStrategyWnd);
  }

  private decree!: Decree;

  override onInit(decree: Decree): void {
    const { view } = this;
    const { cfg } = decree;
    // Has to be set first: isPolicy, isTaken and showButtons all read it, and the title needs
    // isPolicy right away.
    this.decree = decree;
    this.frame.setTitle(LMgr.TN(this.isPolicy ? POLICY : ORDER));
    this.captions({ titleCell: DETAILS, oneBtn: this.isPolicy ? COLLECT : ISSUE, twoBtn: ISSUE });
    this.own(EmperorSkillIcon.on(view.skillCell)).setIcon(cfg.Icon);
    view.skillName.text = LMgr.TC(cfg.Name);
    view.skillDes.text = LMgr.TC(cfg.Desc);
    this.rowsOf(view.list, EmperorStrategyInfoCell, (cell, text: string, i) => cell.upData(text, i))(
      factsOf(decree),
    );
    this.showButtons();
  }

  protected override regEvent(): void {
    const { oneBtn, twoBtn } = this.view;
    // The first button changes its meaning with the kind: action 0 starts collecting for a policy,
    // and 1 issues an order. The second one issues in either case.
    oneBtn.onClick(() => this.issue(oneBtn.grayed, this.isPolicy ? 0 : 1), this);
    twoBtn.onClick(() => this.issue(twoBtn.grayed, 1), this);
  }

  private get isPolicy(): boolean {
    return this.decree.cfg.Type === 1;
  }

  /** Another of its kind is in force, or still rests. */
  private get isTaken(): boolean {
    const held = EmperorData.it().getGCZLData(this.decree.cfg.Type);
    // Nothing held, or something still being collected for, leaves the way open; any other State
    // blocks the whole kind and not just this decree.
    return held !== null && held.State !== FUNDED;
  }

  private showButtons(): void {
    const { hideBtn, oneBtn, twoBtn } = this.view;
    const { cfg, sortPos } = this.decree;
    const held = EmperorData.it().getGCZLData(cfg.Type);
    const mayIssue = sortPos.has(ownOffice());
    const { isTaken } = this;
    const isPaid = inTreasury() >= cfg.Money;
    // Compares ids, so only the policy already being collected for is meant; collecting may still
    // begin for another one.
    const isCollecting = held?.Id === cfg.Id;
    // Players without the right office see one button, which is then grey.
    hideBtn.selectedIndex = mayIssue && this.isPolicy ? Buttons.Both : Buttons.One;
    // Collecting needs no money in the treasury, issuing does. For a policy that costs 500 with
    // 300 in the treasury, the first button is lit and the second grey; an order at that price has
    // its only button grey.
    oneBtn.grayed = !mayIssue || isTaken || (this.isPolicy ? isCollecting : !isPaid);
    twoBtn.grayed = !mayIssue || isTaken || !isPaid;
  }

  /** The answer closes the window. Who may not, and what is too dear, stands there in red. */
  private issue(isGrey: boolean, action: Flag): void {
    // Grey buttons still take taps and end up here. Only a decree that is blocked by another gets
    // a message.
    if (!isGrey) EmperorData.it().requireGCZL(this.decree.cfg.Id, action);
    else if (this.isTaken) tell(IN_FORCE);
  }
}
