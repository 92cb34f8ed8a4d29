// Visits to other cities: how often one was helped, and where the player has helped during this visit.
import { Global } from '#core/config/Global';
import type { Visit } from '#protocol/index';

let visit: Visit | null = null;
const helped = new Set<string>();

export const visits = {
  setVisitData(record: Visit | undefined): void {
    visit = record ?? null;
  },

  /** In another city buildings may go by the same ids. */
  beginVisit(): void {
    helped.clear();
  },

  addVisitUnit(id: string): void {
    helped.add(id);
  },

  IsVisitTouched: (id: string): boolean => helped.has(id),

  /** The player leaves the world for a visit only: the server's word on it leads nowhere. */
  hasLeftWorld: false,

  cleanVisits(): void {
    visit = null;
    visits.hasLeftWorld = false;
    helped.clear();
  },

  /** Gifts that the player can still take in other cities today. */
  getVisitMainCityAwardLastNum: (): number =>
    Math.max(0, Global.it().getVisitAwardNum() - (visit?.VisitAwardNum ?? 0)),
};
