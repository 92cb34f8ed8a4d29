// Which words on the screen end with "…" because their place is too small.
import type { Container, DisplayObject, TextField } from '../../src/engine/index';
import type { GamePage } from '../GamePage';

export function cutTexts(game: GamePage): Promise<string[]> {
  return game.ask(({ CGame }) => {
    const cut = new Set<string>();
    const nodes: DisplayObject[] = [CGame.stageMain];
    for (const node of nodes) {
      if (!node.visible) continue;
      const { cuts, lines, text } = node as TextField;
      if (cuts && lines.some(({ runs }) => runs.at(-1)?.text.endsWith('…'))) cut.add(text);
      nodes.push(...((node as Container).children ?? []));
    }
    return [...cut];
  });
}
