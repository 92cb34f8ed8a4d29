// Some browsers never ask again for a script that once couldn't be had, unless it has another address.

/** As browsers name it in their error; those that don't keep the error. */
const ADDRESS = /https?:\/\/\S+\.js/;

export async function lateScript(load: () => Promise<unknown>): Promise<unknown> {
  try {
    return await load();
  } catch (error) {
    const [address] = ADDRESS.exec(String(error)) ?? [];
    if (!address) throw error;
    return import(/* @vite-ignore */ `${address}?again=${Date.now()}`);
  }
}
