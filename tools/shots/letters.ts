// The letters of pictures: wide ones, so that what fits here fits on every device. Says what to install when fonts are
// missing: all letters of a language would be the same box.
import type { Page } from 'playwright';

const CJK = 'fonts-noto-cjk';
const CHINESE = { name: 'Chinese', letters: ['王', '江'], fonts: CJK };
/** By the number of the language. */
const WRITINGS: { readonly [language: number]: typeof CHINESE } = {
  0: CHINESE,
  1: CHINESE,
  3: { name: 'Japanese', letters: ['あ', 'き'], fonts: CJK },
  4: { name: 'Arabic', letters: ['ع', 'م'], fonts: 'fonts-noto-core' },
};

/** Runs in the page. */
function lookAlike(letters: string[]): boolean {
  const pictures = letters.map((letter) => {
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d');
    if (pen) pen.font = '40px sans-serif';
    pen?.fillText(letter, 20, 60);
    return canvas.toDataURL();
  });
  return new Set(pictures).size === 1;
}

export async function askForFonts(page: Page, language: number): Promise<void> {
  const writing = WRITINGS[language];
  if (writing && (await page.evaluate(lookAlike, writing.letters)))
    console.warn(
      `No font here has the letters of language ${language}. On Debian: apt install ${writing.fonts}`,
    );
}

/** Runs in the page, before the game: the font that it asks for first becomes a wide one. */
function standIn(): void {
  for (const weight of ['normal', 'bold']) {
    const name = weight === 'bold' ? 'Noto Sans Bold' : 'Noto Sans Regular';
    const face = new FontFace('Roboto', `local("${name}")`, { weight });
    document.fonts.add(face);
    face
      .load()
      .catch(() => console.error('Words are wider on some devices. On Debian: apt install fonts-noto-core'));
  }
}

/** Before the page opens. */
export const drawWide = (page: Page): Promise<unknown> => page.addInitScript(standIn);
