// Red packets hold cash in shares: some come from the game, others from members of the alliance. Each player takes at
// most one share of a packet, and of the game's own only so many a day as his VIP level allows.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { storeOf } from '#data/stores';
import type { Received, RedLog, Time } from '#protocol/index';

/** Of a packet for the player. */
export const enum Share {
  Open = 0,
  Taken = 1,
  AllGone = 2,
}

export interface RedPacket {
  serverData: Received<RedLog>;
  isGetState: Share;
  /** When the last share was taken; 0 if none was. */
  lastTime: Time;
}

export class RedPacketData {
  readonly ofGame = new PacketList();
  readonly ofAlliance = new PacketList();

  static it(): RedPacketData {
    return storeOf(RedPacketData);
  }

  /** How many of the game's packets the player may take from in a day. */
  get mostOfGame(): number {
    return csvMgr.getCsvData('Vip')?.[App.P.getVip()]?.RedBagRNum ?? 0;
  }

  get canTakeOfGame(): boolean {
    return App.P.getRedBagRNum() < this.mostOfGame;
  }

  /** Packets of the game that the player may take from today. */
  countOfGame(): number {
    return this.canTakeOfGame ? this.ofGame.countOpen() : 0;
  }

  countOfAlliance(): number {
    return App.F.getHasFamily() ? this.ofAlliance.countOpen() : 0;
  }
}

class PacketList {
  private packets: Record<string, RedPacket> = {};

  /** By their ids, without those that have closed. */
  get all(): Readonly<Record<string, RedPacket>> {
    return Object.fromEntries(Object.entries(this.packets).filter(([, packet]) => !isClosed(packet)));
  }

  replace(packets: readonly Received<RedLog>[]): void {
    this.packets = {};
    for (const packet of packets) this.take(packet);
  }

  take(packet: Received<RedLog>): void {
    this.packets[packet.RedId ?? 0] = {
      serverData: packet,
      isGetState: shareOf(packet),
      lastTime: lastTakenAt(packet),
    };
  }

  countOpen(): number {
    return Object.values(this.packets).filter(
      (packet) => packet.isGetState === Share.Open && !isClosed(packet),
    ).length;
  }
}

function shareOf({ RecRedLs = [], Num = 0 }: Received<RedLog>): Share {
  if (RecRedLs.length >= Num) return Share.AllGone;
  return RecRedLs.some(({ MemberId }) => MemberId === App.P.getUserId()) ? Share.Taken : Share.Open;
}

const lastTakenAt = ({ RecRedLs = [] }: Received<RedLog>): Time =>
  Math.max(0, ...RecRedLs.map(({ RecTime }) => RecTime));

const isClosed = ({ serverData: { CloseTime = 0 } }: RedPacket): boolean =>
  CloseTime > 0 && CGame.time.getLastSec(CloseTime) <= 0;
