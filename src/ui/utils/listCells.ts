// Lists of the kit make their rows; windows wrap each row once in a cell of their own, which goes with the window.
//
//   list.renderer = (index, row) => {
//     const icon = (row.data ??= listCells.addGListCell(this, CItemIcon.on(row))) as CItemIcon;
//   };
//   …
//   onDestroyChildren() { listCells.clearGListCell(this); }
import type { UIBase } from '../framework/UIBase';

const cells = new WeakMap<object, UIBase[]>();

export const listCells = {
  addGListCell<Cell extends UIBase>(owner: object, cell: Cell): Cell {
    const own = cells.get(owner);
    if (own) own.push(cell);
    else cells.set(owner, [cell]);
    return cell;
  },

  clearGListCell(owner: object): void {
    const own = cells.get(owner) ?? [];
    cells.delete(owner);
    for (const cell of own) cell.onDestroy();
  },
};
