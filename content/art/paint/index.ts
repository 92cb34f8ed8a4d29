// Everything that pictures are painted with.
export * from './fills';
export * from './light';
export * from './ornaments';
export * from './pieces';
export * from './shapes';
