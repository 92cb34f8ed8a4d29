// Sends every message, and asks the feature managers to register for theirs.
import type { GameReplies, GameRequests, LoginReplies, LoginRequests } from '#protocol/index';
import { classOf } from '../registry';
import { attempt } from '../runtime/attempt';
import { Connection } from './Connection';
import { questions } from './questions';

type Requests = GameRequests & Omit<LoginRequests, keyof GameRequests>;
type RequestName = keyof Requests & string;
type Reply = keyof GameReplies | keyof LoginReplies;

/** Requests that have an answer: `S2C_Tax` for `C2S_Tax`. */
type Question = {
  [Name in RequestName]: Name extends `C2S_${infer Rest}`
    ? `S2C_${Rest}` extends Reply
      ? Name
      : never
    : never;
}[RequestName];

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

  /** For what has no answer, and for what the player repeats on purpose. */
  static sendMsg<Name extends RequestName>(name: Name, message: Requests[Name] & object): void {
    Net.getConnection().sendMsg(name, message);
  }

  /**
   * Asks the server something. The same question isn't sent again until its answer has come, right before the handlers
   * hear it; a refusal is an answer, too. Nor do questions stay open when the line breaks, or after half a minute.
   * False: it is still being asked, so nothing was sent.
   */
  static ask<Name extends Question>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, false);
  }

  /** One at a time, whatever the arguments: for all that costs something, and for armies. */
  static askAlone<Name extends Question>(name: Name, message: Requests[Name] & object): boolean {
    return Net.begin(name, message, true);
  }

  /** Without a line nothing is sent, and no answer will come. */
  private static begin<Name extends Question>(
    name: Name,
    message: Requests[Name] & object,
    alone: boolean,
  ): boolean {
    if (Net.getConnection().getIsConnect() && !questions.begin(name, message, alone)) return false;
    Net.sendMsg(name, message);
    return true;
  }

  /** Managers whose code is still to come register when it arrives; registering again adds nothing. */
  static registerMsg(): void {
    for (const name of MANAGERS) {
      const manager = classOf(name) as unknown as { it(): MessageManager } | null;
      attempt(() => manager?.it().registerMsg());
    }
  }
}
