export { http } from './http';
export { Socket } from './Socket';
