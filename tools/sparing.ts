// What pages of tests and tools save themselves, as nobody looks at them all the time. Each function runs in the page,
// before the game, and can use nothing of this file.

declare global {
  interface Window {
    /** ms between two frames of a page for tests. */
    pause: number;
    /** Somebody looks at a page that draws nothing else. */
    isSeen: boolean;
  }
}

export function drawSeldom(pause: number): void {
  const { requestAnimationFrame: draw } = window;
  window.pause = pause;
  window.requestAnimationFrame = (run) => window.setTimeout(() => draw(run), window.pause);
  window.cancelAnimationFrame = (id) => window.clearTimeout(id);
}

/** Everything happens, but nobody looks, unless for a picture. */
export function drawNothing(): void {
  const { prototype } = WebGL2RenderingContext;
  for (const name of [
    'drawElements',
    'drawElementsInstanced',
    'drawArrays',
    'drawArraysInstanced',
  ] as const) {
    const draw = prototype[name] as (...args: number[]) => void;
    prototype[name] = function (...args: number[]) {
      if (window.isSeen) draw.apply(this, args);
    };
  }
}

/**
 * Nothing reaches the graphics card, texts are only measured roughly, sounds are silent, and of pictures the size is read: `heads`
 * has the first bytes of the files for that, so that they needn't be sent.
 */
export function keepNothing(heads: Readonly<Record<string, string>>): void {
  const { prototype } = WebGL2RenderingContext;
  // Then no frame is prepared for it, either.
  prototype.isContextLost = () => !window.isSeen;
  for (const name of ['texImage2D', 'texSubImage2D', 'generateMipmap', 'clear'] as const)
    Object.assign(prototype, { [name]: () => {} });
  for (const { prototype: pen } of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D])
    Object.assign(pen, { fillText: () => {}, strokeText: () => {} });
  // Letters are as wide as they are on average, whatever the font.
  CanvasRenderingContext2D.prototype.measureText = function (text) {
    const size = Number.parseFloat(/[\d.]+px/.exec(this.font)?.[0] ?? '0');
    const [above, below] = [size * 0.8, size * 0.2];
    return {
      width: text.length * size * 0.5,
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: text.length * size * 0.5,
      actualBoundingBoxAscent: above,
      actualBoundingBoxDescent: below,
      fontBoundingBoxAscent: above,
      fontBoundingBoxDescent: below,
    } as TextMetrics;
  };

  // No frame passes through the browser's own drawing.
  window.requestAnimationFrame = (run) => window.setTimeout(() => run(performance.now()), window.pause);

  // It needs no loudspeaker.
  class SilentContext extends OfflineAudioContext {
    constructor() {
      super(1, 1, 44_100);
    }
    override async decodeAudioData(): Promise<AudioBuffer> {
      return new AudioBuffer({ length: 1, sampleRate: 44_100 });
    }
    override async resume(): Promise<void> {}
  }
  Object.assign(window, { AudioContext: SilentContext });
  Object.assign(AudioBufferSourceNode.prototype, { start: () => {}, stop: () => {} });

  const ask = window.fetch.bind(window);
  window.fetch = async (...given) => {
    const [path = ''] = String(given[0]).split('?');
    const head = heads[path];
    return head ? new Response(Uint8Array.from(atob(head), (char) => char.charCodeAt(0))) : ask(...given);
  };

  /** Width and height, by the three kinds of WebP. */
  const sizes: Record<string, (head: DataView) => [number, number]> = {
    'VP8 ': (head) => [head.getUint16(26, true) & 0x3fff, head.getUint16(28, true) & 0x3fff],
    VP8L: (head) => {
      const bits = head.getUint32(21, true);
      return [(bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1];
    },
    VP8X: (head) => [(head.getUint32(23, true) >> 8) + 1, (head.getUint32(26, true) >> 8) + 1],
  };
  /** A file that remembers its first bytes: to read them again takes another program's help. */
  class File extends Blob {
    readonly head: Uint8Array | null;
    constructor(parts?: BlobPart[], options?: BlobPropertyBag) {
      super(parts, options);
      const first: unknown = parts?.[0];
      this.head = first instanceof Uint8Array ? first.slice(0, 30) : null;
    }
  }
  window.Blob = File;
  function sizeOf({ head }: File): [number, number] | undefined {
    if (!head || head.length < 30) return undefined;
    const kind = String.fromCharCode(...head.subarray(12, 16));
    return sizes[kind]?.(new DataView(head.buffer));
  }
  const unpack = window.createImageBitmap.bind(window) as (...given: unknown[]) => Promise<ImageBitmap>;
  window.createImageBitmap = async (...given: unknown[]) => {
    const [file] = given;
    const size = file instanceof File && sizeOf(file);
    // What is no picture is refused as ever.
    if (!size) return unpack(...given);
    const [width, height] = size;
    const own = { width: { value: width }, height: { value: height }, close: { value: () => {} } };
    return Object.create(ImageBitmap.prototype, own);
  };

  // The packed picture beside it is only there for a lost graphics card.
  const DOT = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';
  URL.createObjectURL = () => DOT;
}
