// What the events of alliances carry.
import type { GuideGift } from '#data/alliance/FamilyMembers';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    /** By how much a donation was multiplied. */
    [e.e33004]: [multiplier?: number];
    /** 0 the alliance's auction, 1 the world's. */
    [e.e33005]: [auction: 0 | 1];
    [e.e33012]: [marches: Field<'S2C_GangBuildMarchsInfo', 'Marchs'>];
    [e.e33019]: [symbol: number, ground: number];
    [e.e33021]: [rallyId: string];
    [e.e33023]: [leaderId: string];
    [e.e33027]: [base: Field<'S2C_GangShow', 'GangData'>['GangDataBase'], power: number];
    [e.e33029]: [members: Reply<'S2C_GangMemberList'>];
    [e.e33033]: [
      gifts: Reply<'S2C_GangGiftList'>,
      common: Field<'S2C_GangGiftList', 'GiftsPT'>,
      rare: Field<'S2C_GangGiftList', 'GiftsGJ'>,
      guide: readonly GuideGift[],
    ];
    [e.e33048]: [picture: Reply<'S2C_GangDownloadImage'>];
    [e.e33001]: [ranks: Field<'S2C_HuntingRank', 'List'>];
    /** Which of the rankings. */
    [e.e33024]: [ranks: Field<'S2C_GMRank', 'List'>, kind: number];
    [e.e33028]: [allianceId: number];
    [e.e33030]: [alliances: Field<'S2C_GangsListShow', 'List'>];
    [e.e33031]: [applications: Reply<'S2C_GangApplyList'>];
    [e.e33034]: [stored: Reply<'S2C_GangBagQur'>];
    [e.e33035]: [stored: Reply<'S2C_GangBagSumW'>];
    [e.e33036]: [fights: Field<'S2C_MusterRecord', 'List'>];
    [e.e33038]: [rewards: Rewards];
    [e.e33039]: [keys: number];
    [e.e33049]: [picture: { Id: string }];
    [e.e33050]: [allianceId: number];
    [e.e68002]: [members: Field<'S2C_GangMemberList', 'MemberMap'>];
  }
}
