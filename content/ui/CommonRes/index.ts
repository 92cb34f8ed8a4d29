// The shared components, for the layouts of all packages.

export * from './attributeRows';
export * from './auctionRows';
export * from './awardRows';
export * from './bars';
export * from './buttons';
export * from './frames';
export * from './heroIcons';
export * from './itemIcons';
export * from './itemRows';
export * from './labels';
export * from './notes';
export * from './peopleRows';
export * from './pictureButtons';
export * from './playerIcons';
export * from './priceButtons';
export * from './rankRows';
export * from './signs';
export * from './speedUps';
export * from './strips';
export * from './tabs';
export * from './trees';
