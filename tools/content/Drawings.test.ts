/*
 * Checks how `Drawings` chooses the code for a picture. The first test writes small rule files
 * into a fresh temporary folder and compares the chosen names. The second reads the real layouts
 * and features, so it fails when a feature's entry matches no picture or is listed twice.
 */
import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { CodeHash } from "./codeHash";
import { collectPictures } from "./collectPictures";
import { Drawings } from "./Drawings";
import { loadLayouts } from "./loadLayouts";
import { namedPictures } from "./namedPictures";

let folder = "";
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "drawings-"));
});
afterEach(() => rm(folder, { recursive: true }));

test("the name that says most decides who draws a picture, then its kind", async () => {
  await writeFile(join(folder, "a.ts"), `export default {\n  "mail/*": a,\n  "mail/btn_read": a,\n};\n`);
  await writeFile(join(folder, "b.ts"), `export default {\n  "mail/btn_*": b,\n};\n`);
  const drawings = new Drawings(new CodeHash(), folder);
  const shown = [
    "mail/btn_read.png",
    "mail/btn_new.png",
    "mail/seal.png",
    "mail/old/btn_read.png",
    "shop/img_hongdian.png",
  ];
  expect(shown.map((path) => drawings.of(path).name)).toEqual([
    "mail/btn_read",
    "mail/btn_*",
    "mail/*",
    "btn",
    "/hongdian$/",
  ]);
});

test("every drawing of a feature belongs to a picture of the game, and to one only", async () => {
  const pictures = await collectPictures(await loadLayouts(), await namedPictures());
  const drawings = new Drawings();
  // An entry that is always hidden behind a more telling one never gets in here either.
  const used = new Set(pictures.map(({ skin }) => drawings.of(skin.trim()).name));
  expect(drawings.names.filter((name) => !used.has(name))).toEqual([]);
  expect(drawings.names).toHaveLength(new Set(drawings.names).size);
});
