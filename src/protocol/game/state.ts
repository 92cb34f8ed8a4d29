// The heartbeat, and what changes of the player from moment to moment: balances, levels, power, clock.
import type { NoFields, Time } from '../common';
import type { AttributeConf } from '../records/battle';
import type { TokenType } from '../records/item';
import type { Power, Regenerating } from '../records/player';

declare module '../catalogue' {
  interface GameRequests {
    /** Heartbeat: the number of the last `S2C_WG`, 0 before the first. */
    C2S_WG: { Num: number };
    C2S_ServerTime: NoFields;
    C2S_OpenDay: NoFields;
    C2S_OneFlag: { Key: string; Val: string };
    C2S_VersionRepair: NoFields;
    C2S_WXInfo: { WXName: string; WXIcon: string };
  }

  interface GameReplies {
    S2C_WG: { Num: number };
    S2C_ServerTime: { NowTime: Time };
    /** Days since the server opened. */
    S2C_OpenDay: { Day: number };
    S2C_OneFlag: { Key: string; Val: string };
    S2C_VersionRepair: { Ret: number; VersionRepairFlag: number };
    /** One balance. */
    S2C_Token: { T: TokenType; N: number };
    S2C_Exp: { IdentityLv: number; Exp: number };
    S2C_MainLv: { MainLv: number };
    S2C_Power: { Power: Power };
    /** Names that are absent keep their value. */
    S2C_Attr: { Attr: AttributeConf };
    S2C_Strength: { Strength: Regenerating };
    S2C_Sweep: { Sweep: Regenerating };
    S2C_EquipEnergy: { EquipEnergy: Regenerating };
    /** Protection of the city. */
    S2C_Cover: { CoverTime: Time; CoverCD: Time; CoverKeep: number };
  }
}
