// What alliances learn: members' donations fill a science, an officer raises it, and all members benefit.
import type { ItemPair, Time } from '#protocol/common';
import type { GangSkillData } from '#protocol/records/alliance';
import { DEAREST_DONATION, Donation } from '#protocol/supplement/numbers';
import { allianceTables } from '../../../../content/rules/alliance';
import type { Answers } from '../../answers';
import { type Attributes, addTo, giveBonus } from '../../bonuses';
import { drawn } from '../../chance';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { allianceOf, isFounded } from '../../world/alliances/allianceBook';
import { noteGift } from '../../world/alliances/contributions';
import { alliesOf, isOfficer } from '../../world/alliances/members';
import { giveToVault } from '../../world/alliances/vaults';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { stir } from './zeal';

/**
 * By ConfID, in which the level is the last part: the row of the next level is found at Id + 1.
 */
const rows = new Map(allianceTables.GangScienceSkill.map((row) => [row.Id, row]));
/**
 * The rows with which a science can be opened.
 */
const firsts = allianceTables.GangScienceListUI;

/** Until a donation of resources comes back. */
const REGAINS = 600;
/** `Ret` 2: the list was an old one. */
const OLD = 2;

/** How often donations count, and how many of a hundred do. */
const LUCK = [
  { times: 10, share: 1 },
  { times: 5, share: 5 },
  { times: 2, share: 14 },
  { times: 1, share: 80 },
];

// ---- what is known -----------------------------------------------------------------------------------------------

/** The world's own alliances have learnt a little already: science and level. */
const OLD_HANDS: Readonly<Record<number, number>> = { 1: 4, 6: 3, 7: 2, 2: 2, 11: 3, 12: 1, 13: 0 };

/**
 * Science and level share one number: science 6 at level 3 is 106_003. isKnown takes it apart
 * again, and C2S_GangSkillUp relies on the next level being one more.
 */
const known = (type: number, level: number, CurExp = 0): GangSkillData => ({
  ConfID: 100_000 + 1000 * type + level,
  CurExp,
  CD: 0,
});

/**
 * Runs once for an alliance, when its sciences are first asked for. One founded by a player, or an
 * unknown one, starts with sciences 1 and 11 at level 0.
 */
function begin(world: World, id: number): GangSkillData[] {
  const alliance = allianceOf(world, id);
  if (!alliance || isFounded(alliance)) return [known(1, 0), known(11, 0)];
  // For example science 1 at level 4 becomes 101_004, with 3 + 2 * 4 = 11 already donated.
  return Object.entries(OLD_HANDS).map(([type, level]) => known(Number(type), level, 3 + 2 * level));
}

/**
 * Gives the kept list itself, so changes to its entries, or a push, last. listOf makes copies for
 * sending.
 */
const sciencesOf = (world: World, id: number): GangSkillData[] =>
  kept(world, `science${id}`, () => begin(world, id));

/** Cool-downs that are over are 0. */
const listOf = (world: World, id: number): GangSkillData[] =>
  sciencesOf(world, id).map((one) => ({ ...one, CD: one.CD > now() ? one.CD : 0 }));

/**
 * The same science at this level or above: with 106_003 learnt, 106_002 counts as known and
 * 106_004 doesn't.
 */
const isKnown = (world: World, id: number, level: number): boolean =>
  sciencesOf(world, id).some(
    ({ ConfID }) => Math.floor(ConfID / 1000) === Math.floor(level / 1000) && ConfID >= level,
  );

/**
 * Adds up the bonuses afresh each time under one name, so a new level replaces the old sum instead
 * of adding to it. Without an alliance the sum is empty.
 */
function benefit(world: World, player: Player): void {
  const gives: Attributes = {};
  const { GangId } = player.user;
  for (const { ConfID } of GangId > 0 ? sciencesOf(world, GangId) : []) {
    const row = rows.get(ConfID);
    if (row && row.Add > 0) addTo(gives, { [row.Attribute]: row.Add });
  }
  giveBonus(player, 'allianceScience', gives, world.push(player));
}

