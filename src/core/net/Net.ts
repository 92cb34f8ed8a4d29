// Sends every message, and asks the feature managers to register for theirs.
import type { GameRequests, LoginRequests } from '#protocol/index';
import { classOf } from '../registry';
import { attempt } from '../runtime/attempt';
import { Connection } from './Connection';

type Requests = GameRequests & Omit<LoginRequests, keyof GameRequests>;

/** The order in which managers hear of a message that several handle. */
const MANAGERS = `
  GlobalMgr PlayerMgr LoginMgr UnionMgr FirstTopUpMgr WelfareMgr FunOpenMgr RechargeMgr AppointMgr
  ExpeditionMgr ArenaMgr UnionBuyRedBagMgr MilestoneMgr EmperorMgr TeamTreasureMgr OnlineGiftMgr MapMgr
  BagMgr FightMgr CollegeMgr ShopMgr RoleInfoMgr GuideMgr ChatMgr TaxHallMgr TaskMgr MailMgr MiningMgr
  RankMgr VipMgr HeroMgr FriendsMgr SpecialMallMgr ActivityMgr MingChenMgr WorldMapMgr RuinsActivityMgr
  DragonComingMgr GodBeastMgr MiniGameMgr BattleMgr SuperShopMgr ReferrerMgr EquipMgr CSMapMgr ExperienceMgr Sharing`
  .trim()
  .split(/\s+/);

export interface MessageManager {
  registerMsg(): void;
}

export class Net {
  private static instance: Net | null = null;
  private readonly connection = new Connection();

  static it(): Net {
    Net.instance ??= new Net();
    return Net.instance;
  }

  static getConnection(): Connection {
    return Net.it().connection;
  }

  static sendMsg<Name extends keyof Requests & string>(name: Name, message: Requests[Name] & object): void {
    Net.getConnection().sendMsg(name, message);
  }

  /** Managers whose code is still to come register when it arrives; registering again adds nothing. */
  static registerMsg(): void {
    for (const name of MANAGERS) {
      const manager = classOf(name) as unknown as { it(): MessageManager } | null;
      attempt(() => manager?.it().registerMsg());
    }
  }
}
