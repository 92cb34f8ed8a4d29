// The maps and everything on them.
import.meta.glob(['./**/*.ts', '!./**/*.test.ts', '!./**/testing.ts', '!./index.ts'], { eager: true });
