// What the preview shows, as it stands in the page's address: ?name=HudRes/HudNewWnd&lang=2&rtl&page=Type:2

/** In the order of the client's languages. */
export const LANGUAGES = ['简体中文', '繁體中文', 'English', '日本語', 'العربية'];
export const ARABIC = 4;

export interface Preview {
  /** "Package/Component". */
  name: string;
  language: number;
  rightToLeft: boolean;
  /** Pages of the component's controllers. */
  pages: Record<string, number>;
  /** Texts, rows and bars are left as the layout has them. */
  empty: boolean;
}

export function toQuery({ name, language, rightToLeft, pages, empty }: Preview): string {
  const query = new URLSearchParams({ name, lang: `${language}` });
  if (rightToLeft) query.set('rtl', '');
  if (empty) query.set('empty', '');
  for (const [controller, page] of Object.entries(pages)) query.append('page', `${controller}:${page}`);
  return query.toString();
}

export function fromQuery(text: string): Preview {
  const query = new URLSearchParams(text);
  const language = Number(query.get('lang') ?? 2);
  const pages = query.getAll('page').map((page) => page.split(':'));
  return {
    name: query.get('name') ?? 'LoginRes/LoginWnd',
    language,
    rightToLeft: query.has('rtl') || language === ARABIC,
    pages: Object.fromEntries(pages.map(([controller = '', page]) => [controller, Number(page)])),
    empty: query.has('empty'),
  };
}
