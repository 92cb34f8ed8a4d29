// The columns that code reads, by table. All cells are texts; lists stand in them as JSON. A feature adds the columns
// of its tables in a file of its own: `declare module '#core/tables/Tables' { interface Tables { Hero: HeroRow } }`.

export interface Tables {
  ClientLanguage: { Id: string; Value: string };
  notic: { Id: string; Title: string; Content: string };
  RandomName: { Id: string; Surname: string; Name: string; LanguageType: string };
  Head: { Id: string; Head: string };
  City: { Id: string; Province: string; LanguageType: string };
  Sound: { Id: string; Name: string; File: string };
}
