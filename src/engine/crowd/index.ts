export type { CrowdAgent } from './CrowdAgent';
export { type CrowdSettings, CrowdSimulator } from './CrowdSimulator';
