/** A reusable buffer for one outgoing message. Its capacity is a power of two. */
export class NetSendBytes {
  readonly dataView: DataView;
  private readonly bytes: Uint8Array<ArrayBuffer>;
  private used = 0;
  private isFull = false;

  constructor(readonly contentLen: number) {
    this.bytes = new Uint8Array(contentLen);
    this.dataView = new DataView(this.bytes.buffer);
  }

  setByteLength(n: number): void {
    this.used = n;
    this.isFull = n === this.contentLen;
  }

  setBytes(bytes: Uint8Array, offset: number): void {
    this.bytes.set(bytes, offset);
  }

  /** Exactly the used bytes; a full buffer hands out its own. */
  getNeedBytes(): Uint8Array<ArrayBuffer> {
    return this.isFull ? this.bytes : this.bytes.slice(0, this.used);
  }
}
