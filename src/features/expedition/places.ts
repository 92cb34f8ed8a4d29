// How chapters and checkpoints are called.
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { ExpeditionData } from '#data/expedition/ExpeditionData';

/** A chapter bears the name of its last checkpoint. */
export function chapterName(chapter: number): string {
  const last = ExpeditionData.it().getCheckPointData(chapter)?.sortChapterData;
  return last ? LMgr.TC(last.expeditionCfg.Name) : '';
}

/** "Bluestone Pass 1-7" */
const placeName = (name: string, chapter: number | string, stage: number | string): string =>
  `${name} ${chapter}-${stage}`;

export const checkpointName = ({ Name, Chapter, Stage }: Row<'Expedition'>): string =>
  placeName(LMgr.TC(Name), Chapter, Stage);

/** Where the player fights next. */
export function nextPlace(): string {
  const { curFightChapterId: chapter, curFightCheckPointId: stage } = ExpeditionData.it().getCurFightData();
  return placeName(chapterName(chapter), chapter, stage);
}
