/** Reads little-endian bytes. A read past the end throws. */
export class ByteReader {
  private readonly view: DataView;
  private readonly decoder = new TextDecoder();

  constructor(
    private readonly bytes: Uint8Array,
    private at = 0,
  ) {
    // The offset matters when the bytes are part of a larger buffer: without it the view would
    // read from that buffer's start.
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }

  get left(): number {
    return this.bytes.length - this.at;
  }

  u8(): number {
    return this.view.getUint8(this.step(1));
  }

  u16(): number {
    return this.view.getUint16(this.step(2), true);
  }

  u32(): number {
    return this.view.getUint32(this.step(4), true);
  }

  /**
   * Without an argument the length is first read from the bytes, which moves the position past it.
   * The result shares memory with the source.
   */
  block(length = this.u32()): Uint8Array {
    const from = this.step(length);
    return this.bytes.subarray(from, from + length);
  }

  /** A text with a one-byte length. */
  shortText(): string {
    return this.decoder.decode(this.block(this.u8()));
  }

  longText(): string {
    return this.decoder.decode(this.block());
  }

  /**
   * The bounds are checked before the position moves, so a refused step leaves it where it was.
   */
  private step(length: number): number {
    const from = this.at;
    if (from + length > this.bytes.length) throw new RangeError(`${length} bytes at ${from} of ${this.bytes.length}`);
    this.at += length;
    return from;
  }
}
