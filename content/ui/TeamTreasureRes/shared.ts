// Parts that several windows of TeamTreasureRes use.
import { button, loader } from '../form';

export const TeamTreasureMaxBtn = button('s1bq8', { loadIcon: loader });