/**
 * Whoever caused the change can be left out, as the answer to his request already tells him.
 */
function tell(world: World, id: number, but?: Player): void {
  for (const ally of alliesOf(world, id))
    if (ally !== but) world.push(ally)('S2C_GangSkillList', { Ret: 1, List: listOf(world, id) });
}

// ---- donations ---------------------------------------------------------------------------------------------------

/** Donations of resources come back one after the other. */
function regain({ user }: Player): boolean {
  // At most one entry: when the next donation comes back. Empty or 0 means that none is
  // outstanding.
  const [next = 0] = user.MemberSkillFreeLook;
  if (next === 0 || next > now()) return false;
  // Several can be due at once. With next at 1000 and now at 2250, that is 1 + floor(1250 / 600) =
  // 3.
  const back = 1 + Math.floor((now() - next) / REGAINS);
  user.MemberSkillFree = Math.max(0, user.MemberSkillFree - back);
  // Counted on from the old time and not from now, so the seconds already waited aren't lost: in
  // the example the next comes at 1000 + 3 * 600 = 2800.
  user.MemberSkillFreeLook = user.MemberSkillFree > 0 ? [next + back * REGAINS] : [];
  return true;
}

/** Rulers whom nobody plays give, too: to what is nearest to its next level. */
export function giveAsRuler(world: World, id: number): void {
  // Full sciences drop out, and so do those without a row, whose limit counts as 0.
  const open = sciencesOf(world, id).filter(({ ConfID, CurExp }) => CurExp < (rows.get(ConfID)?.UpExp ?? 0));
  const [science] = open.sort((a, b) => b.CurExp - a.CurExp);
  if (!science) return;
  // filter and sort keep the same objects, so this raises the kept science.
  science.CurExp++;
  stir(world, id);
  tell(world, id);
}

export function everySecond(world: World): void {
  for (const player of world.citizens) {
    // For players who are away, too. Doing it each second also catches those who have joined or
    // left an alliance since.
    benefit(world, player);
    // Who is away doesn't regain here; regain makes up for several donations at once when he
    // returns.
    if (!world.isOnline(player)) continue;
    const { MemberSkillFree, MemberSkillFreeLook } = player.user;
    if (regain(player))
      world.push(player)('S2C_NUserGangSkillFree', { MemberSkillFree, MemberSkillFreeLook });
  }
}

