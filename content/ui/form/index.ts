// Everything that a layout is written with.
export * from './box';
export * from './component';
export * from './list';
export { type GroupPiece, group, movie, type PagesPiece, pages, same } from './pages';
export * from './pictures';
export { type Look, type Piece, spare } from './piece';
export * from './style';
export * from './texts';
export * from './windows';
