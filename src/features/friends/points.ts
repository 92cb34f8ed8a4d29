// Friendship points that friends send each other: a day holds only so many.
import { Global } from '#core/config/Global';
import { FriendData } from '#data/friends/FriendData';
import { tell } from '#data/tell';

const ENOUGH = 21410;

export function mayTakePoints(): boolean {
  const may = FriendData.it().getFriendDayPoint() < Global.it().getMaxFriendPoint();
  if (!may) tell(ENOUGH);
  return may;
}
