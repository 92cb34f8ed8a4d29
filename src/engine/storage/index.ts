export { secrets } from './secrets';
export { storage } from './storage';
