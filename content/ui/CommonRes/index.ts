// The shared components, for the layouts of all packages.

export * from './bars';
export * from './buttons';
export * from './frames';
export * from './icons';
export * from './labels';
export * from './rows';
