/*
 * Checks how `loadLayouts` keeps and renews its results. Each test gets a temporary folder of its
 * own, writes small sources into it with `write` and compares the skins found in the loaded
 * layouts; the folder is removed afterwards.
 */
import { mkdir, mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { loadLayouts } from "./loadLayouts";

let folder = "";
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "layouts-"));
  await mkdir(join(folder, "mail/ui"), { recursive: true });
});
afterEach(() => rm(folder, { recursive: true }));

const write = (file: string, text: string): Promise<void> => writeFile(join(folder, file), text);
/**
 * What is kept lies in the same folder, so it lasts from call to call within a test but not into
 * the next one.
 */
const skins = async (): Promise<unknown[]> =>
  (await loadLayouts(folder, join(folder, "kept.json"))).flatMap(({ child }) => child.map(({ skin }) => skin));
/** Views are not loaded: this one isn't even there. */
const layoutOf = (skin: string): string => `
import { layout } from "../../../engine/layout/layout";
import { MailView } from "../MailView";
import { ICONS } from "../icons";
export class MailUI extends layout(MailView, {}, [{ type: "Image", skin: ${skin} }]) {}
`;

test("layouts are read again when they or a value of theirs changed", async () => {
  await write("mail/ui/MailUI.ts", layoutOf("ICONS.new"));
  await write("mail/icons.ts", `export const ICONS = { new: "mail/new.png" };`);
  expect(await skins()).toEqual(["mail/new.png"]);

  // The layout's own file stays as it was, so this passes only if imported files count as sources
  // too.
  await write("mail/icons.ts", `export const ICONS = { new: "mail/newer.png" };`);
  expect(await skins()).toEqual(["mail/newer.png"]);

  await write("mail/ui/MailUI.ts", layoutOf('"mail/read.png"'));
  expect(await skins()).toEqual(["mail/read.png"]);
});

test("a layout that can't be read is named and tried again, and the others are there", async () => {
  const error = vi.spyOn(console, "error").mockReturnValue();
  await write("mail/ui/MailUI.ts", layoutOf("ICONS.new"));
  // Taking `new` from undefined throws as the layout's module runs, which must not harm the other
  // layout.
  await write("mail/icons.ts", "export const ICONS = undefined;");
  await write("mail/ui/OtherUI.ts", layoutOf('"mail/read.png"'));
  // An incomplete result isn't kept, so the second call reads again and reports the same file once
  // more.
  for (const _ of [1, 2]) expect(await skins()).toEqual(["mail/read.png"]);
  expect(error.mock.calls.map(([, file]) => file)).toEqual(Array(2).fill(join(folder, "mail/ui/MailUI.ts")));
});
