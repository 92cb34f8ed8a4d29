// Before a rally is planned, or an army sent to dig in ruins: whom it is for, and how long it takes.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { EmperorData } from '#data/emperor/EmperorData';
import { showBeast } from '#features/worldBoss/dragon';
import { objectTables } from '#map/data/objectTables';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { MapMgr } from '#map/messages/MapMgr';
import { MapObjType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_CommonFightGroupPlanWnd } from '#ui/bindings/CommonRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { Figure } from '#ui/common/icons/Figure';
import { UIWindow } from '#ui/framework/UIWindow';
import { describeTarget, type TargetCard } from './targets';

const RALLY = { title: 20922, question: 54679, button: 54678 } as const;
const DIGGING = { title: 20923, question: 54680, button: 53129 } as const;
const MINUTES = 20446;
const HOURS = 20142;
const AN_HOUR = 60;
const MAY_JOIN = 21415;
const BEAST_HEIGHT = 130;

/** Pages of `TargetType`. */
const enum Looks {
  Picture = 0,
  Beast = 1,
  Player = 2,
}

const timeText = (minutes: number): string =>
  minutes < AN_HOUR ? LMgr.Targs(MINUTES, minutes) : LMgr.Targs(HOURS, Math.round(minutes / AN_HOUR));

export class CommonFightGroupPlanWnd extends UIWindow<UI_CommonFightGroupPlanWnd> {
  static {
    this.register(UI_CommonFightGroupPlanWnd, { closedBy: ['bgMask'] });
  }

  private kind: Kind = Kind.Type_11_StartArmyGroup;
  private target: WorldMapUnitData | null = null;
  private card: TargetCard | null = null;
  /** Of a treasure: 1 attacks who digs there. */
  private treasureRally: number | undefined;
  private head!: ComPlayerHeadIcon;

  override onInit(kind: Kind, unitId: string, treasureRally?: number): void {
    const { view } = this;
    this.kind = kind;
    this.target = worldObjects.getWorldUnitByID(unitId);
    this.treasureRally = treasureRally;
    const texts = this.isDigging ? DIGGING : RALLY;
    this.frame.setTitle(LMgr.TN(texts.title));
    this.head = this.own(ComPlayerHeadIcon.on(view.battlePlayerIcon));
    view.BattleModel.isOn = this.isDigging;
    this.captions({ setDesStr: texts.question, btnBattle: texts.button, btnCheck: MAY_JOIN });
    this.showTimes();
    if (this.target) this.show(this.target);
  }

  private get isDigging(): boolean {
    return this.kind === Kind.TYPE_18_WorldRuins;
  }

  private showTimes(): void {
    const { btnTime1, btnTime2, btnTime3, btnTime4 } = this.view;
    const times = this.isDigging ? Global.it().getRuinsTimes() : Global.it().getArmyGroupTimes();
    for (const [index, button] of [btnTime1, btnTime2, btnTime3, btnTime4].entries()) {
      const minutes = times[index];
      button.visible = minutes !== undefined;
      if (minutes !== undefined) button.title = timeText(minutes);
    }
  }

  private show(target: WorldMapUnitData): void {
    const { view } = this;
    const card = describeTarget(target);
    this.card = card;
    view.txtName.text = card.name;
    view.txtPos.text = LMgr.Targs(AT_PLACE, target.xTile, target.yTile);
    view.txtLastTime.text = card.state ?? '';
    if (card.isBeast) {
      view.TargetType.selectedIndex = Looks.Beast;
      showBeast(this.own(new Figure(view.comSpace)), target.cfgID, BEAST_HEIGHT);
    } else if (card.head === undefined) {
      view.TargetType.selectedIndex = Looks.Picture;
      view.loadIcon.url = objectTables.getResURL(target.type, target.cfgID);
    } else {
      view.TargetType.selectedIndex = Looks.Player;
      this.head.setIcon(card.head);
      this.head.setPlayerLv(card.level ?? '');
    }
    view.ViewModel.isOn = card.isMonster === true;
    view.btnCheck.selected = App.P.getMusterSetFlag();
    this.countDown();
  }

  /** Passed times stand at 0; who has begun to fight for a city sees for how long. */
  private countDown(): void {
    const { until = 0, countdown, state = '' } = this.card ?? {};
    if (until <= 0 || !countdown) return;
    const left = CGame.time.getLastSec(until, false);
    const isCity = this.target?.type !== MapObjType.Treasure && !this.isDigging;
    const clock = CGame.time.formatSec(isCity ? Math.abs(left) : Math.max(0, left));
    this.view.txtLastTime.text = [state, LMgr.Targs(countdown, clock)].filter(Boolean).join('\n');
  }

  protected override regEvent(): void {
    const { btnBattle, btnCheck } = this.view;
    btnBattle.onClick(this.plan, this);
    btnCheck.onClick(() => MapMgr.it().sendChangeMusterSetFlag(btnCheck.selected), this);
    this.listen(e.e99999, this.countDown);
  }

  private plan(): void {
    const { target, treasureRally } = this;
    if (!target || !EmperorData.it().isFightState(true)) return;
    const more = {
      timeIndex: this.view.TimeModel.selectedIndex,
      ...(target.type === MapObjType.Treasure && { otherData: treasureRally }),
    };
    CGame.ui.showPanel('FightNewPlanWnd', this.kind, target.objId, more);
    this.hiddenSelf();
  }
}
