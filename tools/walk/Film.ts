// Pictures in rows, to see at one look what has happened.
import sharp from 'sharp';

const ROW = 8;
const ROWS = 3;
const SIZE = { width: 250, height: 445 };

export class Film {
  private pictures: Buffer[] = [];
  private readonly strips: string[] = [];

  /** `path`: of the strips, without their numbers. */
  constructor(private readonly path: string) {}

  async add(picture: Buffer): Promise<void> {
    this.pictures.push(await sharp(picture).resize(SIZE).toBuffer());
    if (this.pictures.length === ROW * ROWS) await this.write();
  }

  /** Where the strips are. */
  async end(): Promise<readonly string[]> {
    if (this.pictures.length > 0) await this.write();
    return this.strips;
  }

  private async write(): Promise<void> {
    const path = `${this.path}-${this.strips.length + 1}.png`;
    const parts = this.pictures
      .splice(0)
      .map((input, i) => ({ input, left: (i % ROW) * SIZE.width, top: Math.floor(i / ROW) * SIZE.height }));
    const size = {
      width: SIZE.width * Math.min(ROW, parts.length),
      height: SIZE.height * Math.ceil(parts.length / ROW),
    };
    await sharp({ create: { ...size, channels: 3, background: 'black' } })
      .composite(parts)
      .png()
      .toFile(path);
    this.strips.push(path);
  }
}
