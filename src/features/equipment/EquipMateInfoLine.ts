// Something that work in the smithy needs: a talent of the smiths, an item, energy.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { EquipData } from '#data/equipment/EquipData';
import { getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { e } from '#types/events';
import type { UI_EquipMateInfo } from '#ui/bindings/EquipRes';
import type { TextKey } from '#ui/bindings/texts';
import { getMore } from '#ui/common/rows/CResLine';
import { UIComponent } from '#ui/framework/UIComponent';
import { EquipCollegeIconSmall } from './EquipCollegeIcon';

/**
 * One line that can stand for a talent, an item or energy. Each of the three setters hands keep a
 * closure that draws the need and one that tells the player it's missing; keep stores both and
 * draws at once. The click on the jump button, the event and check then work through the stored
 * closures, whatever the kind. A later setter replaces the need set before.
 */
const TALENT = 21430;
const LEARN = 21436;
const NO_TALENT = 21502;
const NEEDED = 21621;
const GET = 21437;
const ENERGY = 21432;
const LEARN_FIRST = 'equip.learnFirst';
const TIRED = 21447;

/** Pages of `Type`. */
const enum Need {
  Talent = 0,
  Item = 1,
  Energy = 2,
}

export class EquipMateInfoLine extends UIComponent<UI_EquipMateInfo> {
  static {
    register('EquipMateInfoLine', this);
  }

  private icon!: EquipCollegeIconSmall;
  /**
   * The empty defaults, with isMet true, make the line harmless before a setter has run: check
   * passes and nothing is drawn.
   */
  private onJump: () => unknown = () => {};
  private draw: () => void = () => {};
  private isMet = true;
  private tellMissing: () => void = () => {};

  override onInit(): void {
    this.icon = this.own(EquipCollegeIconSmall.on(this.view.iconCollege));
  }

  protected override regEvent(): void {
    // The arrow looks up onJump at the moment of the click. Passing the field itself would tie the
    // button to the empty default.
    this.view.btnJump.onClick(() => this.onJump(), this);
    this.listen(e.e11000, () => this.draw());
  }

  /** Whether it's there; if not, the player is told. */
  check(): boolean {
    // Draws again first, because isMet holds the outcome of the last drawing and the player's
    // amounts may have changed since.
    this.draw();
    if (!this.isMet) this.tellMissing();
    return this.isMet;
  }

  private keep(draw: () => void, tellMissing: () => void): void {
    this.draw = draw;
    this.tellMissing = tellMissing;
    draw();
  }

  private show(need: Need, title: string, value: string, isMet: boolean, jump: TextKey | 0): void {
    const { view } = this;
    view.Type.selectedIndex = need;
    view.txtTitle.text = title;
    view.txtValue.text = value;
    // The mark on screen and the answer of check are set together, so they can't differ.
    view.IsComplete.isOn = this.isMet = isMet;
    // A jump text of 0 means there is nowhere to go, and the button is hidden.
    view.btnJump.visible = jump !== 0;
    view.btnJump.title = LMgr.TN(jump);
  }

  /** A row of the smiths' talents; 0 needs none. */
  setCollegeInfo(id: number): void {
    // An id of 0 gives no row. The line then shows the text for no talent, counts as met and hides
    // its button.
    const row = id > 0 ? csvMgr.getDataById('EquipCollege', id) : null;
    this.icon.setData(id);
    this.onJump = () => CGame.ui.showPanel('EquipCollegeWnd');
    const name = row ? `${LMgr.TC(row.Name)} ${row.Level}` : LMgr.TN(NO_TALENT);
    this.keep(
      () => {
        // All have a talent's lowest level from the start.
        const isMet = !row || row.Level <= 0 || EquipData.it().IsLearnCollege(id);
        this.show(Need.Talent, LMgr.TN(TALENT), name, isMet, row ? LEARN : 0);
      },
      () => tell(LEARN_FIRST, name),
    );
  }

  setItemCost(itemId: number, amount: number): void {
    this.view.iconLoader.url = itemInfo(itemId)?.row.Icon ?? '';
    this.onJump = () => getMore(itemId, amount);
    this.keep(
      () => {
        // Read inside the closure so that each drawing sees the current amount. Owning 3 of 5 is
        // unmet; the plain numbers are compared, not the formatted texts.
        const owned = getTotalAmount(itemId);
        const value = `${CMath.numToString(owned)}/${CMath.numToString(amount)}`;
        this.show(Need.Item, LMgr.Targs(NEEDED, getItemName(itemId)), value, owned >= amount, GET);
      },
      () => App.U.showItemNotEnoughTip(itemId),
    );
  }

  setEPCost(energy: number): void {
    this.keep(
      () => {
        // Exactly enough counts as met: 10/10 passes, 9/10 doesn't.
        const has = App.P.getEP();
        this.show(Need.Energy, LMgr.TN(ENERGY), `${has}/${energy}`, has >= energy, 0);
      },
      () => tell(TIRED),
    );
  }
}
