// What lower layers ask of wars for cities and the throne.
import type { MCData } from '#data/famousCities/MCData';

declare module '../ports' {
  interface Ports {
    MCData: MCData;
    MingChenMgr: { sendQueryMCApply(): unknown; sendQueryCityAward(cities: number[]): unknown };
    EmperorData: {
      getIsKuaFuGoFight(showTip: boolean): boolean;
      readonly emperorOpenActivity: { readonly isOpen: boolean };
    };
  }
}
