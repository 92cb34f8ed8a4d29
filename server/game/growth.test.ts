// Whatever a ruler gains, he feels: each attribute that something gives changes one of the numbers by which he plays, each
// source gives what its own text says, and names stand beside their own attributes.
import { beforeEach, describe, expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { bonusOf as bonusOfBattle } from '#battle/field/Skill';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { attributeNameId } from '#data/attributes/attributes';
import { BONUS } from '#data/battle/armyBonus';
import { gainsOfBond } from '#data/heroes/bonds';
import {
  getCurHeroBaseAttrDataAdd,
  getHeroDangeSkillAllAttrData,
  getHeroDangeSkillFightAttrDataAdd,
  getHeroSkillDesc,
  getHeroSkillLvCfgId,
} from '#data/heroes/bonus';
import { takeLogin } from '#data/player/newRecord';
import { GodBeastAttribData } from '#data/records/GodBeastAttribData';
import { useTables } from '#data/testing';
import { ArmType, type AttributeName } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { HeroState } from '#protocol/records/hero';
import { TokenType } from '#protocol/records/item';
import { PlayerCollegeSelType } from '#protocol/records/player';
import { CollectType, MapObjType } from '#protocol/records/world';
import { sampleHero } from '#protocol/samples/user';
import { attributeRows } from '#ui/utils/attributeRows';
import { readLimits } from '../../content/build/limits';
import { readTexts } from '../../content/build/readTexts';
import { readTables } from '../../content/build/tables';
import { troopRow } from '../../content/city/troops';
import { beastTables } from '../../content/heroes/beasts';
import { researchGives } from '../../content/progress/research';
import { BUFF_GAINS } from '../../content/rules/buffs';
import { bonusOf, POLICIES } from '../../content/rules/court';
import { MILESTONE_GAINS } from '../../content/rules/milestones';
import { NEWCOMER } from './beginnings';
import type { Attributes } from './bonuses';
import { bedsOf, healingTime } from './city/healing';
import { finish } from './city/research';
import { keepPace, openCamp } from './city/supply';
import { capacityOf } from './features/battle/battle';
import { allHouses } from './features/city/houses';
import { reservesOf } from './features/city/troops';
import { everySecond } from './features/growth';
import { findFeatures } from './features/index';
import { researchSeconds } from './features/research';
import { attributesUnder } from './heroes/gains';
import { measure } from './heroes/rank';
import { playWith } from './testing';
import { nearestAlliance } from './world/alliances/alliances';
import { armedBy, armyOf, guardsOf } from './world/armies';
import { gatheringSpeed, loadOf, loot } from './world/arrivals';
import { strengthOf } from './world/clash';
import { mostMarches } from './world/departures';
import { speedOf } from './world/marches';
import { worldOf } from './world/World';
import { strengthen } from './world/wars/cityGains';

/**
 * Plays the server's game and asks the client's own code about the same ruler, to see that both
 * agree on what he gains. One test raises the attributes one by one and wants some number of his
 * play to change; the next group sets off single sources, such as a beast, a shrine or a research,
 * and compares the difference in his attributes with the client's text; the last compares names.
 * The tests share `game`, made anew before each, and the client's global tables, limits, texts and
 * clock. Where the client reads the ruler's data, asClient must run after the change it should
 * see.
 */
const tables = readTables();
/**
 * A table that doesn't exist gives no rows instead of failing, which is why the tests below also
 * check how much they have found.
 */
const rowsOf = (name: string) => tables[name] ?? [];
const features = [...(await findFeatures()).values()];
const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
const FIELDS = [CollectType.Food, CollectType.Wood, CollectType.Iron, CollectType.Gold];
const ARMIES = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long];

const CALLED = 190003;

let game: ReturnType<typeof playWith>;

// Client and server get the same tables and limits, or their numbers couldn't be compared. The
// beginning is cloned so that changes to one test's user can't reach the next through NEWCOMER.
beforeEach(() => {
  useTables(tables as never);
  Global.it().setData(readLimits());
  // The key is in the first column of a row and the English text in the fourth.
  for (const [key = '', , , english = ''] of readTexts()) App.texts.set(key, english);
  game = playWith(features, structuredClone(NEWCOMER));
  // The tests set ends of eggs and blessings from the real time, so the client's clock has to show
  // it too.
  CGame.time.syncServerTime(Math.floor(Date.now() / 1000));
});

// ---- every attribute counts ------------------------------------------------------------------------------------------

