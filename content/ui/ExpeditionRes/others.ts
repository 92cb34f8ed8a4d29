// Parts of ExpeditionRes that no window names.
import { ComRedDot } from '../CommonRes';
import { button, pages } from '../form';

export const WorldBtn = button('u158d', { ShowRedDot: pages(2), redDot: ComRedDot });
