// An alliance's building that goes up, stands, or is being torn down. Its owners guard and demolish it, others attack.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE, DETAILS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { checks, march } from '#features/world/armies/marchChecks';
import { type BuildPoints, buildInfoOf, buildingPicture, buildPoints } from '#map/data/buildPoints';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldGangBuildInfoPanel } from '#ui/bindings/SceneRes';
import type { TextKey } from '#ui/bindings/texts';
import { demolish, hasOwnCard, Relation, relationTo } from './buildingActions';
import type { Line } from './CardFlow';
import { type Action, BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';

const DURABILITY = 21235;
const ALLIANCE = 21183;
const IS_DONE = 21172;
const DONE_IN = 21168;
const FALLS_IN = 21169;
const GAINS = 21170;
const LOSES = 21171;
const GONE_IN = 21204;

const HELP = 20411;
const BUILD = 54215;
const GARRISON = 21173;
const REPAIR = 21174;
const DEMOLISH = 54194;
const SCOUT = 20400;
const ATTACK = 20401;
const RALLY = 20402;

export class WorldGangBuildInfoPanel extends ObjectCard<UI_WorldGangBuildInfoPanel> {
  static {
    this.register(UI_WorldGangBuildInfoPanel);
  }

  protected override readonly goesWithObject = true;

  protected override prepare(): void {
    this.view.comInfo.txtTitle.text = LMgr.TN(DURABILITY);
  }

  protected override lines(): Line[] {
    const { hpBar, txtDesc, txtSpeed, txtDeleteTime } = this.view.comInfo;
    return [[hpBar], [txtDesc, txtSpeed], [txtDeleteTime]];
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e99999, this.count);
    this.listen(e.e20051, (id) => {
      if (id === this.unitId) this.hiddenSelf();
    });
  }

  private rowOf = ({ cfgID }: WorldMapUnitData) => csvMgr.getDataById('GangBuild', cfgID);

  private pointsOf(unit: WorldMapUnitData): BuildPoints | null {
    const info = buildInfoOf(unit);
    return info && buildPoints(info, this.rowOf(unit)?.BuildValue || undefined);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const info = buildInfoOf(unit);
    const points = this.pointsOf(unit);
    if (hasOwnCard(unit) && info?.BGood) {
      this.hiddenSelf();
      CGame.dispatchEvent(e.e20036, unit.xTile, unit.yTile);
      return;
    }
    comInfo.txtName.text = CMapData.it().getCfgTypeName(unit.type, unit.cfgID);
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    comInfo.txtGangName.text = LMgr.Targs(ALLIANCE, unit.gangName);
    comInfo.imgLoader.url = buildingPicture(unit);
    comInfo.UnitStatue.isOn = (info?.Check ?? 0) > 0;
    this.showActions(...this.actionsFor(unit, points));
    this.count();
  }

  private count(): void {
    const { unit } = this;
    const { hpBar, txtDesc, txtSpeed, txtDeleteTime } = this.view.comInfo;
    const points = unit && this.pointsOf(unit);
    if (!points) return;
    const { now, most, isDone, speed, left } = points;
    hpBar.max = most;
    hpBar.value = now;
    hpBar.titleStr.text = `${Math.floor(now)}/${most}`;
    const time = CGame.time.formatSec(left);
    const end = LMgr.Targs(speed > 0 ? DONE_IN : FALLS_IN, time);
    txtDesc.text = speed !== 0 ? end : isDone ? LMgr.TN(IS_DONE) : '';
    txtSpeed.text = speed === 0 ? '' : LMgr.Targs(speed > 0 ? GAINS : LOSES, Math.abs(speed));
    const gone = buildInfoOf(unit)?.Check ?? 0;
    txtDeleteTime.text =
      gone > 0 ? LMgr.Targs(GONE_IN, CGame.time.formatSec(CGame.time.getLastSec(gone))) : '';
  }

  // ---- taps ------------------------------------------------------------------------------------------------------

  private actionsFor(unit: WorldMapUnitData, points: BuildPoints | null): (Action | null)[] {
    const relation = relationTo(unit);
    if (relation === Relation.Foreign) return this.warActions(unit);
    const details: Action = [BLUE, DETAILS, this.opens('WorldGangBuildInfoMorePanel', [this.unitId], true)];
    const help = (): void =>
      march(unit, [checks.hasTroops, checks.hasSlot, checks.mayFight], () =>
        this.plan(Kind.TYPE_32_GangBuildHelp, unit),
      );
    if (relation === Relation.Held) return [details, [BLUE, HELP, help]];
    const tearDown = (): void => demolish(unit, () => this.hiddenSelf());
    return [
      details,
      [...this.helpLook(unit, points), help],
      App.F.IsUnionManageUser() ? [RED, DEMOLISH, tearDown, !buildInfoOf(unit)?.Check] : null,
    ];
  }

  /** What an army would do there. */
  private helpLook(unit: WorldMapUnitData, points: BuildPoints | null): [color: Action[0], title: TextKey] {
    if (!points || points.speed < 0) return [BLUE, HELP];
    if (points.now >= points.most) return [BLUE, GARRISON];
    return buildInfoOf(unit)?.BGood ? [BLUE, REPAIR] : [YELLOW, BUILD];
  }

  private warActions(unit: WorldMapUnitData): Action[] {
    const storm = (): void => this.plan(Kind.TYPE_33_GangBuildBattle, unit);
    return [
      [BLUE, SCOUT, () => this.scout(unit, checks.hasSlot)],
      [RED, ATTACK, () => this.attack(unit, [checks.hasTroops, checks.hasSlot], storm)],
      [
        RED,
        RALLY,
        this.rally(
          Kind.TYPE_34_GangBuildGroup,
          ...[checks.hasTroops, checks.hasAlliance, checks.hasSlot, checks.leadsNoRally()],
        ),
      ],
    ];
  }
}
