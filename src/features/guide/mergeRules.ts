// Whether what came of a merge is what a step asks for.
import { csvMgr } from '#core/tables/csvMgr';
import type { GuideStep } from '#data/guide/GuideStep';
import { MapObjType } from '#protocol/index';
import { GuideActType } from '#types/guide';

interface Merged {
  Type: MapObjType;
  CId: number;
}

/** Up to here a number is a kind of object, above it a row. */
const LAST_KIND = 100;

type Rule = (merged: Merged, row: number) => boolean;

const nextOf = (table: 'Arms' | 'Build', row: number): number => csvMgr.getDataById(table, row)?.NextId ?? 0;
const kindOf = (row: number): number | undefined => csvMgr.getDataById('Arms', row)?.Type;

const RULES: { readonly [Type in GuideActType]?: Rule } = {
  [GuideActType.TYPE_DRAG_ARMY]: ({ Type, CId }, row) =>
    Type === MapObjType.Arm && kindOf(CId) === kindOf(row),
  [GuideActType.TYPE_DRAG_BUILD]: ({ CId }, row) => CId === nextOf('Build', row),
  [GuideActType.TYPE_COMP_ARMY]: ({ CId }, row) => CId === nextOf('Arms', row),
  [GuideActType.TYPE_COMP_BUILD]: ({ CId }, row) => CId === nextOf('Build', row),
};

/** `target`: of a guide to a task. */
export function isMergedFor(
  { Type, BuildType }: GuideStep,
  target: number,
  merged: readonly Merged[],
): boolean {
  const rule = RULES[Type];
  if (!rule) return false;
  const isOfStep = Type === GuideActType.TYPE_DRAG_ARMY || Type === GuideActType.TYPE_DRAG_BUILD;
  const wanted = isOfStep ? BuildType : target;
  return merged.some((one) => (wanted <= LAST_KIND ? one.Type === wanted : rule(one, wanted)));
}
