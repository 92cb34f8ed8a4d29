// One of the player's trees of talents.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import type { PlayerCollegeTree } from '#protocol/index';
import { PlayerCollegeCellInfo } from './PlayerCollegeCellInfo';

/** Of a tree that the player hasn't named. */
const NAME = 22077;

export class PlayerTalentTree {
  usePoint: number;
  private name: string;
  private readonly talents = new Map<number, PlayerCollegeCellInfo>();
  /** Levels of each branch, and the branch with the most. */
  private branches = new Map<number, number>();
  private mainBranch = 0;

  constructor(
    readonly talentIndex: number,
    { Name = '', UsePoint = 0, List = {} }: Partial<PlayerCollegeTree>,
  ) {
    this.name = Name;
    this.usePoint = UsePoint;
    for (const { CId, Lv } of Object.values(List)) this.set(CId, Lv);
    this.syncCurrentType();
  }

  get talentName(): string {
    return !this.name || this.name === Global.it().getTalentBaseName() ? LMgr.TN(NAME) : this.name;
  }

  set talentName(name: string) {
    this.name = name;
  }

  /** The branch by which windows show the tree; 0 while nothing is learned. */
  get viewType(): number {
    return this.mainBranch;
  }

  getCollegeByID(id: number): PlayerCollegeCellInfo | null {
    return this.talents.get(Number(id)) ?? null;
  }

  getUsePointByType(branch: number): number {
    return this.branches.get(branch) ?? 0;
  }

  updateCollegeInfo(id: number, level: number): void {
    this.set(id, level);
    this.syncCurrentType();
  }

  private set(id: number, level: number): void {
    this.talents.set(Number(id), new PlayerCollegeCellInfo(Number(id), Number(level)));
  }

  /** Also once the tables have come. Of branches with as many levels the first counts. */
  syncCurrentType(): void {
    this.branches = new Map();
    for (const { type, level } of this.talents.values())
      this.branches.set(type, this.getUsePointByType(type) + level);
    const known = [...this.branches].filter(([type]) => type > 0);
    const [first] = known.sort(([a, levelsOfA], [b, levelsOfB]) => levelsOfB - levelsOfA || a - b);
    this.mainBranch = first?.[0] ?? 0;
  }
}
