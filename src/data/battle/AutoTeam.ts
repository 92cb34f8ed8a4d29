// One team that fights on its own, and what would stop it.
import { App } from '#core/hub/App';
import type { AutoMonster, AutoMonsterComSet, AutoMonsterSet, BattleInfo, Time } from '#protocol/index';

type Settings = AutoMonsterSet | AutoMonsterComSet;

/** His heroes and troops are at home. A hero that the player no longer has stops nobody. */
function isReady({ Hero = [], Plan = [] }: BattleInfo): boolean {
  const heroes = App.P.getHeroData();
  return (
    Hero.every(({ CId }) => heroes.getDataByID(CId)?.IsFree() ?? true) &&
    Plan.every(({ CId, Num }) => (App.M?.getArmyFreeAmount(CId) ?? 0) >= Num)
  );
}

export class AutoTeam<Options extends Settings> {
  isOn = false;
  info: BattleInfo | null = null;
  settings: Options | null = null;
  marchId = '';
  /** The most troops that its heroes lead. */
  capacity = 0;

  update(team: AutoMonster<Options>): void {
    this.isOn = team.Open === 1;
    this.info = team.Info ?? null;
    this.settings = team.Set ?? null;
    this.marchId = team.MarchId ?? '';
  }

  setBattles(fought: number): void {
    if (this.settings) this.settings.Num = fought;
  }

  get isMarching(): boolean {
    return this.marchId !== '';
  }

  /** Also for whoever may not send it out any more: he can still call it off. */
  get isRunning(): boolean {
    return this.isOn && this.settings !== null;
  }

  get end(): Time {
    return (this.isRunning && this.settings?.Time) || 0;
  }

  get fits(): boolean {
    return this.capacity >= App.U.getBattleInfoArmCount(this.info);
  }

  /** Everybody is at home, and the heroes can lead them all. */
  get canSetOut(): boolean {
    return this.info !== null && isReady(this.info) && this.fits;
  }

  /** The two heroes and the beast whose capacity the server tells. */
  get leaders(): [heroes: [number, number], beast: number] | null {
    if (!this.info) return null;
    const [first, second] = this.info.Hero ?? [];
    return [[first?.CId ?? 0, second?.CId ?? 0], this.info.GodId ?? 0];
  }

  /** It has fought enough, or can't set out. */
  get isStuck(): boolean {
    const { MNum = 0, Num = 0 } = this.settings ?? {};
    if (MNum > 0 && MNum <= Num) return true;
    if (this.isMarching || !this.info) return false;
    return !this.canSetOut;
  }
}
