// A battle that the client fights, from the question to the server to the report of its outcome.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { LoadAsync } from '#core/resources/LoadAsync';
import { LayerDefine } from '#core/scenes/LayerDefine';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { SceneManager } from '#core/scenes/SceneManager';
import { SoundControl } from '#core/sound/SoundControl';
import { beforeLogin, beforeRecord } from '#core/start/beforeRecord';
import { journey } from '#core/start/journey';
import { FightData } from '#data/battle/FightData';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { tell } from '#data/tell';
import { cancelDelay, delay } from '#engine/index';
import type { BattleInfo, BattleInfoEx, ChapterObj, GameReplies, Received } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { ConstUI } from '#types/ConstUI';
import { BattleEvent, e } from '#types/events';
import { SceneConsts } from '#types/screens';
import type { TextKey } from '#ui/bindings/texts';
import { PackageHold } from '#ui/framework/PackageHold';
import { Report } from './Report';
import { firstPictures, MapLayer } from './show/MapLayer';

const REFUSED = 10206;
const HERO_REFUSED = 52571;
const KEPT = 'battle.kept';
const TOO_LATE = 'battle.tooLate';

/** Until the outcome is reported, ms. */
const CHEER = 1500;
const GRIEF = 200;
/** An unanswered request or report frees the player after this, ms. */
const PATIENCE = 20_000;
/** Soldiers are waited for as long before the battle opens without them, ms. */
const GATHERING = 4000;
const SKIPPING = 10;
/** Who has waited so long for the battle's files sees that they are on their way, ms. */
const SLOW = 1000;

const HELP_STORY = 2001;
const WON_STORY = 2002;

type Reply<Name extends keyof GameReplies> = Received<GameReplies[Name]>;

interface Fight {
  kind: Kind;
  /** Who fights it. */
  player: number;
  /** For an area of the city: the stage that is fought for. */
  chapter: ChapterObj | null;
  layer: MapLayer;
  /** The window that tells how it ended. */
  result: string;
}

/** Quick fingers don't reach the city from the request until the battle stands. */
function curtain(): BaseSpriteLayer {
  const shade = new BaseSpriteLayer('curtain');
  shade.width = CGame.stageWidth;
  shade.height = CGame.stageHeight;
  shade.touchEnabled = true;
  return shade;
}

export class BattleMgr {
  static {
    registerManager('BattleMgr', this);
    beforeRecord(() => {
      if (journey.comesBack && BattleMgr.it().outlivesLine) return;
      BattleMgr.it().exitBattle();
    });
    beforeLogin(() => {
      BattleMgr.it().report.forgetUnsent();
      BattleMgr.it().speed = 1;
    });
  }

  private static readonly instance = new BattleMgr();

  private token = '';
  private chapterId = 0;
  private fight: Fight | null = null;
  private readonly report = new Report();
  /** Counts what was entered, so that a picture that arrives late opens no battle that was left. */
  private entries = 0;
  private isInside = false;
  private isPaused = false;
  private speed = 1;
  private waiting = 0;
  /** Of a battle that was asked for. */
  private asked = 0;
  private package: PackageHold | null = null;
  private shade: BaseSpriteLayer | null = null;
  /** Until a sign lies on the shade. */
  private sign = 0;

  static it(): BattleMgr {
    return BattleMgr.instance;
  }

  registerMsg(): void {
    const { msg } = CGame;
    msg.on('S2C_ChapterBattleEx', this.S2CChapterBattleEx, this);
    msg.on('S2C_ExpeditionBattleEx', this.S2CExpeditionBattleEx, this);
    msg.on('S2C_ArenaBattleEx', this.S2CArenaBattleEx, this);
    msg.on('S2C_ChapterBattleRet', this.S2CChapterBattleRet, this);
    msg.on('S2C_ExpeditionBattleRet', this.S2CExpeditionBattleRet, this);
    msg.on('S2C_ArenaBattleRet', this.S2CArenaBattleRet, this);
    msg.on('S2C_JoinGame', this.report.onJoined, this.report);
    CGame.event.on(e.e21002, this.onWindowClosed, this);
    CGame.event.on(e.e99999, this.report.sendOwed, this.report);
  }

