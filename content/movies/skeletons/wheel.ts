// Light around the prize on which the wheel has stopped.
import { halo } from './gifts';

export const wheel = { zhuanpan: halo(190, '#ffd35a', ['zhuanpan']) };
