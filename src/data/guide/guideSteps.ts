// Finds the steps of the tutorial by their place: somebody asks for them at each touch.
import { fromTable } from '#core/tables/fromTable';
import { GuideType } from '#types/guide';
import type { GuideStep } from './GuideStep';

/** What a guide of each kind is about, where it isn't chosen by its node. */
const SUBJECTS: { readonly [Kind in GuideType]?: 'Value' | 'PlotTask' } = {
  [GuideType.GUIDE_TYPE_TASK_COMPLETE]: 'PlotTask',
  [GuideType.GUIDE_TYPE_MAP_UNLOCK]: 'Value',
  [GuideType.GUIDE_TYPE_TILE_UNLOCK]: 'Value',
  [GuideType.GUIDE_TYPE_CITY_LEVEL_UP]: 'PlotTask',
};

const STEPS = 1000;
const NODES = 100_000;
const placeOf = (kind: GuideType, node: number, step: number): number => (kind * NODES + node) * STEPS + step;
const subjectKey = (kind: GuideType, subject: number): number => kind * NODES * STEPS + subject;

const none = { all: [] as readonly GuideStep[], byId: new Map(), byPlace: new Map(), bySubject: new Map() };

const steps = fromTable('Guide', none, ({ inOrder }) => {
  const all = inOrder as readonly GuideStep[];
  const byPlace = new Map<number, GuideStep>();
  const bySubject = new Map<number, GuideStep>();
  for (const step of all) {
    const { GuideType: kind, NodeIndex, Step } = step;
    const place = placeOf(kind, NodeIndex, Step);
    if (!byPlace.has(place)) byPlace.set(place, step);
    const column = SUBJECTS[kind];
    const subject = column && subjectKey(kind, step[column]);
    if (subject !== undefined && Step === 1 && !bySubject.has(subject)) bySubject.set(subject, step);
  }
  return { all, byId: new Map(all.map((step) => [step.Id, step])), byPlace, bySubject };
});

export const guideSteps = {
  byId: (id: number): GuideStep | null => steps().byId.get(id) ?? null,

  at: (kind: GuideType, node: number, step: number): GuideStep | null =>
    steps().byPlace.get(placeOf(kind, node, step)) ?? null,

  /** The first step of the guide about a task, an area or a feature. */
  about: (kind: GuideType, subject: number): GuideStep | null =>
    steps().bySubject.get(subjectKey(kind, subject)) ?? null,

  /** By rising id. */
  ofKind: (kind: GuideType): GuideStep[] => steps().all.filter((step) => step.GuideType === kind),
};
