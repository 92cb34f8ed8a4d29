// The game's texts for the preview, straight from their sources.

const files = import.meta.glob<string>('../../content/texts/*.tsv', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** Texts of a language by key. */
export function textsOf(language: number): Map<string, string> {
  const rows = Object.values(files).flatMap((file) => file.split('\n'));
  return new Map(
    rows
      .filter((row) => row && !row.startsWith('#'))
      .map((row) => row.split('\t'))
      .map(([key = '', ...texts]) => [key, texts[language] ?? '']),
  );
}
