// The sheets of the UI packages' pictures: their places are known before they're drawn.
import { packagePictures } from '../art';
import type { Pictures } from '../art/Picture';
import { type Page, placePictures } from '../pack/atlas';
import type { Definition } from './form/component';
import { SHARED, startPictures } from './startPictures';

export interface Sheet {
  package: string;
  /** Resource `Package_atlasN`. */
  number: number;
  page: Page;
}

/** Of the shared package, the pictures that the start shows lie apart: 0, 1 …, the others 10, 11 … */
export function sheetsOf(packages: ReadonlyMap<string, readonly Definition[]>): Sheet[] {
  const first = startPictures(packages);
  const place = (owner: string, pictures: Pictures, tens = ''): Sheet[] =>
    placePictures(pictures).map((page, i) => ({ package: owner, number: Number(`${tens}${i}`), page }));
  const part = (pictures: Pictures, isFirst: boolean): Pictures =>
    Object.fromEntries(Object.entries(pictures).filter(([name]) => first.has(name) === isFirst));
  return Object.entries(packagePictures).flatMap(([name, pictures]) =>
    name === SHARED
      ? [...place(name, part(pictures, true)), ...place(name, part(pictures, false), '1')]
      : place(name, pictures),
  );
}
