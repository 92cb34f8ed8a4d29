// Parts of CollegeRes that no window names.
import { button } from '../form';

export const ConquerLvBtn = button('wbq1oz');

export const BtnTime = button('i8wawc');
