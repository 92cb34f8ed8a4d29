// The main screen and its windows.
import.meta.glob(['./**/*.ts', '!./**/*.test.ts', '!./index.ts'], { eager: true });
