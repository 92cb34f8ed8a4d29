// The switch of right-to-left languages, read whenever a text is laid out or drawn.

export const AFTools = { textRTL: false };
