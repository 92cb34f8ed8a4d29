// Battles that the client fights: both sides and a token, and what comes of it. Each token counts once.
import type { ById } from '#protocol/common';
import type { ChapterObj } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { cityTables } from '../../../../content/city/tables';
import type { Answers, Push } from '../../answers';
import { beginFight, endFight, guardsOf, REFUSED, sideOf } from '../../battle/fights';
import { bedWounded, hasInfirmary } from '../../city/healing';
import { attributesUnder } from '../../heroes/gains';
import { heroOf, leads } from '../../heroes/rank';
import type { Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { hasTroops, inState, isOut } from '../../world/armies';
import { secondsFor } from '../../world/ways';
import { reveal } from '../city/areas';

const monsterOf = (stage: number): number =>
  Number(cityTables.ChapterStage.find(({ Id }) => Id === stage)?.Arms ?? 0);

const stagesOf = (chapter: number): readonly number[] =>
  cityTables.Chapter.find(({ Id }) => Id === chapter)?.Stage ?? [];

const chapterOf = ({ user }: Player, id: number): ChapterObj | undefined => user.Chapter.List?.[id];

/** The next stage waits, or the area is free. */
function advance(player: Player, chapter: ChapterObj, push: Push): void {
  const stages = stagesOf(chapter.CId);
  const stage = cityTables.ChapterStage.find(({ Id }) => Id === stages[chapter.Stage]);
  earn(player, pairsOf(stage?.Award), push);
  chapter.Stage++;
  if (chapter.Stage < stages.length) {
    push('S2C_ChapterUp', { ChapterObj: chapter });
    return;
  }
  delete player.user.Chapter.List?.[chapter.CId];
  push('S2C_ChapterDel', { CId: chapter.CId });
  reveal(player, chapter.CId, push);
}

/** Soldiers who go on a march without heroes, and those whom each hero leads beside them. */
export const capacityOf = (player: Player, heroes: readonly number[]): number =>
  heroes
    .flatMap((id) => heroOf(player, id) ?? [])
    .reduce((sum, hero) => sum + leads(hero), player.user.Attr.MarchNum ?? 0);

/** Who fell is carried home and to bed; without an infirmary they get up by themselves. */
function carryHome(player: Player, lost: ById<number>, push: Push): void {
  if (!hasInfirmary(player)) return;
  const fallen = Object.entries(lost).flatMap(([row, amount]) =>
    inState(player, Number(row), ArmState.Standby).slice(0, amount),
  );
  for (const unit of fallen) unit.ArmState = ArmState.Hurt;
  if (fallen.length > 0) push('S2C_MCUp', { List: fallen });
  bedWounded(player, push);
}

export const answers: Answers = {
  C2S_ScreenWord: (_player, { Text, Flag }) => ({ Ret: Text.trim() ? 1 : 0, Text, Flag }),

  /** Who is out leads no march, but has his place in defences and teams for later: these go nowhere yet. */
  C2S_PlanNum(player, { CIds, GodId, Flag, Pos }) {
    const home = player.user.WorldMap.Obj?.Pos;
    const goal = Pos && Pos.X >= 0 ? Pos : null;
    const leaders = goal ? CIds.filter((id) => !isOut(player, id)) : CIds;
    const speed = attributesUnder(player, leaders, [GodId]).MarchSpeed;
    const Sec = home && goal ? secondsFor(home, goal, speed) : 0;
    return { Ret: 1, CIds, Num: capacityOf(player, leaders), Flag, Sec };
  },

  C2S_ChapterBattleEx(player, { CId, Info }) {
    const chapter = chapterOf(player, CId);
    const stage = chapter && stagesOf(CId)[chapter.Stage];
    if (!stage || !hasTroops(player, Info)) return REFUSED;
    return beginFight(player, 'chapter', CId, sideOf(player, Info), guardsOf(monsterOf(stage)));
  },

  C2S_ChapterBattleRet(player, { BattleToken, CId, Win, Loss = {} }, push) {
    return endFight(player, 'chapter', BattleToken, { Ret: 0, Win: false }, (area) => {
      const chapter = chapterOf(player, area);
      if (!chapter || area !== CId) return { Ret: 0, Win: false };
      carryHome(player, Loss, push);
      if (Win) advance(player, chapter, push);
      return { Ret: 1, Win };
    });
  },
};
