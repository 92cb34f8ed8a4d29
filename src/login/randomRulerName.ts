// Puts a ruler's name together from the tables.
import { csvMgr } from '#core/tables/csvMgr';

export function randomRulerName(withNumber = false): string {
  const names = csvMgr.getCsvDataArray('RandomName') ?? [];
  const pick = () => names[Math.floor(Math.random() * names.length)];
  const name = `${pick()?.Surname ?? ''}${pick()?.Name ?? ''}`;
  return withNumber ? `${name}${1 + Math.floor(Math.random() * 999)}` : name;
}
