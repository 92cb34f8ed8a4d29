// The manager of all activities: each topic has a file in `messages/`.
import { managerOf } from '../manager';
import { claims } from './messages/claims';
import { games } from './messages/games';
import { platform } from './messages/platform';
import { running } from './messages/running';
import { teams } from './messages/teams';

export const ActivityMgr = managerOf('ActivityMgr', running, claims, games, platform, teams);
