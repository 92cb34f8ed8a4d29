// The chat: what others say stands on paper, what the player says on paper of a jade-green hue.
import { frame } from '../CommonRes/frames';
import { iconPicture } from '../icon';
import type { Pictures } from '../Picture';
import { paper, plate } from '../paint';

const [W, H] = [120, 72];
const sheet = (seed: number): string => paper(plate(W, H, 12), { rim: 2, fillet: false, seed });
const jade = `<rect x="6" y="6" width="${W - 12}" height="${H - 12}" rx="8" fill="#3f9a68" opacity="0.26"/>`;

export const pictures: Pictures = {
  bubble: frame(W, H, sheet(31), 22),
  bubbleOwn: frame(W, H, sheet(32) + jade, 22),
  redPacket: iconPicture('present', 'vermilion', 72),
  report: iconPicture('tied-scroll', 'bronze', 56),
  rally: iconPicture('rally-the-troops', 'vermilion', 64),
};
