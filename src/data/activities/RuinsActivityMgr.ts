// The alliance's exploration of the ruins: its start, and what is going on.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';

const askInfo = () => Net.ask('C2S_RuinsProbeInfo', {});

export const RuinsActivityMgr = manager(
  'RuinsActivityMgr',
  {
    // A reply whose Ret isn't 1 is dropped whole, so what the last good one told stays. The data
    // is stored before e36003 goes out, so that whoever hears it reads the new state.
    S2C_RuinsProbeInfo(info) {
      if (info.Ret !== 1) return;
      App.P.getRuinsData().syncInfo(info);
      CGame.dispatchEvent(e.e36003);
    },
    // The answer to a start is used only for its Ret, so the whole state is asked for again and
    // comes in through S2C_RuinsProbeInfo.
    S2C_RuinsProbeStart({ Ret }) {
      if (Ret === 1) askInfo();
    },
    // Scores that the reply leaves out count as 0.
    S2C_RuinsProbeScore({ Ret, ScoreSelf = 0, ScoreGang = 0 }) {
      if (Ret === 1) App.P.getRuinsData().syncScore(ScoreSelf, ScoreGang);
    },
    S2C_RuinsProbeRank({ Ret, UserRank = [], GangRank = [] }) {
      if (Ret !== 1) return;
      App.P.getRuinsData().syncRankInfo({ UserRank, GangRank });
      CGame.dispatchEvent(e.e36001, UserRank, GangRank);
    },
  },
  {
    sendQueryRuinsProbeInfo: askInfo,
    sendRusinsStart: () => Net.ask('C2S_RuinsProbeStart', {}),
    sendQueryRuinsScore: () => Net.ask('C2S_RuinsProbeScore', {}),
    sendQueryRuinsRankInfo: () => Net.ask('C2S_RuinsProbeRank', {}),
  },
);
