/*
 * Writes a small project into a temporary folder, changes one spot in one file, and compares the
 * hash of the default export of job.ts with that of the unchanged project. Changes to code that
 * job reaches must alter the hash; changes elsewhere must not. Each case starts again from the
 * same texts, so no change carries over to the next.
 */
import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { CodeHash } from "./codeHash";

let folder = "";
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "code-"));
});
afterEach(() => rm(folder, { recursive: true }));

/**
 * From job, the sword is reached as one entry of an object, red through a namespace and then
 * `export *`, and seal under another name.
 */
const files = {
  "job.ts": `import { type Pen, seal as stamp } from "./marks";
import * as colours from "./colours";
import { icons } from "./icons";

export default function job(pen: Pen): void {
  stamp(pen, colours.red, icons.sword);
}
`,
  "marks.ts": `import usual from "./usual";
import { join } from "node:path";

export type Pen = string;

/** Red. */
export const seal = (pen: Pen, colour: string) => {
  return join(pen, colour, usual, \`
  \${first}\`);
};

export const [first, second] = [1, 2];
export const star = (pen: Pen) => seal(pen, "yellow");
`,
  "colours.ts": `export * from "./reds";
export const blue = "blue";
`,
  "reds.ts": `export const red = "red";
`,
  "icons.ts": `const steel = "grey";
export const icons = {
  // Old ones.
  sword: steel,
  "ring": 1,
};
`,
  "usual.ts": `export default 7;
`,
};

const hashWith = async (file: keyof typeof files, from: string, to: string): Promise<string> => {
  const all = { ...files, [file]: files[file].replace(from, to) };
  await Promise.all(Object.entries(all).map(([name, text]) => writeFile(join(folder, name), text)));
  // A CodeHash keeps the modules it has read by their paths, so an old one would miss the
  // rewritten text.
  return new CodeHash().of(join(folder, "job.ts"));
};

test("a hash changes with what is used, and with nothing else", async () => {
  const before = await hashWith("job.ts", "", "");
  const used = [
    ["job.ts", "stamp(pen", "stamp('')(pen"],
    ["marks.ts", "return join", "return first || join"],
    ["marks.ts", "[1, 2]", "[3, 2]"],
    ["reds.ts", '"red"', '"crimson"'],
    ["usual.ts", "7", "8"],
    ["icons.ts", "grey", "white"],
    ["icons.ts", "sword: steel", "sword: -steel"],
    ["marks.ts", "export const star", "run();\nexport const star"],
  ] as const;
  // One after another, because all cases write to the same folder; `to` names the case that fails.
  for (const [file, from, to] of used) expect(await hashWith(file, from, to), to).not.toBe(before);
  // For instance, job names only icons.sword, so ring may change and bow may join it.
  const unused = [
    ["marks.ts", '"yellow"', '"gold"'],
    ["colours.ts", '"blue"', '"azure"'],
    ["icons.ts", '"ring": 1,', '"ring": 2,\n  bow: 3,'],
    ["icons.ts", "sword: steel,", "sword: steel,\n  bow: 3,"],
    ["marks.ts", "Red.", "As red as cinnabar."],
    ["marks.ts", "Pen = string", "Pen = object"],
    ["marks.ts", "export const star", "export const ring = 1;\nexport const star"],
  ] as const;
  for (const [file, from, to] of unused) expect(await hashWith(file, from, to), to).toBe(before);
});
