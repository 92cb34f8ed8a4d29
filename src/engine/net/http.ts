// Short questions over HTTP. The status is 0 when no answer came.

type Done<T> = (status: number, answer: T) => void;

const TIMEOUT = 30_000;

async function ask(url: string, init: RequestInit, done: Done<string>, timeout = TIMEOUT): Promise<void> {
  let status = 0;
  let text = '';
  try {
    const response = await fetch(url, { ...init, signal: AbortSignal.timeout(timeout) });
    text = await response.text();
    status = response.status;
  } catch {
    // No answer: status 0.
  }
  done(status, text);
}

/** Passes the JSON value of an answer on, or undefined when it is none. */
const parsed =
  (done: Done<unknown>): Done<string> =>
  (status, text) => {
    let value: unknown;
    try {
      value = JSON.parse(text);
    } catch {
      // Not JSON: undefined.
    }
    done(status, value);
  };

export const http = {
  postText(url: string, body: string, contentType: string, done: Done<string>, timeout?: number): void {
    void ask(url, { method: 'POST', body, headers: { 'Content-Type': contentType } }, done, timeout);
  },

  /** Without a header of its own. */
  postJson(url: string, value: unknown, done: Done<unknown>, timeout?: number): void {
    void ask(url, { method: 'POST', body: JSON.stringify(value) }, parsed(done), timeout);
  },

  getText(url: string, done: Done<string>, timeout?: number): void {
    void ask(url, {}, done, timeout);
  },

  getJson(url: string, done: Done<unknown>, timeout?: number): void {
    void ask(url, {}, parsed(done), timeout);
  },
};
