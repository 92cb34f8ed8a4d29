// Rebels boast by turns, as long as the player looks at their camps.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { now } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/world';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import type { GMapSubWorldObjectLayer } from './GMapSubWorldObjectLayer';
import { WorldUnitTalkObject } from './WorldUnitTalkObject';

/** ms from one to the next, and how much longer one waits who is alone. */
const PAUSE = 10_000;
const ALONE = 6000;
const WORDS = [21133, 21134, 21135] as const;
/** Above the middle of the camp. */
const ABOVE = 50;

const isRebel = ({ type, cfgID }: WorldMapUnitData): boolean =>
  type === MapObjType.Monster &&
  csvMgr.getDataById('WorldMapMonster', cfgID)?.Type === WorldMonsterType.TYPE_4;

export class RebelTalk {
  private speaker = '';
  private next = 0;
  private bubble: WorldUnitTalkObject | null = null;

  constructor(private readonly objects: GMapSubWorldObjectLayer) {}

  /** Each second. */
  turn(): void {
    if (now() < this.next) return;
    const rebels = this.objects.idsInSight(isRebel);
    if (rebels.length === 0) return;
    const place = rebels.indexOf(this.speaker);
    this.speaker = rebels[(place + 1) % rebels.length] ?? '';
    this.next = now() + PAUSE + (rebels.length === 1 ? ALONE : 0);
    this.speak();
  }

  private speak(): void {
    const camp = this.objects.cellOf(this.speaker);
    this.bubble ??= WorldUnitTalkObject.make();
    if (!camp || !this.bubble?.displayObject) return;
    this.objects.addOver(this.bubble.displayObject);
    this.bubble.setInfo(LMgr.TN(WORDS[Math.floor(Math.random() * WORDS.length)] ?? WORDS[0]));
    this.bubble.standAt(camp.centerX, camp.centerY - ABOVE);
    this.bubble.playMovie(true);
  }

  clear(): void {
    this.bubble?.clean();
    this.bubble?.displayObject?.removeFromParent();
  }
}
