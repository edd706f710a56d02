/** Unpacks block-compressed DDS pictures on the processor, for GPUs that can't. */

export interface DDSFileHeader {
  readonly magic: number;
  readonly flags: number;
  readonly height: number;
  readonly width: number;
  readonly formatFlags: number;
  readonly fourCC: number;
  readonly caps2: number;
}

const MARK = 0x20534444;
/**
 * The mark takes 4 bytes and the header 124, so the blocks begin at byte 128.
 */
const DATA_AT = 128;
/** Size, pixel format and the like must be said. */
const NEEDED = 0x1 | 0x2 | 0x4 | 0x1000 | 0x80000;
const FOUR_CC = 0x4;
const CUBE_OR_VOLUME = 0x200 | 0x200000;
/**
 * The letters D, X and T as the low three bytes of a little-endian number; the digit follows in
 * the fourth.
 */
const DXT = 0x545844;
const KINDS = [1, 3, 5];
const UNKNOWN = 6;

const trunc = Math.trunc;

export class DDSParser {
  hander: DDSFileHeader | null = null;
  /** Red, green, blue and alpha of every pixel. */
  result = new Uint8Array();
  private input: DataView | null = null;
  private kind = 0;
  private readonly colours = new Uint8Array(16);
  private readonly alphas = new Uint8Array(16);

  reset(buffer: ArrayBuffer): void {
    const view = new DataView(buffer);
    // Past the end of the file a field reads as 0, so a file that is too short fails the checks
    // below instead of raising a range error.
    const at = (offset: number): number => (offset + 4 <= buffer.byteLength ? view.getUint32(offset, true) : 0);
    const header: DDSFileHeader = {
      magic: at(0),
      flags: at(8),
      height: at(12),
      width: at(16),
      formatFlags: at(80),
      fourCC: at(84),
      caps2: at(112),
    };
    if (header.magic !== MARK || !this.canHandleThisFormat(header)) throw new Error("");
    this.hander = header;
    // Has to be set before the size check, because `blockSize` depends on it.
    this.kind = this.getDXTFormat(header.fourCC);
    // Partial blocks at the edges count as whole ones: 5 × 5 pixels take 2 × 2 blocks, 32 bytes in
    // kind 1 and 64 in the others.
    const blocks = Math.ceil(header.width / 4) * Math.ceil(header.height / 4);
    // A damaged header could ask for gigabytes.
    if (DATA_AT + blocks * this.blockSize > buffer.byteLength) throw new Error("");
    this.input = view;
    // A new array for each picture, so the one handed out before stays as it was. Its zeros matter
    // too: holes are left unwritten and so stay transparent.
    this.result = new Uint8Array(header.width * header.height * 4);
  }

  canHandleThisFormat({ flags, formatFlags, fourCC, caps2 }: DDSFileHeader): boolean {
    const isPlain = (flags & NEEDED) === NEEDED && (formatFlags & FOUR_CC) !== 0 && (caps2 & CUBE_OR_VOLUME) === 0;
    return isPlain && KINDS.includes(this.getDXTFormat(fourCC));
  }

  /**
   * The digit is the top byte less 48: 0x31545844 gives 49 - 48 = 1. The digits 2 and 4 are
   * answered too, but `KINDS` refuses them.
   */
  getDXTFormat(fourCC: number): number {
    const digit = (fourCC >>> 24) - 48;
    return (fourCC & 0xffffff) === DXT && digit >= 1 && digit <= 5 ? digit : UNKNOWN;
  }

  /**
   * Needs a successful `reset` first. The input is dropped at the end, so a second call does
   * nothing, while `hander` and `result` stay for the caller.
   */
  proceedParsing(): void {
    const { input, hander: header } = this;
    if (!input || !header) return;
    const { width, height } = header;
    const across = Math.max(1, (width + 3) >> 2);
    for (let y = 0; y < Math.max(1, (height + 3) >> 2); y++) {
      for (let x = 0; x < across; x++) {
        this.decodeOneBlock(input, DATA_AT + (y * across + x) * this.blockSize, x * 4, y * 4, width, height);
      }
    }
    this.input = null;
  }

