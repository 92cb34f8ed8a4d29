export { EventDispatcher } from './EventDispatcher';
