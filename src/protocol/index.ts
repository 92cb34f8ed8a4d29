// Messages and records of the servers, as types over plain JSON.
//
// A message's name is its key on the wire; names are the servers' own, odd spellings included. Replies and
// pushes begin with S2C_, pushes mostly with S2C_N. A server leaves out fields that are 0 or empty: see
// `Received`. In records inside messages the required ones are put back, and lists and maps: a field whose
// absence means something is optional, a list `| null`. Members of enumerations that are mere numbers begin with
// an underscore: `NewShopType._5`. What the servers leave open is settled in `supplement/`.
export * from './catalogue';
export * from './common';
export * from './game/activity';
export * from './game/alliance';
export * from './game/battle';
export * from './game/entry';
export * from './game/famousCity';
export * from './game/heroes';
export * from './game/invitation';
export * from './game/tasks';
export * from './game/teamTask';
export * from './game/warHall';
export * from './game/worldBoss';
export * from './login';
export * from './records/activity';
export * from './records/alliance';
export * from './records/battle';
export * from './records/city';
export * from './records/hero';
export * from './records/item';
export * from './records/mail';
export * from './records/minigame';
export * from './records/player';
export * from './records/social';
export * from './records/task';
export * from './records/war';
export * from './records/world';
export * from './reservation';
export * from './supplement/alliance';
export * from './supplement/numbers';
