// What the buttons over buildings are for.

/** Pages of a button. */
export const enum MenuCode {
  Train = 1,
  Captive = 2,
  Research = 5,
  Heal = 6,
  House = 7,
  Upgrade = 8,
  Infantry = 9,
  Archers = 10,
  Cavalry = 11,
  TaxHall = 12,
  Harvester = 13,
  Supply = 14,
  Mine = 15,
  WarHall = 16,
  Collect = 17,
  MagicBox = 18,
  Appoint = 19,
  Repair = 20,
  AskHelp = 21,
  Arena = 22,
  Beast = 23,
  Games = 24,
  Shop = 25,
  VisitAward = 26,
  VisitHelp = 27,
  HeroPub = 28,
  SkillPub = 29,
  Milestone = 31,
  Expedition = 32,
  ExpeditionAward = 33,
  Question = 34,
  Capture = 35,
  EquipResearch = 36,
  Equip = 37,
  Wear = 38,
  Probe = 39,
}

/** The tutorial finds a button by this name, wherever in its menu it stands. */
export const menuButtonName = (code: MenuCode): string => `menu_${code}_`;
