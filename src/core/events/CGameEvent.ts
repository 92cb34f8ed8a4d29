// The game's event bus. It also raises "EnterFrame" every 30 ms, which drives countdowns and moving things.
import { onTick30 } from '#engine/index';
import type { ArgsOf } from '#types/eventArgs';
import type { GameEvent } from '#types/events';
import type { AnyFunction } from '../runtime/LiveList';
import { CEventDispatcher } from './CEventDispatcher';

/**
 * Ties each listener's parameters to its event id. The typed overloads only check the caller;
 * registration itself stays in the base class.
 */
export class CGameEvent extends CEventDispatcher {
  static readonly ENTER_FRAME = 'EnterFrame';
  private static instance: CGameEvent | null = null;

  /**
   * The first call creates the shared bus and hooks it to the tick, once. A bus made directly with
   * `new` gets no "EnterFrame".
   */
  static it(): CGameEvent {
    if (!CGameEvent.instance) {
      const bus = new CGameEvent();
      CGameEvent.instance = bus;
      onTick30(() => bus.event(CGameEvent.ENTER_FRAME));
    }
    return CGameEvent.instance;
  }

  override on<Id extends GameEvent>(id: Id, fn: (...args: ArgsOf<Id>) => unknown, owner: object): void;
  /**
   * With leading ['x'] and an event that carries 7, the listener is called as fn('x', 7).
   */
  override on<Id extends GameEvent, Leading extends unknown[]>(
    id: Id,
    fn: (...args: [...Leading, ...ArgsOf<Id>]) => unknown,
    owner: object,
    leading: Leading,
  ): void;
  override on(id: GameEvent, fn: AnyFunction, owner: object, leading?: unknown[]): void {
    super.on(id, fn, owner, leading);
  }

  override once<Id extends GameEvent>(id: Id, fn: (...args: ArgsOf<Id>) => unknown, owner: object): void;
  override once<Id extends GameEvent, Leading extends unknown[]>(
    id: Id,
    fn: (...args: [...Leading, ...ArgsOf<Id>]) => unknown,
    owner: object,
    leading: Leading,
  ): void;
  override once(id: GameEvent, fn: AnyFunction, owner: object, leading?: unknown[]): void {
    super.once(id, fn, owner, leading);
  }

  /**
   * The function's parameters aren't checked here. The event is raised without arguments, so the
   * listener gets just the leading ones.
   */
  frameLoop(fn: AnyFunction, owner: object, leading: readonly unknown[] | null = null): void {
    super.on(CGameEvent.ENTER_FRAME, fn, owner, leading);
  }

  /**
   * Shares its entry with `frameLoop`: for a function and owner that already loop, this turns the
   * loop into a single run.
   */
  frameOnce(fn: AnyFunction, owner: object, leading: readonly unknown[] | null = null): void {
    super.once(CGameEvent.ENTER_FRAME, fn, owner, leading);
  }

  /**
   * Ends a loop or a waiting single run. It needs the same function reference and owner as the
   * registration; leading arguments play no part.
   */
  clearFrameLoop(fn: AnyFunction, owner: object): void {
    this.off(CGameEvent.ENTER_FRAME, fn, owner);
  }
}
