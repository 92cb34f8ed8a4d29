// The mine: how often the player may go down today, what he may find there, and what he can make of it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { GiftShopPage } from '#types/shops';
import { UI_MiningMainWnd } from '#ui/bindings/MiningRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComAwardLine } from '#ui/common/rows/ComAwardLine';
import { inLines } from '#ui/framework/inLines';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows how many plays of the mine are left and opens the windows for a game, for making stones
 * and for the rules. Opening fills the list of finds once; the count, the play button and the red
 * flags are drawn again on two events. A tap on play hands the game window a number of plays: one,
 * or all that are left if the box is ticked. The tick is kept in the shared mining data, from
 * which a window opened later takes it.
 */
const LABELS = { btnMake: 23370, btnGame: 23371, titleLabel: 23372, txtDesc: 23373 } as const;
const ALL_AT_ONCE = 'mine.all';
const PLAYS = 21100;
const NO_PLAYS = 21102;
const VIP_NEEDED = 21253;
const GO = 51509;
const RULES = 10023;
const PER_LINE = 4;

const mayPlayAll = (): boolean => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1046);

export class MiningMainWnd extends UIWindow<UI_MiningMainWnd> {
  static {
    this.register(UI_MiningMainWnd, { title: 30075, coversMap: true });
  }

  override onInit(): void {
    const { view } = this;
    view.bgImage.url = 'MiningMainBanner_png';
    this.captions(LABELS);
    view.btnOnce.title = LMgr.TN(ALL_AT_ONCE);
    // The stored tick counts only while the feature is open; otherwise the box starts empty
    // whatever was stored.
    view.btnOnce.selected = mayPlayAll() && App.P.getMiningData().IsAutoSelectedFullGame;
    view.itemList.setVirtual();
    const finds = Global.it().getMiningGameRewardView();
    // A row takes a group of up to four finds, not a single one, so nine finds need three rows.
    this.rowsOf(view.itemList, ComAwardLine, (line, pairs: readonly ItemPair[]) => line.setData(pairs))(
      inLines(finds, PER_LINE),
    );
    for (const change of [e.e14001, e.e23006] as const) this.listen(change, this.syncGameCount);
    this.syncGameCount();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    view.btnMake.onClick(() => CGame.ui.showPanel('MiningMakeWnd'), this);
    view.btnGame.onClick(this.play, this);
    view.btnOnce.onClick(this.chooseAll, this);
  }

  private get plays(): number {
    return App.P.getMiningData().getMiningGameCount();
  }

  private syncGameCount(): void {
    // The count is read once here, so the text, the button and its flag all speak of the same
    // number.
    const { view, plays } = this;
    view.txtCount.text = LMgr.Targs(PLAYS, plays, Global.it().getMiningGameMaxCount());
    view.btnGame.enabled = plays > 0;
    App.U.setGObjectRedFlag(view.btnGame, plays > 0);
    App.U.setGObjectRedFlag(view.btnMake, App.P.getMiningData().IsShowMakeRedHotFlag());
  }

  private play(): void {
    const { plays, view } = this;
    // With three plays left a ticked box sends 3, an empty one 1. The count is read afresh, since
    // the button shows only the state of the last redraw.
    if (plays > 0) CGame.ui.showPanel('MiningGameWnd', view.btnOnce.selected ? plays : 1);
    else tell(NO_PLAYS);
  }

  private chooseAll(): void {
    const { btnOnce } = this.view;
    // Without the feature the tick is taken back before it is stored below, so what is stored is
    // false, too.
    if (!mayPlayAll()) {
      btnOnce.selected = false;
      this.offerVip();
    }
    App.P.getMiningData().IsAutoSelectedFullGame = btnOnce.selected;
  }

  private offerVip(): void {
    const row = csvMgr.getDataById('FunOpen', FunOpenType.TYPE_1046);
    // No offer without a row to name the VIP level, nor on channels that hide payment: there the
    // tick just vanishes.
    if (!row || ChannelMgr.it().hidePayAc() || ChannelMgr.it().delayHidePayAc()) return;
    // The text may hold a backslash and an n as two characters; the first such pair becomes a real
    // line break, further ones stay.
    CommonTip.showTip({
      text: LMgr.Targs(VIP_NEEDED, row.Vip).replace('\\n', '\n'),
      title: LMgr.TN(NOTICE),
      type: TipType.TIP_TYPE_2,
      okName: LMgr.TN(GO),
      onOk: () => CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY),
    });
  }
}
