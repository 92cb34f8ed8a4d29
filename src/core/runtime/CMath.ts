// Numbers as players read them.

export const CMath = {
  /** Steps of a thousand (K, M, G) instead of the Chinese steps of ten thousand. */
  IsEnNumber: false,
};
