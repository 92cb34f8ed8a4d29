// Who stands where in a report, and what he is called. In the player's own reports he is at the left; in those that others
// share, the attacker.
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { onOneLine } from '#core/language/playerText';
import type { MailInfoData } from '#data/mail/MailInfoData';
import type { PVPBase, PVPMailReportInfo, PVPMailReportPower } from '#protocol/index';

export interface Side {
  /** Who leads. */
  first: PVPMailReportInfo | null;
  count: number;
  power: PVPMailReportPower | null;
}

export interface Sides {
  left: Side;
  right: Side;
  leftAttacks: boolean;
  leftWins: boolean;
}

export function sidesOf(mail: MailInfoData): Sides {
  const { AttInfo = [], DefInfo = [], AttPower, DefPower, Win = false } = mail.reportData ?? {};
  const isOwn = mail.isSelfMail();
  const side = (armies: readonly PVPMailReportInfo[], power?: PVPMailReportPower): Side => ({
    first: armies[0] ?? null,
    count: armies.length,
    power: isOwn || armies.length > 0 ? (power ?? null) : null,
  });
  const [attacker, defender] = [side(AttInfo, AttPower), side(DefInfo, DefPower)];
  const leftAttacks = !isOwn || mail.IsSelfAtkModel();
  return {
    ...(leftAttacks ? { left: attacker, right: defender } : { left: defender, right: attacker }),
    leftAttacks,
    leftWins: Win === leftAttacks,
  };
}

/** What isn't a player has the key of a text for a name. */
export const plainName = ({ UId, Name }: PVPBase): string => (UId > 0 ? onOneLine(Name) : LMgr.TC(Name));

export const shownName = (base: PVPBase): string =>
  base.Code ? LMgr.Targs(TAGGED, base.Code, plainName(base)) : plainName(base);
