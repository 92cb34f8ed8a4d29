// Where friends give provisions until the exact place of a treasure is known.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import { getItemName } from '#data/items/names';
import { TeamTreasureMgr } from '#data/treasures/TeamTreasureMgr';
import { givenOf, ownDonations, renewed, rowOf, Stage } from '#data/treasures/treasure';
import { CMapData } from '#map/data/CMapData';
import { type ItemPair, MapObjType, type TreasureData } from '#protocol/index';
import { e } from '#types/events';
import { UI_TeamTreasureExploreWnd } from '#ui/bindings/TeamTreasureRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows how much of two provisions a treasure has received and lets the player give them, one item
 * at a time. onInit fills in what stays the same; refresh fetches the treasure's newest state and
 * draws the rest, after e64000 and after changes to the player's goods. mayGive is the one rule
 * for both the look of a button and what a tap does.
 */
const STAGE = 53113;
const EXPLORING = 53171;
const FIND_IT = 53114;
const YOU_HAVE_GIVEN = 53118;
const COMPLETE = 53119;
const LACKING = 53120;
const YOU_HAVE = 20979;
const GIVE = 53121;
const BACKDROP = 'teamTreasureBg_2_png';

/** Both numbers: where texts run from the right, parts in different colours would change places. */
const red = (text: string): string => `[color=#c8402b]${text}[/color]`;

export class TeamTreasureExploreWnd extends UIWindow<UI_TeamTreasureExploreWnd> {
  static {
    this.register(UI_TeamTreasureExploreWnd, { closedBy: ['bgMask'] });
  }

  private treasure!: TreasureData;
  /**
   * Pairs of item and amount; the index is the number of the button, 0 or 1.
   */
  private needed: readonly ItemPair[] = [];

  override onInit(treasure: TreasureData | null): void {
    // The window closes before treasure is set, which is why refresh has to check for it although
    // its type says it's there.
    if (!treasure) {
      this.hiddenSelf();
      return;
    }
    const { view } = this;
    const row = rowOf(treasure);
    this.treasure = treasure;
    this.needed = listCell<ItemPair>(row?.TSCost);
    const name = row ? CMapData.it().getCfgTypeName(MapObjType.Treasure, treasure.SId) : '';
    this.frame.setTitle(name);
    view.typeStr.text = row ? LMgr.Targs(STAGE, LMgr.TN(EXPLORING)) : '';
    view.posStr.text = LMgr.Targs(PLACE, treasure.Pos.X, treasure.Pos.Y);
    view.savaValue.text = LMgr.TN(FIND_IT);
    view.loadBg.url = BACKDROP;
    for (const [i, box] of [view.box_0, view.box_1, view.box_2].entries()) {
      // Names are counted from 1, while the chest window takes an index from 0: the first box asks
      // for name 1 and opens chest 0.
      box.title = Global.it().getTeamTreaseBoxName(i + 1);
      box.onClick(() => CGame.ui.showPanel('TeamTreasureBoxInfoWnd', i, treasure.SId), this);
    }
    this.refresh();
  }

  protected override regEvent(): void {
    const { useBtn_0, useBtn_1 } = this.view;
    this.listen(e.e64000, this.refresh);
    this.listenToGoods(this.refresh);
    useBtn_0.onClick(() => this.give(0), this);
    useBtn_1.onClick(() => this.give(1), this);
  }

  /** Once it's found there is nothing left to do here. */
  private refresh(): void {
    if (!this.treasure) return;
    // The stored record is replaced first, so that the stage, the amounts and the buttons all
    // speak of the same state.
    this.treasure = renewed(this.treasure);
    if (this.treasure.State === Stage.Dug) {
      this.hiddenSelf();
      return;
    }
    const { view } = this;
    const count = red(`${ownDonations(this.treasure)}/${Global.it().getTreasureUseNum()}`);
    view.hasNumDesStr.text = LMgr.Targs(YOU_HAVE_GIVEN, count);
    this.showProvision(0, view.useDesStr_0, view.hasNum_0, view.useBtn_0);
    this.showProvision(1, view.useDesStr_1, view.hasNum_1, view.useBtn_1);
  }

  private showProvision(
    place: number,
    state: { text: string },
    owned: { text: string },
    button: { title: string; grayed: boolean },
  ): void {
    // A place without a provision counts as 0 needed, so mayGive can't allow it.
    const [item, needed] = this.needed[place] ?? [0, 0];
    const given = givenOf(this.treasure, item);
    // At 4 given of 10 the amount is red and marked as lacking; from 10 on it's plain and
    // complete.
    const isComplete = given >= needed;
    const name = getItemName(item);
    const amount = `${given}/${needed}`;
    state.text = `${labelled(name, isComplete ? amount : red(amount))}\n${LMgr.TN(isComplete ? COMPLETE : LACKING)}`;
    owned.text = LMgr.Targs(YOU_HAVE, CMath.numToString(App.U.getTotalAmount(item)));
    button.title = LMgr.Targs(GIVE, name);
    button.grayed = !this.mayGive(place);
  }

  /**
   * Three limits: the treasure still needs the item, the player owns at least one, and his
   * donations are below the maximum. That last count takes no item, so both provisions draw on the
   * same allowance.
   */
  private mayGive(place: number): boolean {
    const [item, needed] = this.needed[place] ?? [0, 0];
    return (
      givenOf(this.treasure, item) < needed &&
      App.U.getTotalAmount(item) > 0 &&
      ownDonations(this.treasure) < Global.it().getTreasureUseNum()
    );
  }

  /**
   * A tap on a grayed button may still arrive, so the rule is asked again. If it fails and the
   * player has none of the item, he's shown where to get it; if it fails for another reason and he
   * has some, nothing happens.
   */
  private give(place: number): void {
    const [item = 0] = this.needed[place] ?? [];
    const { X, Y } = this.treasure.Pos;
    if (this.mayGive(place)) TeamTreasureMgr.it().C2STreasureTS(X, Y, [[item, 1]]);
    else if (App.U.getTotalAmount(item) === 0) CGame.ui.showPanel('CommonAccessPanel', item);
  }
}
