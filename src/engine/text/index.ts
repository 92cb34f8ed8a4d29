export { AFTools } from './AFTools';
export { BitmapText } from './BitmapText';
export type { Line } from './breakLines';
export { escapeMarkup } from './markup';
export { isLight } from './outline';
export { TextField } from './TextField';
export { TextInput } from './TextInput';
export type { TextRun } from './TextRun';
