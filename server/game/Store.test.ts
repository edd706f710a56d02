/*
 * Runs Store on real files in a temporary folder, where a new Store on the same path plays a
 * restart. Timers are faked, so a delayed save happens only when a test runs them.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Store } from "./Store";

let folder: string;
let file: string;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  folder = mkdtempSync(join(tmpdir(), "store-"));
  file = join(folder, "players.json");
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  rmSync(folder, { recursive: true });
});

const names = (): string[] => new Store(file).roles.map(({ name }) => name);

/**
 * Starts from what the file holds, so roles add up over calls. Without names it writes the same
 * content again.
 */
function saveRoles(...newNames: string[]): void {
  const store = new Store(file);
  for (const name of newNames) store.create({ account: name, serverId: 3, name, sex: 1 });
  store.save();
}

it("keeps everybody when the file is broken, with the help of the one before it", () => {
  saveRoles("霁月");
  const store = new Store(file);
  store.world.guilds = ["寻龙"];
  store.save();
  saveRoles("云中");
  const { roles } = JSON.parse(readFileSync(file, "utf8"));
  const { parts: _, ...partless } = roles[0];
  const broken = ["{", "", "null", "{}", "[]", '{"roles":null}', { roles: [null, roles[1]] }, { roles: [partless] }];
  for (const content of broken) {
    // This save makes the `.last` file a full copy; before the first round it held 霁月 alone.
    saveRoles();
    writeFileSync(file, typeof content === "string" ? content : JSON.stringify(content));
    const { roles: saved, world } = new Store(file);
    expect(saved.map(({ name }) => name).sort(), JSON.stringify(content)).toEqual(["云中", "霁月"]);
    expect(world, JSON.stringify(content)).toEqual({ guilds: ["寻龙"] });
    // The broken file was moved aside, so the next round needs a whole one to start from.
    writeFileSync(file, JSON.stringify({ roles, world }));
  }
});

it("goes on when it can't write, and writes as soon as it can", () => {
  // A plain file stands where the folder should be, so `mkdirSync` fails and the save sets a timer
  // for another try.
  const blocked = join(folder, "players");
  writeFileSync(blocked, "");
  file = join(blocked, "players.json");
  saveRoles("霁月");
  rmSync(blocked);
  vi.runAllTimers();
  expect(names()).toEqual(["霁月"]);
});

it("reads what an editor has saved with a mark of byte order, and files from before the world had parts", () => {
  saveRoles("霁月");
  const { roles } = JSON.parse(readFileSync(file, "utf8"));
  writeFileSync(file, `\uFEFF${JSON.stringify({ roles })}`);
  expect(names()).toEqual(["霁月"]);
  expect(console.error).not.toHaveBeenCalled();
});
