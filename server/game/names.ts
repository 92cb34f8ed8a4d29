// What no name may hold, be it a ruler's or an alliance's: signs of texts with colours, and characters that nobody sees,
// by which one name could pass for another.
const FORBIDDEN = /[[\]<>{}\u2800\p{Default_Ignorable_Code_Point}\p{Cc}\p{Cf}\p{Zl}\p{Zp}]/u;

export const isPlain = (name: string): boolean => name.trim() !== '' && !FORBIDDEN.test(name);
