// Parts of TaskRes that no window names.
import { button, pages, text } from '../form';

export const TaskDailyBox = button('mppsp3', { boxType: pages(5), StateControl: pages(3), txtNum: text });
