// The engine layer: everything that the game draws, times, loads and hears goes through here.
import './stage/withoutPage';

export * from './codec/index';
export * from './crowd/index';
export * from './display/index';
export * from './events/index';
export * from './net/index';
export * from './resources/index';
export * from './skeleton/index';
export * from './sound/index';
export * from './stage/index';
export * from './storage/index';
export * from './text/index';
export * from './time/index';
