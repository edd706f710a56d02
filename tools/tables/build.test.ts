/*
 * Checks which rows buildBundle refuses, where bundleOf puts a name, and that the real bundles
 * stay under 450 KiB when gzipped.
 */
import { gzipSync } from "node:zlib";
import { expect, test } from "vitest";
import { type Content, num, table, text } from "../../content/table";
import { buildBundle, buildBundles, bundleOf } from "./build";

const relic = table("relic", { key: ["id", "part"] }, { id: num(), part: text() });

test("rows that no table can hold are refused where they are written", () => {
  // In the third case the missing part takes the field's default, so both rows get the same key.
  // In the fourth, 85 characters of three bytes make 255, and the "1_" before them takes the key
  // over the limit.
  const cases: [content: object, message: RegExp][] = [
    [{ relics: [] }, /unknown table "relics"/],
    [{ relic: [{ id: 1, parts: "a" }] }, /no field "parts"/],
    [{ relic: [{ id: 1 }, { id: 1, part: "" }] }, /1_ stands twice/],
    [{ relic: [{ id: 1, part: "墓".repeat(85) }] }, /too long/],
    [{ relic: [{ id: 0 / 0 }] }, /not finite/],
  ];
  for (const [content, message] of cases) expect(() => buildBundle([relic], [content as Content])).toThrow(message);
});

test("a table's first letter names its bundle", () => {
  // "configBytes" has 11 letters, so this picks the one after it.
  const files = ["action_open", "Language", "pet", "_odd", "3d"].map((name) => bundleOf(name).charAt(11));
  expect(files.join("")).toBe("kopkk");
});

test("all tables together are a short download, for the game can't begin without them", async () => {
  const files = [...(await buildBundles()).values()];
  const size = files.reduce((sum, bytes) => sum + gzipSync(bytes).length, 0) / 1024;
  expect(size).toBeLessThan(450);
});
