// Who guards a captive. His captor changes the guards or calls them home; he himself can fight them.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { MarchArmyInfoCell } from '#features/world/armies/MarchArmyInfoCell';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import type { CaptureObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_CaptureArmyInfoPanel } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { nameOf } from './rulerLine';

/**
 * Shows the guards of a captive to either side and offers each side its own actions. The window
 * keeps only the other player's id; the captor and captive getters look the record up anew each
 * time, so a tap works on the present state. If the captor getter finds a record, the player
 * himself is the prisoner and may fight; otherwise he is the holder and may change the guards or
 * free the captive. Some events redraw the guards, others close the window once neither record is
 * left.
 */
const RETURN = 21325;
const CHANGE = 21326;
const CANCEL = 21327;
const FIGHT = 21328;
const SET_FREE = 21330;
const NOBODY_HOME = 21316;

/** Pages: whose eyes look. */
const enum Side {
  Captor = 0,
  Captive = 1,
}

export class CaptureArmyInfoPanel extends UIWindow<UI_CaptureArmyInfoPanel> {
  static {
    this.register(UI_CaptureArmyInfoPanel, { title: 21329, closedBy: ['bgMask', 'btnCancel'] });
  }

  private other = 0;
  private army!: MarchArmyInfoCell;

  /** With the captive, or the player's own captor. */
  override onInit(other: number | string): void {
    // The id may arrive as text, and the strict comparison in captor would never match a string
    // with a number.
    this.other = Number(other);
    const { armyInfo } = this.view;
    this.army = this.own(MarchArmyInfoCell.on(armyInfo));
    this.captions({ btnReturn: RETURN, btnChange: CHANGE, btnCancel: CANCEL, btnBattle: FIGHT });
    this.syncDisplay();
  }

  protected override regEvent(): void {
    const { btnReturn, btnChange, btnBattle } = this.view;
    btnReturn.onClick(this.free, this);
    btnChange.onClick(this.changeGuards, this);
    btnBattle.onClick(this.fightBack, this);
    for (const change of [e.e20080, e.e20076] as const) this.listen(change, this.syncDisplay);
    for (const end of [e.e20078, e.e20077] as const)
      this.listen(end, () => {
        // These events may concern someone else, so the window closes only if the player neither
        // holds the other nor is held by him.
        if (!this.captor && !this.captive) this.hiddenSelf();
      });
  }

  private get captor(): CaptureObj | null {
    const captor = CMapData.it().selfCaptureMaster;
    // The player's captor counts only if he is the one this window was opened for. Opened for a
    // captive, this gives null and the captive's record is used.
    return captor?.Obj?.UId === this.other ? captor : null;
  }

  private get captive(): CaptureObj | null {
    return CMapData.it().getCaptureDataByUserID(this.other);
  }

  private syncDisplay(): void {
    const { captor, captive } = this;
    const held = captor ?? captive;
    // With no record the last guards stay on display; closing is left to the listeners in
    // regEvent.
    if (!held) return;
    // The page names the one who looks, not the other: a found captor means that the player is the
    // captive.
    this.view.ActModel.selectedIndex = captor ? Side.Captive : Side.Captor;
    this.army.setBattleInfo(held.Info ?? null);
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  private changeGuards(): void {
    if (this.captive) CGame.ui.showPanel('FightNewPlanWnd', Kind.TYPE_39_CaptureChange, this.captive);
  }

  private free(): void {
    // Held in a constant, so the answer to the question frees the very captive it named, even if
    // the stored records change while it is open.
    const { captive } = this;
    if (!captive) return;
    CommonTip.showTip({
      text: LMgr.Targs(SET_FREE, playerText(nameOf(captive.Obj))),
      type: TipType.TIP_TYPE_2,
      onOk: () => {
        MapMgr.it().sendCaptureFreePlayer(captive.Id);
        this.hiddenSelf();
      },
    });
  }

  private fightBack(): void {
    const { captor } = this;
    if (!captor) return;
    // Without a free army there is nobody to send: the tip appears and this window stays open.
    // Otherwise the battle plan opens and this window makes way.
    if (!CMapData.it().IsHasFreeArms()) {
      CommonTip.showTip({ text: LMgr.TN(NOBODY_HOME) });
      return;
    }
    CGame.ui.showPanel('FightNewPlanWnd', Kind.TYPE_40_CaptureRevoltBattle, captor);
    this.hiddenSelf();
  }
}
