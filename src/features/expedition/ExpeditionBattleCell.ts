// The camp's endless little fight: troops run on the spot, enemies come, fall and drift away. It only moves what is there.
import { App } from '#core/hub/App';
import { CArrow } from '#core/movie/CArrow';
import { register } from '#core/registry';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { csvMgr } from '#core/tables/csvMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ArmType } from '#protocol/index';
import { e } from '#types/events';
import { CMovieActionType as Act, CMovieUnitType } from '#types/guide';
import type { UI_ExpeditionBattleCell } from '#ui/bindings/ExpeditionRes';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import { UIComponent } from '#ui/framework/UIComponent';

const GROUNDS = ['expeditonFBg_1_png', 'expeditonFBg_2_png', 'expeditonFBg_3_png'];
const WIDE = 750;

/** Pixels for each update. */
const m_bgRollSpeed = 4;
const RUN_SPEED = m_bgRollSpeed + 1;
/** Distances between both sides at which something happens. */
const m_playAttackJianJu = 146;
const m_playDieJianJu = 110;
const m_playRunJianJu = 50;
const m_dieJianJu = 4;

/** Soldiers whom everybody can train. */
const COMMON = '1';
const KINDS = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long] as const;

/** A fighter, and what he does at the moment. Without a picture he fights all the same, unseen. */
class Fighter {
  resId = 0;

  constructor(
    readonly figure: ComAnimotionAndImgCell,
    private readonly facing: number,
  ) {}

  play(action: string, resId = this.resId): void {
    if (resId > 0) this.figure.setData_2(CMovieUnitType.ARMY, resId, action, this.facing);
  }

  get x(): number {
    return this.figure.view.x;
  }

  set x(x: number) {
    this.figure.view.x = x;
  }
}

/** One line of the fight. */
class Line {
  isMoving = false;
  private isDying = false;
  private isAttacking = false;
  private isStruck = false;
  private isPassed = false;

  constructor(
    readonly own: Fighter,
    readonly enemy: Fighter,
    private readonly blow: Fighter,
    /** 1, or -1 where everything comes from the left. */
    private readonly side: number,
  ) {
    this.comeAgain();
  }

  /** The enemy waits out of sight. */
  private comeAgain(): void {
    const far = WIDE + 100 + CommonUtils.it().getRandomNum(1, 50);
    this.enemy.x = this.side > 0 ? far : WIDE - far - this.enemy.figure.view.width;
  }

  set(ownId: number, enemyId: number): void {
    this.own.resId = ownId;
    this.enemy.resId = enemyId;
    this.own.play(Act.RUN);
    this.enemy.play(Act.RUN);
  }

  /** True while there is somebody to fight. */
  update(): boolean {
    const { own, enemy, side } = this;
    if (this.isMoving) enemy.x -= side * (this.isDying ? m_bgRollSpeed : RUN_SPEED);
    const gap = (enemy.x - own.x) * side;
    if (!this.isAttacking && !this.isDying && gap <= m_playAttackJianJu) {
      this.isAttacking = true;
      own.play(Act.ATTACK);
    }
    if (!this.isMoving) return false;
    if (!this.isStruck && gap <= m_playAttackJianJu) {
      this.isStruck = true;
      this.blow.figure.isVisible = true;
      this.blow.play(Act.HIT, own.resId);
    }
    if (this.isDying && gap <= m_dieJianJu) {
      this.reset();
      return false;
    }
    if (!this.isDying && gap <= m_playDieJianJu) {
      this.isDying = true;
      enemy.play(Act.DIE);
    } else if (!this.isPassed && gap <= m_playRunJianJu) {
      this.isPassed = true;
      this.blow.figure.isVisible = false;
      own.play(Act.RUN);
    }
    return true;
  }

  private reset(): void {
    this.isMoving = this.isDying = this.isAttacking = this.isStruck = this.isPassed = false;
    this.comeAgain();
    this.enemy.play(Act.RUN);
    this.own.play(Act.RUN);
  }
}

