// A battle told as a story: nothing of it is left to chance, and nothing of it counts.

import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { LoadAsync } from '#core/resources/LoadAsync';
import { SceneManager } from '#core/scenes/SceneManager';
import { SoundControl } from '#core/sound/SoundControl';
import { type TalkLine, talkLine } from '#data/guide/StoryPlayer';
import { e } from '#types/events';
import { UI_FightNewReportWnd } from '#ui/bindings/FightNewRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { Battle } from './Battle';
import { Field, firstPictures } from './Field';
import { GuideFightNewBattleInfo } from './GuideFightNewBattleInfo';
import { HeroCasts } from './HeroCasts';
import type { Script } from './script';
import { placesIn } from './slots';

const SKIP = 'battle.skip';
/** ms */
const FIRST_LOOK = 200;
const LAST_LOOK = 200;

/** What is told, in this order. */
const enum Part {
  Opening = 0,
  Call = 1,
  /** From here on they fight. */
  Middle = 2,
  Heroes = 3,
  End = 4,
  Over = 5,
}

/**
 * The story goes round between three methods. tell() shows the talk of the current part, say()
 * hands goOn() to the talk panel, and goOn() moves to the next part and either tells it or lets
 * the battle run. While the battle runs, onPhaseOver is what calls tell() again. So Middle and End
 * wait for the fighting, whereas Opening, Call and Heroes follow directly from what came before.
 */
export class GuideFightFistBattleWnd extends UIWindow<UI_FightNewReportWnd> {
  static {
    this.register(UI_FightNewReportWnd, {
      name: 'GuideFightFistBattleWnd',
      closedBy: ['BtnSkip'],
      coversMap: true,
    });
  }

  private readonly field = new Field();
  private bar!: GuideFightNewBattleInfo;
  private script: Script | null = null;
  private battle: Battle | null = null;
  private casts: HeroCasts | null = null;
  private part = Part.Opening;
  /** The last part that has been told. */
  private told = -1;
  /**
   * True until both opening talks are over. Unlike isPaused it is cleared once and not set again.
   */
  private isHeld = true;
  private isPaused = false;

  override onInit(): void {
    const { view } = this;
    view.comView.displayListContainer.addChild(this.field);
    this.bar = this.own(GuideFightNewBattleInfo.on(view.comInfo));
    view.BtnSkip.title = LMgr.TN(SKIP);
    view.BtnSkip.visible = false;
    SoundControl.playBgm(SoundControl.music_fight);
    LoadAsync.it().load<Script>(GameConfig.CONFIG_GUIDE_BATTLE, (script) => this.prepare(script), this);
  }

  protected override regEvent(): void {
    this.listen(e.e97777, this.tick);
  }

  /**
   * Both loads may end after the window has closed, when the field is already destroyed, so
   * isClosed is asked after each of them.
   */
  private prepare(script: Script | null): void {
    if (this.isClosed) return;
    this.script = script;
    LoadAsync.it().loadList(firstPictures, () => !this.isClosed && this.open(), this);
  }

  /** Whoever has seen enough can go from here on, whatever has been loaded. */
  private open(): void {
    const { script, view, field } = this;
    SceneManager.it().hideMaskPanel();
    view.ViewModel.selectedIndex = 1;
    view.BtnSkip.visible = true;
    // Without a script the window still opens with its skip button. No battle is made then, and
    // tick() and tell() return early.
    if (!script) return;
    this.bar.setGuideBattleInfo(script);
    this.battle = new Battle(script, {
      placeOf: placesIn(view),
      makeRole: (...role) => field.makeRole(...role),
      shoot: (...shot) => field.shoot(...shot),
      onPhaseOver: () => this.tell(),
    });
    CGame.dispatchEvent(e.e20057);
    this.tell();
  }

  private tick(): void {
    const { battle, field } = this;
    if (!battle) return;
    // Before the fight neither call is made. During a pause drift() takes the place of step(). The
    // lines below run in all these cases, so pictures keep moving while somebody talks.
    if (!this.isHeld && !this.isPaused && this.part !== Part.Over) battle.step();
    else if (!this.isHeld && this.isPaused) battle.drift();
    battle.animate();
    field.tick();
    this.bar.setFight(battle.attacker.strength, battle.defender.strength);
  }

  // ---- the story ---------------------------------------------------------------------------------------------------

  /** Each part once, however many fall meanwhile. */
  private tell(): void {
    // The battle may report the end of a phase more than once. As told is set to the part at once,
    // a second report during Middle finds 2 >= 2 and does nothing, until goOn() raises the part.
    const { script, battle, field, part } = this;
    if (!script || !battle || this.told >= part) return;
    this.told = part;
    // From Middle on the fight stands still during a talk; callHeroes() lets it go on.
    if (part >= Part.Middle) this.isPaused = true;
    const { openTalk1, openTalk2, centerTalk, heroTalk, endTalk } = script;
    if (part === Part.Opening) field.glide(openTalk1.movePos, () => this.say([openTalk1]));
    else if (part === Part.Call) field.glide(openTalk2.movePos, () => this.say([openTalk2]));
    else if (part === Part.Middle) this.say([centerTalk]);
    else if (part === Part.Heroes) {
      // The new troops must be there before the view glides to them.
      battle.createNewArms();
      field.glide(heroTalk.movePos, () => this.say(heroTalk.talkList));
    } else if (part === Part.End) {
      field.hold();
      this.say(endTalk);
    }
  }

  private say(lines: readonly TalkLine[]): void {
    CGame.ui.showPanel('GuideTalkPanel', lines.map(talkLine), this.goOn, this);
  }

  /**
   * Middle and End aren't told here, since their talks belong after the fighting. Middle releases
   * the battle and brings the view back to its start; End calls the heroes. After the last talk
   * the view waits 200 ms and the window closes.
   */
  private goOn(): void {
    if (this.isClosed) return;
    this.part++;
    if (this.part === Part.Middle) {
      this.isHeld = false;
      this.field.glide([0, 0, FIRST_LOOK]);
    } else if (this.part === Part.End) this.callHeroes();
    else if (this.part === Part.Over) this.field.wait(LAST_LOOK, () => this.hiddenSelf());
    else this.tell();
  }

  private callHeroes(): void {
    const { script, battle, bar, field, view } = this;
    if (!script || !battle) return;
    bar.setGuideBattleInfo(script, true);
    this.isPaused = false;
    const setPaused = (isPaused: boolean): void => {
      // A skill that finishes after the end has been told would otherwise set the battle going
      // again behind the last talk.
      this.isPaused = isPaused || this.told >= Part.End;
    };
    this.casts = this.own(new HeroCasts(view, field, battle, bar, script.heroInfo, setPaused));
    this.casts.begin();
  }

  protected override onDestroyChildren(): void {
    // The talk panel is a window of its own and would stay open when the player skips in the
    // middle of a talk.
    if (CGame.ui.getPanelByName('GuideTalkPanel')) CGame.ui.hidePanel('GuideTalkPanel');
    this.battle?.onDestroy();
    this.field.onDestroy();
    SoundControl.playBgm(SoundControl.music_default);
  }
}
