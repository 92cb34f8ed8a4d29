// The small vocabulary that all messages and records are written with.

/** `[row of table Item, amount]`. Costs and rewards are lists of these. */
export type ItemPair = [id: number, amount: number];

/** Server clock in whole seconds since 1970. As the end or the moment of something, 0 means there is none. */
export type Time = number;

/** 1 yes, 0 no. */
export type Flag = 0 | 1;

/** A map whose keys are ids written as decimal text. */
export type ById<T> = Record<string, T>;

/** A tile of a map. */
export interface Point {
  X: number;
  Y: number;
}

/** A reply that only tells whether it worked: 1 is success. */
export interface Result {
  Ret: number;
}

/** A message without fields. */
export type NoFields = Record<string, never>;

/** A message that the servers know and this client neither builds nor reads. */
export type Unused = Record<string, unknown>;

/**
 * A message as its handler gets it. The server leaves out what is 0 or empty, so take fields with their
 * default: `({ Ret, Items = [] }) => …`. Records in it are complete: see `core/net/typedMessages.ts`.
 */
export type Received<Message> = { readonly [Field in keyof Message]?: Message[Field] };
