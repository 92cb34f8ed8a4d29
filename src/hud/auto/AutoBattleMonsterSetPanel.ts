// The team that hunts one kind of monster on its own.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV_SHORT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AutoBattData } from '#data/battle/AutoBattData';
import type { TextView } from '#kit/index';
import { MapMgr } from '#map/messages/MapMgr';
import { ColorDef } from '#types/ColorDef';
import { ConstFightOpenType } from '#types/ConstFightOpenType';
import { ItemUseExtendType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_AutoBattleMonsterSetPanel } from '#ui/bindings/HudRes';
import type { TextKey } from '#ui/bindings/texts';
import { AutoBattlePanel, type Common, type Texts } from './AutoBattlePanel';
import { mayHunt } from './allowed';

/**
 * Sets up the automatic hunt for one chosen monster, and starts or ends it. The chosen monster,
 * the orders and the running state live in AutoBattData; the getters here only read them, so
 * nothing has to be kept in step by hand. The monster leads through the table to the points one
 * battle costs, and these decide both the warning and the figures shown. A start passes several
 * checks in sendOrders before the message goes out.
 */
const CHANGE = 54829;
const STAMINA = 54840;
const POINTS = 21246;
const NO_POINTS = 21256;
const ALL_WELL = 21255;
/** Mode of the window in which the target is chosen. */
const CHANGE_TARGET = 0;

export class AutoBattleMonsterSetPanel extends AutoBattlePanel<UI_AutoBattleMonsterSetPanel> {
  static {
    this.register(UI_AutoBattleMonsterSetPanel, { title: 21243 });
  }

  protected readonly plan = ConstFightOpenType.TYPE_37_AutoBattleMonsterSet;
  protected readonly goesOn = true;
  /**
   * Read once when the panel is made, unlike `points`, which follows the chosen monster.
   */
  protected readonly stamina = Global.it().getWorldMonsterBattleStrength();
  protected readonly texts: Texts = {
    heals: 54825,
    goesOn: 54826,
    start: 54833,
    stop: 54832,
    amount: 54830,
    fought: 21247,
    foughtOf: 21248,
    rules: 10033,
  };

  override onInit(): void {
    this.captions({ desStr_2: STAMINA, desStr_3: POINTS });
    super.onInit();
  }

  protected override regEvent(): void {
    super.regEvent();
    const { btnAdd2, btnAdd3, btnMonster } = this.view;
    btnAdd2.onClick(this.addStamina, this);
    btnAdd3.onClick(
      () => CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.AUTO_BATTLE_MONSTER),
      this,
    );
    btnMonster.onClick(this.chooseMonster, this);
    this.listen(e.e10031, this.refresh);
    // This event renews less than e10031 above, which goes through the whole refresh.
    this.listen(e.e63008, this.showNeeds);
  }

  protected get orders() {
    return AutoBattData.it().getMonsterOptionInfo();
  }
  protected get isRunning(): boolean {
    return AutoBattData.it().IsAutoBattleMonsterRuning();
  }
  protected get isReady(): boolean {
    return AutoBattData.it().IsMonsterTeamReady();
  }
  /**
   * An id of 0 stands for no choice yet; sendOrders relies on that.
   */
  protected get monster(): number {
    return AutoBattData.it().getAutoBattleMonsterID();
  }
  /**
   * Points that one battle against the chosen monster takes. With no table row, as before a
   * choice, it is 0: lack then finds no shortage and showOwned leaves out the second number.
   */
  private get points(): number {
    return csvMgr.getCsvData('WorldMapMonster')?.[this.monster]?.Sweep ?? 0;
  }

  protected override lack(): TextKey | 0 {
    // Measured against a single battle, not the amount set: with 4 points and a price of 5 the
    // warning comes, with 5 it doesn't, even if ten battles are planned. Shortage goes before the
    // word that all is ready; 0 means neither applies.
    if (App.P.getSweep() < this.points) return NO_POINTS;
    return this.isReady ? ALL_WELL : 0;
  }

  protected showTarget(name: string, level: number): void {
    const { view } = this;
    view.txtBossName.text = name;
    // An empty name means that there's no target yet, so the button offers to choose one, not to
    // change it.
    view.btnMonster.title = LMgr.TN(name ? CHANGE : 'autoBattle.choose');
    // Both fields get the same text, and a level of 0 empties them.
    view.txtLevel.text = view.txtMonsterLev.text = level ? LMgr.Targs(LV_SHORT, level) : '';
  }

  protected showCosts(): void {
    const { view, stamina, points } = this;
    // While the hunt runs or btnLimit is selected, the price shown is that of one battle.
    // Otherwise it is multiplied: an amount of 5 at 10 stamina each shows 50.
    const battles = this.isRunning || view.btnLimit.selected ? 1 : this.amount.value;
    showOwned(view.txtCurStrength, App.P.getStrength(), stamina, battles);
    showOwned(view.txtCurItems, App.P.getSweep(), points, battles);
  }

  private chooseMonster(): void {
    CGame.ui.showPanel('WorldMonsterSelectPanel', CHANGE_TARGET);
  }

  protected sendOrders(orders: Common): void {
    // A refusal ends the start here, before any window opens or a message is sent.
    if (!mayHunt()) return;
    // The target comes before the team, and the message only when both are there. Whatever is
    // missing is asked for in place of the start, so the orders of that attempt aren't sent.
    if (this.monster === 0) this.chooseMonster();
    else if (!AutoBattData.it().getMonsterAutoBattleInfo()) this.chooseTeam();
    else MapMgr.it().sendMonsterAutoBattleStart({ ...orders, TarCId: this.monster });
  }

  protected callOff(): void {
    MapMgr.it().sendMonsterAutoBattleEnd();
  }
}

/** Beside what the battles take, if that's known yet; red when it isn't enough for one. */
function showOwned(field: TextView, owned: number, needed: number, battles: number): void {
  // With 30 owned, 10 needed and 5 battles it reads 30/50 and stays gray, because 30 covers one
  // battle; with 8 owned it would be red. A need of 0 shows the 30 alone.
  field.text = needed > 0 ? `${owned}/${needed * battles}` : `${owned}`;
  field.color = owned >= needed ? ColorDef.grayA : ColorDef.red;
}
