// What happens when a player uses an item that holds nothing: experience, stamina, protection, blessings.
import type { ItemPair } from '#protocol/common';
import { FuncType, Item_Type } from '#protocol/records/item';
import { CityBuffType } from '#types/cdef/world';
import { BUFF_GAINS, buffTables } from '../../content/rules/buffs';
import { vipLevels } from '../../content/rules/vip';
import type { Push } from './answers';
import { canLearn, learn } from './city/standing';
import { now, type Player } from './players';
import { pairsOf } from './purse';
import { add } from './regaining';
import { canGain, gainSkin } from './skins';
import { tables } from './tables';
import { raiseShield } from './world/shields';

interface Use {
  player: Player;
  item: number;
  /** What the row says that one of them gives. */
  value: number;
  /** That of all. */
  gain: number;
  /** Which of the rewards the player picked. */
  choice: number;
  amount: number;
  push: Push;
}

const boxes = new Map(tables.ChoiceBox.map(({ Id, Award }) => [Id, Award]));

/** Runs on from the end of what is in effect already. */
function addBlessing({ user }: Player, CId: number, Idx: number, seconds: number, push: Push): void {
  user.Buff.List ??= {};
  const running = user.Buff.List[CId]?.Time ?? 0;
  const BuffObj = { CId, Time: Math.max(now(), running) + seconds, Idx };
  user.Buff.List[CId] = BuffObj;
  push('S2C_BuffUp', { BuffObj });
}

function bless({ player, item, amount, push }: Use): void {
  const buff = buffTables.CityBuff.find(({ Items }) => Items.includes(item));
  const Idx = buff?.Items.indexOf(item) ?? 0;
  const seconds = (buff?.Time[Idx] ?? 0) * amount;
  if (!buff) return;
  if (buff.Id === CityBuffType.TYPE_1) {
    raiseShield(player, seconds, push);
  } else addBlessing(player, buff.Id, Idx, seconds, push);
}

/** With everything that strengthens a ruler for as long as its row says. */
function favour({ player, value, gain, push }: Use): void {
  for (const { Id, Time } of buffTables.CityBuff)
    if (Object.keys(BUFF_GAINS[Id] ?? {}).length > 0)
      addBlessing(player, Id, Math.max(0, Time.indexOf(value)), gain, push);
}

export function raiseVip({ user }: Player, gain: number, push: Push): void {
  user.VipExp += gain;
  user.Vip = vipLevels.findLastIndex(({ Exp }) => Exp <= user.VipExp);
  push('S2C_RechargeExp', { Vip: user.Vip, VipExp: user.VipExp, SumCash: user.SumCash });
}

const EFFECTS: { readonly [Kind in FuncType]?: (use: Use) => ItemPair[] | undefined } = {
  [FuncType.Exp]: ({ player, gain, push }) => void learn(player, gain, push),
  [FuncType.Cover]: (use) => void bless(use),
  [FuncType.CityBuff]: (use) => void bless(use),
  [FuncType.PlayerBuff]: (use) => void favour(use),
  [FuncType.Castle]: ({ player, value, amount, push }) =>
    void push('S2C_NotiyCastle', { State: 1, CastleInfo: gainSkin(player, value, push, amount) }),
  [FuncType.Strength]: ({ player, gain, push }) => void add(player, 'Strength', gain, push),
  [FuncType.Sweep]: ({ player, gain, push }) => void add(player, 'Sweep', gain, push),
  [FuncType.VIPExp]: ({ player, gain, push }) => void raiseVip(player, gain, push),
  [FuncType.ChoiceBox]({ value, amount, choice }) {
    const awards = JSON.parse(boxes.get(value) ?? '[]') as ItemPair[];
    return pairsOf(awards.slice(choice, choice + 1), amount);
  },
};

const rows = new Map(tables.Item.map((row) => [row.Id, row]));

const effectOf = (item: number) => {
  const row = rows.get(item);
  return row?.Type === Item_Type.Function ? EFFECTS[row.ItemType as FuncType] : undefined;
};

/** A box of choice also needs a reward at that place, experience and looks somebody who can still gain by them. */
export function hasEffect(player: Player, item: number, choice: number): boolean {
  const effect = effectOf(item);
  const value = rows.get(item)?.UseGain ?? 0;
  if (effect === EFFECTS[FuncType.Exp] && !canLearn(player)) return false;
  if (effect === EFFECTS[FuncType.Castle]) return canGain(player, value);
  if (effect !== EFFECTS[FuncType.ChoiceBox]) return effect !== undefined;
  const awards = JSON.parse(boxes.get(value) ?? '[]') as ItemPair[];
  return choice in awards;
}

/** Answers what the item gave, if it did anything else than vanish. */
export function takeEffect(
  player: Player,
  item: number,
  amount: number,
  choice: number,
  push: Push,
): ItemPair[] {
  const value = rows.get(item)?.UseGain ?? 0;
  return effectOf(item)?.({ player, item, value, gain: value * amount, choice, amount, push }) ?? [];
}
