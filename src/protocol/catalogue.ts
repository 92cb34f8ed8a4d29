// Every message by its name on the wire: what the client may send, and what its handlers get. Each file of messages adds
// its own: `declare module '../catalogue'`.

// biome-ignore lint/suspicious/noEmptyInterface: files of messages fill it
export interface GameRequests {}

// biome-ignore lint/suspicious/noEmptyInterface: files of messages fill it
export interface GameReplies {}