  private get blockSize(): number {
    return this.kind === 1 ? 8 : 16;
  }

  private decodeOneBlock(
    input: DataView,
    from: number,
    left: number,
    top: number,
    width: number,
    height: number,
  ): void {
    this.readAlphas(input, from);
    const at = this.kind === 1 ? from : from + 8;
    const isOpaque = this.readColours(input.getUint16(at, true), input.getUint16(at + 2, true));
    const { colours, alphas, result } = this;
    for (let y = 0; y < 4 && top + y < height; y++) {
      const indexes = input.getUint8(at + 4 + y);
      for (let x = 0; x < 4 && left + x < width; x++) {
        // The lowest two bits belong to the leftmost pixel: 0xE4 gives 0, 1, 2, 3 from left to
        // right.
        const index = (indexes >> (2 * x)) & 3;
        const to = ((top + y) * width + left + x) * 4;
        if (!isOpaque && index === 3) continue;
        for (let i = 0; i < 3; i++) result[to + i] = colours[index * 4 + i] as number;
        result[to + 3] = alphas[y * 4 + x] as number;
      }
    }
  }

  /** Answers whether all four colours are colours; otherwise the last one is a hole. */
  private readColours(c0: number, c1: number): boolean {
    const four = this.kind !== 1 || c0 > c1;
    const colours = this.colours;
    for (let i = 0; i < 3; i++) {
      const [first, second] = [channel(c0, i), channel(c1, i)];
      // Each part is cut off by itself: 248 mixed with 248 by thirds gives 165 + 82 = 247.
      const mix = (a: number, b: number): number => Math.min(255, trunc(first * a) + trunc(second * b));
      colours[i] = first;
      colours[4 + i] = second;
      colours[8 + i] = four ? mix(2 / 3, 1 / 3) : mix(0.5, 0.5);
      colours[12 + i] = four ? mix(1 / 3, 2 / 3) : 0;
    }
    return four;
  }

  private readAlphas(input: DataView, from: number): void {
    const alphas = this.alphas.fill(255);
    if (this.kind === 3) {
      // Two pixels share a byte, the low half first. Times 17 spreads 0 to 15 over 0 to 255, so 8
      // becomes 136.
      for (let i = 0; i < 16; i++) alphas[i] = ((input.getUint8(from + (i >> 1)) >> (4 * (i & 1))) & 15) * 17;
    }
    if (this.kind !== 5) return;
    const [a0, a1] = [input.getUint8(from), input.getUint8(from + 1)];
    // For 255 and 0 there are seven steps, and the level at index 2 is (6 × 255 + 0 + 3) / 7 =
    // 219. If the first isn't greater, five steps give six levels, and 0 and 255 take indexes 6
    // and 7.
    const steps = a0 > a1 ? 7 : 5;
    const levels = [a0, a1];
    for (let i = 1; i < steps; i++) levels.push(trunc(((steps - i) * a0 + i * a1 + (steps >> 1)) / steps));
    if (steps === 5) levels.push(0, 255);
    // Sixteen indexes of three bits lie in six bytes.
    for (let half = 0; half < 2; half++) {
      const at = from + 2 + half * 3;
      const bits = input.getUint8(at) | (input.getUint8(at + 1) << 8) | (input.getUint8(at + 2) << 16);
      for (let i = 0; i < 8; i++) alphas[half * 8 + i] = levels[(bits >> (3 * i)) & 7] ?? 0;
    }
  }
}

/** Five, six and five bits; the missing ones stay empty. */
const channel = (colour: number, index: number): number =>
  index === 0 ? (colour >> 11) * 8 : index === 1 ? ((colour >> 5) & 63) * 4 : (colour & 31) * 8;
