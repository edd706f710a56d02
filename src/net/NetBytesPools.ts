/*
 * Lends out send buffers and takes them back, sorted by capacity so that any buffer in a pool fits
 * the request.
 */
import { NetSendBytes } from "./NetSendBytes";

/** The send buffers that wait for their next use, by capacity. */
export class NetBytesPools {
  private static readonly pools = new Map<number, NetSendBytes[]>();

  static getNetBytesByLength(length: number): NetSendBytes {
    let capacity = 1;
    // Rounds up to a power of two: 5 gives 8, 8 stays 8, 0 gives 1.
    while (capacity < length) capacity *= 2;
    const buffer = NetBytesPools.getNetByteAryByLength(capacity).pop() ?? new NetSendBytes(capacity);
    // A reused buffer still has its last length, so it is set anew.
    buffer.setByteLength(length);
    return buffer;
  }

  static recycleNetBytes(buffer: NetSendBytes): void {
    // Filed by capacity, not by the length last used.
    NetBytesPools.getNetByteAryByLength(buffer.contentLen).push(buffer);
  }

  static getNetByteAryByLength(capacity: number): NetSendBytes[] {
    let pool = NetBytesPools.pools.get(capacity);
    if (!pool) NetBytesPools.pools.set(capacity, (pool = []));
    return pool;
  }
}
