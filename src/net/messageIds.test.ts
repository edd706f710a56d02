/*
 * Groups the numbers that message modules export by value, so that a shared id is reported with
 * each file and name that has it.
 */
import { expect, it } from "vitest";

/** Smaller numbers are codes and kinds. */
const FIRST_ID = 1_000_000;

it("no message has the id of another one", () => {
  const files = import.meta.glob<Record<string, unknown>>(["../**/messages.ts", "../**/*Messages.ts"], { eager: true });
  const owners = new Map<number, string[]>();
  for (const [file, exported] of Object.entries(files)) {
    for (const [name, id] of Object.entries(exported)) {
      if (typeof id === "number" && id >= FIRST_ID) owners.set(id, [...(owners.get(id) ?? []), `${file} ${name}`]);
    }
  }
  // If the patterns matched no files, the next check would pass on an empty map.
  expect(owners.size).toBeGreaterThan(500);
  expect([...owners.values()].filter(({ length }) => length > 1)).toEqual([]);
});
