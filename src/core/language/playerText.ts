// What other players have written, before it joins a line of ours: it can neither break the line nor act as markup.
import { escapeMarkup } from '#engine/index';

export const playerText = (text: string): string => escapeMarkup(text.replace(/<br>|[\r\n]+/g, ' '));
