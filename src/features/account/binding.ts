// What a player can do with an account of his elsewhere, and how he proves that it's his.

export const enum BindAction {
  Bind = 1,
  Switch = 2,
}

export const enum BindKind {
  Phone = 1,
  Email = 2,
}
