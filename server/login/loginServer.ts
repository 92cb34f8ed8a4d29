// The stand-in login server: checks accounts, hands out login keys and lists the game servers.
import { randomBytes, randomInt } from 'node:crypto';
import {
  AccData_State,
  type LoginReplies,
  type LoginRequests,
  S2C_AccBind,
  S2C_Login,
  S2C_Register,
  S2C_Visitor,
} from '#protocol/login';
import type { Players } from '../game/players';
import { type Connection, type MessageServer, serveMessages } from '../messageServer';
import { warnOnce } from '../warnings';
import { WORLDS } from '../worlds';
import { type Account, type Accounts, channelAccount, fits } from './accounts';

/**
 * Ties each handler to the request of its name. Handlers are optional, and a message without one
 * ends in a warning.
 */
type Answers = {
  [Name in keyof LoginRequests]?: (
    request: LoginRequests[Name],
    connection: Connection<LoginReplies>,
  ) => void;
};

/** Login keys that were handed out, with the account that each stands for. */
export type LoginKeys = Map<string, number>;

interface Surroundings {
  gamePort: number;
  accounts: Accounts;
  keys: LoginKeys;
  players: Players;
}

/**
 * The handlers are made once and shared by all connections, so each is given the connection that
 * it must answer. `keys` is filled here by `welcome`; the game server gets the same map at the
 * start.
 */
export function startLoginServer(
  port: number,
  { gamePort, accounts, keys, players }: Surroundings,
): Promise<MessageServer> {
  const answers: Answers = {
    C2S_Ping: (_, { send }) => send('S2C_Ping', {}),

    C2S_Visitor(_, { send }) {
      // The upper bound is excluded, so there are always ten digits, and the name has 15
      // characters, which `VALID_NAME` allows.
      const Acc = `guest${randomInt(1e9, 1e10)}`;
      // Nine bytes give 12 characters. The reply below is the one time the password is told, since
      // only its hash is kept.
      const Pass = randomBytes(9).toString('base64url');
      accounts.add(Acc, Pass, AccData_State.YK);
      send('S2C_Visitor', { Err: S2C_Visitor.OK, Acc, Pass });
    },

    C2S_Register({ Acc, Pass }, { send }) {
      const answer = (Err: S2C_Register) =>
        send('S2C_Register', { Err, Acc, Pass, State: AccData_State.Register });
      if (!accounts.isValid(Acc, Pass)) return answer(S2C_Register.AccInvalid);
      if (accounts.find(Acc)) return answer(S2C_Register.Have);
      accounts.add(Acc, Pass, AccData_State.Register);
      answer(S2C_Register.OK);
    },

    C2S_AccBind({ OldAcc, OldPass, NewAcc, NewPass }, { send }) {
      const answer = (Err: S2C_AccBind) =>
        send('S2C_AccBind', { Err, Acc: NewAcc, Pass: NewPass, State: AccData_State.Bind });
      // The order decides which error is told when several apply: a wrong password is reported
      // before the state of the account. Once bound, an account is no longer `YK`, so binding it
      // again ends in `NoYK`.
      const visitor = accounts.find(OldAcc);
      if (!visitor) return answer(S2C_AccBind.NoHave);
      if (!fits(visitor, OldPass)) return answer(S2C_AccBind.PassError);
      if (visitor.state !== AccData_State.YK) return answer(S2C_AccBind.NoYK);
      if (!accounts.isValid(NewAcc, NewPass)) return answer(S2C_AccBind.AccInvalid);
      if (accounts.find(NewAcc)) return answer(S2C_AccBind.Have);
      accounts.bind(visitor, NewAcc, NewPass);
      answer(S2C_AccBind.OK);
    },

    /** A real one asks the channel whether this is true; here every channel says yes. */
    C2S_SDKLogin({ ChanName, Url, YName, Pass }, connection) {
      const name = channelAccount(ChanName, Url);
      // A visitor is looked for only while the channel's name is free; otherwise binding him would
      // give two accounts the same name.
      const visitor = accounts.find(name) ? undefined : accounts.find(YName);
      if (visitor && fits(visitor, Pass)) accounts.bind(visitor, name);
      // Finds the account of an earlier login or the visitor just bound, and else makes a new one.
      // Its random password is told to nobody: the channel's name is enough to enter.
      const account =
        accounts.find(name) ?? accounts.add(name, randomBytes(9).toString('base64url'), AccData_State.Bind);
      welcome(account, connection);
    },

    C2S_Login({ Acc, Pass }, connection) {
      const account = accounts.find(Acc);
      if (!account) return refuse(connection, S2C_Login.NoHave);
      if (!fits(account, Pass)) return refuse(connection, S2C_Login.PassError);
      welcome(account, connection);
    },
  };

  // Both ways of logging in end here. The key is stored before the reply goes out, so it's known
  // by the time the client can show it.
  function welcome(account: Account, { send, host }: Connection<LoginReplies>): void {
    const Key = randomBytes(16).toString('hex');
    keys.set(Key, account.id);
    const Ip = `${host}:${gamePort}`;
    const played = players.worldsOf(account.id);
    // All worlds get the same address, as one game server runs them. Who has played nowhere gets 0
    // as `Last` and an empty `LoginList`.
    send('S2C_Login', {
      Err: S2C_Login.OK,
      Key,
      List: WORLDS.map((world) => ({ ...world, Ip })),
      Last: played[0] ?? 0,
      LoginList: played,
      State: account.state,
    });
  }

  return serveMessages<LoginReplies>(port, (connection) => ({
    receive(name, message) {
      // Only the table's own entries count: a message called `toString` would otherwise find the
      // method that every object inherits.
      const answer = Object.hasOwn(answers, name) && answers[name as keyof Answers];
      if (answer) (answer as (request: unknown, connection: unknown) => void)(message, connection);
      else warnOnce(`The login server has no answer to ${name}`);
    },
  }));
}

/**
 * Has the same fields as the reply in `welcome`, but without a key or worlds.
 */
function refuse({ send }: Connection<LoginReplies>, Err: S2C_Login): void {
  send('S2C_Login', { Err, Key: '', List: [], Last: 0, LoginList: [], State: AccData_State._0 });
}
