// The player's talents, in trees of which one is chosen for marches and one for the city's defence, and his skills.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { QDictionary } from '#core/runtime/QDictionary';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { GodBeastSkillInfo } from '#data/beasts/GodBeastSkillInfo';
import {
  type GameReplies,
  type PlayerBuff,
  type PlayerBuffObj,
  type PlayerCollege,
  PlayerCollegeSelType,
  type PlayerCollegeTree,
  type Received,
} from '#protocol/index';
import { FunOpenType } from '#types/features';
import { FunOpen } from '../progress/FunOpen';
import { PlayerCollegeCellInfo } from './PlayerCollegeCellInfo';
import { PlayerSkillCellInfo } from './PlayerSkillCellInfo';
import { PlayerTalentTree } from './PlayerTalentTree';
import { skillTalents } from './skillTalents';

/** "{0} → {1}" */
const NEXT_LEVEL = 20972;

export class PlayerCollegeData {
  private readonly trees: PlayerTalentTree[];
  private points = 0;
  private marchTree: number;
  private defenceTree: number;
  private readonly buffs = new QDictionary<PlayerBuffObj>();
  /** By talent; a skill stays here when it has ended. */
  private readonly skills = new QDictionary<PlayerSkillCellInfo>();

  constructor(talents?: PlayerCollege | null, buffs?: PlayerBuff | null) {
    this.trees = (talents?.Arr ?? []).map((tree, index) => new PlayerTalentTree(index, tree));
    const [march = 0, defence = 0] = talents?.SelArr ?? [];
    this.marchTree = Number(march);
    this.defenceTree = Number(defence);
    for (const buff of Object.values(buffs?.List ?? {})) this.updatePlayerSkillInfo(buff);
  }

  // ---- changes -----------------------------------------------------------------------------------------------------

  /** The role's level gives points to every tree. */
  updateTotalTalentPoint(): void {
    const level = csvMgr.find('Identity')?.byId[App.P.getRoleLev()];
    this.points = level?.PlayerCollegePoint ?? 0;
  }

  updateTalentCollege({ Idx = 0, UsePoint = 0, Obj }: Received<GameReplies['S2C_PlayerCollegeLearn']>): void {
    const tree = this.getTalentTree(Idx);
    if (!tree) return;
    tree.usePoint = UsePoint;
    if (Obj) tree.updateCollegeInfo(Obj.CId, Obj.Lv);
  }

  /** Answers its index. */
  addTalentTree(tree: PlayerCollegeTree): number {
    return this.trees.push(new PlayerTalentTree(this.trees.length, tree)) - 1;
  }

  updateTalentTree(index: number, tree: PlayerCollegeTree): void {
    if (this.getTalentTree(index)) this.trees[index] = new PlayerTalentTree(index, tree);
  }

  updateTalentName(index: number, name: string): void {
    const tree = this.getTalentTree(index);
    if (tree) tree.talentName = name;
  }

  updateCurrentTalentIdx(type: PlayerCollegeSelType, index: number): void {
    if (type === PlayerCollegeSelType._0) this.marchTree = index;
    else if (type === PlayerCollegeSelType._1) this.defenceTree = index;
  }

  updatePlayerSkillInfo(buff: PlayerBuffObj): void {
    this.buffs.set(buff.CId, buff);
    const skill = new PlayerSkillCellInfo(buff.CId, buff.KeepTime, buff.CDTime, 1);
    this.skills.set(skill.collegeID, skill);
  }

  clearPlayerSkillInfo(buffId: number): void {
    this.buffs.remove(buffId);
    this.skills.get(skillTalents().get(Number(buffId))?.Id)?.cleanTime();
  }

  // ---- trees -------------------------------------------------------------------------------------------------------

  get totalPoint(): number {
    return this.points;
  }

  get defaultTalentIdx(): number {
    return this.marchTree;
  }

  get cityDefineTalentIdx(): number {
    return this.defenceTree;
  }

  getTotalTalentCount(): number {
    return this.trees.length;
  }

  getTalentTree(index: number): PlayerTalentTree | null {
    return this.trees[index] ?? null;
  }

  getDefaultTalentInfo(): PlayerTalentTree | null {
    return this.getTalentTree(this.marchTree);
  }

  getCityDefineTalentInfo(): PlayerTalentTree | null {
    return this.getTalentTree(this.defenceTree) ?? this.getDefaultTalentInfo();
  }

  getTalentCollege(tree: number, id: number): PlayerCollegeCellInfo | null {
    return this.getTalentTree(tree)?.getCollegeByID(id) ?? null;
  }

  getTalentCollegeLevel(tree: number, id: number): number {
    return this.getTalentCollege(tree, id)?.level ?? 0;
  }

  /** One of the talents before it must be complete in the same tree. */
  getCollegeIsUnlock(tree: number, id: number): boolean {
    if (this.getTalentCollege(tree, id)) return true;
    const row = csvMgr.getDataById('PlayerCollege', id);
    if (!row) return false;
    const before = listCell<number>(row.OpenLimit);
    return (
      before.length === 0 || before.some((other) => this.getTalentCollege(tree, other)?.isComplete === true)
    );
  }

  /** What the talent gives, and what it would at the next level. */
  getCollegeAttribInfo(tree: number, id: number, showNext = true): string {
    const talent = this.getTalentCollege(tree, id) ?? new PlayerCollegeCellInfo(id, 0);
    const now = talent.getAttribString();
    return showNext && talent.level < talent.maxLevel
      ? LMgr.Targs(NEXT_LEVEL, now, talent.getAttribString(talent.level + 1))
      : now;
  }

  // ---- skills ------------------------------------------------------------------------------------------------------

  getPlayerBuffByID(buffId: number): PlayerBuffObj | null {
    return this.buffs.get(buffId);
  }

  /** Those of a tree, the learned ones first. */
  getTalentSkills(tree: number): PlayerSkillCellInfo[] {
    const skills = [...skillTalents()].map(([buffId, row]) => {
      const { KeepTime = 0, CDTime = 0 } = this.buffs.get(buffId) ?? {};
      const level = this.getTalentCollegeLevel(tree, row.Id);
      return new PlayerSkillCellInfo(buffId, KeepTime, CDTime, level);
    });
    return skills.sort((a, b) => b.collegeLevel - a.collegeLevel);
  }

  /** Skills for battles that are at work. */
  getRunSkills(): PlayerSkillCellInfo[] {
    return this.skills.values.filter((skill) => skill.IsRunSkill() && skill.IsPlayerBattleCollege());
  }

  getAllGodBeastSkills(): GodBeastSkillInfo[] {
    return (csvMgr.getCsvDataArray('GodBeast') ?? []).flatMap(({ Id, UseSkill }) => {
      const buffId = csvMgr.getDataById('GodBeastSkill', UseSkill)?.PlayerBuff ?? 0;
      if (!(buffId > 0)) return [];
      const isUnlocked = App.P.getGodBeastData().getGodBeastSkillUnlockedFlag(Id);
      const skill = new GodBeastSkillInfo(Id, UseSkill, isUnlocked);
      const buff = this.buffs.get(buffId);
      if (buff) skill.setTime(buff.KeepTime, buff.CDTime);
      return [skill];
    });
  }

  // ---- red points --------------------------------------------------------------------------------------------------

  /** The tree has points left. */
  getTalentRedHotFlag(index: number): boolean {
    const tree = this.getTalentTree(index);
    return tree !== null && tree.usePoint < this.points;
  }

  IsShowRedHotFlag(): boolean {
    if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1025)) return false;
    return this.trees.some((_, index) => this.getTalentRedHotFlag(index));
  }
}
