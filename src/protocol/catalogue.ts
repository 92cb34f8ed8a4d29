// Every message by its name on the wire: what the client may send, and what its handlers get.
import type { ActivityReplies, ActivityRequests } from './game/activity';
import type { AllianceReplies, AllianceRequests } from './game/alliance';
import type { BagReplies, BagRequests } from './game/bag';
import type { BattleReplies, BattleRequests } from './game/battle';
import type { ChatReplies, ChatRequests } from './game/chat';
import type { CityReplies, CityRequests } from './game/city';
import type { CrossWarReplies, CrossWarRequests } from './game/crossWar';
import type { EmperorReplies, EmperorRequests } from './game/emperor';
import type { EntryReplies, EntryRequests } from './game/entry';
import type { EquipmentReplies, EquipmentRequests } from './game/equipment';
import type { FamousCityReplies, FamousCityRequests } from './game/famousCity';
import type { FriendsReplies, FriendsRequests } from './game/friends';
import type { HeroReplies, HeroRequests } from './game/heroes';
import type { InvitationReplies, InvitationRequests } from './game/invitation';
import type { MailReplies, MailRequests } from './game/mail';
import type { PastimeReplies, PastimeRequests } from './game/pastimes';
import type { ProfileReplies, ProfileRequests } from './game/profile';
import type { RetiredReplies, RetiredRequests } from './game/retired';
import type { ShopReplies, ShopRequests } from './game/shop';
import type { StateReplies, StateRequests } from './game/state';
import type { TaskReplies, TaskRequests } from './game/tasks';
import type { TeamTaskReplies, TeamTaskRequests } from './game/teamTask';
import type { WarHallReplies, WarHallRequests } from './game/warHall';
import type { WorldReplies, WorldRequests } from './game/world';
import type { WorldBossReplies, WorldBossRequests } from './game/worldBoss';
import type { ChosenAllianceReplies, ChosenAllianceRequests } from './supplement/alliance';
import type { ChosenCityReplies, ChosenCityRequests } from './supplement/city';
import type { ChosenWorldReplies, ChosenWorldRequests } from './supplement/world';

export type { LoginReplies, LoginRequests } from './login';
export type { PosReplies, PosRequests } from './reservation';

export interface GameRequests
  extends ActivityRequests,
    AllianceRequests,
    BagRequests,
    BattleRequests,
    ChatRequests,
    CityRequests,
    CrossWarRequests,
    EmperorRequests,
    EntryRequests,
    EquipmentRequests,
    FamousCityRequests,
    FriendsRequests,
    HeroRequests,
    InvitationRequests,
    MailRequests,
    PastimeRequests,
    ProfileRequests,
    RetiredRequests,
    ShopRequests,
    StateRequests,
    TaskRequests,
    TeamTaskRequests,
    WarHallRequests,
    WorldRequests,
    WorldBossRequests,
    ChosenAllianceRequests,
    ChosenCityRequests,
    ChosenWorldRequests {}

export interface GameReplies
  extends ActivityReplies,
    AllianceReplies,
    BagReplies,
    BattleReplies,
    ChatReplies,
    CityReplies,
    CrossWarReplies,
    EmperorReplies,
    EntryReplies,
    EquipmentReplies,
    FamousCityReplies,
    FriendsReplies,
    HeroReplies,
    InvitationReplies,
    MailReplies,
    PastimeReplies,
    ProfileReplies,
    RetiredReplies,
    ShopReplies,
    StateReplies,
    TaskReplies,
    TeamTaskReplies,
    WarHallReplies,
    WorldReplies,
    WorldBossReplies,
    ChosenAllianceReplies,
    ChosenCityReplies,
    ChosenWorldReplies {}
