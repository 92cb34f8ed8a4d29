// Battles and everything around them.
import.meta.glob(['./**/*.ts', '!./**/*.test.ts', '!./index.ts'], { eager: true });
