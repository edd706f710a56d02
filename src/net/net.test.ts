/*
 * Checks the pool of send buffers, the way of a message through encodeMessage and decodeMessage,
 * and the forms that request registers and isWellFormed looks up.
 */
import { expect, it } from "vitest";
import { decodeMessage, encodeMessage } from "./codec";
import { int, isWellFormed, listOf, none, orNull, request, text, tuple } from "./message";
import { NetBytesPools } from "./NetBytesPools";

// Five bytes get a buffer of capacity 8, so once recycled it also serves a request for 8. Full, it
// hands out its own memory instead of a copy.
it("reuses send buffers by capacity and copies only what is not full", () => {
  const five = NetBytesPools.getNetBytesByLength(5);
  five.setBytes(new Uint8Array([1, 2, 3, 4, 5]), 0);
  expect([five.contentLen, [...five.getNeedBytes()]]).toEqual([8, [1, 2, 3, 4, 5]]);
  NetBytesPools.recycleNetBytes(five);
  const eight = NetBytesPools.getNetBytesByLength(8);
  expect(eight).toBe(five);
  expect(eight.getNeedBytes().buffer).toBe(eight.dataView.buffer);
});

it("keeps the kinds of values apart on the wire and refuses what is no message", () => {
  // Values on both sides of the limits between encodings: 127 and -32 still fit in the head byte,
  // 200 and -33 need a byte more, and 5e9 needs 64 bits.
  const numbers = [0, 127, 200, 5e4, 7e4, 5e9, -1, -32, -33, -200, -4e4, -3e9, 1734900000000, 0.1];
  const body = [1, 1.5, "铜门", "长".repeat(20), "长".repeat(200), true, false, null, [numbers, []], Array(20).fill(7)];
  expect(decodeMessage(encodeMessage(16777216, body))).toEqual({ id: 16777216, body });
  expect(decodeMessage(encodeMessage(1048578, null))).toEqual({ id: 1048578, body: null });
  expect(() => decodeMessage(new Uint8Array([1, 2]))).toThrow();
  // Long enough for a message, but the body is the number 5 and not a list.
  expect(() => decodeMessage(new Uint8Array([1, 0, 0, 0, 5]))).toThrow();
});

it.each([
  ["lists that announce more than comes", Array(60).fill([0xdd, 0x01, 0xff, 0xff, 0xff])],
  ["lists without end", Array(60_000).fill([0x91])],
  ["a text longer than the message", [[0x91, 0xdb, 0xff, 0xff, 0xff, 0xff]]],
  ["named fields", [[0x91, 0x81, 0xa1, 0x61, 0x01]]],
  ["bytes behind its end", [[0x91, 0x01, 0x01]]],
])("refuses %s at once", (_, bytes) => {
  // The first four bytes are the id 1048577. The nested lists fail at the 33rd level, long before
  // 60,000 calls could exhaust the stack.
  expect(() => decodeMessage(Uint8Array.from([1, 0, 16, 0, ...bytes.flat()]))).toThrow();
});

it("lets only requests of the agreed form pass", () => {
  const rename = request(2097999, tuple(text, int, orNull(listOf(int, 2))));
  request(2097998, none);
  const cases: [number, unknown, boolean][] = [
    [rename, ["霁月", 2, [1, 2]], true],
    [rename, ["霁月", 2, null], true],
    [rename, ["霁月", 2.5, null], false],
    [rename, ["霁月", 2, [1, 2, 3]], false],
    [rename, ["霁月", 2], false],
    [2097998, null, true],
    [2097998, [], false],
    [2097997, null, false],
  ];
  // An id that was never registered, such as 2097997, is refused whatever its body.
  expect(cases.map(([id, body]) => isWellFormed(id, body))).toEqual(cases.map(([, , passes]) => passes));
});
