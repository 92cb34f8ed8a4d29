// The war between servers, played by taps from both sides: who is beaten sees it come, and everybody finds at home what
// he has left.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ActivityTab } from '#types/activities';
import { CMapIndex } from '#types/map';
import { troopRow } from '../../../content/city/troops';
import { pass } from '../../../server/clock';
import type { Guest } from '../../../server/main';
import { arrive, marchOf } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const ROW = troopRow(ArmType.Infantry, 7);
/**
 * Set out in the guest's record before the war and compared with his total after it.
 */
const SOLDIERS = 9000;
/** Seconds. */
const ROUND = 2 * 3600;

/**
 * Reads the server's record, not what the page shows. Undefined if the player has no such troops.
 */
const troopsOf = ({ player }: Guest) => player.user.MainCity.Square?.[ROW];
const mapOf = (game: GamePage): Promise<CMapIndex> => game.ask(({ CMapData }) => CMapData.it().currentMap);

/**
 * Stops once the login panel is confirmed and doesn't wait for the map, so the steps after it have
 * to wait for what they need.
 */
async function goToWar(game: GamePage): Promise<void> {
  await game.openWindow('ActivityMainWnd', ActivityTab.CS_Scuffle);
  await game.tap('ActivityMainWnd', 'btnLogin');
  await game.tap('CSScuffleLoginPanel', 'btnOK');
}

gameTest(
  'a war is joined, fought, left and forgotten at home, whatever the line does',
  async ({ borrow, servers }) => {
    // Two pages at once, as each side must see what the other does.
    const [game, other] = await Promise.all([borrow(), borrow()]);
    const [guest, rival] = [servers.newPlayer(), servers.newPlayer()];
    // Given before he enters, so that the army is already there when his game starts.
    guest.player.user.MainCity.Square = {
      [ROW]: { CId: ROW, Num: SOLDIERS, Standby: SOLDIERS, SetOut: 0, Hurt: 0 },
    };
    // A deep copy, because the war may change the record in place. A mere reference would be
    // compared with itself at the end and prove nothing.
    const home = structuredClone(guest.player.user.WorldMap.Obj);
    await Promise.all([game.enterAs(guest), other.enterAs(rival)]);
    await Promise.all([goToWar(game), goToWar(other)]);

    // Each finds the other's city on the sea.
    const { X = 0, Y = 0 } = rival.player.user.WorldMap.Obj?.Pos ?? {};
    // Asks for the rival's surroundings by the position in his record, instead of scrolling over
    // the sea to him.
    await game.ask(
      ({ classOf }, [x, y]) => {
        const { it } = classOf('MapMgr') as never as {
          it(): { sendWorldMapInfo(...place: unknown[]): void };
        };
        it().sendWorldMapInfo(x, y, true);
      },
      [X, Y] as const,
    );
    await game.tap('WorldPlayerInfoPanel', 'comInfo/btnAct2');
    await game.tap('FightNewPlanWnd', 'btnAuto');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    const marches = (): Promise<string[]> =>
      other.ask(({ CMapData }) =>
        [...CMapData.it().getWorldMarches().values()].map((march) => march.userName),
      );
    // Read on the rival's page: the march must reach the one who is attacked, under the attacker's
    // name.
    await expect.poll(marches).toContain(guest.player.user.Name);

    // The army goes on while its ruler is gone, and he comes back to where he was.
    await game.loseLine(servers, other);
    // After the lost line the login panel is confirmed again, and once more after the page is
    // loaded anew below.
    await game.tap('CSScuffleLoginPanel', 'btnOK');
    await game.page.reload();
    await game.enterAs(guest);
    await game.tap('CSScuffleLoginPanel', 'btnOK');
    // Entering again must lead back to the war, not to his city.
    expect(await mapOf(game)).toBe(CMapIndex.CSMAP_Scuffle);
    // Lets one march after another arrive until the guest has none left, so the way home is
    // included and nobody waits for real time.
    while (marchOf(guest)) await arrive(guest);
    // No soldier may still be counted as away.
    await expect.poll(() => troopsOf(guest)?.SetOut).toBe(0);
    const points = (): Promise<string> =>
      game.ask(({ CGame }) => {
        // An empty text stands in while the panel or its label isn't there, so the poll goes on
        // instead of failing.
        const text = CGame.ui.getPanelByName('HudWnd')?.find('txtCSTotal') as { text?: string } | null;
        return text?.text ?? '';
      });
    // Some digit other than 0 must appear: "0" is not enough, "10" is.
    await expect.poll(points).toMatch(/[1-9]/);

    await game.openWindow('CSScuffleBattleRankWnd');
    const own = (): Promise<string | undefined> =>
      game.ask(({ CGame }) => CGame.ui.getPanel('CSScuffleBattleRankWnd')?.view.selfInfo.indexLabel.text);
    // His own line in the ranking must show a number.
    await expect.poll(own).toMatch(/\d/);
    await game.closeWindows();

    // The round ends.
    pass(ROUND);
    // The two leave by different ways: the rival by the panel of the finished round, the guest by
    // the menu and a question to confirm.
    await other.tap('CSScuffleVictoryPanel', 'btnExit');
    await expect.poll(() => mapOf(other)).toBe(CMapIndex.CITY_MAP);
    await game.closeWindows();

    await game.tap('HudWnd', 'HudMenu_24');
    await game.tap('TipPanel', 'btnYes');
    await expect.poll(() => mapOf(game)).toBe(CMapIndex.CITY_MAP);
    // Compared with the copy from the start: the war must leave nothing in his place on the
    // world's map at home.
    expect(guest.player.user.WorldMap.Obj).toEqual(home);
    const troops = await game.ask(({ CMapData }) => CMapData.it().getArmysCountInfo().total.total);
    // Counted by the page itself. At least as many as he took along, so the war has cost him none
    // for good.
    expect(troops).toBeGreaterThanOrEqual(SOLDIERS);
    expect(game.errors).toEqual([]);
  },
);
