// Client enumerations, used as `CDef.ButtonColor.BTN_COLOR_RED`.
export * from './items';
export * from './screens';
export * from './social';
export * from './world';
