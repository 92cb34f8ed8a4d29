// Every event of the game event bus, with what happened and what it carries (types: `eventArgs/`). Stores and
// managers raise, windows and map views listen: `CGame.dispatchEvent(e.e11000, type)`.

export const enum e {
  // Ticks of the hub, and taps
  /** A second has passed. */
  e99999 = 99999,
  /** 400 ms have passed. */
  e98888 = 98888,
  /** The hub's update ran, some 30 times a second. */
  e97777 = 97777,
  /** The player tapped a button: the button. */
  e96666 = 96666,

  // Main screen: menus, flights of coins and experience, the world's marches
  /** Something that fills a place on the main screen has changed: building queues, research, recharges. */
  e10000 = 10000,
  /** A recharge changed the VIP level. */
  e10001 = 10001,
  /** The first recharge's gifts have changed. */
  e10002 = 10002,
  /** A button at the right of the main screen may come or go: online gift, first recharge, hero packs. */
  e10003 = 10003,
  /** The video shop's button may come or go. */
  e10004 = 10004,
  /** The online gift was taken, or another one waits. */
  e10005 = 10005,
  /** The server says how long the player has played today: in seconds. */
  e10006 = 10006,
  /** The player owns or wears another skin: the mark on his picture may change. */
  e10007 = 10007,
  /** The number of red packets to take has changed. Nobody raises it. */
  e10008 = 10008,
  /** The list of buildings to build is to close. */
  e10009 = 10009,
  /** The player gained experience: where on the stage it begins to fly, and where to. */
  e10010 = 10010,
  /** The player gained coins: where on the stage they begin to fly, how many, and where to. */
  e10011 = 10011,
  /** The player found a red packet: where on the stage it begins to fly, how many, and where to. */
  e10012 = 10012,
  /** A box was opened: what was in it, and where on the stage that begins to fly. */
  e10013 = 10013,
  /** Another map is shown: the main screen returns to its first page. */
  e10014 = 10014,
  /** The view of the world has moved: the tile in its middle, and the map's place on the stage. */
  e10015 = 10015,
  /** The view of the world has moved: how far the own city is, and in which direction. */
  e10016 = 10016,
  /** The player wants to see the list of buildings to build. */
  e10017 = 10017,
  /** The tutorial wants to show a building in the list of buildings to build: its type. */
  e10018 = 10018,
  /** Red points of the activities' and the alliance's buttons may have changed. */
  e10019 = 10019,
  /** The red point of the welfare button may have changed. */
  e10020 = 10020,
  /** The player selected a march on the map: its id. */
  e10021 = 10021,
  /** No march is selected on the map any more. */
  e10022 = 10022,
  /** The marches on their way to the player have changed. */
  e10023 = 10023,
  /** The reward of a main task was taken and flies to the player. */
  e10024 = 10024,
  /** Friends are among the marches on their way to the player. */
  e10025 = 10025,
  /** A mail about an event has come: its id and its title. */
  e10026 = 10026,
  /** The automatic battles against groups have changed: begun, ended, fought, set. */
  e10027 = 10027,
  /** A mini-game host has brought the game back to the front while the city is shown. */
  e10028 = 10028,
  /** The number of unread chat messages has changed. */
  e10029 = 10029,
  /** The list of buildings to build has slid in. */
  e10030 = 10030,
  /** The automatic battles against monsters have changed: begun, ended, fought, set. */
  e10031 = 10031,
  /** The gifts for days of login have changed. */
  e10032 = 10032,
  /** A rally is over: its id. */
  e10033 = 10033,
  /** Unused. */
  e10034 = 10034,
  /** A jump leads to the list of buildings to build. */
  e10035 = 10035,
  /** An item of the war's strip was used: the strip slides out. Nobody raises it. */
  e10036 = 10036,
  /** One of the player's lasting marks (`OneFlagData`) has changed. */
  e10037 = 10037,

  // The player, and what holds for the whole screen
  /** A balance has changed: the type of the currency. */
  e11000 = 11000,
  /** The player's level or experience has changed. */
  e11001 = 11001,
  /** The player has another name: the name. */
  e11002 = 11002,
  /** All windows are to close. Nobody raises it. */
  e11005 = 11005,
  /** The player drags the world's map: until he lets go, the main screen takes no touches. */
  e11006 = 11006,
  /** The player has let go of the world's map, or another map is shown. */
  e11007 = 11007,
  /** A new day has begun, and the counters of the day are at 0. */
  e11008 = 11008,
  /** The server has told the main city's level. */
  e11009 = 11009,
  /** The server answered the heartbeat: after how many ms. */
  e11010 = 11010,
  /** The player may send more or fewer soldiers on a march than before. */
  e11011 = 11011,
  /** The wheel of a mouse turned in a mini-game host: how far. */
  e11012 = 11012,
  /** The menus at the left of the main screen may have changed. Nobody raises it. */
  e11013 = 11013,
  /** The reward for an opened feature was taken. */
  e11014 = 11014,

  // Start
  /** Settings and texts are there: the login can begin. */
  e12001 = 12001,
  /** The game's files are there and the game server is connected: after how many ms. */
  e12002 = 12002,
  /** The game's files are loading: per cent. */
  e12003 = 12003,
  /** The game's files are loading: a tip to read meanwhile. */
  e12004 = 12004,
  /** All pictures of the city are there. */
  e12005 = 12005,

  // Mails
  /** Mails have come, gone or changed. */
  e13001 = 13001,
  /** A mail was kept: its id, in a list. */
  e13002 = 13002,
  /** The gift of a mail was taken: the mail's id, in a list. */
  e13003 = 13003,
  /** The text of a mail has come: the mail's id, in a list. */
  e13004 = 13004,
  /** A mail was deleted: its id, in a list. */
  e13005 = 13005,
  /** The opponent in a fight report has no place on the map: the report offers its replay instead. */
  e13006 = 13006,
  /** Questionnaires have come or gone. */
  e13007 = 13007,

  // Mining
  /** Mining has changed: work, yield, or the plays that are left today. */
  e14001 = 14001,
  /** The server lets a mining game begin. */
  e14002 = 14002,

  // Buffs, talents, display settings
  /** The player's buffs or his shield have changed. */
  e15001 = 15001,
  /** A skill from the player's talents began or ended. */
  e15002 = 15002,
  /** A talent was learnt, or its tree opened or reset: the tree's number. */
  e15003 = 15003,
  /** The player uses another page of talents. */
  e15004 = 15004,
  /** The setting that shows the city's tiles was switched. */
  e15005 = 15005,
  /** The setting that lets units move was switched. */
  e15006 = 15006,
  /** The setting that shows levels on the map was switched. */
  e15007 = 15007,
  /** The setting that shows names of buildings was switched. */
  e15008 = 15008,
  /** The setting that makes menus of buildings small was switched. */
  e15009 = 15009,

  // Shops and supply
  /** Goods of a shop were bought: the answer's code. */
  e16001 = 16001,
  /** How often offers were bought has changed: limited-time shop, recharges. */
  e16002 = 16002,
  /** The supply hall has changed, or its sign-in was closed. */
  e16003 = 16003,

  // Tasks
  /** Main tasks have changed. */
  e17001 = 17001,
  /** Daily tasks have changed. */
  e17002 = 17002,
  /** A box for daily tasks was opened. */
  e17003 = 17003,
  /** Tasks of the story or its chapter have changed. */
  e17004 = 17004,
  /** The task window shows a page: whether it is the story's. */
  e17005 = 17005,
  /** Unused. */
  e17006 = 17006,

  // Tax hall
  /** The tax hall told how often taxes can be levied today, and with what bonus. */
  e18001 = 18001,
  /** Taxes were levied. */
  e18002 = 18002,

  // Overview of the world
  /** The marks of the overview have come: a list. */
  e19001 = 19001,
  /** The player tapped a mark of the overview: its tile. */
  e19002 = 19002,
  /** The lands of alliances have come for the overview: a list. */
  e19003 = 19003,

  // Maps: the city's buildings and troops, menus of objects, marches, what stands on the world, captives
  /** The player confirms the place of a new building. */
  e20001 = 20001,
  /** The player gives up a new building that has no place yet. */
  e20002 = 20002,
  /** The player wants to remove the unit that he holds. */
  e20003 = 20003,
  /** The player chose what to build: the row in table Building. */
  e20004 = 20004,
  /** The player wants to train troops: the camp's id. */
  e20005 = 20005,
  /** The player wants to dismiss troops of the city: their id. */
  e20006 = 20006,
  /** The player wants to gather the units like the one that he holds. */
  e20007 = 20007,
  /** A march is to be selected: its id, and whether the map goes there. */
  e20008 = 20008,
  /** No march is to be selected any more. */
  e20009 = 20009,
  /** A building was built: its id. */
  e20010 = 20010,
  /** A unit has left the city: its id. */
  e20011 = 20011,
  /** A unit of the city was moved: its id, and the key of the action. */
  e20012 = 20012,
  /** Two units of the city have changed places: both ids, and the key of the action. */
  e20013 = 20013,
  /** Units of the city were merged: the answer. */
  e20014 = 20014,
  /** The server refused to move or merge units of the city: their ids. */
  e20015 = 20015,
  /** A building was upgraded: its type, and its new row. */
  e20016 = 20016,
  /** A building was built: its type. */
  e20017 = 20017,
  /** A box in the city was opened: its id, what was in it, and what stands there now. */
  e20018 = 20018,
  /** Troops were trained: their id. */
  e20019 = 20019,
  /** A unit of the city has changed: its id, and what happened to it. */
  e20020 = 20020,
  /** The city wears another skin, or none. */
  e20021 = 20021,
  /** The player's own city has moved, or his marches were told anew. */
  e20022 = 20022,
  /** The server has put a new unit into the city: its id. */
  e20023 = 20023,
  /** The unit that the player holds offers its menu. */
  e20024 = 20024,
  /** Mist over the city has lifted: a tile of that area. */
  e20025 = 20025,
  /** A red packet lies in the city. */
  e20026 = 20026,
  /** A house gave its gold: the house's id, and how much. */
  e20027 = 20027,
  /** A new building or new troops bring experience: the id of the unit from which it flies. */
  e20028 = 20028,
  /** What was missing for an upgrade has been bought. */
  e20029 = 20029,
  /** Troops that wait in the camps have changed. */
  e20030 = 20030,
  /** The gold of a house flies to the tax collector: from where on the stage. */
  e20031 = 20031,
  /** The tax collector has changed: level, last round, end. */
  e20032 = 20032,
  /** The tax collector's gold was taken: how much. */
  e20033 = 20033,
  /** The objects of the world around the view were told anew. */
  e20034 = 20034,
  /** The server told how long the planned march takes: in seconds. */
  e20035 = 20035,
  /** A search found something on the world, or a window wants to show it: its tile. */
  e20036 = 20036,
  /** A march is new or has changed: the march. */
  e20037 = 20037,
  /** A march is new: the march. */
  e20038 = 20038,
  /** A march is gone: its id, and what was known of it. */
  e20039 = 20039,
  /** All marches in sight were told anew: their ids. */
  e20040 = 20040,
  /** A march was speeded up. */
  e20041 = 20041,
  /** The menu of an empty tile is to close. */
  e20042 = 20042,
  /** An alliance's land has come or gone: the ground is drawn again. */
  e20043 = 20043,
  /** A battle on the world begins: who fights where. */
  e20044 = 20044,
  /** A battle on the world is over: who fought where. */
  e20045 = 20045,
  /** Research has changed what buildings can do: their menus are drawn again. */
  e20046 = 20046,
  /** A favourite place was kept, changed or deleted. */
  e20047 = 20047,
  /** The favourite places have come. */
  e20048 = 20048,
  /** An object of the world has come, changed or gone: its tile. */
  e20049 = 20049,
  /** An object of the world has changed: its id. */
  e20050 = 20050,
  /** An object of the world is gone: its id. */
  e20051 = 20051,
  /** Troops of the city are at home or away. */
  e20052 = 20052,
  /** Troops went to the training ground. */
  e20053 = 20053,
  /** Troops have left the training ground or were dismissed there. */
  e20054 = 20054,
  /** The objects of the world were told again, and own lands may have changed: what is being placed is checked anew. */
  e20055 = 20055,
  /** Troops were merged on the training ground. */
  e20056 = 20056,
  /** The tutorial's battlefield is ready. */
  e20057 = 20057,
  /** A story is to be played on the map: its number. */
  e20058 = 20058,
  /** The story on the map is to stop. */
  e20059 = 20059,
  /** The hospital has changed: who is hurt, who is healed. */
  e20060 = 20060,
  /** The map that was switched to is ready to select the tile that was asked for. Nobody raises it. */
  e20061 = 20061,
  /** Placing a building on the world has ended: whether it was placed. */
  e20062 = 20062,
  /** A building is to be placed on the world: its row, its id if it stands already, and a tile. */
  e20063 = 20063,
  /** The main screen is to hide: a battle, or a place to choose on the map. */
  e20064 = 20064,
  /** The main screen may be shown again. */
  e20065 = 20065,
  /** The borders of alliances were worked out anew. */
  e20066 = 20066,
  /** The building that is being placed on the world has moved: its row, its tile, and whether it fits there. */
  e20067 = 20067,
  /** A row of a scouting report was folded or unfolded. */
  e20068 = 20068,
  /** The alliance's buildings on the world have changed. Nobody raises it. */
  e20069 = 20069,
  /** A building of an alliance is gone from the world: its type. */
  e20070 = 20070,
  /** Who visits a city has helped there. */
  e20071 = 20071,
  /** The list of visits to the player's city has come. */
  e20072 = 20072,
  /** Unused. */
  e20073 = 20073,
  /** Unused. */
  e20074 = 20074,
  /** Many units of the city have changed at once. */
  e20075 = 20075,
  /** A captive of the player has come or changed. */
  e20076 = 20076,
  /** A captive of the player is gone: the captive's id. */
  e20077 = 20077,
  /** The player was captured, or is free again. */
  e20078 = 20078,
  /** Whom the player could take captive: he holds that user now, or was too late. */
  e20079 = 20079,
  /** Other troops guard a captive. */
  e20080 = 20080,
  /** A prison gave its gold: the prison's id, and how much. */
  e20081 = 20081,
  /** Unused. */
  e20082 = 20082,
  /** The ransom for a captive was set. */
  e20083 = 20083,
  /** The player set a captive free: the captive's id. */
  e20084 = 20084,
  /** Unused. */
  e20085 = 20085,
  /** Unused. */
  e20086 = 20086,
  /** The player's own marches have changed. */
  e20087 = 20087,
  /** A won chapter opened an area of the city: the row in table MapUnlock. */
  e20088 = 20088,
  /** Unused. */
  e20089 = 20089,
  /** The main city was upgraded: its level. */
  e20090 = 20090,
  /** An own march has turned back: its id. */
  e20100 = 20100,
  /** A talent's blessing begins, and the city shows it. */
  e20101 = 20101,
  /** The server told which objects are around a place of the world. */
  e20102 = 20102,

  // Windows and tutorial
  /** A window is open: its name. */
  e21001 = 21001,
  /** A window has closed: its name. */
  e21002 = 21002,
  /** Buttons of the main screen may come or go: a switch of maps or a step of the tutorial is over. */
  e21003 = 21003,
  /** The tutorial shows what to drag: the type of the object, and its row. */
  e21004 = 21004,
  /** The tutorial no longer shows what to drag. */
  e21005 = 21005,
  /** Units of the city were merged: what came of it. */
  e21006 = 21006,
  /** A building was repaired: its id. */
  e21007 = 21007,
  /** An area of the city was opened: the row in table MapMask. */
  e21008 = 21008,
  /** The tutorial opens an area of the city by itself: the row in table MapMask. */
  e21009 = 21009,
  /** A part of the tutorial that must be played is over. */
  e21010 = 21010,
  /** Nothing is selected in the city any more. */
  e21011 = 21011,
  /** The screen is to flash in warning. Nobody raises it. */
  e21012 = 21012,
  /** The screen is to stop flashing. Nobody raises it. */
  e21013 = 21013,
  /** The light over the new city is to shine. Nobody raises it. */
  e21014 = 21014,
  /** The light over the new city is to go out. Nobody raises it. */
  e21015 = 21015,
  /** The warning over the new city is to be shown. Nobody raises it. */
  e21016 = 21016,
  /** The warning over the new city is to go. Nobody raises it. */
  e21017 = 21017,
  /** Unused. */
  e21018 = 21018,
  /** A row of the battle plan has all its troops: the row's name. */
  e21019 = 21019,
  /** A window has finished its opening: its name. */
  e21020 = 21020,
  /** The battle makes room for the hero that joins it. */
  e21021 = 21021,

  // Posts of heroes
  /** A hero has got or lost a post. */
  e22001 = 22001,

  // Bag
  /** Items have come or changed their number: their ids. */
  e23001 = 23001,
  /** Items are gone: their ids. */
  e23002 = 23002,
  /** Items were used: what they gave. */
  e23003 = 23003,
  /** The player tapped a place of the bag: the item's id. Nobody raises it. */
  e23004 = 23004,
  /** Items were sold. */
  e23005 = 23005,
  /** Items were merged, or bought to be used at once: what for (`MergeEventType`). */
  e23006 = 23006,
  /** All boxes of resources were opened at once: the answer's code. */
  e23007 = 23007,
  /** The player merges an item: its row. */
  e23008 = 23008,
  /** The player chose which equipment the bag shows: the filter. */
  e23009 = 23009,

  // Chat
  /** Messages of the chat have come or changed. */
  e24001 = 24001,
  /** Red packets in the chat have changed: taken, or empty. */
  e24002 = 24002,
  /** A new day has begun: wishes in the chat can be helped again. */
  e24003 = 24003,
  /** Treasures of the own alliance have come, changed or gone. */
  e24004 = 24004,
  /** Somebody wrote over the battle: the text, and for whom. */
  e24005 = 24005,
  /** The player chose a ready phrase for the chat: the phrase. */
  e24006 = 24006,
  /** Unused. */
  e24007 = 24007,
  /** The chat window shows another page. */
  e24008 = 24008,
  /** The player may not speak: his words were refused. */
  e24009 = 24009,

  // Research
  /** Research has begun, ended or got faster: its type. */
  e25001 = 25001,
  /** A part was put into a troop's equipment or taken out: the kind of troops, the slot, and the item's row. */
  e25002 = 25002,
  /** The player wants to speed up one of several researches: its row. */
  e25003 = 25003,
  /** Research has ended: its type. */
  e25004 = 25004,

  // Battle plan and war hall
  /** The server told how many troops the planned march may take. */
  e26001 = 26001,
  /** The hired hero can't join the expedition. */
  e26002 = 26002,
  /** The player chose a hero for the plan: the slot, and the hero. */
  e26003 = 26003,
  /** The player chose a hired hero for the plan, or none: the hero. */
  e26004 = 26004,
  /** The server has kept the war hall's plan, or refused another one: the plan, in a list. */
  e26005 = 26005,
  /** The armies that help in the war hall have changed. */
  e26006 = 26006,
  /** The server told how many armies help in the war hall: the answer. */
  e26007 = 26007,
  /** The war hall's records have come. */
  e26008 = 26008,
  /** The war hall has changed and is to be asked for anew. */
  e26009 = 26009,
  /** An army in the war hall was folded or unfolded. */
  e26010 = 26010,
  /** A saved team has changed: its number. */
  e26011 = 26011,
  /** The player gave a saved team a name: its number, and the name. */
  e26012 = 26012,
  /** The player chose the talents of a saved team: their page. */
  e26013 = 26013,
  /** The server doesn't tell how many troops the planned march may take. */
  e26014 = 26014,

  // Friends window
  /** The list of a page has come: friends, applications or blocked players. */
  e27001 = 27001,
  /** The shown page is to be asked for anew. Nobody raises it. */
  e27002 = 27002,
  /** Points went to a friend or came from him: the friend's id. */
  e27003 = 27003,
  /** The shown page is to be drawn again. */
  e27004 = 27004,

  // Game hall
  /** The games of the hall have come. */
  e28001 = 28001,
  /** A game has begun or ended. */
  e28002 = 28002,
  /** The ranks of a game have come: a list. */
  e28003 = 28003,
  /** The server lets a game begin: the game's id. */
  e28004 = 28004,
  /** The server took the result of a game: the game's id. */
  e28005 = 28005,
  /** Before the game's opening: the server lets a game begin: the answer. */
  e28006 = 28006,
  /** Before the game's opening: the server took the result of a game: the answer. */
  e28007 = 28007,

  // Divine beasts
  /** The lair of the beasts was built. */
  e29001 = 29001,
  /** The lair of the beasts got material. */
  e29002 = 29002,
  /** A beast is hatching or has hatched. */
  e29003 = 29003,
  /** A beast was fed: the beast and the strokes of luck; none when an egg or all of them have changed. */
  e29004 = 29004,
  /** The player chose a beast for the plan: the beast, and its level. */
  e29005 = 29005,
  /** Food for a beast was bought and is to be fed: once or ten times (`MergeEventType`). */
  e29006 = 29006,
  /** A skill of a beast was used. */
  e29007 = 29007,

  // Calendar of activities
  /** The calendar has come: its entries. */
  e30001 = 30001,

  // Heroes
  /** The player chose the hero that recruiting looks for: the pub, and the hero. */
  e31001 = 31001,
  /** Heroes were recruited: the pub, and what came. */
  e31002 = 31002,
  /** A hero has joined: the hero, and whether he is new. */
  e31003 = 31003,
  /** A hero was put together from fragments: the hero. */
  e31004 = 31004,
  /** Recruiting has changed: free tries, or the limits of the day. */
  e31005 = 31005,
  /** The player tapped a hero: the hero, and whether that selects him. */
  e31006 = 31006,
  /** The player tapped a skill book: its item. */
  e31007 = 31007,
  /** Skill books were drawn: what came. */
  e31008 = 31008,
  /** Recruiting was asked for: what the last one brought is over. */
  e31009 = 31009,
  /** The player used an item for experience: its place, how many, and for whom. */
  e31010 = 31010,
  /** A hero has changed: the hero. */
  e31011 = 31011,
  /** A hero has gained experience. */
  e31012 = 31012,
  /** A hero's skill has gained experience. */
  e31013 = 31013,
  /** A hero has learnt a skill. */
  e31014 = 31014,
  /** Fragments of any hero became fragments of a certain one. */
  e31015 = 31015,
  /** A hero has forgotten a skill: the hero, and the slot. */
  e31016 = 31016,
  /** The skill books that the next draws bring have come: a list. */
  e31017 = 31017,
  /** Gift packs of heroes have come or gone. */
  e31018 = 31018,
  /** Red points of the heroes' catalogue may have changed. */
  e31019 = 31019,
  /** Gift packs that are offered for a while have come or gone. */
  e31020 = 31020,
  /** Unused. */
  e31021 = 31021,
  /** Unused. */
  e31022 = 31022,
  /** Unused. */
  e31023 = 31023,
  /** Unused. */
  e31024 = 31024,
  /** Unused. */
  e31025 = 31025,
  /** Unused. */
  e31026 = 31026,

  // Famous cities, games with cards
  /** The cities for which the alliance has registered have changed. */
  e32001 = 32001,
  /** The red points of a war have changed: famous cities, world boss. */
  e32002 = 32002,
  /** Famous cities have changed: state, tasks, ranks. */
  e32003 = 32003,
  /** What the alliance can share out for its famous cities has changed. */
  e32004 = 32004,
  /** The governors that a famous city had have come: a list. */
  e32005 = 32005,
  /** Famous cities have other owners. */
  e32006 = 32006,
  /** The alliance's losses in famous cities have come: a list. */
  e32007 = 32007,
  /** What the alliance has shared out has come: a list. */
  e32008 = 32008,
  /** The armies in a famous city have come: the city. */
  e32009 = 32009,
  /** The server told how many armies help in a famous city: the answer. */
  e32010 = 32010,
  /** A famous city has changed and is to be asked for anew: the city. */
  e32011 = 32011,
  /** An army has arrived in a famous city. Nobody raises it. */
  e32012 = 32012,
  /** The server turned a card of the divination, or refused to: the answer. */
  e32013 = 32013,
  /** The reward for cards was closed, and the game goes on: which game (`RewardKind`). */
  e32014 = 32014,
  /** A recharge brought rewards. */
  e32015 = 32015,
  /** The ranks of the divination have come: a list. */
  e32016 = 32016,
  /** The cards of the divination were shuffled for the next round. */
  e32017 = 32017,
  /** The divination no longer keeps hero packs from being offered. */
  e32018 = 32018,
  /** A hero pack waits until the divination is over. */
  e32019 = 32019,
  /** The reward of a task in the heroes' card game was taken. */
  e32020 = 32020,
  /** The server turned cards of the heroes' card game, or refused to: the answer. */
  e32021 = 32021,
  /** Tries for the heroes' card game were bought. */
  e32022 = 32022,
  /** The prizes that players won in the heroes' card game have come: the answer. */
  e32023 = 32023,
  /** A player won a prize in the heroes' card game: the prize. */
  e32024 = 32024,
  /** The heroes' card game begins anew. */
  e32025 = 32025,
  /** The ranks of an activity have come: the answer. */
  e32026 = 32026,
  /** The battle for a famous city has another leader: the city. */
  e32027 = 32027,
  /** The player's alliance has taken a famous city. */
  e32028 = 32028,

  // Alliance
  /** The ranks of the hunt have come: a list. */
  e33001 = 33001,
  /** A hunt is over, or its points were exchanged. */
  e33002 = 33002,
  /** The goods of the alliance's shop have changed. */
  e33003 = 33003,
  /** The alliance's science or the player's donations have changed: by how much a donation was multiplied. */
  e33004 = 33004,
  /** Lots of an auction have changed: which auction. */
  e33005 = 33005,
  /** Somebody has bid more than the player. */
  e33006 = 33006,
  /** How active the alliance was today has changed. */
  e33007 = 33007,
  /** The alliance's vault has come: what it holds, and what its owners get. */
  e33008 = 33008,
  /** The alliance's vault holds another amount. */
  e33009 = 33009,
  /** The alliance's towers have come. */
  e33010 = 33010,
  /** A tower of the alliance has come, changed or gone. */
  e33011 = 33011,
  /** The armies at an alliance's building have come: a list. */
  e33012 = 33012,
  /** The alliance's fortresses have changed. */
  e33013 = 33013,
  /** The alliance's mines have changed. */
  e33014 = 33014,
  /** The alliance's warehouses have changed. */
  e33015 = 33015,
  /** The alliance, the player's place in it or its red points have changed. */
  e33016 = 33016,
  /** The player was outbid, or has seen that he was. */
  e33017 = 33017,
  /** The alliance has another notice. */
  e33018 = 33018,
  /** The player chose a flag for his alliance: the emblem, and the ground. */
  e33019 = 33019,
  /** The alliance's rallies have changed. */
  e33020 = 33020,
  /** A march of a rally was unfolded: the rally's id. Nobody raises it. */
  e33021 = 33021,
  /** The alliance's page of the chat was opened. */
  e33022 = 33022,
  /** A rally is over: the id of its leader's march. */
  e33023 = 33023,
  /** The ranks of the alliance's members have come: a list. */
  e33024 = 33024,
  /** Calls for help in the alliance have come, changed or gone. */
  e33025 = 33025,
  /** The player made a wish. */
  e33026 = 33026,
  /** What an alliance shows to everybody has come: the alliance, and its power. */
  e33027 = 33027,
  /** What an alliance shows to everybody can't be had: the alliance's id. */
  e33028 = 33028,
  /** The members of an alliance have come: the answer. */
  e33029 = 33029,
  /** Alliances that the player can join have come: a list. */
  e33030 = 33030,
  /** Applications to the alliance have come: the answer. */
  e33031 = 33031,
  /** The alliance has another leader. */
  e33032 = 33032,
  /** The alliance's gifts have come: the answer, and those that wait: common, rare, for the first steps. */
  e33033 = 33033,
  /** What the player keeps in the warehouse has come: the answer. */
  e33034 = 33034,
  /** What all members keep in the warehouse has come: the answer. */
  e33035 = 33035,
  /** The fights of the alliance's rallies have come: a list. */
  e33036 = 33036,
  /** The invitation to move the city has changed. Nobody raises it. */
  e33037 = 33037,
  /** Gifts of the alliance were opened: what was in them. */
  e33038 = 33038,
  /** The alliance has more or fewer keys to gifts: how many. */
  e33039 = 33039,
  /** Wishes or blessings in the alliance have changed. */
  e33040 = 33040,
  /** The alliance's exploration has changed: place, event, task. */
  e33041 = 33041,
  /** The alliance's task pass has changed: points, rewards, purchases. */
  e33042 = 33042,
  /** A task of the alliance has changed. */
  e33043 = 33043,
  /** Points of the alliance's task pass were bought. */
  e33044 = 33044,
  /** The alliance's tasks of the week have changed. */
  e33045 = 33045,
  /** The alliance's tasks of the day have come. */
  e33046 = 33046,
  /** Unused. */
  e33047 = 33047,
  /** A picture of the alliance has come: the answer. */
  e33048 = 33048,
  /** The alliance has another picture: its id. */
  e33049 = 33049,
  /** An alliance has taken the player's application, and will decide: the alliance's id. */
  e33050 = 33050,

  // Hero packs
  /** The hero packs on offer have come. */
  e34001 = 34001,
  /** A hero pack was bought or has changed: the pack. */
  e34002 = 34002,

  // World boss
  /** The world bosses have come. */
  e35001 = 35001,
  /** A world boss has changed: strength, time, fights. */
  e35002 = 35002,
  /** The ranks of players against the world boss have come: a list. */
  e35003 = 35003,
  /** The ranks of alliances against the world boss have come: a list. */
  e35004 = 35004,
  /** Points of the world boss were exchanged. */
  e35005 = 35005,

  // Ruins
  /** The ranks of the ruins have come: players, and alliances. */
  e36001 = 36001,
  /** Points or ranks in the ruins have changed. */
  e36002 = 36002,
  /** The ruins have changed: step, waves, red point. */
  e36003 = 36003,

  // Equipment
  /** Equipment was forged: what came. */
  e37001 = 37001,
  /** A talent for equipment was learnt: the branch of the tree. */
  e37002 = 37002,
  /** The talents for equipment were reset. */
  e37003 = 37003,
  /** Stones were refined. */
  e37004 = 37004,
  /** The player chose another number of rough stones: which stone. */
  e37005 = 37005,
  /** The player took the mould out of the forge. */
  e37006 = 37006,
  /** The player tapped a socket of the forge: the socket, and the stone in it. */
  e37007 = 37007,
  /** The player took a stone out of the forge: the socket. */
  e37008 = 37008,
  /** The player chose which moulds are shown: by quality, and by kind of troops. */
  e37009 = 37009,
  /** An artefact was made. */
  e37010 = 37010,
  /** The player wants to wear an artefact: its item. */
  e37011 = 37011,
  /** An artefact was locked or unlocked: its item. */
  e37012 = 37012,
  /** The skill of an artefact was appraised: its item. */
  e37013 = 37013,
  /** The skill of an artefact was trained, or that was refused: its item. */
  e37014 = 37014,
  /** A slot for equipment has another level or more stars. */
  e37015 = 37015,
  /** A slot for equipment holds another artefact: its item. */
  e37016 = 37016,
  /** The artefact's page leads to another page: to which. */
  e37017 = 37017,
  /** The talents for equipment add up to other bonuses. */
  e37018 = 37018,

  // Experience road
  /** Steps of the road have changed. */
  e38001 = 38001,
  /** The reward of a step was taken: the step. */
  e38002 = 38002,

  // Activities
  /** Activities have changed: which. */
  e50000 = 50000,
  /** A piece of the jigsaw can be turned: which. */
  e50001 = 50001,
  /** The player's team for an activity has come: the answer; nothing when he has left it. */
  e50002 = 50002,
  /** How often the player has shared today has changed. */
  e50003 = 50003,
  /** The red point of an activity that is always there may have changed: its tab. */
  e50004 = 50004,
  /** The red point of an activity of the table may have changed: its row. */
  e50005 = 50005,
  /** An invitation to a team was sent: the player's id. */
  e50007 = 50007,
  /** The player is invited to a team: the invitation. */
  e50008 = 50008,
  /** The lots of an auction were told anew: a list. */
  e50009 = 50009,
  /** The server answered the player's wish to join a team: the answer. */
  e50010 = 50010,
  /** The player has told who invited him to the game. */
  e50011 = 50011,
  /** The players whom the player invited to the game have come: the answer. */
  e50012 = 50012,
  /** The reward for an invited player was taken. */
  e50013 = 50013,
  /** The reward for being invited was taken. */
  e50014 = 50014,
  /** The rewards for one invited player have changed: a list. Nobody raises it. */
  e50015 = 50015,
  /** Rewards for watching videos have changed. */
  e50016 = 50016,
  /** A piece of the red and blue puzzle was drawn: the answer. */
  e50017 = 50017,

  // Welfare
  /** The red point of a welfare page that is always there may have changed: its tab. */
  e51000 = 51000,
  /** The red point of a welfare page of the table may have changed: its row. */
  e51001 = 51001,
  /** The week card has changed. */
  e51003 = 51003,

  // Arena
  /** The tries that the player has in the arena have changed. */
  e52000 = 52000,
  /** The player's rank in the arena has come: the rank. */
  e52001 = 52001,
  /** The player's opponents in the arena have come: a list. */
  e52002 = 52002,
  /** The player's fights in the arena have come: a list. */
  e52003 = 52003,
  /** A fight in the arena was decided. */
  e52004 = 52004,

  // Rolling broadcast
  /** The open broadcast is to show another message: the message. */
  e53000 = 53000,

  // Expedition, hired heroes
  /** The reward of a chapter was taken: its button changes. */
  e54000 = 54000,
  /** The expedition has moved on: its window is drawn again. */
  e54001 = 54001,
  /** The reward of a chapter was taken: the map of the chapters changes. */
  e54002 = 54002,
  /** The heroes of the week have come. */
  e54003 = 54003,
  /** The heroes of the week have come: the choice of heroes changes. */
  e54004 = 54004,
  /** A quick expedition was made: the answer. */
  e54005 = 54005,
  /** The quick expeditions that are left today have changed: their window is drawn again. */
  e54006 = 54006,
  /** The quick expeditions that are left today have changed: their red point, too. */
  e54007 = 54007,
  /** What the expedition earned meanwhile was taken: the answer. */
  e54008 = 54008,
  /** The expedition begins to earn anew. */
  e54009 = 54009,
  /** Other heroes go on the expedition. */
  e54010 = 54010,
  /** The team of a player in the ranks has come: the answer. */
  e54011 = 54011,
  /** The hall of fame has changed: its list is drawn again. */
  e54012 = 54012,
  /** The hall of fame has come: all red points may have changed. */
  e54013 = 54013,
  /** A reward of the hall of fame was taken. */
  e54014 = 54014,
  /** The heroes for hire have come, for the window that lends them: a list. */
  e54015 = 54015,
  /** The heroes for hire have come, for the window that hires them: a list. */
  e54016 = 54016,
  /** There are heroes that the expedition can hire. */
  e54017 = 54017,
  /** The expedition has more or fewer troops in reserve. */
  e54018 = 54018,
  /** One more hire was bought. */
  e54019 = 54019,
  /** How often the player may hire and has hired today has changed. */
  e54020 = 54020,
  /** Unused. */
  e54021 = 54021,
  /** Unused. */
  e54022 = 54022,
  /** A won stage was left: the expedition shows the next one. */
  e54023 = 54023,
  /** The equipment of a player in the ranks has come: the answer. */
  e540234 = 54024,

  // First recharge, gifts of the day
  /** The first recharge's gifts have changed, and some are left. */
  e55000 = 55000,
  /** The recharge gifts have changed. */
  e55001 = 55001,
  /** The gifts of the day have changed. */
  e55002 = 55002,
  /** A new day has begun, and no battle is being fought: the gifts of the day may be shown. */
  e55003 = 55003,

  // Friends
  /** The player has blocked somebody, or blocks him no longer. */
  e56000 = 56000,
  /** A search for players is over: who was found, and the text. */
  e56001 = 56001,
  /** A private message was sent or has come: the message. */
  e56002 = 56002,
  /** The friends have come: a map. */
  e56003 = 56003,
  /** The player's application to a friend was answered. */
  e56004 = 56004,
  /** The player's private message was refused. */
  e56005 = 56005,

  // Private messages and red packets in the chat
  /** The number of unread private messages has changed. */
  e57000 = 57000,
  /** A private conversation has changed. */
  e57001 = 57001,
  /** The private conversations have come: a map. */
  e57002 = 57002,
  /** The player sent a red packet out of his bag. */
  e57003 = 57003,
  /** The alliance asks the player to move his city, or no longer does. */
  e57004 = 57004,

  // Video shop
  /** The goods of the video shop have changed. */
  e58000 = 58000,
  /** The red point of the video shop may have changed. */
  e58001 = 58001,

  // Ranks
  /** What a player in the ranks shows to everybody has come. Nobody raises it. */
  e59000 = 59000,
  /** The ranks of the expedition have come: the answer. */
  e59001 = 59001,
  /** Ranks have come: a list. */
  e59002 = 59002,

  // Feature-open window
  /** A feature has opened. Nobody raises it. */
  e60000 = 60000,

  // Heroes' catalogue, packs that are offered
  /** The heroes' catalogue has changed: its list is drawn again. */
  e61000 = 61000,
  /** The heroes' catalogue has changed: its window is drawn again. */
  e61001 = 61001,
  /** Another pack is offered while the offer is open: its kind, and the pack. */
  e61002 = 61002,

  // VIP
  /** The gifts for VIP levels have changed. */
  e62000 = 62000,
  /** VIP level or experience has changed. */
  e62001 = 62001,
  /** The VIP experience of the day was taken: the answer. */
  e62002 = 62002,
  /** Whether the VIP experience of the day can be taken has changed. */
  e62003 = 62003,
  /** The window with the VIP experience of the day was closed. */
  e62004 = 62004,

  // The player's profile
  /** The player owns or wears other skins: on which page. */
  e63000 = 63000,
  /** The player owns or wears other skins: the window that unlocks them is drawn again. */
  e63001 = 63001,
  /** The player has another sex: which. */
  e63002 = 63002,
  /** The player has another home: the place. */
  e63003 = 63003,
  /** The player has another portrait: the portrait. */
  e63004 = 63004,
  /** The player's power has changed. */
  e63005 = 63005,
  /** Stamina, sweeps or energy for equipment have changed. */
  e63006 = 63006,
  /** The player has another level. */
  e63007 = 63007,
  /** The stamina for automatic battles has changed. Nobody raises it. */
  e63008 = 63008,

  // Treasures of the alliance
  /** A treasure of the alliance has come, changed or gone. */
  e64000 = 64000,

  // Red packets of the alliance
  /** A red packet was bought or sent. */
  e65000 = 65000,
  /** The red packets of the alliance have changed. */
  e65001 = 65001,

  // Before the game's opening
  /** The player is known, or has reserved. */
  e66000 = 66000,
  /** The player's phone number was taken, or its reward. */
  e66001 = 66001,
  /** What the player has got so far has come: a list. */
  e66002 = 66002,
  /** How often the player has shared has come: the answer. */
  e66003 = 66003,
  /** The player has shared: how often. */
  e66004 = 66004,
  /** The reward for sharing was taken: the answer. */
  e66005 = 66005,
  /** The player's team has come: the answer. */
  e66006 = 66006,
  /** How often the player may play today has come: the answer. */
  e66007 = 66007,

  // Login
  /** The login server is connected. */
  e67000 = 67000,
  /** The player has logged in: the answer, with the servers. */
  e67001 = 67001,
  /** The player needs a name. */
  e67002 = 67002,
  /** The button of the channel's own login is to be shown or hidden: whether shown. */
  e67003 = 67003,
  /** The player has to log in by hand: 1 if his account is unknown. */
  e67004 = 67004,
  /** The login screen is to say something: the text, and what follows when it was read. */
  e67005 = 67005,
  /** The login is waiting for an answer. */
  e67006 = 67006,
  /** The login no longer waits. */
  e67007 = 67007,
  /** An automatic login tells how far it is: the text. */
  e67008 = 67008,

  // Members and lands of alliances
  /** The player has joined an alliance or left one. */
  e68000 = 68000,
  /** No gift for the first steps in the alliance is left. */
  e68001 = 68001,
  /** The members of the own alliance have come: a map. */
  e68002 = 68003,

  // Server milestones
  /** The milestones have changed. */
  e69001 = 69001,

  // Binding an account in an app
  /** The app has answered which code it sent: the answer, in a list. */
  e70001 = 70001,

  // Emperor's city
  /** The ranks of donations have come: a list. */
  e71001 = 71001,
  /** Unused. */
  e71002 = 71002,
  /** The emperor's city has changed: its windows are drawn again. */
  e71003 = 71003,
  /** The server told how many armies guard the emperor's city: the answer. */
  e71004 = 71004,
  /** The emperor's city has changed: the world is drawn again. */
  e71005 = 71005,
  /** A tower shoots: from where, to where, and which tower. */
  e71006 = 71006,
  /** The armies that guard the emperor's city have come: the answer. */
  e71007 = 71007,
  /** An army has arrived in the emperor's city. Nobody raises it. */
  e71008 = 71008,
  /** An army was sent home from the emperor's city. */
  e71009 = 71009,

  // Big wheel
  /** The wheel was turned: the answer. */
  e72001 = 72001,
  /** A box of the wheel was opened. */
  e72002 = 72002,

  // Update of an app
  /** The update is loading: how much of how much, and which package. */
  e73001 = 73001,
  /** The update tells what it does: the text. */
  e73002 = 73002,
  /** The update shows another page: which. */
  e73003 = 73003,

  // War between servers
  /** The ranks of a round have come: the war, and the round. */
  e100100 = 100100,
  /** The player's points have come: the war. */
  e100101 = 100101,
  /** The player's points have changed: the war. */
  e100102 = 100102,
  /** A search found a player: his place. */
  e100103 = 100103,
  /** The player chooses a city as the target of an item. */
  e100104 = 100104,
  /** The player no longer chooses a city. */
  e100105 = 100105,
  /** The cities on the war's map have come: the war, and the cities. */
  e100106 = 100106,
}

/** What a battle raises, by name. */
export const enum BattleEvent {
  UPDATE_HP = 'bEvent_update_hp',
  UPDATE_TIME = 'bEvent_update_time',
  /** The opening is over. */
  MAP_BATTLE = 'map_battle',
  MAP_BATTLE_END = 'map_battle_end',
  /** A soldier's opening move has ended: there may be something to skip. */
  CHECK_JUMP = 'check_jump_flag',
  /** The player touched the field. */
  CHAT_FOCUS_OUT = 'chat_focus',
}

export type GameEvent = e | BattleEvent;
