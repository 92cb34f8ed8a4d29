// Tests live at noon of this week's Wednesday, in the servers' zone: no day or week ends meanwhile, and all activities run.
// `TEST_TIME=2026-12-27T15:58Z npm test` tries another moment, more than an hour from now.
import { setWrong } from './wrongTime';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const now = Date.now();
/** The first of all days was a Thursday. */
const monday = now - ((now + 3 * DAY) % (7 * DAY));
const { TEST_TIME } = process.env;
const ahead = (TEST_TIME ? Date.parse(TEST_TIME) : monday + 2 * DAY + 4 * HOUR) - now;
// A thread runs many files, and keeps its time.
if (Math.abs(ahead) > HOUR) setWrong(ahead);
