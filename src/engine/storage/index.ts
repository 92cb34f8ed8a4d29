export { type SecretStore, secrets } from './secrets';
export { storage } from './storage';
