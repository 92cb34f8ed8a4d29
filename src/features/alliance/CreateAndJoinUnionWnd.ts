// For who has no alliance yet: a list of those that he can join, and founding his own.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { playerText } from '#core/language/playerText';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getItemName } from '#data/items/names';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import type { GangNode, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_CreateAndJoinUnionWnd, type UI_JoinUnionCell } from '#ui/bindings/UnionRes';
import { CommonTip } from '#ui/common/CommonTip';
import { placeholder } from '#ui/common/controls/placeholder';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { AllianceForm, type Described } from './AllianceForm';
import { applyTo, showApplied } from './applying';

/**
 * Two pages share this window: one lists alliances to join, the other founds a new one. The list
 * is asked for on opening and on each search, and whatever `e.e33030` brings replaces the rows,
 * each drawn by a `JoinUnionCell`. Founding reads the form, then either sends at once without cost
 * or checks the stock and asks about the price first. Both ways end in `send`, which has the name
 * checked before the request. The founding page opens only while its feature does, which is
 * checked on opening and at each change of page.
 */
const JOIN = 50105;
const FOUND = 50106;
const NAME = 50103;
const NOTHING_FOUND = 50104;
const DO_FOUND = 50102;
const PRICE_RULE = 50101;
const LEVEL_TOO_LOW = 50138;
const ASK_FOUND = 21199;
const MEMBERS = 50117;
const LEAST_LEVEL = 50116;
const ANY_LEVEL = 50127;
const JOIN_AT_ONCE = 50172;
/** From then on there's no limit. */
const NO_LIMIT = 999;

/**
 * The values are pages of the `unionChooseType` controller and also what callers pass to `onInit`,
 * so they must agree with the view.
 */
const enum Page {
  Join = 0,
  Found = 1,
}

/**
 * Takes the first pair of the configured cost; an empty list gives item 0 and amount 0.
 */
const priceOf = (): readonly [item: number, amount: number] => {
  const [[item, amount] = [0, 0]] = Global.it().getCreGangCst();
  return [item, amount];
};

export class CreateAndJoinUnionWnd extends UIWindow<UI_CreateAndJoinUnionWnd> {
  static {
    this.register(UI_CreateAndJoinUnionWnd, { title: 20404 });
  }

  private form!: AllianceForm;
  private showAlliances!: ShowRows<GangNode>;

  override onInit(page: Page = Page.Join): void {
    const { view } = this;
    this.form = this.own(new AllianceForm(view, NAME));
    this.captions({
      joinTabbtn: JOIN,
      createTabBtn: FOUND,
      editPrompt: NAME,
      noDataStr: NOTHING_FOUND,
      createCostBtn: DO_FOUND,
      createNoCostBtn: DO_FOUND,
    });
    placeholder(view.checkEdit, view.ShowPrompt);
    view.joinList.setVirtual();
    this.showAlliances = this.rowsOf(view.joinList, JoinUnionCell);
    this.showPrice();
    // Taken as filled until the first answer is there, so that an empty list isn't announced too
    // early; `takeAlliances` sets it from then on.
    view.hasAny.isOn = true;
    // Who asks for the founding page too early lands on the joining page instead, without a
    // message.
    view.unionChooseType.selectedIndex = canFound() ? page : Page.Join;
    UnionMgr.it().C2SGangsListShow();
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e33030, this.takeAlliances);
    view.unionChooseType.onChange(this.keepPage, this);
    view.searchBtn.onClick(this.search, this);
    view.createCostBtn.onClick(this.found, this);
    view.createNoCostBtn.onClick(this.found, this);
  }

  /**
   * Runs after the page has turned, so it turns it back. Should that call it again, the first
   * condition ends it, as the page is then `Join`.
   */
  private keepPage(): void {
    const { unionChooseType } = this.view;
    if (unionChooseType.selectedIndex !== Page.Found || canFound()) return;
    unionChooseType.selectedIndex = Page.Join;
    tell(LEVEL_TOO_LOW);
  }

  // ---- joining -----------------------------------------------------------------------------------------------------

  private search(): void {
    const text = this.view.checkEdit.text.trim();
    // An empty search, or one of blanks, brings back the general list.
    if (text === '') UnionMgr.it().C2SGangsListShow();
    else UnionMgr.it().C2SGangFind(text);
  }

  private takeAlliances(alliances: readonly GangNode[]): void {
    this.view.hasAny.isOn = alliances.length > 0;
    this.showAlliances(alliances);
  }

  // ---- founding ----------------------------------------------------------------------------------------------------

  private get isFree(): boolean {
    // The level itself counts: if founding is free from 20, a player of level 19 pays and one of
    // level 20 doesn't. It's worked out at each call, so `found` goes by the level at the time of
    // the click.
    return App.P.getRoleLev() >= Global.it().getCreGangNoCostLv();
  }

  private showPrice(): void {
    const { createUnionCost, createCostBtn, desStr } = this.view;
    const [item, amount] = priceOf();
    const level = Global.it().getCreGangNoCostLv();
    createUnionCost.isOn = !this.isFree;
    createCostBtn.txtCost.text = amount;
    App.U.setCommonCostInfo(createCostBtn.costCom, item);
    desStr.text = LMgr.Targs(PRICE_RULE, level, level, `${amount} ${getItemName(item)}`);
  }

  private found(): void {
    const described = this.form.read();
    if (!described) return;
    const [item, amount] = priceOf();
    // A free founding needs no question and carries an empty cost, whatever the configured price
    // is.
    if (this.isFree) send(described, []);
    else if (App.U.getTotalAmount(item) < amount) App.U.showItemNotEnoughTip(item);
    else {
      const question = LMgr.Targs(ASK_FOUND, playerText(described.name));
      // The stock was compared before this question; the cost list that is sent is read again on
      // consent.
      CommonTip.showItemTip(question, item, amount, undefined, () =>
        send(described, Global.it().getCreGangCst()),
      );
    }
  }
}

