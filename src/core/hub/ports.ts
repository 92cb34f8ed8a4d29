// What the core and the UI framework ask of services above them, by registered name: each feature has a file in `ports/`.
// A service `satisfies` its row, and the compiler sees that it still fits. Features call each other directly.

// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Ports {}
