// Messages and records of the servers, as types over plain JSON.
//
// A message's name is its key on the wire; names are the servers' own, odd spellings included. Replies and pushes
// begin with S2C_, pushes mostly with S2C_N. An enumeration's member `MarchType.Help` has its servers' number;
// members that are only numbers there begin with an underscore: `NewShopType._5`.
export * from './catalogue';
export * from './common';
export * from './game/entry';
export * from './login';
export * from './records/activity';
export * from './records/alliance';
export * from './records/battle';
export * from './records/city';
export * from './records/hero';
export * from './records/item';
export * from './records/minigame';
export * from './records/player';
export * from './records/social';
export * from './records/task';
export * from './records/world';
export * from './reservation';