export function answers(services: Services): Answers {
  // Reads the values at the moment of the call, so it has to be called after they have been
  // changed.
  const counters = ({ user }: Player) => ({
    MemberSkillFree: user.MemberSkillFree,
    MemberSkillCash: user.MemberSkillCash,
    MemberSkillFreeLook: user.MemberSkillFreeLook,
  });
  const refused = (Ret: number) => ({ Ret, GangSkill: { ConfID: 0, CurExp: 0, CD: 0 as Time } });

  return {
    C2S_GangSkillList(player) {
      const { GangId } = player.user;
      return GangId > 0
        ? { Ret: 1, List: listOf(homeWorldOf(services, player), GangId) }
        : { Ret: 0, List: [] };
    },

    // Takes the cost, then draws how often the donation counts; science, vault and giver all get
    // that many times their part.
    C2S_GangSkillNew(player, { Type, CId }, push) {
      const { user } = player;
      const world = homeWorldOf(services, player);
      const science = user.GangId > 0 && sciencesOf(world, user.GangId).find(({ ConfID }) => ConfID === CId);
      const row = rows.get(CId);
      // The science was raised meanwhile, or is full: the client's list is out of date, which is
      // what OLD tells it.
      if (!science || !row || science.CurExp >= row.UpExp)
        return { ...refused(OLD), Bei: 0, ...counters(player) };
      const isFree = Type === Donation.Resources;
      const [[cash = 0, price = 0] = []] = row.Item1;
      // Resources cost the same each time. Cash gets dearer with each donation counted in
      // MemberSkillCash: at a price of 2, the fourth costs 2 * 4 = 8, up to DEAREST_DONATION.
      const cost: ItemPair[] = isFree
        ? pairsOf(row.Item2)
        : [[cash, Math.min(DEAREST_DONATION, price * (user.MemberSkillCash + 1))]];
      // The limit is checked before pay, which would otherwise take resources for a donation that
      // isn't allowed.
      if ((isFree && user.MemberSkillFree >= row.Num2) || !pay(player, cost, push))
        return { ...refused(0), Bei: 0, ...counters(player) };
      if (isFree) {
        user.MemberSkillFree++;
        // Starts the wait only if none is running; starting it again would put off the donation
        // already on its way back.
        if (!user.MemberSkillFreeLook[0]) user.MemberSkillFreeLook = [now() + REGAINS];
      } else user.MemberSkillCash++;
      // The shares are weights that add up to 100: 80 times in a hundred a donation counts once,
      // once in a hundred it counts tenfold.
      const Bei = drawn(LUCK, ({ share }) => share)?.times ?? 1;
      // What goes beyond UpExp is lost to the science: 95 of 100 and a tenfold donation give 100.
      // Vault and giver still get their full ten parts.
      science.CurExp = Math.min(row.UpExp, science.CurExp + Bei);
      const [forVault = [], forGiver = []] = row.Award1;
      giveToVault(world, user.GangId, pairsOf([forVault], Bei));
      const thanks = pairsOf([forGiver], Bei);
      earn(player, thanks, push);
      // Counts the amount of the first thing the giver receives towards what he has given.
      noteGift(player, thanks[0]?.[1] ?? 0);
      stir(world, user.GangId);
      tell(world, user.GangId, player);
      return { Ret: 1, GangSkill: science, Bei, ...counters(player) };
    },

    // Opening adds a science the alliance doesn't have yet, with nothing donated. It must be among
    // the firsts, and what it depends on must be learnt.
    C2S_GangSkillOpen(player, { CId }) {
      const { GangId } = player.user;
      const world = homeWorldOf(services, player);
      const row = rows.get(CId);
      const isFirst = firsts.some(({ Id }) => Id === CId);
      // An Unlock of 0 depends on nothing; any other is the ConfID, with its level, that has to be
      // reached first.
      const isFree = row && (row.Unlock === 0 || isKnown(world, GangId, row.Unlock));
      // The last test also refuses a science that has long since risen above its first level,
      // since isKnown accepts higher ones.
      if (!isOfficer(player) || !isFirst || !isFree || isKnown(world, GangId, CId)) return refused(0);
      const GangSkill = { ConfID: CId, CurExp: 0, CD: 0 };
      sciencesOf(world, GangId).push(GangSkill);
      tell(world, GangId, player);
      return { Ret: 1, GangSkill };
    },

    C2S_GangSkillUp(player, { CId }) {
      const { GangId } = player.user;
      const world = homeWorldOf(services, player);
      const science = GangId > 0 && sciencesOf(world, GangId).find(({ ConfID }) => ConfID === CId);
      const row = rows.get(CId);
      // Full, not cooling down, and with a row for the level above; the lack of one marks the
      // highest level.
      const isReady =
        science && row && rows.has(CId + 1) && science.CurExp >= row.UpExp && science.CD <= now();
      if (!isReady || !isOfficer(player)) return refused(0);
      // Changed in place, so the kept list holds the new level: 101_004 becomes 101_005 and starts
      // again at 0. The cool-down is that of the level just left, as row was looked up before.
      Object.assign(science, { ConfID: CId + 1, CurExp: 0, CD: now() + row.CD });
      tell(world, GangId, player);
      // Gives allied players the new level at once rather than with the next second.
      for (const ally of alliesOf(world, GangId)) benefit(world, ally);
      return { Ret: 1, GangSkill: science };
    },
  };
}