/** Names of all attributes that something in the game raises. */
function given(): string[] {
  const sets = [rowsOf('Attribute'), Object.values(BUFF_GAINS), Object.values(POLICIES)].flat();
  sets.push(...Object.values(MILESTONE_GAINS), ...[1, 2, 3, 4].map((id) => bonusOf(id) ?? {}));
  // Only amounts other than 0 count as raised. The Id of an Attribute row passes this as if it
  // were a name and is taken out at the end.
  const names = sets.flatMap((set) => Object.entries(set).flatMap(([name, value]) => (value ? name : [])));
  names.push(...rowsOf('EquipAttr').map(({ AttrName }) => String(AttrName)));
  names.push(...rowsOf('GangScienceSkill').map(({ Attribute }) => String(Attribute)));
  names.push(...Object.values(researchGives).map(([name]) => name));
  return [...new Set(names)].filter((name) => name !== 'Id').sort();
}

/** The numbers by which a ruler plays. */
function numbers(): number[] {
  const { player, user, push } = game;
  const army = armyOf(ARMIES.map((kind) => [troopRow(kind, 1), 10 + kind]));
  // Only the fields that the measured functions need; the cast hides that the rest of a march is
  // absent.
  const march = { player, record: { Info: army } } as Parameters<typeof loadOf>[0];
  keepPace(player, push);
  // Each reading starts from the same purse, with nothing but 100,000 gold. Otherwise what an
  // earlier call left behind could change the loot, and an attribute without effect would seem to
  // have one.
  user.Tokens = user.Tokens.map(() => 0);
  user.Tokens[TokenType.Gold] = 100_000;
  // Readings are compared by index, so the order may be changed freely but the length must not
  // depend on the attributes.
  return [
    capacityOf(player, []),
    mostMarches(player),
    ...FIELDS.map((kind) => gatheringSpeed(march, kind, 3600)),
    loadOf(march, CollectType.Gold),
    speedOf(march) ?? 0,
    healingTime(player, troopRow(ArmType.Infantry, 3)),
    bedsOf(player),
    ...CAMPS.map((camp) => user.ArmVal.List?.[camp]?.Second ?? 0),
    ...(['BSquare', 'QSquare', 'YSquare'] as const).map((ground) => reservesOf(player, ground)),
    researchSeconds(player, 10_000),
    allHouses(player),
    loot(player, push)[0]?.[1] ?? 0,
    strengthOf(armedBy(player, army)),
    strengthOf(guardsOf(player)),
  ];
}

test('each attribute that something gives changes a number by which the ruler plays', () => {
  const { player, user } = game;
  // Camps must be at work before the first reading: without an entry their Second falls back to 0,
  // and attributes that act on it would look idle.
  for (const camp of CAMPS) openCamp(player, camp, 10);
  const before = numbers();
  const idle = given().filter((name) => {
    const attributes = user.Attr as Attributes;
    const own = attributes[name] ?? 0;
    // Where 1,000 stand for 10%, as with the army's attack, 5,000 are half as much again: enough
    // not to be lost in rounding. An attribute he doesn't have yet starts from 0.
    attributes[name] = own + 5000;
    const after = numbers();
    // Put back before the next name, so that each attribute is tried alone.
    attributes[name] = own;
    // One changed number is enough; an attribute is idle only if all of them stay as they were.
    // The names are collected, so a failure lists every idle one.
    return after.every((number, i) => number === before[i]);
  });
  // Without this, an empty list of names would let the test pass.
  expect(given().length).toBeGreaterThan(40);
  expect(idle).toEqual([]);
});

// ---- every source gives ----------------------------------------------------------------------------------------------

/** What it changes, in the words of the client. */
function gained(act: () => void): string[] {
  // A copy, since the act may change the attributes in place as well as replace them.
  const before = { ...game.user.Attr };
  act();
  const names = Object.keys(game.user.Attr) as AttributeName[];
  // Names come from the state after the act, so a new attribute counts from 0. Attributes that
  // didn't change stay in with a difference of 0.
  const changes = names.map((name) => [name, (game.user.Attr[name] ?? 0) - (before[name] ?? 0)]);
  // The lines come back sorted, so an expectation with several lines has to be sorted as well.
  return attributeRows.getGains(new AttributeData(Object.fromEntries(changes))).sort();
}

/**
 * The client gets a clone, so neither side can change the other's data, and later changes on the
 * server need another login to be seen.
 */
const asClient = (): void => takeLogin(structuredClone(game.user));
/** Sources are counted after the next request, whatever it is. */
const goOn = (): void => game.did('C2S_WMEnter', {}, {});