  // ---- the way in --------------------------------------------------------------------------------------------------

  C2SChapterBattleEx(Info: BattleInfo, CId: number): void {
    if (!Net.askAlone('C2S_ChapterBattleEx', { Info, CId })) return;
    this.chapterId = CId;
    this.waitForBattle();
  }

  /** `rentedHero`: "" for none. */
  C2SExpeditionBattleEx(Info: BattleInfo, rentedHero: string): void {
    if (Net.askAlone('C2S_ExpeditionBattleEx', { Info, RentHeroId: rentedHero })) this.waitForBattle();
  }

  C2SArenaBattleEx(AttInfo: BattleInfo, opponent: string | number): void {
    if (Net.askAlone('C2S_ArenaBattleEx', { AttInfo, OtherId: Number(opponent) })) this.waitForBattle();
  }

  private waitForBattle(): void {
    cancelDelay(this.asked);
    FightData.it().isDuplicateModel = true;
    this.cover();
    this.asked = delay(PATIENCE, () => this.stayHere(REFUSED));
  }

  private cover(): void {
    this.uncover();
    this.shade = curtain();
    LayerDefine.it().BattleLayer.addChild(this.shade);
  }

  private uncover(): void {
    if (!this.shade) return;
    cancelDelay(this.sign);
    CGame.ui.hiddenDelayPanel();
    this.shade.removeFromParent();
    this.shade = null;
  }

  /** There will be no battle: notices that waited for it come through again. */
  private stayHere(reason: TextKey): void {
    cancelDelay(this.asked);
    this.uncover();
    FightData.it().isDuplicateModel = false;
    tell(reason);
  }

  private S2CChapterBattleEx(reply: Reply<'S2C_ChapterBattleEx'>): void {
    if (reply.Ret === 1) CGame.ui.hidePanelByName('BuildUnlockInfoPanel');
    this.begin(reply, Kind.Type_2_Chapter, this.chapterId);
  }

  private S2CExpeditionBattleEx(reply: Reply<'S2C_ExpeditionBattleEx'>): void {
    if (reply.Ret === 2) CGame.dispatchEvent(e.e26002);
    if (reply.Ret === 1) CGame.ui.setFullPanelVisible(false);
    this.begin(reply, Kind.TYPE_22_Expedition, null, reply.Ret === 2 ? HERO_REFUSED : REFUSED);
  }

  private S2CArenaBattleEx(reply: Reply<'S2C_ArenaBattleEx'>): void {
    if (reply.Ret === 1) CGame.ui.setFullPanelVisible(false);
    this.begin(reply, Kind.TYPE_25_Arena_Challenge);
  }

  private begin(
    { Ret, BattleToken, AttInfo, DefInfo }: Reply<'S2C_ChapterBattleEx'>,
    kind: Kind,
    extra: number | null = null,
    refusal: TextKey = REFUSED,
  ): void {
    if (Ret !== 1 || !AttInfo || !DefInfo) {
      this.stayHere(refusal);
      return;
    }
    cancelDelay(this.asked);
    this.token = BattleToken ?? '';
    this.enterBattle(AttInfo, DefInfo, kind, extra);
    CGame.ui.hidePanelByName('FightNewPlanWnd');
  }

  enterBattle(attacker: BattleInfoEx, defender: BattleInfoEx, kind = 0, extra: number | null = null): void {
    if (this.getInBattle()) return;
    this.leaveField();
    const entry = ++this.entries;
    this.isInside = true;
    this.isPaused = false;
    this.cover();
    this.sign = delay(SLOW, () => CGame.ui.showDelayPanel());
    CGame.dispatchEvent(e.e20064);
    const open = (): void => {
      if (entry === this.entries && !this.fight) this.openField(attacker, defender, kind, extra);
    };
    const gather = (): void => {
      if (entry !== this.entries) return;
      this.wait(GATHERING, open);
      LoadAsync.it().loadList(firstPictures, open, this);
    };
    this.package = new PackageHold(ConstUI.FightPVERes);
    this.package.take();
    LoadAsync.it().load(ConstUI.battleSmallBg, () => this.package?.load(gather), this);
    for (const picture of firstPictures) LoadAsync.it().load(picture, () => {}, this);
  }

