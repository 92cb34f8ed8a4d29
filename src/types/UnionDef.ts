// Positions in an alliance. `TYPE_4` leads; it and `TYPE_3` manage.

export const enum Union_job {
  TYPE_0 = 0,
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  TYPE_4 = 4,
}

/** Texts of the positions, by position. */
export const UNION_JOB_TEXTS = [50187, 50188, 50189, 50190, 50131] as const;
export const Union_jobNum = UNION_JOB_TEXTS.length;