describe('a source gives what the client tells of it:', () => {
  // What the newcomer has from the start is counted first, so that it isn't taken for a gain of
  // the source under test.
  beforeEach(goOn);

  test.each(beastTables.GodBeast.map(({ Id }) => Id))('divine beast %i, as soon as it has hatched', (CId) => {
    const Lv = 12;
    const beast = { CId, Type: 1, Lv, Exp: 0, FreeNum: 0, HighNum: 0, CritNum: 0 };
    // Returns the act instead of doing it, as gained has to take its copy first. With 60 the beast
    // hatches in a minute, with 0 it has just done so. It is the only one in the list.
    const hatch = (left: number) => () => {
      game.user.GodBeast.List = { [CId]: { ...beast, Time: Math.floor(Date.now() / 1000) + left } };
      goOn();
    };
    const skills = beastTables.GodBeast.find(({ Id }) => Id === CId)?.SkillArr ?? [];
    // What the client writes for the skills that are open at this level; locked ones are left out,
    // and two must remain.
    const told = skills
      .map((skill) => new GodBeastAttribData(skill, Lv))
      .flatMap(({ isUnlocked, attribName, currentAttrib }) =>
        isUnlocked ? `${attribName} ${currentAttrib}` : [],
      );
    expect(told).toHaveLength(2);
    expect(gained(hatch(60))).toEqual([]);
    // This sorts `told` in place, and the last check of the test relies on that order.
    expect(gained(hatch(0))).toEqual(told.sort());
    const takeAlong = () => {
      // The attributes under the beast replace his own, so the difference is just what the beast
      // adds for an army: the same amount a second time.
      game.user.Attr = attributesUnder(game.player, [], [CId]);
    };
    expect(gained(takeAlong), 'once more to an army that takes it along').toEqual(told);
  });

  test('bonds, with each hero who joins', () => {
    const List = (game.user.Hero.List ?? []).map((hero) => ({ ...hero, Lv: 20 }));
    // The heroes leave, and a request is counted without them, so the bonds they already form
    // become part of the gain when they return.
    game.user.Hero.List = [];
    goOn();
    const met = gained(() => {
      game.user.Hero.List = [...List, sampleHero(1010, { Star: 5, Lv: 40, Skills: [] })];
      goOn();
    });
    // The login follows once all heroes are there; gainsOfBond is given only the row of a bond, so
    // the heroes must already be in the client's data.
    asClient();
    const sum = new AttributeData();
    for (const bond of csvMgr.getCsvDataArray('HeroJB') ?? []) sum.addData(gainsOfBond(bond));
    expect(met).toEqual(attributeRows.getGains(sum).sort());
    // A fixed line besides the comparison, which would also hold if both sides gave nothing.
    expect(met).toContain('Army attack +1.8%');
  });

  test('who leads an army, to that army only', () => {
    const { player, user } = game;
    const hero = sampleHero(1004, { Lv: 60, Star: 10, Skills: [{ Id: 190005, Lv: 9, Exp: 0 }] });
    // Done before the login, so that client and server reckon with the same hero.
    measure(hero);
    user.Hero.List = [hero];
    asClient();
    const own = App.P.getHeroData().getDataByID(hero.Id);
    const told = new AttributeData();
    // The client's sum is built in two steps into the same object: first what the hero gives by
    // himself, then each of his skills.
    getCurHeroBaseAttrDataAdd(told, own);
    for (const skill of own?.lstSkills ?? []) getHeroDangeSkillFightAttrDataAdd(own as never, skill, told);
    const under = attributesUnder(player, [hero.Id], []);
    // For each name: what the server adds under this hero, less what the client tells. A 0 means
    // that they agree. QAtt must stay last, since the checks below take it apart from the others
    // by its position.
    const more = (['AAtt', 'ADef', 'BAtt', 'YAtt', 'ResSpeed', 'AHp', 'MarchSpeed', 'QAtt'] as const).map(
      (name) => (under[name] ?? 0) - (user.Attr[name] ?? 0) - Math.round(told.getAttr(name)),
    );
    expect(more.slice(0, -1)).toEqual([0, 0, 0, 0, 0, 0, 0]);
    // For cavalry the server adds over 100 beyond the client's sum, so this one difference isn't
    // expected to be 0.
    expect(more.at(-1), 'he is best with cavalry').toBeGreaterThan(100);
    expect(told.getAttr('QAtt')).toBeGreaterThan(100);
    // With neither hero nor beast, an army has just the ruler's own attributes, so nothing of the
    // hero has leaked into them.
    expect(attributesUnder(player, [], [])).toEqual(user.Attr);
    expect(capacityOf(player, [hero.Id]) - capacityOf(player, [])).toBe(own?.armyCount);
  });

  test('who is chosen to defend the city, and the talents that are paid for it, to its guards only', () => {
    const { player, user, ask } = game;
    const hero = sampleHero(1010, { Lv: 40, Star: 5, Skills: [] });
    const DEFENCE = 105;
    measure(hero);
    user.Hero.List = [hero];
    user.PlayerCollege.Arr?.push({ Name: '', UsePoint: 9, List: { [DEFENCE]: { CId: DEFENCE, Lv: 9 } } });
    goOn();
    // Functions and not values, since the same strength is measured again after each step. Ten
    // soldiers who march out serve as the counterpart that must not change.
    const march = () => strengthOf(armedBy(player, armyOf([[troopRow(ArmType.Infantry, 1), 10]])));
    const guards = () => strengthOf(guardsOf(player));
    const before = march();
    const without = guards();
    ask('C2S_WarHallPlan', { Info: { Hero: [{ CId: hero.Id }], GodId: 0 } });
    const led = guards();
    // The chosen hero makes the guards more than half as strong again as they were without him.
    expect(led / without).toBeGreaterThan(1.5);
    expect(ask('C2S_PlayerCollegeSel', { Type: PlayerCollegeSelType._1, Idx: 1 }).Ret).toBe(1);
    // Three things at once: the talents strengthen the guards further, choosing them has used up
    // his Cash, and the army that marches is as strong as at the start.
    expect([guards() > led, user.Tokens[TokenType.Cash], march()]).toEqual([true, 0, before]);
    // Changed on the very object that lies in his list of heroes, without a request. The talents
    // still count, so the guards may stay slightly above their first strength, but below 1.1
    // times.
    hero.State = HeroState.SetOut;
    expect(guards() / without, 'he is out').toBeLessThan(1.1);
  });

  test('a skill that always acts', () => {
    const [hero] = game.user.Hero.List ?? [];
    // Sets the hero's attributes to known values before anything is measured, so that both sides
    // reckon the skill from the same ones.
    Object.assign(hero ?? {}, { Attr: [100, 300, 200] });
    const learn = () => {
      hero?.Skills?.push({ Id: 190009, Lv: 7, Exp: 0 });
      goOn();
    };
    // Learned before the login, so that the client's hero has the skill as his last, where at(-1)
    // finds it.
    const learned = gained(learn);
    asClient();
    const own = App.P.getHeroData().getDataByID(hero?.Id ?? 0);
    const skill = own?.lstSkills.at(-1);
    const bonus = own && skill && getHeroDangeSkillAllAttrData(own, skill);
    // Only entries with a value above 0 are told; exactly one must remain.
    const told = Object.values(bonus?.sortAttrData ?? {}).filter(({ aSortValue }) => aSortValue > 0);
    expect(told).toHaveLength(1);
    expect(learned).toEqual(told.map(({ attrName, aSortAttrValue }) => `${attrName} +${aSortAttrValue}`));
  });

  test.each([
    [1, '+4%'],
    [40, '+19.6%'],
  ])('a skill that heroes call out in battle, on level %i', (level, share) => {
    // The expected shares are written out in the cases, and both the battle's calculation and the
    // text of the skill have to match them.
    asClient();
    const buff = getHeroSkillLvCfgId(CALLED, level);
    const inBattle = bonusOfBattle(BONUS.defence, ArmType.Cavalry, undefined, [buff]);
    // Rounds to two decimals of a percent, so that tiny errors of the division don't matter: 0.196
    // becomes 1960, then 19.6 and '+19.6%'.
    expect(`+${Math.round(inBattle * 10_000) / 100}%`).toBe(share);
    expect(getHeroSkillDesc(1001, CALLED, level, '{0}')).toContain(share);
  });

  test('a shrine on the land of his alliance, until it’s lost', () => {
    const { player, user, services } = game;
    const world = worldOf(services, player);
    const { Id, Name, Code } = nearestAlliance({ X: 0, Y: 0 });
    // He joins before strengthen runs, so that whatever his alliance already holds is in his
    // attributes before the first shrine is taken.
    user.GangId = Id;
    strengthen(world);
    // Leaves out places that belong to his alliance already, as taking them would change nothing.
    const shrines = world.land
      .all()
      .filter(({ Type, CId, Gang }) => Type === MapObjType.GangResource && CId > 300_019 && Gang?.Id !== Id);
    for (const shrine of shrines.slice(0, 3)) {
      const told = new AttributeData().formatFromConfigID(
        Global.it().getWorldResTownMemberAttribId(shrine.CId),
      );
      const take = () => {
        // Puts a copy with the new owner on the map; attributes follow only with the next
        // strengthen. Shrines taken earlier remain his, so each round measures the new one alone.
        world.put({ ...shrine, Gang: { Id, Name, Code } as never });
        strengthen(world);
      };
      expect(gained(take)).toEqual(attributeRows.getGains(told));
    }
    // Makes sure that the loop had three shrines to try and didn't pass for want of them.
    expect(shrines.length).toBeGreaterThan(2);
  });

  test('a blessing, until it ends: also for who is away', () => {
    const { player, user, services } = game;
    const bless = (seconds: number) => () => {
      // The blessing replaces the whole list, with an end so many seconds from now; a negative
      // number means that it's already over.
      user.Buff.List = { 2: { CId: 2, Time: Math.floor(Date.now() / 1000) + seconds, Idx: 0 } };
      // Called for the world without any request by the player, which is how it reaches someone
      // who is away.
      everySecond(worldOf(services, player));
    };
    expect(gained(bless(60))).toEqual(['Army attack +10%']);
    const before = user.Attr.AAtt ?? 0;
    bless(-1)();
    // The 10% told above are 1,000 in the attribute, so 10,000 stand for the whole.
    expect(user.Attr.AAtt).toBe(before - 1000);
  });

  test('VIP 4, and each research that isn’t a limit', () => {
    const reach = (Vip: number) => () => {
      game.user.Vip = Vip;
      goOn();
    };
    // Level 3 must add nothing that can be told, so the march at level 4 comes from that level
    // alone.
    expect(gained(reach(3))).toEqual([]);
    expect(gained(reach(4))).toEqual(['Marches +1']);

    const lines = Object.values(game.user.College.List ?? {}).filter(({ Type }) => researchGives[Type]);
    expect(lines).toHaveLength(21);
    for (const line of lines) {
      // Looked up before finish is called with the line, so the text belongs to the level from
      // which the research starts.
      const row = csvMgr.getDataById('College', line.CId);
      // Weapons tell of their own level, all others of the next.
      const told = row && row.LvTime > 0 ? csvMgr.getDataById('College', row.NextId) : row;
      // Takes the first number of the description, with its percent sign if it has one: "4%" out
      // of a text with "+4%". Without a number the amount is undefined, and the comparison fails.
      const [amount] = App.U.getCollegeDescInfo(told).match(/[\d.]+%?/) ?? [];
      expect(gained(() => finish(game.player, line))).toEqual([`${LMgr.TC(row?.Name ?? '')} +${amount}`]);
    }
  });
});

