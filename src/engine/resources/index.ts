export type { FontFile, ResourceIndex, ResourceType, SheetFile, SheetFrame } from './formats';
export { type Font, Sheet } from './loaders';
export { resources } from './resources';
