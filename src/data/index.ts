// Makes the player, his stores and their managers known: what the `index.ts` of a folder imports.
import.meta.glob('./*/**/index.ts', { eager: true });
