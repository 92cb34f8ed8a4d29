// The realm's currency: what donors give, what decrees cost, and what trouble is paid with.
import { CMath } from '#core/runtime/CMath';
import { EmperorData } from '#data/emperor/EmperorData';
import { getCostCfgID, getTotalAmount } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import { TokenType } from '#protocol/index';

export const medals = (): number => getCostCfgID(TokenType.EmperorCityMoney);

export const nameOfMedals = (): string => getItemName(medals());

export const ownMedals = (): string => CMath.numToString(getTotalAmount(medals()));

export const inTreasury = (): number => EmperorData.it().getEmperorCityData()?.Money ?? 0;
