// Who plays at the stand-in hosts: each browser is somebody else, and stays who it is.
const KEY = 'standInPlayer';

export const PLAYER = localStorage.getItem(KEY) ?? `player-${Math.random().toString(36).slice(2, 10)}`;
localStorage.setItem(KEY, PLAYER);
