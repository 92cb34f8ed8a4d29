// A member whose city the ruins attack calls his alliance, at most once a minute.
import { App } from '#core/hub/App';
import { NO_ALLIANCE } from '#core/language/commonTexts';
import { ChatMgr } from '#data/chat/ChatMgr';
import { tell } from '#data/tell';
import { now } from '#engine/index';
import { ownCity } from '#map/data/ownCity';
import { SysMsgId } from '#protocol/index';

const LOST = 20884;
const CALLED = 20881;
const TOO_SOON = 20880;
/** ms */
const PAUSE = 60_000;

interface Habits {
  /** Who can't be helped has to wait as well. */
  countsRefusals?: boolean;
  /** Seconds that the player is told beyond those that are left. */
  reserve?: number;
}

export class HelpCall {
  private calledAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly habits: Habits = {}) {}

  send(): void {
    const { countsRefusals = false, reserve = 0 } = this.habits;
    const wait = this.calledAt + PAUSE - now();
    if (wait > 0) {
      tell(TOO_SOON, Math.ceil(wait / 1000) + reserve);
      return;
    }
    const refusal = App.P.getRuinsData().IsDead() ? LOST : App.F.getHasFamily() ? 0 : NO_ALLIANCE;
    // The chat takes no two messages at once: what didn't go out isn't waited for.
    const isOut = refusal ? countsRefusals : this.callOut();
    if (isOut) this.calledAt = now();
    if (refusal) tell(refusal);
    else if (isOut) tell(CALLED, PAUSE / 1000);
  }

  private callOut(): boolean {
    const { xTile, yTile } = ownCity.selfInfo;
    const told = [String(xTile), String(yTile), App.P.getName()];
    return ChatMgr.it().C2SChatShare(SysMsgId.RuinsProbe, told);
  }
}
