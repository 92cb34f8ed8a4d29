// Kinds of ways through the game: column HandleType of table NewJump.

export const enum JumpKind {
  Window = 0,
  WindowWithArgument = 1,
  Activity = 2,
  WorldSearch = 3,
  Building = 4,
  FindMonster = 5,
  FindResource = 6,
  BuyWithCash = 7,
  FindObject = 8,
  /** These two are ways for the list of an item's sources: it uses them itself. */
  UseItem = 9,
  BuyInShop = 10,
  BuildList = 11,
  TaskGuide = 12,
  Tab = 13,
}
