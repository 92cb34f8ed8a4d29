// Parts that several windows of HudRes use.
import { ComRedDot } from '../CommonRes';
import { button, pages } from '../form';

export const BtnTeamSet = button('8qye1ge', { ShowRedDot: pages(2), redDot: ComRedDot });
