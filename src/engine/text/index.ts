export { AFTools } from './AFTools';
export { BitmapText } from './BitmapText';
export type { Line } from './breakLines';
export { isLight } from './ink';
export { escapeMarkup } from './markup';
export { TextField } from './TextField';
export { TextInput } from './TextInput';
export type { TextRun } from './TextRun';