// ---- names -----------------------------------------------------------------------------------------------------------

test('the name beside an attribute is that attribute’s own', () => {
  const attributes = new Map(rowsOf('Attribute').map((row) => [row.Id, row]));
  // An id without a row raises nothing, so its name isn't judged below.
  const raisedBy = (id: unknown): string[] =>
    Object.entries(attributes.get(id as number) ?? {}).flatMap(([name, value]) =>
      name !== 'Id' && value ? name : [],
    );
  // Pairs each name in the tables with the attributes raised under it. Research types without an
  // entry in researchGives get an empty list and are dropped afterwards.
  const named: [name: unknown, attributes: string[]][] = [
    ...[...rowsOf('PlayerCollege'), ...rowsOf('GodBeastSkill')].map((row): [unknown, string[]] => [
      row.Name,
      raisedBy(row.AttrId),
    ]),
    ...rowsOf('GangScienceSkill').map((row): [unknown, string[]] => [row.Name, [String(row.Attribute)]]),
    ...rowsOf('College').map((row): [unknown, string[]] => {
      const [name] = researchGives[Number(row.Type)] ?? [];
      return [row.Name, name ? [name] : []];
    }),
  ];
  const gives = named.filter(([, raised]) => raised.length > 0);
  // A name is wrong as soon as one of its attributes has another. Both are compared as strings,
  // since cells may hold numbers or text.
  const wrong = gives.filter(([name, raised]) =>
    raised.some((one) => String(attributeNameId(one)) !== String(name)),
  );
  expect(gives.length).toBeGreaterThan(100);
  // The set lets rows with the same name and attributes report a mismatch only once.
  expect([...new Set(wrong.map(([name, raised]) => `${name}: ${raised}`))]).toEqual([]);
});
