// What an alliance keeps of a member: what he has bought and shot today, and the gift boxes that wait for him.
import type { GangMemberBase } from '#protocol/records/alliance';
import { dayOf } from '../../day';
import { kept, now, type Player } from '../../players';

type Book = Required<Pick<GangMemberBase, 'GDShop' | 'HuntingDayPoint' | 'HuntingDayFood' | 'MemberGiftBox'>>;

const newDay = (): Omit<Book, 'MemberGiftBox'> => ({ GDShop: {}, HuntingDayPoint: 0, HuntingDayFood: 0 });

export function bookOf(player: Player): Book {
  const day = dayOf(now());
  const held = kept(player, 'memberBook', () => ({ day, book: { ...newDay(), MemberGiftBox: 0 } as Book }));
  if (held.day !== day) Object.assign(held, { day, book: { ...held.book, ...newDay() } });
  return held.book;
}
