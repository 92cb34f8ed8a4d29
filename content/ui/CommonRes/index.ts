// The shared components, for the layouts of all packages.

export * from './bars';
export * from './buttons';
export * from './frames';
export * from './heroIcons';
export * from './itemIcons';
export * from './labels';
export * from './playerIcons';
export * from './rows';
