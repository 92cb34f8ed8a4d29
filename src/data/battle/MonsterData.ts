// The enemies' line-ups: heroes with their skills, troops and what strengthens them, and a divine beast.
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { MonsterData as LineUp } from '../records/storeRecords';
import { storeOf } from '../stores';

type Slot = readonly number[];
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

function lineUp({ Hero, Arms, ArmAdd, AddPart, GodBeast }: Row<'Monster'>): LineUp<Row<'Hero'> | null> {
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

const lineUps = fromTable('Monster', new Map<number, LineUp<Row<'Hero'> | null>>(), ({ list }) => {
  return new Map(list.map((row) => [row.Id, lineUp(row)]));
});

export class MonsterData {
  static it(): MonsterData {
    return storeOf(MonsterData);
  }

  getMonsterIdData(id: number | string): LineUp<Row<'Hero'> | null> | null {
    return lineUps().get(Number(id)) ?? null;
  }
}
