// Asking each other for help.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { playerText } from '#core/language/playerText';
import { Net } from '#core/net/Net';
import type { GHelp } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { tell } from '../../tell';

/** "{0} has helped you" */
const HELPED_YOU = 'alliance.helpedYou';

export const helps = {
  handlers: {
    S2C_GangHelpList({ Ret, HelpMap }) {
      if (Ret !== 1) return;
      App.F.setGangHelpMaps(HelpMap);
      tellHelp();
    },
    S2C_NGangHelpInfo({ Help }) {
      if (Help) App.F.setGangHelp(Help);
      tellHelp();
    },
    S2C_GangSendHelp({ Ret, Help }) {
      if (Ret !== 1 || !Help) return;
      App.F.setGangHelp(Help);
      tellHelp();
    },
    S2C_GangSupplyHelp({ Ret, Award = [] }) {
      if (Ret === 1) App.U.tipIconAc(Award);
      Net.ask('C2S_GangHelpList', {});
    },
    S2C_GangRecHelp: () => Net.ask('C2S_GangHelpList', {}),
    S2C_NGangHelpWhoHelp: ({ Name = '' }) => tell(HELPED_YOU, playerText(Name)),
  },
  requests: {
    sendC2S_GangHelpList(): void {
      Net.ask('C2S_GangHelpList', {});
    },
    /** Collects what the alliance's help has brought. */
    sendC2S_GangRecHelp(callId: string): void {
      Net.ask('C2S_GangRecHelp', { HId: callId });
    },
    /** Helps with one call, or with all. */
    sendC2S_GangSupplyHelp(callId: string): void {
      Net.ask('C2S_GangSupplyHelp', { HId: callId });
    },
    /** Asks for help with what is under way; `marchId`: with what that army gathers. */
    sendC2S_GangSendHelp(Type: GHelp, Text: string, Arr: number[], MarchId?: string): void {
      Net.ask('C2S_GangSendHelp', { Type, Text, Arr, ...(MarchId && { MarchId }) });
    },
  },
} satisfies Topic;

function tellHelp(): void {
  CGame.dispatchEvent(e.e33025);
  CGame.dispatchEvent(e.e10019);
}