  private openField(attacker: BattleInfoEx, defender: BattleInfoEx, kind: Kind, extra: number | null): void {
    cancelDelay(this.waiting);
    const layer = new MapLayer({
      attacker,
      defender,
      isHeroUnlock: kind === Kind.Type_2_Chapter && this.IsInHeroUnlockChapter(),
      onEnd: (isWon) => this.onEnd(isWon),
    });
    layer.speed = this.speed;
    const chapter = App.P.getChapterData().getBattleChapter();
    this.fight = { kind, player: App.P.getUserId(), chapter, layer, result: '' };
    this.uncover();
    LayerDefine.it().BattleLayer.addChild(layer);
    CGame.ui.showPanel('FightPVEWnd', attacker, defender, kind, extra);
    SoundControl.playBgm(SoundControl.music_fight);
  }

  // ---- while it is fought --------------------------------------------------------------------------------------------

  /** Nobody fights on while the player can't see it. */
  update(elapsed: number): void {
    if (!this.isPaused && !journey.isAway) this.fight?.layer.update(elapsed);
  }

  /** It goes on when the player comes back after his line broke. What is decided is told by its report. */
  get outlivesLine(): boolean {
    return this.getInBattle() && !this.fight?.layer.field.isHeroUnlock;
  }

  /** The city has been put up anew under it. */
  goOn(): void {
    if (!this.fight) return;
    if (this.fight.player !== App.P.getUserId()) {
      this.exitBattle();
      return;
    }
    FightData.it().isDuplicateModel = true;
    LayerDefine.it().BattleLayer.addChild(this.fight.layer);
    CGame.dispatchEvent(e.e20064);
  }

  getInBattle(): boolean {
    return this.fight?.layer.field.isLive ?? false;
  }

  /** From the way in until the player has left the result. */
  getGoFight(): boolean {
    return this.isInside;
  }

  getMapLayer(): MapLayer | null {
    return this.fight?.layer ?? null;
  }

  setBStop(isPaused: boolean): void {
    this.isPaused = isPaused;
  }

  /** 1 or 2; the next battle keeps it. */
  setMulSpeed(speed: number): void {
    this.speed = speed;
    if (this.fight) this.fight.layer.speed = speed;
  }

  getMulSpeed(): number {
    return this.fight?.layer.speed ?? this.speed;
  }

  setJumpModel(isSkipping: boolean): void {
    if (this.fight) this.fight.layer.speed = isSkipping ? SKIPPING : this.speed;
  }

  getJumpModel(): boolean {
    return this.fight?.layer.speed === SKIPPING;
  }

  /** A skill for which the player has hit the moment counts twice. */
  addQTEBuffs(buff: number): void {
    this.fight?.layer.field.qteBuffs.push(buff);
  }

  /** In this battle the player gets his first hero. */
  IsInHeroUnlockChapter(): boolean {
    return this.chapterId === Global.it().getHeroUnlockChapterIndex();
  }

  // ---- the end -----------------------------------------------------------------------------------------------------

  private onEnd(isWon: boolean): void {
    this.setJumpModel(false);
    const layer = this.fight?.layer;
    if (!layer?.field.isHeroUnlock) this.runBattleEnd(isWon);
    else if (isWon) App.U.showGuideStoryTalk(WON_STORY, () => this.runBattleEnd(true));
    else App.U.showGuideStoryTalk(HELP_STORY, () => this.bringHelp(layer));
  }

  private bringHelp(layer: MapLayer): void {
    const help = layer.field.resume();
    if (!help) return;
    layer.welcome(help);
    CGame.dispatchEvent(e.e21021);
  }

