// All of this folder is there from the start: callers go on with the window that `showPanel` returns.
import.meta.glob(['./**/*.ts', '!./**/*.test.ts', '!./windows.ts'], { eager: true });
