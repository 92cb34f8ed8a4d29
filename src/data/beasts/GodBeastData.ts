// The player's divine beasts and the altar at which they hatch.
import { CGame } from '#core/hub/CGame';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { changed, counted } from '#data/counted';
import { getTotalAmount } from '#data/items/amounts';
import { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import type { GodBeast, GodBeastObj, GodBeastType, ItemPair } from '#protocol/index';
import { e } from '#types/events';

export class GodBeastData {
  private readonly beasts = new QDictionary<GodBeastObj>();
  private altar: GodBeast | null = null;

  constructor(record: GodBeast | undefined) {
    if (record) this.updateData(record);
  }

  static getGodBeastLevelId(beastId: number, level: number): number {
    return beastId * 1000 + level;
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  updateData(record: GodBeast): void {
    const isBuiltNow = this.altar !== null && this.altar.State !== record.State;
    this.altar = record;
    for (const beast of Object.values(record.List ?? {})) this.updateGodBeastObjInfo(beast);
    if (isBuiltNow) CGame.dispatchEvent(e.e29001);
  }

  updateGodBeastObjInfo(beast: GodBeastObj | null | undefined): void {
    if (!beast) return;
    this.beasts.set(beast.CId, beast);
    changed('beasts');
  }

  /** How much of each material has been brought. */
  updateItems(amounts: number[]): void {
    this.altar ??= { Item: [0, 0], Lock: 0, State: 0, ViewId: 0 };
    this.altar.Item = amounts;
  }

  updateViewInfo(beastId: number): void {
    if (this.altar) this.altar.ViewId = beastId;
  }

  // ---- the altar ---------------------------------------------------------------------------------------------------

  /** The beast that stands there. */
  get viewId(): number {
    return this.altar?.ViewId ?? 0;
  }

  get IsUnLocked(): boolean {
    return this.altar?.Lock === 1;
  }

  get IsComplete(): boolean {
    return this.altar?.State === 1;
  }

  getBuildItemCount(material: number): number {
    return this.altar?.Item?.[material] ?? 0;
  }

  // ---- beasts ------------------------------------------------------------------------------------------------------

  /** Hatching ones too. */
  getData(id: number): GodBeastObj | null {
    return this.beasts.get(id);
  }

  private hatched(id: number): GodBeastObj | null {
    const beast = this.getData(id);
    return beast && isHatched(beast) ? beast : null;
  }

  /** Hatched ones; type 0 is every type. */
  getGodBeastList(type: GodBeastType = 0): GodBeastObj[] {
    return this.beasts.values.filter((beast) => isHatched(beast) && (type === 0 || beast.Type === type));
  }

  getGodBeastUnlockedFlag(id: number): boolean {
    return this.hatched(id) !== null;
  }

  getGodBeastSkillUnlockedFlag(id: number): boolean {
    const beast = this.hatched(id);
    const skill = csvMgr.getCsvData('GodBeastSkill')?.[rowOf(id)?.UseSkill ?? ''];
    return beast !== null && skill !== undefined && skill.Level <= beast.Lv;
  }

  getGodBeastIsMaxLevel(id: number): boolean {
    const beast = this.getData(id);
    return beast !== null && !levelRow(id, beast.Lv + 1);
  }

  getGodBeastForce(id: number): number {
    const beast = this.getData(id);
    return beast ? (levelRow(id, beast.Lv)?.Power ?? 0) : 0;
  }

  /** At the beast's own level, or at the given one. Not `all`: what is unlocked then. */
  getGodBeastAttrib(id: number, level = 0, all = true): GodBeastAttribData[] {
    const at = level > 0 ? level : (this.getData(id)?.Lv ?? 0);
    const skills = listCell<number>(rowOf(id)?.SkillArr).map((skill) => new GodBeastAttribData(skill, at));
    return skills.filter(({ unlockLevel }) => all || unlockLevel <= at);
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  /** A beast can be fed for free. */
  IsCanFreeUpgrade(): boolean {
    return this.beasts.values.some((beast) => beast.FreeNum <= 0 && isHatched(beast));
  }

  IsHasRedFlag(id: number): boolean {
    const beast = this.hatched(id);
    return beast !== null && beast.FreeNum <= 0;
  }

  /** A beast could be hatched without cash. */
  readonly IsHasUnlocked = counted(['beasts', 'tokens', 'items'], () =>
    (csvMgr.getCsvDataArray('GodBeast') ?? []).some((row) => !this.getData(row.Id) && this.isFree(row)),
  );

  private isFree({ HatchCost, HatchCostCash, HatchLimit, HatchLimitCash }: Row<'GodBeast'>): boolean {
    const [cost] = listCell<ItemPair>(HatchCost);
    const [price = 0] = listCell<number>(HatchCostCash);
    if (cost && price > 0 && getTotalAmount(cost[0]) < cost[1]) return false;
    const [other = 0, level = 0] = listCell<number>(HatchLimit);
    return !(other > 0 && HatchLimitCash > 0 && (this.getData(other)?.Lv ?? 0) < level);
  }
}

const isHatched = ({ Time }: GodBeastObj): boolean => CGame.time.getLastSec(Time) === 0;
const rowOf = (id: number): Row<'GodBeast'> | undefined => csvMgr.getCsvData('GodBeast')?.[id];
const levelRow = (id: number, level: number) =>
  csvMgr.getCsvData('GodBeastLevel')?.[GodBeastData.getGodBeastLevelId(id, level)];
