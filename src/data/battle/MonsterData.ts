// The enemies' line-ups: heroes with their skills, troops and what strengthens them, and a divine beast.
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { storeOf } from '../stores';

type Slot = readonly number[];

export interface LineUp {
  sortHero: readonly Slot[];
  sortArms: readonly ItemPair[];
  sortArmAdd: readonly ItemPair[];
  sortAddPart: readonly ItemPair[];
  sortHeroData: { heroId: number; heroLv: number; heroStar: number; cfg: Row<'Hero'> | null }[];
  /** Four for each hero; 0 and 0 where he has none. */
  sortHeroSkillData: { skillId: number; skillLv: number }[][];
  godBeastID: number;
  godBeastLev: number;
}

type Skill = LineUp['sortHeroSkillData'][number][number];

const NO_SKILL: Skill = { skillId: 0, skillLv: 0 };
const FURTHER_SKILLS = [3, 4, 5];

const heroOf = ([id = 0]: Slot): Row<'Hero'> | null => (id > 0 ? csvMgr.getDataById('Hero', id) : null);

function skillsOf(slot: Slot): Skill[] {
  const [own = 0] = listCell<number>(heroOf(slot)?.SkillId);
  const further = FURTHER_SKILLS.map((place) => {
    const id = slot[place] ?? 0;
    const row = id > 0 ? csvMgr.getDataById('HeroSkillLevel', id) : null;
    return row ? { skillId: row.SkillId, skillLv: row.Level } : NO_SKILL;
  });
  return [own > 0 ? { skillId: own, skillLv: 1 } : NO_SKILL, ...further];
}

function lineUp({ Hero, Arms, ArmAdd, AddPart, GodBeast }: Row<'Monster'>): LineUp {
  const slots = listCell<Slot>(Hero);
  const beast = listCell<number>(GodBeast);
  const [godBeastID = 0, godBeastLev = 0] = beast.length >= 2 ? beast : [];
  return {
    sortHero: slots,
    sortArms: listCell(Arms),
    sortArmAdd: listCell(ArmAdd),
    sortAddPart: listCell(AddPart),
    sortHeroData: slots.map((slot) => {
      const [heroId = 0, heroLv = 0, heroStar = 0] = slot;
      return { heroId, heroLv, heroStar, cfg: heroOf(slot) };
    }),
    sortHeroSkillData: slots.map(skillsOf),
    godBeastID,
    godBeastLev,
  };
}

const lineUps = fromTable('Monster', new Map<number, LineUp>(), ({ list }) => {
  return new Map(list.map((row) => [row.Id, lineUp(row)]));
});

export class MonsterData {
  static it(): MonsterData {
    return storeOf(MonsterData);
  }

  getMonsterIdData(id: number | string): LineUp | null {
    return lineUps().get(Number(id)) ?? null;
  }
}
