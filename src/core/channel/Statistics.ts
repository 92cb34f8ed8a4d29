// Marks on the player's way from the start into the game, counted by the channel.
import { ChannelMgr } from './ChannelMgr';

export const Statistics = {
  load_default_cfg: 'load_default_cfg',
  load_config_json: 'load_config_json',
  load_res_index: 'load_res_index',
  load_login_res: 'load_login_res',
  parse_zip: 'parse_zip',

  login_user_server: 'login_user_server',
  login_user_server_complete: 'login_user_server_complete',
  user_login: 'user_login',
  get_server_list: 'get_server_list',
  start_auto_login: 'start_auto_login',
  login_game_server: 'login_game_server',
  login_game_server_complete: 'login_game_server_complete',
  get_user_info: 'get_user_info',
  send_create_user: 'send_create_user',
  create_user_complete: 'create_user_complete',
  join_game: 'join_game',
  join_game_complete: 'join_game_complete',
  run_game_main: 'run_game_main',

  /** Every minute. */
  act_gametime: 'act_gametime',
  act_login_failed: 'act_login_failed',
  act_login_first: 'act_login_first',
  act_login_succeed: 'act_login_succeed',
  /** The player has reached a level. */
  elv: (level: number): string => `act_lv${level}_up`,

  sendEvt(name: string): void {
    if (name) ChannelMgr.it().host.sendEvent(name);
  },
};
