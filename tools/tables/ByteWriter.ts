/** Little-endian bytes that grow. */
export class ByteWriter {
  private readonly parts: Uint8Array[] = [];

  u8(value: number): void {
    // Also stops a short text of more than 255 bytes, whose length would not fit.
    if (value > 255) throw new RangeError(`${value} takes more than a byte`);
    this.parts.push(new Uint8Array([value]));
  }

  u16(value: number): void {
    // Low byte first: 258 becomes 2, 1.
    this.parts.push(new Uint8Array([value & 255, value >> 8]));
  }

  u32(value: number): void {
    this.parts.push(new Uint8Array(new Uint32Array([value]).buffer));
  }

  shortText(value: string): void {
    const text = new TextEncoder().encode(value);
    // Counts bytes, not characters.
    this.u8(text.length);
    this.parts.push(text);
  }

  longText(value: string): void {
    this.block(new TextEncoder().encode(value));
  }

  block(bytes: Uint8Array): void {
    this.u32(bytes.length);
    this.parts.push(bytes);
  }

  /** Without a length before them. */
  bytes(bytes: Uint8Array): void {
    this.parts.push(bytes);
  }

  done(): Uint8Array {
    // The copy has a buffer of its own, which the result of Buffer.concat may not have.
    return new Uint8Array(Buffer.concat(this.parts));
  }
}
