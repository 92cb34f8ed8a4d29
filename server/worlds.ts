// The worlds to choose from; all of them are run by one stand-in game server.
import { Server_Online, Server_State, type ServerInfo } from '#protocol/login';

/** Who comes to this one has played for months already. */
export const VETERANS = 3;

/** The one with the highest id is offered to new players. */
export const WORLDS: Omit<ServerInfo, 'Ip'>[] = [
  { Id: 1, Name: 'Crane Pass', Online: Server_Online.Old, State: Server_State.Hot },
  { Id: VETERANS, Name: 'Old Capital', Online: Server_Online.Old, State: Server_State.Good },
  { Id: 2, Name: 'Jade River', Online: Server_Online.Old, State: Server_State.Good },
  { Id: 4, Name: 'Red Lantern', Online: Server_Online.New, State: Server_State.Good },
];