const canFound = (): boolean => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1005);

/** Some platforms look at names first. */
const send = (described: Described, cost: readonly ItemPair[]): void =>
  ChannelMgr.it().checkText(described.name, () => UnionMgr.it().C2SCreateGang({ ...described, cost }));

/**
 * One alliance in the list. A virtual list gives its cells to other rows while scrolling, so
 * `show` has to set each part that depends on the alliance, and the click handlers go by the
 * `node` shown last.
 */
export class JoinUnionCell extends UIComponent<UI_JoinUnionCell> {
  private flag!: ComUnionIcon;
  /**
   * Null until the first `show`; clicks do nothing till then.
   */
  private node: GangNode | null = null;

  override onInit(): void {
    this.flag = this.own(ComUnionIcon.on(this.view.iconIR));
    this.captions({ hasJoinBtn: JOIN_AT_ONCE });
  }

  protected override regEvent(): void {
    const { joinBtn, hasJoinBtn, iconIR } = this.view;
    // Which of the two the player sees depends on the page set in `show`, but both do the same.
    for (const button of [joinBtn, hasJoinBtn]) button.onClick(this.apply, this);
    iconIR.onClick(() => this.node && CGame.ui.showPanel('CheckUnionBaseInfoWnd', this.node), this);
  }

  show(node: GangNode): void {
    this.node = node;
    const { view } = this;
    const { Name, Count, Limit, Sets, Flag, Color } = node.GangDataBase;
    // The second setting tells whether applicants get in at once, the third the least level. Sets
    // of [0, 1, 20] give page 1 and level 20; without sets both are 0, and the level reads as any.
    const [, letsAllIn = 0, level = 0] = Sets ?? [];
    // A limit of 50 adds a part starting with a slash to the count, while 999 or more leaves the
    // count alone.
    const limit = Limit < NO_LIMIT ? `/${CMath.numToString(Limit)}` : '';
    view.unionNameStr.text = Name;
    view.powerStr.text = labelled(LMgr.TN(POWER), CMath.numToString(node.Power));
    view.numberStr.text = labelled(LMgr.TN(MEMBERS), `${CMath.numToString(Count)}${limit}`);
    view.limiteStr.text = labelled(LMgr.TN(LEAST_LEVEL), level || LMgr.TN(ANY_LEVEL));
    // Once an application is there, page 0 is shown even for an alliance that lets all in.
    view.joinTypeChange.selectedIndex = this.mayApply ? letsAllIn : 0;
    showApplied(view.joinBtn, !this.mayApply);
    this.flag.setIcon(Flag, Color);
  }

  private get mayApply(): boolean {
    // Without a node this is false as well, since undefined isn't 0.
    return this.node?.State === 0;
  }

  private apply(): void {
    if (this.node) applyTo(this.node.GangDataBase.GangId, !this.mayApply);
  }
}
