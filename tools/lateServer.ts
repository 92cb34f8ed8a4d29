// A server that still owes answers to heartbeats. Time mustn't jump then: the game would take its line for dead.
import { Net } from '#core/net/Net';

const MOST_OWED = 2;

export const isServerLate = (): boolean => Net.getConnection()['unanswered'] > MOST_OWED;
