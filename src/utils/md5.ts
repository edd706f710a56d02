/**
 * Computes MD5: the text's UTF-8 bytes are padded to whole blocks of 64, and each block is mixed
 * in 64 steps whose result is added to the running sums. Words are read and written with the low
 * byte first.
 */
const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21] as const;
const START = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476] as const;
const SINES = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));
const BLOCK = 64;

/** The digest of a text in hexadecimal letters. Some services still sign with it; it keeps no secrets. */
export function md5(text: string): string {
  const bytes = new TextEncoder().encode(text);
  // Nine more bytes hold the end mark and the length: 55 bytes still fit into one block, 56 need
  // two.
  const padded = new DataView(new ArrayBuffer(Math.ceil((bytes.length + 9) / BLOCK) * BLOCK));
  new Uint8Array(padded.buffer).set(bytes);
  padded.setUint8(bytes.length, 0x80);
  padded.setUint32(padded.byteLength - 8, bytes.length * 8, true);
  // The upper half of the length in bits, as 8 * n / 2 ** 32 is n / 2 ** 29.
  padded.setUint32(padded.byteLength - 4, Math.floor(bytes.length / 2 ** 29), true);
  let sums: readonly number[] = START;
  for (let at = 0; at < padded.byteLength; at += BLOCK) {
    const added = mixed(sums, padded, at);
    sums = sums.map((sum, i) => (sum + (added[i] ?? 0)) >>> 0);
  }
  const digest = new DataView(new ArrayBuffer(16));
  for (const [i, sum] of sums.entries()) digest.setUint32(i * 4, sum, true);
  return Array.from(new Uint8Array(digest.buffer), (byte) => byte.toString(16).padStart(2, "0")).join("");
}

function mixed(sums: readonly number[], data: DataView, at: number): number[] {
  let [a = 0, b = 0, c = 0, d = 0] = sums;
  for (let i = 0; i < 64; i++) {
    const round = i >> 4;
    // The round picks the bit function and the word to read: step 16 gives 5 * 16 + 1 = 81, so
    // word 1.
    const [bits, word] = [
      [(b & c) | (~b & d), i],
      [(d & b) | (~d & c), 5 * i + 1],
      [b ^ c ^ d, 3 * i + 5],
      [c ^ (b | ~d), 7 * i],
    ][round] as [number, number];
    const sum = (a + bits + (SINES[i] ?? 0) + data.getUint32(at + (word % 16) * 4, true)) | 0;
    const shift = SHIFTS[round * 4 + (i % 4)] ?? 0;
    [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
  }
  return [a, b, c, d];
}
