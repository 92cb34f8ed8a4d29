// Texts that code and layouts name by a key of ours. They come with the client's script: the other texts may be an
// operator's, who has those that have numbers.
export type OwnTexts = Readonly<Record<string, string>>;

let source = async (_language: string): Promise<OwnTexts> => ({});

/** Told by the page's entry, which knows how to bring scripts. */
export function setOwnTexts(load: typeof source): void {
  source = load;
}

export const loadOwnTexts = (language: string): Promise<OwnTexts> => source(language);
