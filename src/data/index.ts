// Makes the player, his stores and their managers known: whatever registers itself.
import.meta.glob(['./*/**/*.ts', '!./**/*.test.ts', '!./**/testedMessages.ts'], { eager: true });
