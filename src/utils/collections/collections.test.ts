/*
 * Checks the collections at their edges: a ring that grows while wrapped, a heap whose elements
 * leave or change, keys that share a chain, and handles whose generations run out.
 */
import { expect, test } from "vitest";
import { HashMap } from "./HashMap";
import { Heap } from "./Heap";
import { Queue } from "./Queue";
import { Slots } from "./Slots";

test("a queue keeps its order when it grows in the middle of its ring", () => {
  expect([new Queue(3).capacity, new Queue(10).capacity]).toEqual([8, 16]);
  const queue = new Queue<number>();
  // Moves front and rear to 5 with nothing inside. Eight of the next nine values then fill the
  // ring across its end, and the ninth makes it grow.
  for (let i = 0; i < 5; i++) queue.push(i);
  for (let i = 0; i < 5; i++) queue.pull();
  for (let i = 0; i < 9; i++) queue.push(i);
  expect([queue.capacity, queue.size, queue.front]).toEqual([16, 9, 0]);
  expect(Array.from({ length: 10 }, () => queue.pull())).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, null]);
});

test("a heap gives out the least element, whatever left or changed in between", () => {
  const heap = new Heap<{ key: number; pointer: number }>((a, b) => a.key < b.key);
  // Pushed in this order each key already has a smaller parent, so the heap looks like this list:
  // 10 at index 1 with 11 and 12 below it.
  const elements = [1, 10, 2, 11, 12, 3, 4].map((key) => ({ key, pointer: -1 }));
  for (const element of elements) heap.push(element);
  const [one, , , eleven, twelve] = elements;
  if (!one || !eleven || !twelve) throw new Error();
  // The last one, 4, takes the place of 11 and must rise above 10.
  expect(heap.remove(eleven)).toBe(true);
  // Its pointer still says 3, but 10 has moved there, so the comparison by identity refuses it.
  expect(heap.remove(eleven)).toBe(false);
  twelve.key = 0;
  heap.updateElement(twelve);
  expect(Array.from({ length: 7 }, () => heap.pop()?.key)).toEqual([0, 1, 2, 3, 4, 10, undefined]);
  expect(heap.remove(one)).toBe(false);

  const equals = [0, 1].map(() => ({ key: 5, pointer: -1 }));
  for (const element of equals) heap.push(element);
  // With equal keys neither direction applies, so the first one stays on top.
  if (equals[0]) heap.updateElement(equals[0]);
  expect(heap.top).toBe(equals[0]);
});

test("a hash map keeps the rest of a chain when one leaves", () => {
  const map = new HashMap<string, number>(3, () => 1);
  map.set("a", 1).set("b", 2).set("c", 3).set("a", 4);
  expect([map.remove("b"), map.remove("b"), map.get("a"), map.get("b"), map.has("c")]).toEqual([
    true,
    false,
    4,
    null,
    true,
  ]);
});

test("a handle never finds the next owner of its slot", () => {
  const slots = new Slots<string>(1);
  expect(slots.alloc(null)).toBe(0);
  const old = slots.alloc("a");
  expect([slots.free(old), slots.free(old)]).toEqual(["a", null]);
  const fresh = slots.alloc("b");
  expect([slots.get(old), slots.get(fresh), fresh % 65536, slots.count]).toEqual([null, "b", old % 65536, 1]);
  let handle = fresh;
  // The fresh handle has generation 2; 65,533 rounds bring it to 65,535, and the next free wraps
  // to 1, the generation of the old one.
  for (let generation = 2; generation < 65535; generation++) {
    slots.free(handle);
    handle = slots.alloc("c");
  }
  slots.free(handle);
  expect(slots.alloc("d")).toBe(old);
  expect(() => {
    // "d" still holds a slot, so 65,535 more fit and the last round throws.
    for (let i = 0; i < 65536; i++) slots.alloc("e");
  }).toThrow("Slots overflow!");
});
