// Texts that are made from rules: lists of lines, each with a version for every language.

/** A text's versions, in the order of the languages. */
export type Texts = (key: string) => readonly string[];

/** Lists of lines as cells hold them, one for each language. */
export const byLanguage = (lines: readonly (readonly unknown[])[]): string[] =>
  (lines[0] ?? []).map((_, language) => JSON.stringify(lines.map((versions) => versions[language])));
