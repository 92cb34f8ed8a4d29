// Everything that a layout is written with.
export * from './box';
export * from './component';
export {
  drawing,
  group,
  input,
  list,
  loader,
  movie,
  type PagesPiece,
  pages,
  picture,
  place,
  richText,
  same,
  text,
} from './piece';
export * from './shapes';
export * from './style';
