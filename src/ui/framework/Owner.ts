// What windows, panels and components take on for as long as they live, and give back by themselves when they go:
//
//   this.icon = this.own(CItemIcon.on(this.view.btnItem));
//   this.listen(e.e23001, this.refresh);
//   this.showMails = this.rowsOf(this.view.lstMails, MailCell); … this.showMails(mails);
import { CGame } from '#core/hub/CGame';
import { attempt } from '#core/runtime/attempt';
import type { Component, List } from '#kit/index';
import type { ArgsOf } from '#types/eventArgs';
import { e, type GameEvent } from '#types/events';
import type { InitArgs } from './UIBase';

/** An icon, a frame or a cell. */
interface Part {
  onDestroy(): void;
}

interface CellClass<Row, Cell> {
  new (row: Row): Cell;
  on(row: never, ...args: never[]): unknown;
}

/** Fills a list, a row for each entry. */
export type ShowRows<Entry> = (entries: readonly Entry[]) => void;

/** How cells take what they show: the first of these that they have. */
const SHOWERS = ['setData', 'upData', 'show'] as const;

type Taken<Method> = Method extends (entry: infer Entry) => unknown ? Entry : never;
type EntryOf<Cell> = Cell extends { setData: infer Set }
  ? Taken<Set>
  : Cell extends { upData: infer Update }
    ? Taken<Update>
    : Cell extends { show: infer Show }
      ? Taken<Show>
      : never;

function showIn<Entry>(cell: object, entry: Entry): void {
  const method = SHOWERS.find((name) => name in cell);
  if (method) (cell as Record<string, (entry: Entry) => unknown>)[method]?.(entry);
}

// biome-ignore lint/suspicious/noExplicitAny: the compiler wants the constructors of mixed-in classes like this
type AnyClass = new (...args: any[]) => object;

export function Owner<Base extends AnyClass>(Base: Base) {
  return class extends Base {
    readonly #parts: Part[] = [];
    readonly #events: GameEvent[] = [];

    /** The part goes with its owner. */
    protected own<Owned extends Part>(part: Owned): Owned {
      this.#parts.push(part);
      return part;
    }

    /** Hears of a game event until the owner goes; the method runs with the owner as `this`. */
    protected listen<Id extends GameEvent>(
      id: Id,
      method: (this: this, ...args: ArgsOf<Id>) => unknown,
    ): void {
      this.#events.push(id);
      CGame.event.on(id, method, this);
    }

    /** Hears when the player owns more or less. Of what he has bought he may be told before it's taken from him. */
    protected listenToGoods(method: (this: this) => unknown): void {
      for (const change of [e.e11000, e.e23001, e.e23002] as const) this.listen(change, method);
    }

    /**
     * The way to fill a list: call what comes back with the entries, as often as they change. Each is shown by `draw`, or by
     * its cell's own `setData`, `upData` or `show`. The rest goes to the cells' `onInit`.
     */
    protected rowsOf<Row extends Component, Cell extends Part, Entry = EntryOf<Cell>>(
      list: List<Row>,
      CellClass: CellClass<Row, Cell>,
      draw: ((this: this, cell: Cell, entry: Entry, index: number) => unknown) | null = null,
      ...args: InitArgs<Cell>
    ): ShowRows<Entry> {
      let shown: readonly Entry[] = [];
      const show = draw ?? showIn;
      const drawRow = (cell: Cell, index: number): unknown =>
        index < shown.length && show.call(this, cell, shown[index] as Entry, index);
      this.list(list, CellClass, drawRow, ...args);
      return (entries) => {
        shown = entries;
        list.itemCount = entries.length;
      };
    }

    /**
     * For lists whose rows don't stand for entries: each row becomes a cell, made once, which `draw` fills. The rest goes
     * to the cells' `onInit`.
     */
    protected list<Row extends Component, Cell extends Part>(
      list: List<Row>,
      CellClass: CellClass<Row, Cell>,
      draw: (this: this, cell: Cell, index: number) => unknown,
      ...args: InitArgs<Cell>
    ): void {
      const cells = new WeakMap<Row, Cell>();
      list.renderer = (index, row) => {
        let cell = cells.get(row);
        if (!cell) {
          cell = this.own(CellClass.on(row as never, ...(args as unknown as never[])) as Cell);
          cells.set(row, cell);
        }
        draw.call(this, cell, index);
      };
    }

    /** The owner goes: whoever is one calls this while its view is still there. */
    protected giveBack(): void {
      for (const id of this.#events) CGame.event.off(id, null, this);
      for (const part of this.#parts.splice(0).reverse()) attempt(() => part.onDestroy());
    }
  };
}
