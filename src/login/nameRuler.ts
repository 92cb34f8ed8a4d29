// A new player's first step: the name of his ruler. Some channels choose it for him.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Statistics } from '#core/channel/Statistics';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { GameMultilingual } from '#core/language/GameMultilingual';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { backToLogin } from '#core/start/backToLogin';
import { journey, Step } from '#core/start/journey';
import { csvMgr } from '#core/tables/csvMgr';
import { type GameReplies, type Received, S2C_Create } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip } from '#ui/common/CommonTip';

const CHOOSING_NAME = 20026;
const CREATE_FAILED = 10008;

/** Refusals that another name can help. */
const NAME_TEXTS: Partial<Record<S2C_Create, TextKey>> = {
  [S2C_Create.Have]: 10001,
  [S2C_Create.NameInvalid]: 'ruler.nameInvalid',
};

const pick = <Row>(rows: readonly Row[] | null): Row | undefined =>
  rows?.[Math.floor(Math.random() * rows.length)];

/** Rows in the player's language, or all of them where it has none. */
export function ownRows<Row extends { LanguageType: number }>(rows: readonly Row[] | null): readonly Row[] {
  const language = GameMultilingual.getCurrentLanguageIdx();
  const own = rows?.filter((row) => row.LanguageType === language) ?? [];
  return own.length > 0 ? own : (rows ?? []);
}

/** The last one that the player was offered, and the one that the server was asked for. */
let [proposed, asked] = ['', ''];

export const nameRuler = {
  /** The player's record has no name yet. */
  askForName(): void {
    if (!ChannelMgr.it().getNewPlayerAuthLogin()) {
      CGame.dispatchEvent(e.e67002);
      return;
    }
    create('');
    CGame.dispatchEvent(e.e67008, GameConfig.getError(CHOOSING_NAME));
  },

  getRandomUserName(withNumber = false): string {
    const names = ownRows(csvMgr.getCsvDataArray('RandomName'));
    const gap = ChannelMgr.it().isMirtashen() || ChannelMgr.it().isEuropean() ? ' ' : '';
    const name = [pick(names)?.Surname, pick(names)?.Name].filter(Boolean).join(gap);
    proposed = withNumber ? `${name}${1 + Math.floor(Math.random() * 999)}` : name;
    return proposed;
  },

  createNameRequire(name: string): void {
    ChannelMgr.it().checkText(name, () => create(name), onRefusedByHost);
  },

  S2CCreate({ Err = 0 }: Received<GameReplies['S2C_Create']>): void {
    if (Err === S2C_Create.OK) {
      Statistics.sendEvt(Statistics.create_user_complete);
      ChannelMgr.it().createRole();
      return;
    }
    const text = NAME_TEXTS[Err];
    if (text && ChannelMgr.it().getNewPlayerAuthLogin()) {
      nameRuler.createNameRequire(nameRuler.getRandomUserName(true));
      return;
    }
    journey.go(Step.Resting);
    CGame.dispatchEvent(e.e67007);
    if (text) CGame.dispatchEvent(e.e67005, LMgr.TN(text));
    else journey.stop(LMgr.TN(CREATE_FAILED), backToLogin);
    // It wasn't his idea: he gets another one.
    if (Err === S2C_Create.Have && asked === proposed) CGame.dispatchEvent(e.e67002);
  },
};

/** Before the server has seen the name. */
function onRefusedByHost(text: string): void {
  if (ChannelMgr.it().isWxGameAc()) nameRuler.createNameRequire(nameRuler.getRandomUserName());
  else {
    ChannelMgr.it().setNewPlayerAuthLogin(false);
    CommonTip.showTip({ text });
  }
}

/** Picture and home are the player's own where his host tells them. */
function create(Name: string): void {
  const { avatarUrl, province, city } = ChannelMgr.it().host.wxUserInfo?.userInfo ?? {};
  const Head = avatarUrl || pick(csvMgr.getCsvDataArray('Head'))?.Head || '';
  const Pos =
    province && city
      ? `${province}-${city}`
      : (pick(ownRows(csvMgr.getCsvDataArray('City')))?.Province ?? '');
  asked = Name;
  Statistics.sendEvt(Statistics.send_create_user);
  journey.go(Step.Enters);
  Net.askEach('C2S_Create', { Name, Head, Pos });
  CGame.dispatchEvent(e.e67006);
}