export class ExpeditionBattleCell extends UIComponent<UI_ExpeditionBattleCell> {
  static {
    register('ExpeditionBattleCell', this);
  }

  private lines!: Line[];
  private grounds!: UI_ExpeditionBattleCell['loadBg_0'][];
  private readonly side = App.isRTFModel ? -1 : 1;
  private isReady = false;

  override onInit(): void {
    const { view, side } = this;
    const [forward, back] = side > 0 ? [CArrow.RIGHT, CArrow.LEFT] : [CArrow.LEFT, CArrow.RIGHT];
    this.grounds = [view.loadBg_0, view.loadBg_1, view.loadBg_2];
    for (const [i, ground] of this.grounds.entries()) {
      ground.url = GROUNDS[i] ?? '';
      // From the right the last one comes first.
      ground.x = side > 0 ? i * ground.width : (i - 2) * ground.width + WIDE - ground.width;
    }
    this.lines = ([0, 1, 2] as const).map((line) => {
      const own = new Fighter(this.figure(view[`leftAnimotion_${line}`], true), forward);
      const enemy = new Fighter(this.figure(view[`rightAnimotion_${line}`], true), back);
      const blow = new Fighter(this.figure(view[`rightHitAnimotion_${line}`]), back);
      blow.figure.isVisible = false;
      return new Line(own, enemy, blow, side);
    });
    this.listen(e.e97777, this.update);
  }

  private figure(
    view: UI_ExpeditionBattleCell['leftAnimotion_0'],
    hasShadow = false,
  ): ComAnimotionAndImgCell {
    const figure = this.own(ComAnimotionAndImgCell.on(view));
    if (hasShadow) figure.setBg();
    return figure;
  }

  setArmData(): void {
    const { curFightChapterId, curFightCheckPointId } = ExpeditionData.it().getCurFightData();
    const next = ExpeditionData.it().getCheckPointData(curFightChapterId)?.cfgData[curFightCheckPointId];
    for (const [i, line] of this.lines.entries()) {
      const [enemy = 0] = next?.sortArms[i] ?? [];
      const looks = enemy > 0 ? csvMgr.getDataById('Arms', enemy)?.MapResId : 0;
      line.set(bestOf(KINDS[i] ?? ArmType.Infantry), Number(looks ?? 0));
      line.isMoving = Math.random() < 0.5;
    }
    this.isReady = true;
  }

  private update(): void {
    if (!this.isReady || !this.isVisible) return;
    this.roll();
    let isBusy = false;
    for (const line of this.lines) if (line.update()) isBusy = true;
    if (!isBusy) this.sendEnemies();
  }

  private roll(): void {
    const { grounds, side } = this;
    for (const ground of grounds) ground.x -= side * m_bgRollSpeed;
    for (let i = 0; i < grounds.length; i++) {
      const ground = grounds[i] as (typeof grounds)[number];
      const before = grounds[(i + 2) % 3] as typeof ground;
      if (side > 0 && ground.x + ground.width < 0) ground.x = before.x + before.width;
      else if (side < 0 && ground.x > WIDE) ground.x = before.x - ground.width;
    }
  }

  private sendEnemies(): void {
    let isAnybodyComing = false;
    for (const line of this.lines) {
      line.isMoving = Math.random() < 0.5;
      isAnybodyComing ||= line.isMoving;
    }
    const late = isAnybodyComing ? undefined : this.lines[CommonUtils.it().getRandomNum(1, 3)];
    if (late) late.isMoving = true;
  }

  protected override onDestroyChildren(): void {
    for (const ground of this.grounds) ground.url = '';
  }
}

/** The look of the best soldiers of a kind that the player's research knows. */
function bestOf(kind: ArmType): number {
  const research = App.C.getArmyMaxGroupLev(kind);
  const level = (research > 0 && csvMgr.getDataById('College', research)?.Level) || '1';
  const row = csvMgr.getDataBy('Arms', { Type: kind, SType: COMMON, Level: level });
  return Number(row?.MapResId ?? 0);
}
