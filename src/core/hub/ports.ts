// What the core and the UI framework ask of services above them, by registered name: each feature has a file in `ports/`.
// A service fits its row, or `register` refuses it. Features call each other directly.

// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Ports {}
