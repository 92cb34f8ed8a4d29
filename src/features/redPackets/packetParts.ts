// What the windows about red packets share: from whom a packet is, its name and picture.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { type RedPacket, RedPacketData } from '#data/redPackets/RedPacketData';
import type { Received, RedLog } from '#protocol/index';
import { CommonTip, TipType } from '#ui/common/CommonTip';

export const enum From {
  Alliance = 0,
  Game = 1,
}

const MORE_BY_VIP = 52923;

export const packetsOf = (from: From): Readonly<Record<string, RedPacket>> =>
  (from === From.Game ? RedPacketData.it().ofGame : RedPacketData.it().ofAlliance).all;

export const packetOf = (id: string | number, from: From): Received<RedLog> | null =>
  packetsOf(from)[id]?.serverData ?? null;

export const nameOf = ({ RedStatic = 0 }: Received<RedLog>, from: From): string =>
  LMgr.TC(
    (from === From.Game
      ? csvMgr.getDataById('Red', RedStatic)?.Name
      : csvMgr.getDataById('GangRed', RedStatic)?.Des) ?? '',
  );

export const pictureOf = ({ RedStatic = 0 }: Received<RedLog>, from: From): string =>
  from === From.Game
    ? (csvMgr.getDataById('Red', RedStatic)?.Icon ?? '')
    : `unionRedBagTitle_${RedStatic}_png`;

/** Who belongs to few may not share. */
export const hasEnoughMembers = (shares: number): boolean => (App.F.getGangDataBase()?.Count ?? 0) >= shares;

export function offerVip(onOk: () => void): void {
  CommonTip.showTip({
    text: LMgr.TN(MORE_BY_VIP),
    type: TipType.TIP_TYPE_2,
    onOk: () => {
      onOk();
      CGame.ui.showPanel('VipMainWnd');
    },
  });
}
