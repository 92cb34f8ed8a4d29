// What every window may need, in one place: `App.U.getItemName(id)`. Each group has a file of its own.
import { register } from '#core/registry';
import * as amounts from '#data/items/amounts';
import * as awards from '#data/items/awards';
import * as names from '#data/items/names';
import { armies } from './armies';
import { attributeRows } from './attributeRows';
import { availability } from './availability';
import { awardTips } from './awardTips';
import { badges } from './badges';
import { costs } from './costs';
import { descriptions } from './descriptions';
import { durations } from './durations';
import { links } from './links';
import { listCells } from './listCells';
import { notices } from './notices';
import { oddments } from './oddments';
import { people } from './people';
import { pictures } from './pictures';
import { popups } from './popups';
import { purchases } from './purchases';
import { safeArea } from './safeArea';
import { shareOffers } from './shareOffers';
import { shortages } from './shortages';

/**
 * Merges the helpers of the groups into one flat object, built once when the module loads. The
 * spread copies references, so helpers that call each other through the object of their group keep
 * doing so, whatever is replaced here. Two groups with a member of the same name raise no error:
 * the later spread wins.
 */
const utils = {
  ...amounts,
  ...awards,
  ...names,
  ...armies,
  ...attributeRows,
  ...availability,
  ...awardTips,
  ...badges,
  ...costs,
  ...descriptions,
  ...durations,
  ...links,
  ...listCells,
  ...notices,
  ...oddments,
  ...people,
  ...pictures,
  ...popups,
  ...purchases,
  ...safeArea,
  ...shareOffers,
  ...shortages,
};

export type UIUtils = typeof utils;

register(
  'UIUtils',
  class {
    /**
     * Hands out the one shared object, so a change that a caller makes to it shows for the others
     * too.
     */
    static it(): UIUtils {
      return utils;
    }
  },
);
