// Whom the portraits of `content/art/portraits/` show: a ruler is at first who his portrait says.
const WOMEN = ['head_2', 'head_5', 'head_7'];

/** 0: a man, 1: a woman. */
export const sexOf = (head: string): number => (WOMEN.includes(head) ? 1 : 0);
