// What the player is told when a server refuses him. What isn't listed is silent.
import { S2C_AccBind, S2C_Auth, S2C_Close, S2C_Login, S2C_Register, S2C_Visitor } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

export const LOGIN_TEXTS: Partial<Record<S2C_Login, TextKey>> = {
  [S2C_Login.AccInvalid]: 10002,
  [S2C_Login.NoHave]: 10003,
  [S2C_Login.PassError]: 10004,
  [S2C_Login.NoLogin]: 10023,
};
export const AUTH_TEXTS: Partial<Record<S2C_Auth, TextKey>> = {
  [S2C_Auth.AccInvalid]: 10002,
  [S2C_Auth.NoHave]: 10135,
  [S2C_Auth.PassError]: 10004,
};
export const VISITOR_TEXTS: Partial<Record<S2C_Visitor, TextKey>> = {
  [S2C_Visitor.AccInvalid]: 10002,
  [S2C_Visitor.Have]: 10001,
};
export const REGISTER_TEXTS: Partial<Record<S2C_Register, TextKey>> = {
  [S2C_Register.AccInvalid]: 10002,
  [S2C_Register.Have]: 10001,
};
export const BIND_TEXTS: Partial<Record<S2C_AccBind, TextKey>> = {
  [S2C_AccBind.AccInvalid]: 10002,
  [S2C_AccBind.Have]: 10001,
  [S2C_AccBind.PassError]: 10004,
  [S2C_AccBind.NoYK]: 10005,
};
/** Start-up texts, since a close can come before the tables. */
export const CLOSE_TEXTS: Partial<Record<S2C_Close, number>> = {
  [S2C_Close.LoginRepeated]: 10018,
  [S2C_Close.WG]: 10020,
  [S2C_Close.SDKError]: 11002,
};
export const BOUND = 'Account binding is successful!';
export const NOT_BOUND = 'Account binding failed!';
export const BIND_CHANNEL_TEXTS: Record<number, TextKey> = { 2: 10002, 3: 10004, 4: 10005, 5: 10001 };
