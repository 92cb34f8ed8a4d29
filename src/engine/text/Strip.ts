// Things side by side on a strip of fixed length. Where the end is reached, neighbours that nobody uses make room.

export interface Span {
  start: number;
  size: number;
  users: number;
}

export class Strip<S extends Span> {
  private readonly spans: S[] = [];

  constructor(
    private readonly length: number,
    /** Hears of each span that has made room. */
    private readonly onDropped: (span: S) => void,
  ) {}

  get all(): readonly S[] {
    return this.spans;
  }

  /** Where a span of this size begins behind all others; −1 without room. */
  roomAtEnd(size: number): number {
    const last = this.spans.at(-1);
    const end = last ? last.start + last.size : 0;
    return end + size <= this.length ? end : -1;
  }

  /** Drops unused neighbours, as many as it takes; −1 where that isn't enough. */
  makeRoom(size: number): number {
    const { spans } = this;
    let first = 0;
    let start = 0;
    for (let i = 0; i < spans.length; i++) {
      const span = spans[i] as S;
      if (span.users > 0) {
        first = i + 1;
        start = span.start + span.size;
        continue;
      }
      const end = spans[i + 1]?.start ?? this.length;
      if (end - start < size) continue;
      spans.splice(first, i + 1 - first).forEach(this.onDropped);
      return start;
    }
    return -1;
  }

  put(span: S): void {
    const next = this.spans.findIndex((other) => other.start > span.start);
    if (next < 0) this.spans.push(span);
    else this.spans.splice(next, 0, span);
  }
}
