/** Both formats begin with eight bytes that say what they are. */
const HEADER = 8;

/** Reads numbers and pieces of a file one after the other. Reading past the end throws. */
export class ByteStream {
  private view: DataView = new DataView(new ArrayBuffer(0));
  private cursor = HEADER;
  private littleEndian = false;

  /** Starts behind the header. */
  open(input: Uint8Array, littleEndian = false): this {
    this.view = new DataView(input.buffer, input.byteOffset, input.byteLength);
    this.cursor = HEADER;
    this.littleEndian = littleEndian;
    return this;
  }

  bytesAvailable(): number {
    return this.view.byteLength - this.cursor;
  }

  getUint8(): number {
    return this.view.getUint8(this.advance(1));
  }

  getUint16(): number {
    return this.view.getUint16(this.advance(2), this.littleEndian);
  }

  getUint32(): number {
    return this.view.getUint32(this.advance(4), this.littleEndian);
  }

  /** One character per byte. */
  getUTF(size: number): string {
    return String.fromCharCode(...this.getBytes(size));
  }

  /** A view, not a copy. */
  getBytes(size: number): Uint8Array {
    const from = this.advance(size);
    return new Uint8Array(this.view.buffer, this.view.byteOffset + from, size);
  }

  skip(size: number): void {
    this.advance(size);
  }

  close(): void {
    this.view = new DataView(new ArrayBuffer(0));
  }

  private advance(size: number): number {
    const from = this.cursor;
    if (from + size > this.view.byteLength) throw new RangeError("the file ends too early");
    this.cursor += size;
    return from;
  }
}
