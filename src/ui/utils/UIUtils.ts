// What every window may need, in one place: `App.U.getItemName(id)`. Each group has a file of its own.
import { register } from '#core/registry';
import * as amounts from '#data/items/amounts';
import * as awards from '#data/items/awards';
import * as names from '#data/items/names';
import { awardTips } from './awardTips';
import { badges } from './badges';
import { costs } from './costs';
import { durations } from './durations';
import { listCells } from './listCells';
import { notices } from './notices';
import { oddments } from './oddments';
import { pictures } from './pictures';
import { safeArea } from './safeArea';

const utils = {
  ...amounts,
  ...awards,
  ...names,
  ...awardTips,
  ...badges,
  ...costs,
  ...durations,
  ...listCells,
  ...notices,
  ...oddments,
  ...pictures,
  ...safeArea,
};

export type UIUtils = typeof utils;

register(
  'UIUtils',
  class {
    static it(): UIUtils {
      return utils;
    }
  },
);
