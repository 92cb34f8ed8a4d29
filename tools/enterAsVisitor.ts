// Takes a new player from the login screen into the city, by taps.
import type { GamePage } from './GamePage';

export async function enterAsVisitor(game: GamePage): Promise<void> {
  await game.tap('LoginWindow', 'btnLogin');
  await game.tap('LoginWindow', 'btnCurrentServer');
  await game.tap('LoginWindow', 'lstServer/LoginServerListCell');
  await game.tap('LoginWindow', 'btnLogin');
  await game.tap('LoginWindow', 'btnCreate');
}
