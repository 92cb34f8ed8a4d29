// Small operations on data, lists, addresses and the clipboard that many windows share.
import { loadPicture, type Texture } from '#engine/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { copyText } from '../channel/copyText';
import { CGame } from '../hub/CGame';
import { LMgr } from '../language/LMgr';
import { CMath } from './CMath';
import { urlValue } from './urlValue';

const TEN_THOUSAND = 10103;
const HUNDRED_MILLION = 10104;
/** Without characters that look alike. */
const ALPHABET = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

type Value = string | number | boolean | null | undefined;

const setTouchable = (touchable: boolean): void => {
  CGame.stageMain.touchEnabled = CGame.stageMain.touchChildren = touchable;
};

export class CommonUtils {
  private static readonly instance = new CommonUtils();

  static it(): CommonUtils {
    return CommonUtils.instance;
  }

  /** A deep copy; instances of classes become plain objects. */
  copyDataHandler<T>(value: T): T {
    if (Array.isArray(value)) return value.map((entry) => this.copyDataHandler(entry)) as T;
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, this.copyDataHandler(member)]),
    ) as T;
  }

  /** Turns touches of the whole stage off. */
  lock(): void {
    setTouchable(false);
  }

  unlock(): void {
    setTouchable(true);
  }

  int64ToNumber(value: { toString(): string }): number {
    return Number.parseInt(value.toString(), 10);
  }

  /**
   * Amounts from 10,000 on in tens of thousands, from 100 million on in hundreds of millions; in thousands and
   * millions where the language has no words for those.
   */
  numOverLenght(n: number): string {
    if (CMath.IsEnNumber) return CMath.numToString(n);
    if (n < 1e4) return String(n);
    if (n < 1e5) return Math.floor(n / 1e3) / 10 + LMgr.TN(TEN_THOUSAND);
    if (n < 1e8) return Math.floor(n / 1e4) + LMgr.TN(TEN_THOUSAND);
    return Math.floor(n / 1e8) + LMgr.TN(HUNDRED_MILLION);
  }

  /** An integer from a to b; the ends come half as often as the others. */
  getRandomNum(a: number, b: number): number {
    return a + Math.round(Math.random() * (b - a));
  }

  getRandomSidePoint(x: number, y: number, min: number, max: number): { x: number; y: number } {
    const offset = (): number => this.getRandomNum(min, max) * (Math.random() < 0.5 ? -1 : 1);
    return { x: x + offset(), y: y + offset() };
  }

  getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return CMath.getPointDiance(x1, y1, x2, y2);
  }

  maxToMin(list: number[]): void {
    list.sort((a, b) => b - a);
  }

  minToMax(list: number[]): void {
    list.sort((a, b) => a - b);
  }

  /** Reverses the elements from one index to another, both included. */
  reverse(list: unknown[], from: number, to: number): void {
    list.splice(from, to - from + 1, ...list.slice(from, to + 1).reverse());
  }

  /** Turns the first n elements k places to the right. */
  rightShift(list: unknown[], n: number, k: number): void {
    const first = list.splice(0, n);
    const cut = first.length - (k % first.length || 0);
    list.unshift(...first.slice(cut), ...first.slice(0, cut));
  }

  randomString(length = 32): string {
    return Array.from({ length }, () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)]).join('');
  }

  /** From an address that holds the picture itself. */
  getBase64Texture(address: string, done: (texture: Texture) => void): void {
    loadPicture(address, (texture) => texture && done(texture));
  }

  /** A value of the page's address; a pair that directly follows a found one isn't seen. */
  getURLValue(name: string, text = globalThis.location?.search ?? '', strip = true): string | null {
    const channel = ChannelMgr.it();
    const isMiniGame =
      channel.isWxGameAc() ||
      channel.isOppoGameAc() ||
      channel.isMeiZuGameAc() ||
      channel.isTouTiaoGameAc() ||
      channel.isXiaomiGameAc();
    if (isMiniGame) return null;
    return urlValue(name, strip ? text.slice(text.indexOf('?') + 1) : text);
  }

  /** "a=1&b=2", sorted by name. */
  sortLetter(record: Record<string, Value>, encode = false, separators = true, separator = '&'): string {
    const written = (value: Value): string => {
      const text = String(value ?? '');
      return encode ? encodeURIComponent(text) : text;
    };
    return Object.keys(record)
      .sort()
      .map((name) => `${name}=${written(record[name])}`)
      .join(separators ? separator : '');
  }

  ObjectToArr<T>(record: Record<string, T>): T[] {
    return Object.values(record);
  }

  copyText(text: string): void {
    if (!ChannelMgr.it().host.copyText(text)) copyText(text);
  }

  /** The number without its hundreds of millions. */
  getChangeValue(n: number): string {
    const hundredMillions = Math.floor(n / 1e8);
    const rest = String(n % 1e8);
    return hundredMillions >= 9 ? rest.padEnd(hundredMillions, '0') : rest;
  }
}
