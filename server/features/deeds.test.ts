/*
 * Checks how deeds are counted by day and in all, and how marks are read. One deed is registered
 * for the whole file, while each test gets a new role.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { deed, doneSince, doneToday, onDeed } from "./deeds";
import { growth } from "./player";

const danced = deed("dance");
let player: Player;

beforeEach(async () => {
  await useTables({});
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  // Only Date is faked, so real timers still run for whatever awaits them.
  vi.useFakeTimers({ toFake: ["Date"] });
});
afterEach(() => void vi.useRealTimers());

it("counts what is done for tasks of a day, for those that began later, and tells who waits", () => {
  const heard: string[] = [];
  onDeed.push((_player, name) => void heard.push(name));
  vi.setSystemTime(new Date(2030, 0, 1, 23));
  danced(player, 3);
  const before = doneSince(player, "dance");
  danced(player);
  // 3 + 1 make 4 today; less the 3 noted as before, 1 is left.
  expect([doneToday(player, "dance"), doneSince(player, "dance", before), heard]).toEqual([4, 1, ["dance", "dance"]]);
  vi.setSystemTime(new Date(2030, 0, 2, 0, 1));
  expect(doneToday(player, "dance")).toBe(0);
  danced(player);
  // Midnight emptied the day's count but not the total: 5 - 3 = 2.
  expect([doneToday(player, "dance"), doneSince(player, "dance", before)]).toEqual([1, 2]);
});

it("takes what is reached as it stands", () => {
  // A mark ignores before, so 12 stays 12 and not 7.
  growth(player).level = 12;
  expect([doneToday(player, "level"), doneSince(player, "level", 5)]).toEqual([12, 12]);
});
