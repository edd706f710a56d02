import type { Value } from "./codec";

/** Deeper lists are nobody's message. */
const DEEPEST = 32;

/**
 * Reads the values of a message. Nothing is set aside for a length that only stands there: a list grows with what is
 * really in it, so that a few hostile bytes can't ask for all memory.
 */
export class ValueReader {
  private static readonly utf8 = new TextDecoder();
  private readonly view: DataView;
  private at = 0;

  constructor(private readonly bytes: Uint8Array) {
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }

  get isAtEnd(): boolean {
    return this.at === this.bytes.length;
  }

  value(depth = 0): Value {
    const head = this.view.getUint8(this.step(1));
    if (head < 0x80) return head;
    if (head >= 0xe0) return head - 0x100;
    if (head >= 0x90 && head < 0xa0) return this.list(head & 0x0f, depth);
    if (head >= 0xa0 && head < 0xc0) return this.text(head & 0x1f);
    switch (head) {
      case 0xc0:
        return null;
      case 0xc2:
        return false;
      case 0xc3:
        return true;
      case 0xca:
        return this.view.getFloat32(this.step(4));
      case 0xcb:
        return this.view.getFloat64(this.step(8));
      case 0xcc:
        return this.view.getUint8(this.step(1));
      case 0xcd:
        return this.view.getUint16(this.step(2));
      case 0xce:
        return this.view.getUint32(this.step(4));
      case 0xcf:
        return Number(this.view.getBigUint64(this.step(8)));
      case 0xd0:
        return this.view.getInt8(this.step(1));
      case 0xd1:
        return this.view.getInt16(this.step(2));
      case 0xd2:
        return this.view.getInt32(this.step(4));
      case 0xd3:
        return Number(this.view.getBigInt64(this.step(8)));
      case 0xd9:
        return this.text(this.view.getUint8(this.step(1)));
      case 0xda:
        return this.text(this.view.getUint16(this.step(2)));
      case 0xdb:
        return this.text(this.view.getUint32(this.step(4)));
      case 0xdc:
        return this.list(this.view.getUint16(this.step(2)), depth);
      case 0xdd:
        return this.list(this.view.getUint32(this.step(4)), depth);
      default:
        throw new Error(`no message carries a value of kind ${head}`);
    }
  }

  private list(length: number, depth: number): Value[] {
    if (depth === DEEPEST) throw new Error(`lists in lists, deeper than ${DEEPEST}`);
    const values: Value[] = [];
    while (values.length < length) values.push(this.value(depth + 1));
    return values;
  }

  private text(length: number): string {
    const from = this.step(length);
    return ValueReader.utf8.decode(this.bytes.subarray(from, from + length));
  }

  /** The place before the step. Whoever reads past the end is told by the view. */
  private step(length: number): number {
    const from = this.at;
    this.at += length;
    if (this.at > this.bytes.length) throw new RangeError("the message ends before its last value");
    return from;
  }
}
