// Prices in real money, as players read them.
import type { Row } from '#core/tables/Tables';

/** Goods of the publisher's own build are sold abroad. */
const SIGNS: Readonly<Record<string, string>> = { 1: '¥', 2: '$' };

type Priced = Pick<Row<'RechargeShop'>, 'Operate' | 'UIMoney'>;

/** Another amount in the currency of these goods: what they would cost otherwise. */
export const inMoneyOf = ({ Operate }: Priced, amount: number | string): string =>
  `${SIGNS[Operate] ?? ''}${amount}`;

export const moneyOf = (goods: Priced): string => inMoneyOf(goods, goods.UIMoney);
