// Stores that live as long as the page, one object of each class, made on first use.
import { CGame } from '#core/hub/CGame';

type StoreClass<Store> = new () => Store;

const stores = new Map<StoreClass<object>, object>();

/** The one store of a class: `static it() { return storeOf(FunOpen); }`. */
export function storeOf<Store extends object>(cls: StoreClass<Store>): Store {
  let store = stores.get(cls);
  if (!store) {
    store = new cls();
    stores.set(cls, store);
  }
  return store as Store;
}

/** Forgets everything about the player: another one logs in, or a test begins. */
export function resetStores(): void {
  for (const store of stores.values()) CGame.event.clear(store);
  stores.clear();
}
