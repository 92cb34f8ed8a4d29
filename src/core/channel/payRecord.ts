// What the payment service is asked, by the game and by the adapters of portals.

export interface Buyer {
  chanName: string;
  playerId: string | number;
  ticket: string;
}

export const getPostData = (
  kind: number,
  subKind: number,
  { chanName, playerId, ticket }: Buyer,
  parameters: string,
): object => ({
  Type: kind,
  SType: subKind,
  ChanName: chanName,
  UserId: Number.parseInt(String(playerId), 10),
  Ticket: ticket,
  Para: parameters,
});