  private runBattleEnd(isWon: boolean): void {
    CGame.dispatchEvent(BattleEvent.MAP_BATTLE_END, isWon);
    const { fight, token, chapterId: area } = this;
    if (!fight) return;
    const { field } = fight.layer;
    const lost = field.isHeroUnlock ? {} : field.attacker.getLostNums();
    this.report.write({ kind: fight.kind, token, isWon, lost, area, chapter: fight.chapter });
    this.wait(isWon ? CHEER : GRIEF, () => {
      this.report.send();
      this.wait(PATIENCE, () => this.leave(KEPT));
    });
  }

  private wait(ms: number, then: () => void): void {
    cancelDelay(this.waiting);
    this.waiting = delay(ms, then);
  }

  private S2CChapterBattleRet({ Ret, Win }: Reply<'S2C_ChapterBattleRet'>): void {
    this.conclude(Ret, Win, Kind.Type_2_Chapter);
  }

  private S2CExpeditionBattleRet({ Ret, Win, CId, FastTime }: Reply<'S2C_ExpeditionBattleRet'>): void {
    if (Ret === 1 && CId !== App.P.getExpedition()?.CId) this.advanceExpedition(CId ?? 0, FastTime ?? 0);
    this.conclude(Ret, Win, Kind.TYPE_22_Expedition);
  }

  private advanceExpedition(checkpoint: number, fastTime: number): void {
    App.P.setExpeditionId(checkpoint);
    App.P.setFastTime(fastTime);
    const isFamous = ExpeditionData.it()
      .getMRTListData()
      .some(({ cfg }) => cfg.Id === checkpoint);
    if (isFamous) ExpeditionMgr.it().C2SExpeditionMingQuery();
    for (const name of ['CheckPointWnd', 'ChapterWnd']) CGame.ui.hidePanelByName(name);
  }

  private S2CArenaBattleRet(reply: Reply<'S2C_ArenaBattleRet'>): void {
    const { Ret, Win, Point, ArenaUseFree = 0, ArenaFreeTime = [], ArenaBuyNum = 0 } = reply;
    if (Ret === 1) {
      App.P.setArenaUseFree(ArenaUseFree);
      App.P.setArenaFreeTime(ArenaFreeTime);
      App.P.setArenaBuyNum(ArenaBuyNum);
      CGame.dispatchEvent(e.e52004);
    }
    this.conclude(Ret, Win, Kind.TYPE_25_Arena_Challenge, Point);
  }

  /** The server has the last word on who won. The battle may have been left while the line was down. */
  private conclude(ret: number | undefined, isWon: boolean | undefined, kind: Kind, points?: number): void {
    const outcome = this.report.answered();
    cancelDelay(this.waiting);
    if (ret !== 1) {
      this.leave(this.fight ? REFUSED : TOO_LATE);
      return;
    }
    const result = isWon ? 'FightVictoryWnd' : 'FightDefeatWnd';
    if (this.fight) this.fight.result = result;
    const prize = kind === Kind.Type_2_Chapter ? outcome?.chapter : points;
    CGame.ui.showPanel(result, kind, isWon ? prize : undefined);
  }

  /** Without its result, which may have failed to load, a decided battle has no way out. */
  private onWindowClosed(name: string): void {
    if (this.fight?.result === name) this.exitBattle();
  }

  private leave(reason: TextKey): void {
    tell(reason);
    this.exitBattle();
  }

  exitBattle(): void {
    const wasInside = this.isInside;
    FightData.it().isDuplicateModel = false;
    this.isInside = false;
    this.entries++;
    cancelDelay(this.asked);
    this.leaveField();
    if (wasInside) CGame.dispatchEvent(e.e20065);
    CGame.ui.setFullPanelVisible(true);
    CGame.ui.hidePanelByName('FightPVEWnd');
    if (wasInside && SceneManager.it().getCurSceneConst() === SceneConsts.City)
      SoundControl.playBgm(SoundControl.music_default);
  }

  private leaveField(): void {
    cancelDelay(this.waiting);
    this.fight?.layer.clearUp();
    this.fight = null;
    this.uncover();
    this.package?.drop();
    this.package = null;
  }
}
